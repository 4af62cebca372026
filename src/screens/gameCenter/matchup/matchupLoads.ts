import { getQorSchedule } from '@/api/realLeague/actions'
import { getGameMatchup, getGameMatchupRecap } from '@/api/vuzazad/actions/matchup'
import { getPlayerVideos } from '@/api/vuzazad/actions/player'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
  FEATURE_MATCHUP_HIGHLIGHTS,
  FEATURE_PLAYER_STORIES,
} from '@/config/features/features'
import { getCurrentWeek, hasWeekGamesRunning, hasWeekPassed } from '@/domain/game/selectors'
import { getLeagueWeekMatchups } from '@/domain/matchup/selectors'
import type { SelectedId } from '@/domain/selected/selectors'
import { whenDrawn } from '@/platform/system/idle'
import { loadInLeague } from '@/screens/league/leaveLeague'
import { followTeamWeek } from '@/screens/team/roster/teamWeekLoads'
import type { Manner } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'

const isOn = (feature: string) => FeatureService.shared.isKeyEnabled(feature)

/** Loads one recap, to find out whether the week's recaps exist. All of them appear together. */
const loadOneRecap =
  ({ leagueId, teamId, week }: SelectedId): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    // Matchups without an opponent have no recap.
    const teams = getLeagueWeekMatchups({ ...getState(), leagueId, week }).flatMap(
      ({ awayTeamId, homeTeamId }) => (awayTeamId && homeTeamId ? [awayTeamId, homeTeamId] : []),
    )
    const told = teams.includes(teamId) ? teamId : teams[0]
    return (
      told && dispatch(getGameMatchupRecap({ leagueId, teamId: told, week }, { quietly: true }))
    )
  }

/** Loads a week's matchups and everything they show. Resolves with whether the matchups loaded. */
export const loadMatchups =
  (id: SelectedId, manner?: Manner): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, season, userId, week } = id
    const { gameState } = getState()
    const currentWeek = getCurrentWeek(gameState)
    const options = {
      includePlayerLiveProjectedStats: isOn(FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND),
      includePlayerVideos: isOn(FEATURE_MATCHUP_HIGHLIGHTS),
    }
    const matchups = dispatch(
      loadInLeague(
        leagueId,
        getGameMatchup({ currentWeek, leagueId, options, season, userId, week }, manner),
      ),
    )
    // Delayed, since browsers limit simultaneous requests and the matchups come first.
    await whenDrawn()
    dispatch(getQorSchedule(season, week))
    if (isOn(FEATURE_PLAYER_STORIES)) dispatch(getStoryVideos())
    const hasWorked = await matchups
    // Recaps are stored with their matchups, which have to be loaded first.
    if (hasWeekPassed({ gameState, week })) await dispatch(loadOneRecap(id))
    return hasWorked
  }

/** Updates points and highlights. Resolves with the pause until the next load, if games run. */
export const followMatchups =
  (id: SelectedId): AppThunk<Promise<number | null>> =>
  async (dispatch, getState) => {
    const { season, week } = id
    if (hasWeekGamesRunning({ ...getState(), week }))
      dispatch(getPlayerVideos({ clipType: 'In Game Highlight', season, week }))
    return dispatch(followTeamWeek(id))
  }
