import { getQorSchedule } from '@/api/realLeague/actions'
import {
  getTeamAutoSwapPlayers,
  getTopFreeAgents,
  getUserLeagues,
} from '@/api/vuzazad/actions/league'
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
import { loadInLeague } from '@/screens/league/leaveLeague'
import type { Manner } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'

const isOn = (feature: string) => FeatureService.shared.isKeyEnabled(feature)

interface TeamWeek {
  readonly id: SelectedId
  /** The user doesn't manage the team. */
  readonly opponentView: boolean
  /** Marks whom the league has moved since the last time. */
  readonly isAnew?: boolean | undefined
  readonly manner?: Manner
}

/** Everything that a team's week shows; resolves with whether its lineup has come. */
export const loadTeamWeek =
  ({ id, isAnew = false, manner, opponentView }: TeamWeek): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, season, teamId, week } = id
    // The user's team isn't known until their leagues have loaded. Its week loads after that.
    if (!teamId) return dispatch(getUserLeagues({}, manner))
    const hasMethod = !opponentView && isOn(FEATURE_LYNRIX)
    const options = {
      includePlayerLiveProjectedStats: isOn(FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND),
    }
    const ofTeam = { leagueId, options, season, teamId, ...(isAnew && { ttl: 0 }) }
    const roster = dispatch(
      loadInLeague(leagueId, getTeamRoster({ ...ofTeam, animate: isAnew, week }, manner)),
    )
    // The number of requests at a time is limited, and those for the lineup should go first.
    await whenDrawn()
    const [hasRoster] = await Promise.all([
      roster,
      dispatch(getQorSchedule(season, week)),
      isOn(FEATURE_PLAYER_STORIES) && dispatch(getStoryVideos()),
    ])
    // Some matchups of the playoffs are decided by two weeks.
    const { gameState, leagueState } = getState()
    const currentWeek = getCurrentWeek(gameState)
    const leagueSettings = getLeagueSettings({ leagueId, leagueState })
    const otherWeek = getPlayoffsOtherWeek({ currentWeek, leagueSettings, week })
    await Promise.all([
      otherWeek && dispatch(getTeamRoster({ ...ofTeam, week: otherWeek }, 'quietly')),
      dispatch(getTopFreeAgents({ leagueId, week })),
      hasMethod && dispatch(getTeamSettingsV3({ leagueId, teamId })),
      hasMethod && dispatch(getTeamAutoSwapPlayers({ leagueId, teamId })),
    ])
    return hasRoster
  }

/** Follows the games of a week while any go on; resolves with the pause until the next time. */
export const followTeamWeek =
  ({ leagueId, season, week }: Omit<SelectedId, 'userId'>): AppThunk<Promise<number | null>> =>
  async (dispatch, getState) => {
    const { configState, gameState, leagueState, playerStatsState } = getState()
    const isRunning = hasWeekGamesRunning({ gameState, week })
    // After the last game, its final points still have to be loaded.
    if (isRunning || hasWeekGamesStarted({ gameState })) {
      const settings = getLeagueSettings({ leagueId, leagueState }) ?? null
      const positionCategories = getLeaguePositionCategories({ settings })
      const ofWeek = { positionCategories, season, week }
      const { statUpdateId } = playerStatsState
      // The league's own count of the points is followed for all screens at once.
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
