import { getQorSchedule } from '@/api/realLeague/actions'
import { getTeamAutoSwapPlayers, getTopFreeAgents } from '@/api/vuzazad/actions/league'
import {
  getPlayerWeekLiveProjectedStats,
  getPlayerWeekStats,
} from '@/api/vuzazad/actions/playerStats'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { getTeamSettingsV3 } from '@/api/vuzazad/actions/team'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { getPointsInterval } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
  FEATURE_LYNRIX,
  FEATURE_PLAYER_POINTS,
  FEATURE_PLAYER_STORIES,
} from '@/config/features/features'
import { getCurrentWeek, hasWeekGamesRunning, hasWeekGamesStarted } from '@/domain/game/selectors'
import { getLeaguePositionCategories, getLeagueSettings } from '@/domain/league/selectors'
import { getPlayoffsOtherWeek } from '@/domain/league/weeks'
import type { SelectedId } from '@/domain/selected/selectors'
import { whenDrawn } from '@/platform/system/idle'
import { checkLeagues, loadInLeague } from '@/screens/league/leaveLeague'
import type { Manner } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'

const isOn = (feature: string) => FeatureService.shared.isKeyEnabled(feature)

interface TeamWeek {
  readonly id: SelectedId
  /** The user doesn't manage the team. */
  readonly opponentView: boolean
}

/**
 * Loads all data of a team's week. Resolves with whether the lineup has loaded. A fresh load also
 * highlights players who have moved.
 */
export const loadTeamWeek =
  ({ id, opponentView }: TeamWeek, manner: Manner = {}): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, season, teamId, week } = id
    // The user's team isn't known until their leagues have loaded. Its week loads after that.
    if (!teamId) return dispatch(checkLeagues(manner))
    const hasMethod = !opponentView && isOn(FEATURE_LYNRIX)
    const options = {
      includePlayerLiveProjectedStats: isOn(FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND),
    }
    const ofTeam = { leagueId, options, season, teamId }
    const roster = dispatch(
      loadInLeague(leagueId, getTeamRoster({ ...ofTeam, animate: manner.fresh, week }, manner)),
    )
    // The number of requests at a time is limited, and those for the lineup should go first.
    await whenDrawn()
    const [hasRoster] = await Promise.all([
      roster,
      dispatch(getQorSchedule(season, week)),
      isOn(FEATURE_PLAYER_STORIES) && dispatch(getStoryVideos()),
    ])
    // Some playoff matchups take two weeks.
    const { gameState, leagueState } = getState()
    const currentWeek = getCurrentWeek(gameState)
    const leagueSettings = getLeagueSettings({ leagueId, leagueState })
    const otherWeek = getPlayoffsOtherWeek({ currentWeek, leagueSettings, week })
    await Promise.all([
      otherWeek &&
        dispatch(getTeamRoster({ ...ofTeam, week: otherWeek }, { ...manner, quietly: true })),
      dispatch(getTopFreeAgents({ leagueId, week })),
      hasMethod && dispatch(getTeamSettingsV3({ leagueId, teamId })),
      hasMethod && dispatch(getTeamAutoSwapPlayers({ leagueId, teamId })),
    ])
    return hasRoster
  }

/** Loads a week's new points. Resolves with the pause until the next load, if games are running. */
export const followTeamWeek =
  ({ leagueId, season, week }: Omit<SelectedId, 'userId'>): AppThunk<Promise<number | null>> =>
  async (dispatch, getState) => {
    const { configState, gameState, leagueState, playerStatsState } = getState()
    const isRunning = hasWeekGamesRunning({ gameState, week })
    // After a game, its final points still have to be loaded.
    if (isRunning || hasWeekGamesStarted({ gameState })) {
      const settings = getLeagueSettings({ leagueId, leagueState }) ?? null
      const positionCategories = getLeaguePositionCategories({ settings })
      const ofWeek = { positionCategories, season, week }
      const { statUpdateId } = playerStatsState
      // If the server counts the points, `withPlayerPoints` loads them for all screens.
      const counts = !isOn(FEATURE_PLAYER_POINTS)
      const projects = counts && isOn(FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND)
      await Promise.all([
        counts && dispatch(getPlayerWeekStats({ ...ofWeek, statUpdateId })),
        isRunning && projects && dispatch(getPlayerWeekLiveProjectedStats(ofWeek)),
        isRunning && isOn(FEATURE_PLAYER_STORIES) && dispatch(getStoryVideos()),
      ])
    }
    return isRunning ? getPointsInterval(configState) : null
  }
