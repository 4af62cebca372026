import type { ThunkAction, ThunkDispatch } from 'redux-thunk'
import type { rootReducer } from './rootReducer'

export interface AppAction {
  type: string
  payload?: unknown
  /** A newer change has been answered before, so the payload is outdated. */
  isOvertaken?: boolean
}

export type RootState = ReturnType<typeof rootReducer>

export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>

/** A function that can be dispatched like an action. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, AppAction>
