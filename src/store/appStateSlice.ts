import type { StoreEnhancer } from 'redux'
import { currentAppState, onAppStateChange } from '@/platform/system/appState'
import { appStateActions } from './actionTypes/appState'
import type { AppAction } from './types'

const appStatesToActions: ReadonlyMap<string, string> = new Map([
  ['active', appStateActions.FOREGROUND],
  ['background', appStateActions.BACKGROUND],
  ['inactive', appStateActions.INACTIVE],
])

interface AppState {
  readonly status: string
}

export const getInitialConfigState = (): AppState => ({
  status: appStatesToActions.get(currentAppState()) ?? '',
})

export const appStateReducer = (
  state: AppState = getInitialConfigState(),
  { type }: AppAction,
): AppState => ([...appStatesToActions.values()].includes(type) ? { status: type } : state)

/** Dispatches an action when the app becomes active or inactive, or moves to the background. */
export const appStateEnhancer = (): StoreEnhancer => (createStore) => (reducer, preloadedState) => {
  const store = createStore(reducer, preloadedState)
  let lastSeen = ''
  onAppStateChange((appState) => {
    const type = appStatesToActions.get(appState)
    // The enhancer's types don't know that the reducers accept this action.
    if (appState !== lastSeen && type) store.dispatch({ type } as never)
    lastSeen = appState
  })
  return store
}
