/*
 * Wraps React Native's AppState: one function reads the present state, the other reports changes
 * until its returned function is called.
 */
import { AppState } from 'react-native'

/** "active", "inactive" or "background". */
export const currentAppState = (): string => AppState.currentState

export const onAppStateChange = (listener: (state: string) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}
