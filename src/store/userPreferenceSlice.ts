/*
 * Keeps what is known about this device and the choices stored on it. Requests with a pending,
 * success and failure type are rows of `operations`, while single actions stand under `on`;
 * `sliceReducer` joins both into one reducer and stores the type of each handled action as the
 * status. Many handlers only put the payload into one field through `take`, but preferences are
 * merged and the number of starts is counted up.
 */
import { userPreferenceActions } from './actionTypes/userPreference'
import { operations, sliceReducer } from './sliceReducer'

interface VisitorIds {
  readonly marketingCloudId?: string | undefined
  readonly visitorTrackingId?: string | undefined
}

interface OptIn {
  readonly notificationOptInDisplayed: boolean
}

/** Facts about this device, and choices of its user that are stored on it. */
export interface UserPreferenceState extends Partial<OptIn> {
  readonly status: string
  readonly adobeTracking: VisitorIds
  /** "none" means offline. Missing until the platform first reports. */
  readonly connectionType?: string
  /**
   * Each load or save replaces the whole list, so the payload must hold all dismissed messages and
   * not just the newest.
   */
  readonly dismissedSiteMessages?: readonly string[]
  /**
   * Missing until a check for access has ended, and again after a purge.
   */
  readonly locationOptInStatus?: boolean
  readonly numberTimesOpened: number
  /**
   * Null after a purge. The next save spreads it, which adds nothing, so no special case is
   * needed.
   */
  readonly preferences?: Readonly<Record<string, unknown>> | null
  readonly pushNotificationTags?: Readonly<Record<string, string>> | null
}

type State = UserPreferenceState

export const getInitialUserPreferenceState = (): State => ({
  adobeTracking: {},
  numberTimesOpened: 0,
  status: userPreferenceActions.START,
})

/** Makes a handler for actions whose payload is the field's new value. */
const take =
  <Name extends keyof State>(name: Name) =>
  (state: State, value: State[Name]): State => ({ ...state, [name]: value })

// The user has been asked about notifications, even if that couldn't be stored.
const optInShown = (state: State): State => ({ ...state, notificationOptInDisplayed: true })

/**
 * Serves both the success and the failure of the check, so the payload of a failure must carry the
 * flag too; without it the field would become undefined.
 */
const takeOptIn = (state: State, { notificationOptInDisplayed }: OptIn): State => ({
  ...state,
  notificationOptInDisplayed,
})

export const userPreferenceReducer = sliceReducer<State>({
  initial: getInitialUserPreferenceState,
  operations: operations(userPreferenceActions, {
    CHECK_LOCATION_SERVICES_ACCESS: {
      // The action's type is the answer and the payload isn't read: success stores true, failure
      // false. As `onReturn` is null, a check that is pending when the app returns stays pending
      // instead of counting as failed.
      success: (state) => ({ ...state, locationOptInStatus: true }),
      failure: (state) => ({ ...state, locationOptInStatus: false }),
      onReturn: null,
    },
    SAVE_NOTIFICATION_OPT_IN_DISPLAYED: {
      pending: optInShown,
      success: optInShown,
      failure: optInShown,
    },
    CHECK_NOTIFICATION_OPT_IN_DISPLAYED: { success: takeOptIn, failure: takeOptIn },
    GET_PUSH_NOTIFICATION_TAGS: { success: take('pushNotificationTags') },
    GET_DISMISSED_SITE_MESSAGE: { success: take('dismissedSiteMessages') },
    SAVE_DISMISSED_SITE_MESSAGE: { success: take('dismissedSiteMessages') },
  }),
  on: {
    [userPreferenceActions.UPDATE_ADOBE_TRACKING_VALUES_SUCCESS]: take('adobeTracking'),
    [userPreferenceActions.INCREMENT_APP_OPENED_SUCCESS]: (state) => ({
      ...state,
      numberTimesOpened: state.numberTimesOpened + 1,
    }),
    [userPreferenceActions.UPDATE_CONNECTION_TYPE_SUCCESS]: take('connectionType'),
    // The merge is shallow: {a: true} and then {b: 1} gives both, a repeated name takes the newer
    // value, and a nested object is replaced as a whole.
    [userPreferenceActions.SAVE_PREFERENCE_SUCCESS]: (
      state,
      preferences: Readonly<Record<string, unknown>>,
    ) => ({ ...state, preferences: { ...state.preferences, ...preferences } }),
    // Removes `locationOptInStatus` by leaving it out of the rest, then empties three more fields.
    // Whatever isn't named here survives, such as the number of starts and the connection type, so
    // a new field that a purge must clear has to be added.
    [userPreferenceActions.PURGE_ALL]: ({ locationOptInStatus: _cleared, ...state }) => ({
      ...state,
      dismissedSiteMessages: [],
      preferences: null,
      pushNotificationTags: null,
    }),
  },
})
