import { getQorSchedule, getSeason, getTeams } from '@/api/realLeague/actions'
import * as gameLoads from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { getPlayersV3 } from '@/api/vuzazad/actions/playerLists'
import { getLeagueTeamSettings } from '@/api/vuzazad/actions/team'
import { shareReplies } from '@/api/vuzazad/sharedReplies'
import { verifyQORUserToken } from '@/auth/identityToken'
import { ABTestService } from '@/config/abtests/ABTestService'
import { AB_TEST_TARGETS } from '@/config/abtests/abTestTargets'
import { getBootstrap } from '@/config/bootstrap/getBootstrap'
import { getCountry } from '@/config/bootstrap/selectors'
import { getPresByProps } from '@/config/bootstrap/sponsors'
import { initConsent } from '@/config/consent/consent'
import { applicationId, oneTrustAppId, oneTrustDomain } from '@/config/environment/constants'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_ONETRUST_CONSENT,
  FEATURE_SERVER_MAINTENANCE,
  FEATURES,
} from '@/config/features/features'
import { jsonText } from '@/config/log/jsonText'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'
import { incrementAppOpened } from '@/config/preferences/actions'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { BootstrapService } from '@/config/services/BootstrapService'
import { ServiceManager } from '@/config/services/ServiceManager'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { currentConnection } from '@/platform/network/connectivity'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { whenIdle } from '@/platform/system/idle'
import { textOfError } from '@/store/errors'
import type { AppThunk, RootState } from '@/store/types'
import { getUserId, isLoggedIn } from '@/store/userSelectors'
import { pause, timeout } from '@/util/coordination'
import { getAppStateStatus } from './appStateStatus'
import { askAhead } from './askAhead'
import { configurePushNotifications } from './deviceTags'
import { leaveRefusedUser } from './refusedUser'
import { startTexts } from './startTexts'
import { configureKochava, updateAdobeTrackingValues } from './startUpAnalytics'
import { shouldRedirectToTeam } from './teamTab'

const CONFIGURATION = '/public/rn/vuzazad'

/** Start-up fails if one of these slices holds a failure while the season's data loads. */
const NEEDED_SLICES = [
  'configState',
  'currentState',
  'gameState',
  'qorState',
  'userState',
  'teamState',
] as const

interface FailedStart {
  readonly kind: 'failed'
  readonly isOffline: boolean
  readonly reason: string
}

export type StartUpOutcome =
  | { readonly kind: 'maintenance' }
  | { readonly kind: 'ready'; readonly opensTeam: boolean }
  | FailedStart

/** The reason is only shown if the device is online. */
export const failedFor = async (reason: string): Promise<FailedStart> => {
  const connection = await currentConnection().catch(() => null)
  return { kind: 'failed', isOffline: connection?.isConnected === false, reason }
}

/** The error of the first slice that has failed, or null if none has. */
const failedSlice = (state: Pick<RootState, (typeof NEEDED_SLICES)[number]>) => {
  for (const name of NEEDED_SLICES) {
    const slice: { readonly status: string; readonly error?: unknown } = state[name]
    if (slice.error) return `${name}: ${textOfError(slice.error)}`
    if (slice.status.endsWith('_FAILURE')) return `${name}: ${slice.status}`
  }
  return null
}

const startServices = (): AppThunk<Promise<void>> => async (dispatch) => {
  BootstrapService.shared.setup(() => dispatch(getBootstrap(CONFIGURATION)))
  FeatureService.shared.setup({ features: FEATURES })
  ABTestService.shared.setup(AB_TEST_TARGETS)
  ABTestService.shared.ask()
  await ServiceManager.shared.add(BootstrapService).add(FeatureService).add(ABTestService).start()
}

/**
 * Signs the user out if they are refused a token or their stored record is damaged.
 * Offline, the user stays signed in.
 */
const checkUser = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { debugState, userPreferenceState, userState } = getState()
  const isWhole = !isLoggedIn(userState) || getUserId(userState) !== ''
  const isValid =
    isWhole && (await verifyQORUserToken({ environment: debugState.environment, userState }))
  if (isValid || userPreferenceState.connectionType === 'none') return
  await dispatch(leaveRefusedUser())
}

/**
 * Runs loads at the same time. Each is checked as soon as it ends, because loads of one slice
 * share its status, and a later success would hide an earlier failure.
 */
const loadTogether =
  (loads: readonly AppThunk<Promise<unknown>>[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const failures = await Promise.all(
      loads.map(async (load) => {
        await dispatch(load)
        return failedSlice(getState())
      }),
    )
    const failure = failures.find(Boolean)
    if (failure) throw new Error(failure)
  }

const loadTeamSettings = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const { leagueState, userState } = getState()
  const teams = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
  return Promise.all(
    teams.map(({ league, team }) =>
      dispatch(getLeagueTeamSettings({ leagueId: league.id, teamId: team.id })),
    ),
  )
}

const startConsent = (): AppThunk<Promise<void>> => (_dispatch, getState) =>
  initConsent({
    appId: oneTrustAppId,
    countryCode: getCountry(getState().configState),
    domain: oneTrustDomain,
    feature: FEATURE_ONETRUST_CONSENT,
  })

const reportFailure = (kind: string, message: string) =>
  LogMonitor.report({
    crashlyticsDomain: `${applicationId}.splash.failure.${kind}`,
    eventType: logMonitorEventTypes.NON_FATAL_ERROR,
    message,
  })

/** Loads data that the first view doesn't need. */
const loadTheRest = (): AppThunk<Promise<unknown>> => async (dispatch) => {
  await whenIdle()
  await Promise.allSettled([dispatch(loadTeamSettings()), dispatch(getPlayersV3())])
}

/**
 * Loads what start-up has loaded for the user before. A sign-out also removes all players, whom
 * feeds and Velora need.
 */
export const loadForNextUser = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const { leagueState, userState } = getState()
  const { userLeaguesCacheBuster } = leagueState
  // Home shares this load.
  const leagues = getUserLeaguesAndSettings({ userLeaguesCacheBuster }, { quietly: true })
  if (isLoggedIn(userState)) await dispatch(leagues)
  await dispatch(loadTheRest())
}

/** Loads the season's data. Resolves with whether the app opens on the user's team. */
const loadSeason = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const sponsor = getPresByProps(getCountry(getState().configState))
  const [opensTeam] = await Promise.all([
    dispatch(shouldRedirectToTeam()),
    dispatch(
      loadTogether([
        getSeason(),
        // If it fails, the start's own error screen says why.
        gameLoads.getRecentState(),
        gameLoads.getGameNotifications(),
        getTeams(),
        getQorSchedule(),
      ]),
    ),
    sponsor && pause(sponsor.delay),
  ])
  return opensTeam
}

/** In ms. Limits the rest of start-up if the configuration or the leagues failed to load. */
const LAST_WAIT = 15_000

const awaitAfter = <Result>(hasAnswered: boolean, load: Promise<Result>) =>
  hasAnswered ? load : timeout(load, LAST_WAIT, NETWORK_FAILURE)

const afterLeagues =
  (hasLeagues: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // The leagues may have failed because the user's token is refused, so it is checked again.
    if (!hasLeagues) await dispatch(checkUser())
    configureKochava()
    const season = dispatch(loadSeason())
    dispatch(incrementAppOpened())
    return season
  }

const afterServices = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  await dispatch(checkUser())
  await dispatch(startTexts())
  await dispatch(startConsent())
  configurePushNotifications(getState().userState)
  await dispatch(updateAdobeTrackingValues())
  const hasLeagues = await dispatch(getUserLeaguesAndSettings({}, { quietly: true }))
  return awaitAfter(hasLeagues, dispatch(afterLeagues(hasLeagues)))
}

/** Runs the steps of start-up in order. Only then do the screens load their own data. */
export const startUp = (): AppThunk<Promise<StartUpOutcome>> => async (dispatch) => {
  const stopSharing = shareReplies()
  try {
    const services = dispatch(startServices())
    dispatch(askAhead()).catch(() => undefined)
    await services
    if (FeatureService.shared.isKeyEnabled(FEATURE_SERVER_MAINTENANCE)) {
      reportFailure('maintenance', 'splash | failure::maintenance')
      return { kind: 'maintenance' }
    }
    const hasConfiguration = !BootstrapService.shared.configValue?.errorCode
    const opensTeam = await awaitAfter(hasConfiguration, dispatch(afterServices()))
    dispatch(loadTheRest())
    QORAPIConfig.register({ onUserRefused: () => dispatch(leaveRefusedUser()) })
    return { kind: 'ready', opensTeam }
  } catch (error) {
    const outcome = await failedFor(`Error: ${textOfError(error)}`)
    if (outcome.isOffline) reportFailure('connection', 'splash | failure::connection')
    else reportFailure('other', jsonText(getAppStateStatus()))
    return outcome
  } finally {
    stopSharing()
  }
}
