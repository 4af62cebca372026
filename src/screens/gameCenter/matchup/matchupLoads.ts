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

/** Tells whether the week's recaps are out: they come together, so that one is enough. */
const loadOneRecap =
  ({ leagueId, teamId, week }: SelectedId): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    // Nobody writes about a bye.
    const teams = getLeagueWeekMatchups({ ...getState(), leagueId, week }).flatMap(
      ({ awayTeamId, homeTeamId }) => (awayTeamId && homeTeamId ? [awayTeamId, homeTeamId] : []),
    )
    const told = teams.includes(teamId) ? teamId : teams[0]
    return told && dispatch(getGameMatchupRecap({ leagueId, teamId: told, week }, 'quietly'))
  }

/** All that a week's matchups show; resolves with whether the matchups themselves have come. */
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
    // Only so many requests go out at a time, and those for the matchups shall be the first.
    await whenDrawn()
    dispatch(getQorSchedule(season, week))
    if (isOn(FEATURE_PLAYER_STORIES)) dispatch(getStoryVideos())
    const hasWorked = await matchups
    // A recap is kept with its matchup, which has to be there first.
    if (hasWeekPassed({ gameState, week })) await dispatch(loadOneRecap(id))
    return hasWorked
  }

/** Follows the games, as a lineup does, and their highlights; resolves with the pause until then. */
export const followMatchups =
  (id: SelectedId): AppThunk<Promise<number | null>> =>
  async (dispatch, getState) => {
    const { season, week } = id
    if (hasWeekGamesRunning({ ...getState(), week }))
      dispatch(getPlayerVideos({ clipType: 'In Game Highlight', season, week }))
    return dispatch(followTeamWeek(id))
  }
