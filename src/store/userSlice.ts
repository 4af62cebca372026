/*
 * Holds the signed-in user, in a record from the game and a profile of the account, along with
 * settings that can outlive them. A sign-in stores both records, acting as another user replaces
 * only `vuzazad`, and a sign-out removes both. `sliceReducer` stores each action's type as the
 * status, except for the answer about tracking.
 */
import type { AccountProfile, Mvpd, VuzazadUserRecord } from '@/auth/userRecords'
import { userActions } from './actionTypes/user'
import { operations, sliceReducer } from './sliceReducer'

/** Errors of a sign-in (`message`) or of acting as another user (`username`). */
interface UserErrors {
  readonly message?: string
  readonly username?: string | undefined
}

export interface UserState {
  readonly status: string
  readonly appTrackingTransparency?: unknown
  readonly closedCaptioning?: boolean
  readonly errors?: UserErrors | null
  readonly language?: string
  readonly mvpd?: Mvpd | null
  readonly qor?: AccountProfile
  readonly vuzazad?: VuzazadUserRecord
}

interface SignedIn {
  readonly qor: AccountProfile
  readonly vuzazad: VuzazadUserRecord
}

export const getInitialUserState = (): UserState => ({ status: userActions.START })

/**
 * Used when a sign-in, a switch to another user or a sign-out begins, so that the error of an
 * earlier attempt doesn't stay on beside the new one.
 */
const withoutErrors = ({ errors, ...state }: UserState): UserState => state

/**
 * Removes both records together, since one without the other would describe half a user; all other
 * members stay.
 */
const withoutUser = ({ qor, vuzazad, ...state }: UserState): UserState => state

/** The signed-in user and their choices. */
export const userReducer = sliceReducer<UserState>({
  initial: getInitialUserState,
  operations: operations(userActions, {
    LOGIN: {
      pending: withoutErrors,
      success: (state, { qor, vuzazad }: SignedIn) => ({ ...state, qor, vuzazad }),
      // A failed sign-in also removes a user who was signed in before, unlike a failed attempt to
      // act as another user.
      failure: (state, errors: UserErrors) => ({ ...withoutUser(state), errors }),
      onReturn: null,
    },
    IMPERSONATE_USER: {
      pending: withoutErrors,
      // The flag comes last, so it wins over one in the received record. `qor` isn't touched and
      // still describes the account that signed in, which `getGigyaUID` can fall back on.
      success: (state, { impersonateData }: { readonly impersonateData: VuzazadUserRecord }) => ({
        ...state,
        vuzazad: {
          ...impersonateData,
          loginUser: { ...impersonateData.loginUser, isImpersonatingUser: true },
        },
      }),
      // The current user stays as they are and only the errors change. The payload must be an
      // object, as `in` throws on other values.
      failure: (state, failure: UserErrors) => ({
        ...state,
        // The error of a failed request has no message for the user.
        errors: { username: 'status' in failure ? undefined : failure.message },
      }),
      onReturn: null,
    },
    LOGOUT: {
      pending: withoutErrors,
      // Captions are reset with the user, while the language, the TV provider and the answer about
      // tracking are kept for whoever signs in next.
      success: ({ closedCaptioning, ...state }) => withoutUser(state),
    },
  }),
  on: {
    [userActions.PURGE_ERRORS]: withoutErrors,
    // The status stays as it was, so an answer that arrives during a sign-out doesn't hide
    // LOGOUT_PENDING from `staysSignedIn`.
    [userActions.UPDATE_APP_TRACKING_REQUESTED]: (state, appTrackingTransparency: unknown) => ({
      ...state,
      appTrackingTransparency,
    }),
    [userActions.UPDATE_CLOSED_CAPTIONING]: (
      state,
      { closedCaptioning }: { readonly closedCaptioning: boolean },
    ) => ({ ...state, closedCaptioning }),
    [userActions.UPDATE_LANGUAGE]: (state, { language }: { readonly language: string }) => ({
      ...state,
      language,
    }),
    // The end of the sign-in isn't checked here but on each read, by `getMVPD`, so the stored
    // value can be one that has expired.
    [userActions.UPDATE_MVPD_STATE]: (state, { mvpd }: { readonly mvpd: Mvpd | null }) => ({
      ...state,
      mvpd,
    }),
  },
  becomes: { [userActions.UPDATE_APP_TRACKING_REQUESTED]: null },
})
