import { User } from '@/api/vuzazad/services/User'
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import {
  adobeMarketingCloudOrgId,
  applicationId,
  trackingAppName,
} from '@/config/environment/constants'
import { environmentOf } from '@/config/environment/environmentConfig'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { casting } from '@/platform/services/casting/casting'
import { draftPicksActions } from '@/store/actionTypes/draftPicks'
import { draftTimesActions } from '@/store/actionTypes/draftTimes'
import { feedActions } from '@/store/actionTypes/feed'
import { gameActions } from '@/store/actionTypes/game'
import { leagueActions } from '@/store/actionTypes/league'
import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { matchupActions } from '@/store/actionTypes/matchup'
import { playerActions } from '@/store/actionTypes/player'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import { selectedActions } from '@/store/actionTypes/selected'
import { teamActions } from '@/store/actionTypes/team'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { tradeActions } from '@/store/actionTypes/trade'
import { userActions } from '@/store/actionTypes/user'
import { userPreferenceActions } from '@/store/actionTypes/userPreference'
import { waiverActions } from '@/store/actionTypes/waiver'
import { getStore } from '@/store/getStore'
import type { AppThunk, RootState } from '@/store/types'
import { tellSignOut } from '@/store/untilSignOut'
import { getUserId, getVuzazadUserId, isLoggedIn } from '@/store/userSelectors'
import { timeout } from '@/util/coordination'
import { isRecord } from '@/util/values'
import { profileOf } from './accountProfile'
import { Gigya } from './Gigya'
import { getQORAuthTokenConfig, removeQORAuthToken, type TokenOwner } from './identityToken'
import { logOutPushNotifications, registerDevice } from './pushRegistration'
import type { Mvpd, VuzazadUserRecord } from './userRecords'

/** Actions that clear what the next user must not see. */
const SESSION_PURGES = [
  draftPicksActions.PURGE_ALL,
  draftTimesActions.PURGE_ALL,
  feedActions.PURGE_ALL,
  gameActions.PURGE_ALL,
  leagueActions.PURGE_ALL,
  liveVideoActions.PURGE_ALL,
  matchupActions.PURGE_ALL,
  playerActions.PURGE_ALL,
  playerStatsActions.PURGE_ALL,
  selectedActions.PURGE_ALL,
  teamActions.PURGE_ALL,
  teamRosterActions.PURGE_ALL,
  tradeActions.PURGE_ALL,
  userPreferenceActions.PURGE_ALL,
  waiverActions.PURGE_ALL,
]

/** The error if the sign-in page closes without a sign-in. That page shows its own errors. */
export const SIGN_IN_PAGE_LEFT = 'Login failed'

const ACCOUNT_SIGN_OUT_LIMIT = 3000

const registerTokensOf = (user: TokenOwner, { debugState }: RootState) =>
  QORAPIConfig.register({
    getAuthToken: getQORAuthTokenConfig({ environment: debugState.environment, userState: user }),
  })

const openSignInPage = async (
  { debugState, userPreferenceState }: RootState,
  icampaign: string | undefined,
) => {
  const visitor = userPreferenceState.adobeTracking.marketingCloudId ?? ''
  try {
    const signOn = await Gigya.sso({
      adobe_mc: `TS=${Date.now()}|MCMID=${visitor}|MCORGID=${adobeMarketingCloudOrgId}`,
      gig_apiKey: environmentOf(debugState.environment).gigyaApiKey,
      icampaign,
      siteName: trackingAppName,
    })
    return await profileOf(signOn)
  } catch {
    throw new Error(SIGN_IN_PAGE_LEFT)
  }
}

const hasLoginUser = (reply: unknown): reply is VuzazadUserRecord =>
  isRecord(reply) && isRecord(reply.loginUser)

const getUserToken = async () => {
  const userToken = await QORAPIConfig.getAuthToken()
  if (!userToken.uid) throw new Error('QOR token retrieval failed')
  return userToken
}

const registerForPushes = async (vuzazad: VuzazadUserRecord) => {
  try {
    await registerDevice(vuzazad)
  } catch (error) {
    LogMonitor.report({
      error: new Error('sign in | failure | push'),
      message: error instanceof Error ? error.message : '',
      crashlyticsDomain: `${applicationId}.signin.push`,
      eventType: logMonitorEventTypes.NON_FATAL_ERROR,
    })
  }
}

/** Signs in on the account service's page, then at the league's backends. */
export const login =
  (icampaign?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: userActions.LOGIN_PENDING })
    const { mvpd = null } = getState().userState
    try {
      const qor = await openSignInPage(getState(), icampaign)
      await removeQORAuthToken()
      registerTokensOf({ mvpd, qor }, getState())
      const user = await User.user({ userToken: await getUserToken() })
      if (!hasLoginUser(user)) throw new Error('Razedod user lookup failed')
      const vuzazad = { ...user, loginUser: { ...user.loginUser, gigyaUID: qor.gigyaUID } }
      registerForPushes(vuzazad)
      dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor, vuzazad } })
      casting.userChanges.tell()
    } catch (error) {
      registerTokensOf({ mvpd }, getState())
      const removal = removeQORAuthToken()
      dispatch({ type: userActions.LOGIN_FAILURE, payload: error })
      await Promise.allSettled([removal])
      throw error
    }
  }

let signingIn: Promise<void> | null = null

/** Asks for a sign-in, unless somebody is signed in. */
export const signIn = async (icampaign?: string) => {
  const { dispatch, getState } = getStore()
  if (isLoggedIn(getState().userState)) return
  signingIn ??= dispatch(login(icampaign)).finally(() => {
    signingIn = null
  })
  await signingIn
}

/** Ends the session on this device, even if the services can't be reached. */
export const logout = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch({ type: userActions.LOGOUT_PENDING })
  // Televisions stop at once, even if the services below don't answer.
  casting.userChanges.tell()
  await Promise.allSettled([logOutPushNotifications({ userId: getUserId(getState().userState) })])
  try {
    registerTokensOf({}, getState())
    VuzazadConfig.register({ impersonateUserId: '' })
    await Promise.allSettled([timeout(Gigya.logout(), ACCOUNT_SIGN_OUT_LIMIT)])
    await removeQORAuthToken()
    casting.userChanges.tell()
    dispatch({ type: userActions.LOGOUT_SUCCESS })
    for (const type of SESSION_PURGES) dispatch({ type })
    tellSignOut()
  } catch (error) {
    dispatch({ type: userActions.LOGOUT_FAILURE })
    throw error
  }
}

const findImpersonated = async (userId: string) => {
  const user = await User.user({ userToken: await QORAPIConfig.getAuthToken() })
  const isFound =
    hasLoginUser(user) &&
    String(getVuzazadUserId(user)) === userId &&
    user.loginUser?.qorUser?.emailAddress
  if (!isFound) throw new Error('User may not exist')
  return user
}

/** Lets an administrator act as another user. The backend checks their right to do so. */
export const impersonateUser =
  (userId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch({ type: userActions.IMPERSONATE_USER_PENDING })
    const formerId = VuzazadConfig.getImpersonateUserId()
    try {
      VuzazadConfig.register({ impersonateUserId: userId })
      const impersonateData = await findImpersonated(userId)
      await logOutPushNotifications({ userId })
      dispatch({ type: userActions.IMPERSONATE_USER_SUCCESS, payload: { impersonateData } })
      return true
    } catch (error) {
      VuzazadConfig.register({ impersonateUserId: formerId })
      dispatch({ type: userActions.IMPERSONATE_USER_FAILURE, payload: error })
      return false
    }
  }

/** Stores a sign-in with a TV provider, which the next token covers. `null` removes it. */
export const updateMvpd =
  (mvpd: Mvpd | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await removeQORAuthToken()
    registerTokensOf({ ...getState().userState, mvpd }, getState())
    dispatch({ type: userActions.UPDATE_MVPD_STATE, payload: { mvpd } })
  }

export const updateClosedCaptioning = (closedCaptioning: boolean) => ({
  type: userActions.UPDATE_CLOSED_CAPTIONING,
  payload: { closedCaptioning },
})

export const updateLanguage = (language: string) => ({
  type: userActions.UPDATE_LANGUAGE,
  payload: { language },
})

/** This action is for the league's other apps. */
export const setUserAppTracking = (answer: unknown) => ({
  type: userActions.UPDATE_APP_TRACKING_REQUESTED,
  payload: answer,
})

export const purgeErrors = () => ({ type: userActions.PURGE_ERRORS })
