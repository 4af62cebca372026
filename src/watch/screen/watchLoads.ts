import { getCurrentWeekGames, getGameScores } from '@/api/realLeague/weekActions'
import { getState as getGameState } from '@/api/vuzazad/actions/game'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { removeQORAuthToken } from '@/auth/tokenStore'
import { getPointsInterval } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND } from '@/config/features/features'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { BootstrapService } from '@/config/services/BootstrapService'
import { getCurrentWeek, isWeekUnderWay } from '@/domain/game/selectors'
import { selectOwnLeague } from '@/domain/selected/selectOwnLeague'
import { getSelectedId } from '@/domain/selected/selectors'
import { followTeamWeek } from '@/screens/team/roster/teamWeekLoads'
import type { AppThunk } from '@/store/types'
import { getLiveStreamData } from '../catalogue/getLiveStreamData'

const TOLD_APART: readonly (string | undefined)[] = ['wifi', 'cellular']

/**
 * The token contains the connection type, which decides what streams are available. If it has
 * changed, this removes the token, so that the next request gets a new one.
 */
const renewTokenOfOtherConnection = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const { connectionType } = getState().userPreferenceState
  if (!TOLD_APART.includes(connectionType)) return
  const token = await QORAPIConfig.getAuthToken().catch(() => null)
  if (token?.networkType !== connectionType) await removeQORAuthToken()
}

const renewConfiguration = async () => {
  await BootstrapService.shared.initialize()
  await FeatureService.shared.initialize()
}

/** Loads the streams and the scores. Returns whether the streams could be loaded. */
export const loadWatch = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  await dispatch(renewTokenOfOtherConnection())
  const [hasStreams] = await Promise.all([
    dispatch(getLiveStreamData()),
    dispatch(getCurrentWeekGames()),
    dispatch(getGameScores()),
    renewConfiguration(),
  ])
  return hasStreams
}

/**
 * Loads the selected league's matchups of the current week. If no league is selected, this selects
 * the user's first one.
 */
export const loadWatchMatchups = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { gameState, leagueState } = getState()
  const id = getSelectedId(getState())
  const { userLeaguesCacheBuster } = leagueState
  const options = {
    includePlayerLiveProjectedStats: FeatureService.shared.isKeyEnabled(
      FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
    ),
    // The watch screen shows no videos of players.
    includePlayerVideos: false,
  }
  const [hasMatchups] = await Promise.all([
    !id.leagueId ||
      dispatch(
        getGameMatchup(
          { ...id, currentWeek: getCurrentWeek(gameState), options },
          { quietly: true },
        ),
      ),
    dispatch(getGameState(undefined, { quietly: true })),
    dispatch(getUserLeagues({ userLeaguesCacheBuster }, { quietly: true })),
  ])
  dispatch(selectOwnLeague())
  return hasMatchups
}

/**
 * Updates the scores, and the points while the week is in progress. Returns the time in ms until
 * the next update.
 */
export const followWatch = (): AppThunk<Promise<number>> => async (dispatch, getState) => {
  const id = getSelectedId(getState())
  const isCounting = id.leagueId !== '' && isWeekUnderWay({ ...getState(), week: id.week })
  await Promise.all([
    isCounting && dispatch(followTeamWeek(id)),
    dispatch(getGameScores()),
    // Shows start and end in the meantime. Cached lists aren't requested again.
    dispatch(getLiveStreamData()),
  ])
  return getPointsInterval(getState().configState)
}
