import { userPreferenceActions } from './actionTypes/userPreference'
import { pendingOnForeground, sliceReducer } from './sliceReducer'

interface VisitorIds {
  readonly marketingCloudId?: string | undefined
  readonly visitorTrackingId?: string | undefined
}

interface OptIn {
  readonly notificationOptInDisplayed: boolean
}

/** What the app knows of this device and of its user's local choices. */
export interface UserPreferenceState extends Partial<OptIn> {
  readonly status: string
  readonly adobeTracking: VisitorIds
  /** "none" means offline; absent until the platform first tells. */
  readonly connectionType?: string
  readonly dismissedSiteMessages?: readonly string[]
  readonly locationOptInStatus?: boolean
  readonly numberTimesOpened: number
  readonly preferences?: Readonly<Record<string, unknown>> | null
  readonly pushNotificationTags?: Readonly<Record<string, string>> | null
}

type State = UserPreferenceState

export const getInitialUserPreferenceState = (): State => ({
  adobeTracking: {},
  numberTimesOpened: 0,
  status: userPreferenceActions.START,
})

/** An action whose payload is the field's new value. */
const take =
  <Name extends keyof State>(name: Name) =>
  (state: State, value: State[Name]): State => ({ ...state, [name]: value })

// Asked once, the question is not put again, even when the answer couldn't be stored.
const optInShown = (state: State): State => ({ ...state, notificationOptInDisplayed: true })

const takeOptIn = (state: State, { notificationOptInDisplayed }: OptIn): State => ({
  ...state,
  notificationOptInDisplayed,
})

export const userPreferenceReducer = sliceReducer<State>({
  initial: getInitialUserPreferenceState,
  on: {
    [userPreferenceActions.CHECK_LOCATION_SERVICES_ACCESS_SUCCESS]: (state) => ({
      ...state,
      locationOptInStatus: true,
    }),
    [userPreferenceActions.CHECK_LOCATION_SERVICES_ACCESS_FAILURE]: (state) => ({
      ...state,
      locationOptInStatus: false,
    }),
    [userPreferenceActions.SAVE_NOTIFICATION_OPT_IN_DISPLAYED_PENDING]: optInShown,
    [userPreferenceActions.SAVE_NOTIFICATION_OPT_IN_DISPLAYED_SUCCESS]: optInShown,
    [userPreferenceActions.SAVE_NOTIFICATION_OPT_IN_DISPLAYED_FAILURE]: optInShown,
    [userPreferenceActions.CHECK_NOTIFICATION_OPT_IN_DISPLAYED_SUCCESS]: takeOptIn,
    [userPreferenceActions.CHECK_NOTIFICATION_OPT_IN_DISPLAYED_FAILURE]: takeOptIn,
    [userPreferenceActions.GET_PUSH_NOTIFICATION_TAGS_SUCCESS]: take('pushNotificationTags'),
    [userPreferenceActions.UPDATE_ADOBE_TRACKING_VALUES_SUCCESS]: take('adobeTracking'),
    [userPreferenceActions.INCREMENT_APP_OPENED_SUCCESS]: (state) => ({
      ...state,
      numberTimesOpened: state.numberTimesOpened + 1,
    }),
    [userPreferenceActions.UPDATE_CONNECTION_TYPE_SUCCESS]: take('connectionType'),
    [userPreferenceActions.GET_DISMISSED_SITE_MESSAGE_SUCCESS]: take('dismissedSiteMessages'),
    [userPreferenceActions.SAVE_DISMISSED_SITE_MESSAGE_SUCCESS]: take('dismissedSiteMessages'),
    [userPreferenceActions.SAVE_PREFERENCE_SUCCESS]: (
      state,
      preferences: Readonly<Record<string, unknown>>,
    ) => ({ ...state, preferences: { ...state.preferences, ...preferences } }),
    [userPreferenceActions.PURGE_ALL]: ({ locationOptInStatus: _cleared, ...state }) => ({
      ...state,
      dismissedSiteMessages: [],
      preferences: null,
      pushNotificationTags: null,
    }),
  },
  statuses: [
    userPreferenceActions.CHECK_LOCATION_SERVICES_ACCESS_PENDING,
    userPreferenceActions.CHECK_NOTIFICATION_OPT_IN_DISPLAYED_PENDING,
    userPreferenceActions.GET_PUSH_NOTIFICATION_TAGS_PENDING,
    userPreferenceActions.GET_PUSH_NOTIFICATION_TAGS_FAILURE,
    userPreferenceActions.GET_DISMISSED_SITE_MESSAGE_PENDING,
    userPreferenceActions.GET_DISMISSED_SITE_MESSAGE_FAILURE,
    userPreferenceActions.SAVE_DISMISSED_SITE_MESSAGE_PENDING,
    userPreferenceActions.SAVE_DISMISSED_SITE_MESSAGE_FAILURE,
  ],
  foreground: pendingOnForeground(userPreferenceActions, [
    'SAVE_NOTIFICATION_OPT_IN_DISPLAYED',
    'CHECK_NOTIFICATION_OPT_IN_DISPLAYED',
    'GET_PUSH_NOTIFICATION_TAGS',
    'GET_DISMISSED_SITE_MESSAGE',
    'SAVE_DISMISSED_SITE_MESSAGE',
  ]),
})
