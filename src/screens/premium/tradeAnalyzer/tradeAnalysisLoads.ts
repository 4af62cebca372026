/*
 * Defines the query for the best players and starts the requests behind the roster comparison. The
 * query is shared with the code that reads the list from the store, so a change to it reaches both
 * sides.
 */
import { getPlayerProjectedPoints } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getTopPlayers } from '@/api/vuzazad/actions/playerLists'
import { getTeamProposedTrades } from '@/api/vuzazad/actions/trades'
import type { SelectedId } from '@/domain/selected/selectors'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'

/** The query for the best players of each position. */
export const bestOfSeason = ({ leagueId, season }: Pick<SelectedId, 'leagueId' | 'season'>) => ({
  count: 10,
  leagueId,
  season,
  statsType: 'seasonPts',
})

/** Loads the league's rosters, projected points, best players and the team's proposed trades. */
export const loadRosterComparison =
  (id: SelectedId): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    const { leagueId, season, teamId, userId, week } = id
    // All four requests are dispatched while this array is built, so none waits for another, and
    // one result covers them all.
    return allWorked([
      dispatch(getPlayerProjectedPoints({ interval: 'rest_of_season', leagueId, season })),
      dispatch(getTeamProposedTrades({ leagueId, teamId }, { quietly: true })),
      dispatch(getTopPlayers(bestOfSeason(id))),
      dispatch(getGameMatchup({ leagueId, season, userId, week }, { quietly: true })),
    ])
  }
