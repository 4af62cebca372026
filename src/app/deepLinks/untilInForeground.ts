import { appStateActions } from '@/store/actionTypes/appState'
import { getStore } from '@/store/getStore'

/** Resolves at once if the app is in the foreground, otherwise when it returns there. */
export const untilInForeground = () =>
  new Promise<void>((resolve) => {
    const { getState, subscribe } = getStore()
    const isInForeground = () => getState().appState.status === appStateActions.FOREGROUND
    if (isInForeground()) {
      resolve()
      return
    }
    const unsubscribe = subscribe(() => {
      if (!isInForeground()) return
      unsubscribe()
      resolve()
    })
  })
