import { userPreferenceActions } from './actionTypes/userPreference'
import type { AppAction } from './types'

interface OfflineState {
  readonly online: boolean
}

/** Whether the device has a connection. It counts as online until the platform reports. */
export const offlineReducer = (
  state: OfflineState = { online: true },
  { payload, type }: AppAction,
): OfflineState => {
  if (type !== userPreferenceActions.UPDATE_CONNECTION_TYPE_SUCCESS) return state
  const online = payload !== 'none'
  return online === state.online ? state : { online }
}
