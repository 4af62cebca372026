import type { ThunkAction, ThunkDispatch } from 'redux-thunk'
import type { rootReducer } from './rootReducer'

export interface AppAction {
  type: string
  payload?: unknown
}

export type RootState = ReturnType<typeof rootReducer>

export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>

/** An asynchronous action: a function that can be dispatched. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, AppAction>
