/*
 * Thunks behind the standings screen: one opens a pressed team, the others load the table and a
 * playoff week. They read the ids, week and season they need from the store when they are
 * dispatched, so callers pass little more than a league or a team.
 */
import { getGameSettings } from '@/api/vuzazad/actions/game'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getCurrentSeason, getCurrentWeek } from '@/domain/game/selectors'
import { isTeamManagerOrCoManager } from '@/domain/league/roles'
import { getLeague, getTeam } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { Manner } from '@/store/asyncAction'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { loadInLeague } from './leaveLeague'
import type { PressedTeam } from './standings/TeamCell'

/** Opens a team of the selected league. The user's own team opens in the team tab. */
export const openTeam =
  ({ teamId, teamName }: PressedTeam): AppThunk =>
  (_dispatch, getState) => {
    // Without a team id there is nothing to open, so the press is ignored.
    if (!teamId) return
    const { leagueState, selectedState, userState } = getState()
    const leagueId = getSelectedLeagueId(selectedState)
    const team = getTeam({ league: getLeague({ leagueId, leagueState }), teamId })
    // Co-managers count as well, so they also land in the team tab instead of the opponent's
    // roster.
    if (isTeamManagerOrCoManager({ team, userId: getUserId(userState) })) {
      debouncedNavigate(NAVIGATORS.TEAM, { pop: true, screen: SCREENS.TEAM.KEY })
    } else {
      debouncedNavigate(SCREENS.TEAM_ROSTER_OPPONENT.KEY, { leagueId, teamId, teamName })
    }
  }

export const loadStandings = (leagueId: string, manner?: Manner) =>
  loadInLeague(leagueId, getLeagueStandings({ leagueId }, manner))

interface PlayoffWeek {
  readonly leagueId: string
  readonly week: number
}

/**
 * Loads a week's brackets, and the texts that explain the playoff settings. Resolves with whether
 * the brackets have loaded.
 */
export const loadPlayoffWeek =
  ({ leagueId, week }: PlayoffWeek): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { gameState } = getState()
    // The season and current week come from the store, while `week` is the one to show and may
    // differ from the current week.
    const matchups = getGameMatchup(
      {
        currentWeek: getCurrentWeek(gameState),
        leagueId,
        options: { includePlayerLiveProjectedStats: false, includePlayerVideos: false },
        season: getCurrentSeason(gameState),
        week,
      },
      { quietly: true },
    )
    // Both loads start before either is awaited, so neither delays the start of the other. Just
    // the first result is kept: the settings don't affect whether the brackets count as loaded.
    const [hasMatchups] = await Promise.all([
      dispatch(sectionLoad(matchups)),
      dispatch(getGameSettings()),
    ])
    return hasMatchups
  }
