import { getGameNotifications, getState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { getLeagueTeamSettings } from '@/api/vuzazad/actions/team'
import { verifyQORUserToken } from '@/auth/identityToken'
import { logout } from '@/auth/session'
import { getUserId } from '@/auth/userSelectors'
import { getBootstrap } from '@/config/bootstrap/getBootstrap'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_SERVER_MAINTENANCE, FEATURES } from '@/config/features/features'
import { BootstrapService } from '@/config/services/BootstrapService'
import { ServiceManager } from '@/config/services/ServiceManager'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { currentConnection } from '@/platform/connectivity'
import { getQorSchedule, getSeason, getTeams } from '@/qor-api/realLeague/actions'
import type { AppThunk, RootState } from '@/store/types'
import { startTexts } from './startTexts'

const CONFIGURATION = '/public/rn/vuzazad'

/** The slices that the app can't do without: one that failed to load stops start-up. */
const NEEDED_SLICES = [
  'configState',
  'currentState',
  'gameState',
  'qorState',
  'userState',
  'teamState',
] as const

export type StartUpOutcome =
  | { readonly kind: 'maintenance' }
  | { readonly kind: 'ready' }
  | { readonly kind: 'failed'; readonly isOffline: boolean; readonly reason: string }

const textOf = (error: unknown) => (error instanceof Error ? error.message : String(error))

/** Without a network that is all that the user needs to know; else the reason is shown. */
export const failedFor = async (reason: string): Promise<StartUpOutcome> => {
  const connection = await currentConnection().catch(() => null)
  return { kind: 'failed', isOffline: connection?.isConnected === false, reason }
}

/** What the first failed slice says of itself, or null when all have loaded. */
export const failedSlice = (state: Pick<RootState, (typeof NEEDED_SLICES)[number]>) => {
  for (const name of NEEDED_SLICES) {
    const slice: { readonly status: string; readonly error?: unknown } = state[name]
    if (slice.error) return `${name}: ${textOf(slice.error)}`
    if (slice.status.endsWith('_FAILURE')) return `${name}: ${slice.status}`
  }
  return null
}

const startServices = (): AppThunk<Promise<void>> => async (dispatch) => {
  BootstrapService.shared.setup(() => dispatch(getBootstrap(CONFIGURATION)))
  FeatureService.shared.setup({ features: FEATURES })
  await ServiceManager.shared.add(BootstrapService).add(FeatureService).start()
}

/** A user whose token the service refuses is signed out; one who is merely offline stays. */
const checkUser = (): AppThunk<Promise<void>> => async (dispatch, getStore) => {
  const { debugState, userPreferenceState, userState } = getStore()
  const isValid = await verifyQORUserToken({ environment: debugState.environment, userState })
  if (!isValid && userPreferenceState.connectionType !== 'none') await dispatch(logout())
}

/**
 * Loads side by side. Each is judged as it ends: loads of one slice share its status, and a later
 * success would hide an earlier failure.
 */
const loadTogether =
  (loads: readonly AppThunk<Promise<void>>[]): AppThunk<Promise<void>> =>
  async (dispatch, getStore) => {
    const failures = await Promise.all(
      loads.map(async (load) => {
        await dispatch(load)
        return failedSlice(getStore())
      }),
    )
    const failure = failures.find(Boolean)
    if (failure) throw new Error(failure)
  }

const loadTeamSettings = (): AppThunk<Promise<void>> => async (dispatch, getStore) => {
  const { leagueState, userState } = getStore()
  const teams = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
  await Promise.all(
    teams.map(({ league, team }) =>
      dispatch(getLeagueTeamSettings({ leagueId: league.id, teamId: team.id })),
    ),
  )
}

/** From launch to the first view, in the order in which each step needs the ones before it. */
export const startUp = (): AppThunk<Promise<StartUpOutcome>> => async (dispatch) => {
  try {
    await dispatch(startServices())
    if (FeatureService.shared.isKeyEnabled(FEATURE_SERVER_MAINTENANCE)) {
      return { kind: 'maintenance' }
    }
    await dispatch(checkUser())
    await dispatch(startTexts())
    await dispatch(getUserLeaguesAndSettings({}))
    await dispatch(
      loadTogether([getSeason(), getState(), getGameNotifications(), getTeams(), getQorSchedule()]),
    )
    await dispatch(loadTeamSettings())
    return { kind: 'ready' }
  } catch (error) {
    return failedFor(`Error: ${textOf(error)}`)
  }
}
