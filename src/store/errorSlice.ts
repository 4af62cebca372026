/*
 * Decides whether an error view replaces the screens. Three of the actions store their own type as
 * `lastError`, so a newer error replaces an older one, and a reset clears it. A network error also
 * ends without a reset once a connection is reported.
 */
import { errorActions } from './actionTypes/error'
import { userPreferenceActions } from './actionTypes/userPreference'
import type { AppAction } from './types'

export const appError = () => ({ type: errorActions.APP_ERROR })
export const networkError = () => ({ type: errorActions.NETWORK_ERROR })
export const serverError = () => ({ type: errorActions.SERVER_ERROR })
export const resetLastError = () => ({ type: errorActions.RESET })

export interface ErrorState {
  /** While this is set, `ErrorBoundary` shows an error view instead of the screens. */
  readonly lastError: string | null
}

export const getInitialErrorState = (): ErrorState => ({ lastError: null })

/**
 * The payload is the connection type itself: 'wifi' ends a network error, while 'none' or an empty
 * payload keeps it. Other errors stay, since a connection doesn't disprove them.
 */
const isBackOnline = ({ lastError }: ErrorState, { payload, type }: AppAction) =>
  type === userPreferenceActions.UPDATE_CONNECTION_TYPE_SUCCESS &&
  lastError === errorActions.NETWORK_ERROR &&
  Boolean(payload) &&
  payload !== 'none'

export const errorReducer = (
  state: ErrorState = getInitialErrorState(),
  action: AppAction,
): ErrorState => {
  switch (action.type) {
    case errorActions.APP_ERROR:
    case errorActions.NETWORK_ERROR:
    case errorActions.SERVER_ERROR:
      return { lastError: action.type }
    case errorActions.RESET:
      return { lastError: null }
    default:
      return isBackOnline(state, action) ? { lastError: null } : state
  }
}
