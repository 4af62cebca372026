/*
 * Turns reads and writes of user preferences into store actions, covering stored flags, system
 * permissions and the push service's tags. An asynchronous creator typically dispatches a pending
 * action, awaits the work and then dispatches the outcome with its payload. Rejected work ends in
 * a failure action or a fallback value, so callers needn't catch it. The creators at the end
 * return plain objects and wait for nothing.
 */
import { userPreferenceActions } from '@/store/actionTypes/userPreference'
import type { AppAction, AppThunk } from '@/store/types'
import { PushNotifications } from '../push/PushNotifications'
import { isLocationPermissionGranted } from './locationPermission'
import {
  checkNotificationOptInDisplayedStorage,
  dismissSiteMessageStorage,
  getDismissedSiteMessagesStorage,
  updateNotificationOptInDisplayedStorage,
} from './storage'

/** Users who have answered the system's own question count as asked. */
const wasOptInDisplayed = async () => {
  // Neither answer depends on the other, so both are requested at once. If either request rejects,
  // the whole check rejects and the caller dispatches its failure action.
  const [isStored, status] = await Promise.all([
    checkNotificationOptInDisplayedStorage(),
    PushNotifications.checkNotificationStatus(),
  ])
  // With no stored record, 'denied' still gives true; only 'notDetermined' without a stored true
  // gives false.
  return Boolean(isStored) || status !== 'notDetermined'
}

export const checkNotificationOptInDisplayed =
  (): AppThunk<Promise<AppAction>> => async (dispatch) => {
    dispatch({ type: userPreferenceActions.CHECK_NOTIFICATION_OPT_IN_DISPLAYED_PENDING })
    try {
      // The payload is awaited inside the `try`, before `dispatch` runs, so a failed check can't
      // be reported as a success.
      return dispatch({
        type: userPreferenceActions.CHECK_NOTIFICATION_OPT_IN_DISPLAYED_SUCCESS,
        payload: { notificationOptInDisplayed: await wasOptInDisplayed() },
      })
    } catch {
      return dispatch({
        type: userPreferenceActions.CHECK_NOTIFICATION_OPT_IN_DISPLAYED_FAILURE,
        payload: { notificationOptInDisplayed: false },
      })
    }
  }

export const saveNotificationOptInDisplayed = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: userPreferenceActions.SAVE_NOTIFICATION_OPT_IN_DISPLAYED_PENDING })
  // Shared by both outcomes: even if the write fails, the action reports the question as
  // displayed.
  const payload = { notificationOptInDisplayed: true }
  try {
    await updateNotificationOptInDisplayedStorage()
    dispatch({ type: userPreferenceActions.SAVE_NOTIFICATION_OPT_IN_DISPLAYED_SUCCESS, payload })
  } catch {
    dispatch({ type: userPreferenceActions.SAVE_NOTIFICATION_OPT_IN_DISPLAYED_FAILURE, payload })
  }
}

export const getDismissedSiteMessages = (): AppThunk<Promise<AppAction>> => async (dispatch) => {
  dispatch({ type: userPreferenceActions.GET_DISMISSED_SITE_MESSAGE_PENDING })
  // This needs no `catch`, because the storage function turns a failed read into an empty list.
  return dispatch({
    type: userPreferenceActions.GET_DISMISSED_SITE_MESSAGE_SUCCESS,
    payload: await getDismissedSiteMessagesStorage(),
  })
}

export const dismissSiteMessage =
  (text: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: userPreferenceActions.SAVE_DISMISSED_SITE_MESSAGE_PENDING })
    try {
      // The payload is the whole list after the change, not just `text`.
      const payload = await dismissSiteMessageStorage(text)
      dispatch({ type: userPreferenceActions.SAVE_DISMISSED_SITE_MESSAGE_SUCCESS, payload })
    } catch {
      dispatch({ type: userPreferenceActions.SAVE_DISMISSED_SITE_MESSAGE_FAILURE, payload: [] })
    }
  }

/** Loads which messages the user has dismissed, and whether they were asked about notifications. */
export const loadInitialStorageData = (): AppThunk<Promise<void>> => async (dispatch) => {
  // Storage errors are handled inside both thunks, so a failed first read doesn't keep the second
  // from running.
  await dispatch(getDismissedSiteMessages())
  await dispatch(checkNotificationOptInDisplayed())
}

export const getLocationPermissionGranted = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: userPreferenceActions.CHECK_LOCATION_SERVICES_ACCESS_PENDING })
  // A check that rejects counts as no permission.
  const locationOptInStatus = await isLocationPermissionGranted().catch(() => false)
  // Failure therefore also covers a check that worked and found no permission; the payload is
  // false either way.
  dispatch({
    type: locationOptInStatus
      ? userPreferenceActions.CHECK_LOCATION_SERVICES_ACCESS_SUCCESS
      : userPreferenceActions.CHECK_LOCATION_SERVICES_ACCESS_FAILURE,
    payload: { locationOptInStatus },
  })
}

export const getPushNotificationTags = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: userPreferenceActions.GET_PUSH_NOTIFICATION_TAGS_PENDING })
  try {
    // Without consent this gives an empty object and ends in success. With consent, an answer that
    // takes longer than `MAX_TAGS_TIMEOUT` rejects and ends in failure.
    const payload = await PushNotifications.getTags()
    dispatch({ type: userPreferenceActions.GET_PUSH_NOTIFICATION_TAGS_SUCCESS, payload })
  } catch {
    dispatch({ type: userPreferenceActions.GET_PUSH_NOTIFICATION_TAGS_FAILURE })
  }
}

export const incrementAppOpened = () => ({
  type: userPreferenceActions.INCREMENT_APP_OPENED_SUCCESS,
})

export const savePreference = (payload: Readonly<Record<string, unknown>>) => ({
  type: userPreferenceActions.SAVE_PREFERENCE_SUCCESS,
  payload,
})

interface VisitorIds {
  readonly marketingCloudId: string
  readonly visitorTrackingId: string
}

export const updateAdobeTrackingValues = (payload: VisitorIds) => ({
  type: userPreferenceActions.UPDATE_ADOBE_TRACKING_VALUES_SUCCESS,
  payload,
})

/** `type` is "none" while the device is offline. */
export const updateConnectionType = (type: string) => ({
  type: userPreferenceActions.UPDATE_CONNECTION_TYPE_SUCCESS,
  payload: type,
})
