import { getGameRosterSlotsAndStats, getGameSettings } from '@/api/vuzazad/actions/game'
import {
  getLeagueSettings,
  getLeagueStandings,
  getLeagueTeamsAndSettings,
} from '@/api/vuzazad/actions/league'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'
import { isLoggedIn } from '@/store/userSelectors'

/** Loads the league's teams and the number of open places. */
export const loadLeagueTeams = (leagueId: string) =>
  getLeagueStandings({ leagueId, shouldFetchSettings: false }, { quietly: true })

/** Loads a league's teams and rules. Works without signing in, too. */
export const loadLeague =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch, getState) =>
    isLoggedIn(getState().userState)
      ? dispatch(getLeagueTeamsAndSettings({ leagueId }))
      : allWorked([dispatch(loadLeagueTeams(leagueId)), dispatch(getLeagueSettings({ leagueId }))])

/** Loads the league, and the names of roster places, statistics and settings. */
export const loadLeagueInformation =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([
      dispatch(getGameRosterSlotsAndStats()),
      dispatch(getGameSettings()),
      dispatch(loadLeague(leagueId)),
    ])
