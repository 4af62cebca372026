import type { ParamListBase } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentProps, ReactElement } from 'react'
import { ErrorBoundary } from '@/errors/ErrorBoundary'
import { stackRules } from './stackRules'

// One element type for all screens, so that a redrawn navigator keeps its screens' view state.
const guardScreen = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary>{children}</ErrorBoundary>
)

const newStack = () => createStackNavigator<ParamListBase>()

/** A stack whose screens each draw inside an error boundary. */
export const createStackNavigatorWithErrorBoundary = (stack = newStack()) => ({
  ...stack,
  Navigator: (props: ComponentProps<typeof stack.Navigator>) => (
    <stack.Navigator screenLayout={guardScreen} UNSTABLE_router={stackRules} {...props} />
  ),
})
