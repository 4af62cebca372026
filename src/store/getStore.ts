import { applyMiddleware, createStore, type Store, type StoreEnhancer } from 'redux'
import { thunk } from 'redux-thunk'
import { appStateEnhancer } from './appStateSlice'
import { restorable } from './persistence'
import { rootReducer } from './rootReducer'
import type { AppAction, AppDispatch, RootState } from './types'

export type AppStore = Store<RootState, AppAction> & { readonly dispatch: AppDispatch }

// With `require`, release builds don't contain the code for the debugger.
const middleware = __DEV__ ? [thunk, require('./mirrorToDebugger').mirrorToDebugger] : [thunk]

// The actions of `appStateEnhancer` go directly to the reducers, without the middleware.
const enhancer: StoreEnhancer<{ dispatch: AppDispatch }> = (next) =>
  applyMiddleware<AppDispatch, RootState>(...middleware)(appStateEnhancer()(next))

export const createVuzazadStore = (): AppStore => createStore(restorable(rootReducer), enhancer)

let store: AppStore | undefined

/** The app's store, for code outside of components and actions. */
export const getStore = (): AppStore => {
  store ??= createVuzazadStore()
  return store
}
