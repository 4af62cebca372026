import { getGameRosterSlotsAndStats, getGameSettings } from '@/api/vuzazad/actions/game'
import {
  getLeagueSettings,
  getLeagueStandings,
  getLeagueTeamsAndSettings,
} from '@/api/vuzazad/actions/league'
import { isLoggedIn } from '@/auth/userSelectors'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'

/** Who plays in a league, and how many places are free. */
export const loadLeagueTeams = (leagueId: string) =>
  getLeagueStandings({ leagueId, shouldFetchSettings: false }, 'quietly')

/** A league's teams and rules, also for somebody who only looks around before he signs in. */
export const loadLeague =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch, getState) =>
    isLoggedIn(getState().userState)
      ? dispatch(getLeagueTeamsAndSettings({ leagueId }))
      : allWorked([dispatch(loadLeagueTeams(leagueId)), dispatch(getLeagueSettings({ leagueId }))])

/** The same with the words for places, statistics and limits. */
export const loadLeagueInformation =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([
      dispatch(getGameRosterSlotsAndStats()),
      dispatch(getGameSettings()),
      dispatch(loadLeague(leagueId)),
    ])
