import type { ParamListBase } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentProps } from 'react'
import { ErrorBoundary } from '@/components/errorView/ErrorBoundary'
import { hasMotion } from '@/platform/system/motion'
import { inView } from './inView'
import { stackRules } from './stackRules'
import { steadyLayout } from './steadyLayout'

// Defined once, because with a new function a redrawn navigator would redraw its screens, too.
const guardScreen = ({ children, route }: Parameters<typeof inView>[0]) =>
  inView({ children: <ErrorBoundary>{children}</ErrorBoundary>, route })

// In browsers, a screen that is taller than the window can't scroll.
const AS_HIGH_AS_THE_WINDOW = { cardStyle: { flex: 1 } }

const newStack = () => createStackNavigator<ParamListBase>()

/** A stack with an error boundary around each screen. */
export const createStackNavigatorWithErrorBoundary = (stack = newStack()) => ({
  ...stack,
  Navigator: ({ screenOptions, ...props }: ComponentProps<typeof stack.Navigator>) => (
    <stack.Navigator
      layout={steadyLayout}
      screenLayout={guardScreen}
      screenOptions={(screen) => ({
        ...AS_HIGH_AS_THE_WINDOW,
        ...(!hasMotion() && { animation: 'none' }),
        ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
      })}
      UNSTABLE_router={stackRules}
      {...props}
    />
  ),
})
