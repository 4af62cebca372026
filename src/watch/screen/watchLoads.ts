import { getCurrentWeekGames, getGameScores } from '@/api/realLeague/weekActions'
import { getState as getGameState } from '@/api/vuzazad/actions/game'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { removeQORAuthToken } from '@/auth/tokenStore'
import { getPointsInterval } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND } from '@/config/features/features'
import { BootstrapService } from '@/config/services/BootstrapService'
import { getCurrentWeek, isWeekUnderWay } from '@/domain/game/selectors'
import { selectOwnLeague } from '@/domain/selected/selectOwnLeague'
import { getSelectedId } from '@/domain/selected/selectors'
import { followTeamWeek } from '@/screens/team/roster/teamWeekLoads'
import type { AppThunk } from '@/store/types'
import { getLiveStreamData } from '../catalogue/getLiveStreamData'

const TOLD_APART: readonly (string | undefined)[] = ['wifi', 'cellular']

/** What may be watched depends on the connection, and the token says over which one it was asked for. */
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

/** What is on and how the games stand; says whether it is known what can be watched. */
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

/** The user's matchups of the present week. Whoever has picked no league yet sees his first one. */
export const loadWatchMatchups = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { gameState, leagueState } = getState()
  const id = getSelectedId(getState())
  const { userLeaguesCacheBuster } = leagueState
  const options = {
    includePlayerLiveProjectedStats: FeatureService.shared.isKeyEnabled(
      FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
    ),
    includePlayerVideos: false,
  }
  const [hasMatchups] = await Promise.all([
    !id.leagueId ||
      dispatch(
        getGameMatchup({ ...id, currentWeek: getCurrentWeek(gameState), options }, 'quietly'),
      ),
    dispatch(getGameState(undefined, 'quietly')),
    dispatch(getUserLeagues({ userLeaguesCacheBuster }, 'quietly')),
  ])
  dispatch(selectOwnLeague())
  return hasMatchups
}

/** Follows the games, and the points in a week that is under way; resolves with the next pause. */
export const followWatch = (): AppThunk<Promise<number>> => async (dispatch, getState) => {
  const id = getSelectedId(getState())
  const isCounting = id.leagueId !== '' && isWeekUnderWay({ ...getState(), week: id.week })
  await Promise.all([
    isCounting && dispatch(followTeamWeek(id)),
    dispatch(getGameScores()),
    // Shows begin and end meanwhile; what hasn't changed isn't asked for again.
    dispatch(getLiveStreamData()),
  ])
  return getPointsInterval(getState().configState)
}
