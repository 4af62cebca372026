import { AppState } from 'react-native'

/** "active", "inactive" or "background". */
export const currentAppState = (): string => AppState.currentState

export const onAppStateChange = (listener: (state: string) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}

/** Whether the user has the app before him, and not another one. */
export const isAppInFront = (): boolean => !['inactive', 'background'].includes(currentAppState())

/** Tells when the app comes back to the front (true) and when it leaves it. */
export const onForegroundChange = (listener: (isInFront: boolean) => void): (() => void) => {
  let wasInFront = isAppInFront()
  return onAppStateChange((state) => {
    const isInFront = state === 'active'
    if (isInFront === wasInFront) return
    wasInFront = isInFront
    listener(isInFront)
  })
}
