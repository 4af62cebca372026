import type { ParamListBase } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentProps } from 'react'
import { ErrorBoundary } from '@/components/errorView/ErrorBoundary'
import { hasMotion } from '@/platform/system/motion'
import { inView } from './inView'
import { stackRules } from './stackRules'

// One element type for all screens, so that a redrawn navigator keeps its screens' view state.
const guardScreen = ({ children, route }: Parameters<typeof inView>[0]) =>
  inView({ children: <ErrorBoundary>{children}</ErrorBoundary>, route })

// Without this, a browser makes a long screen higher than the window, and it can't be scrolled.
const AS_HIGH_AS_THE_WINDOW = { cardStyle: { flex: 1 } }

const newStack = () => createStackNavigator<ParamListBase>()

/** A stack whose screens each draw inside an error boundary. */
export const createStackNavigatorWithErrorBoundary = (stack = newStack()) => ({
  ...stack,
  Navigator: ({ screenOptions, ...props }: ComponentProps<typeof stack.Navigator>) => (
    <stack.Navigator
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
