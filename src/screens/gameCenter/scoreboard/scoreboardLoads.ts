import { getGameScores, getGames } from '@/api/realLeague/weekActions'
import { getGameScoreboard } from '@/api/vuzazad/actions/matchup'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND } from '@/config/features/features'
import { getCurrentWeek, hasWeekGamesRunning, hasWeekGamesStarted } from '@/domain/game/selectors'
import type { SeasonWeek } from '@/domain/qor/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { matchupActions } from '@/store/actionTypes/matchup'
import { allWorked } from '@/store/allWorked'
import { createApiThunk } from '@/store/apiThunk'
import type { Manner } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'
import { realWeekOf, TOP_PLAYER_COUNT } from './scoreboardWeek'

/** Loads the real games and their scores. The scores load even if the list of games fails. */
const loadRealGames =
  (realWeek: SeasonWeek): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { seasonType, seasonValue: season, weekValue: week } = realWeek
    const hasGames = await dispatch(getGames(realWeek))
    const hasScores = await dispatch(getGameScores({ season, seasonType, week }))
    return hasGames && hasScores
  }

const loadWeek =
  (id: SelectedId, manner?: Manner): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { leagueId, season, week } = id
    const includePlayerLiveProjectedStats = FeatureService.shared.isKeyEnabled(
      FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
    )
    const ofLeague = {
      currentWeek: getCurrentWeek(getState().gameState),
      leagueId,
      options: { includePlayerLiveProjectedStats, includePlayerVideos: false },
      playersCount: TOP_PLAYER_COUNT,
      season,
      week,
    }
    return allWorked([
      dispatch(getGameScoreboard(ofLeague, manner)),
      dispatch(loadRealGames(realWeekOf(id))),
    ])
  }

/**
 * Loads a week's matchups, best players and real games. Skipped if they have loaded within the last
 * ten seconds, unless the load is to be fresh.
 */
export const loadScoreboard = (id: SelectedId, manner?: Manner) =>
  createApiThunk({
    key: `${matchupActions.GET_GAME_SCOREBOARD_SUCCESS}-${id.leagueId}-${id.season}-${id.week}`,
    manner,
    thunk: loadWeek(id, manner),
  })

const PAUSE = 30_000

/** Updates the scoreboard. Resolves with the pause until the next update, if games are running. */
export const followScoreboard =
  (id: SelectedId): AppThunk<Promise<number | null>> =>
  async (dispatch, getState) => {
    const { gameState } = getState()
    const isRunning = hasWeekGamesRunning({ gameState, week: id.week })
    // Once no game is running, it loads a last time, for the final points.
    if (isRunning || hasWeekGamesStarted({ gameState }))
      await dispatch(loadScoreboard(id, { quietly: true }))
    return isRunning ? PAUSE : null
  }
