import { AppState } from 'react-native'

/** "active", "inactive" or "background". */
export const currentAppState = (): string => AppState.currentState

export const onAppStateChange = (listener: (state: string) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}

export const isAppInFront = (): boolean => !['inactive', 'background'].includes(currentAppState())

/** Calls back with true when the app comes to the foreground, and with false when it leaves. */
export const onForegroundChange = (listener: (isInFront: boolean) => void): (() => void) => {
  let wasInFront = isAppInFront()
  return onAppStateChange((state) => {
    const isInFront = state === 'active'
    if (isInFront === wasInFront) return
    wasInFront = isInFront
    listener(isInFront)
  })
}
