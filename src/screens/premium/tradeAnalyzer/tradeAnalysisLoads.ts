import { getPlayerProjectedPoints } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getTopPlayers } from '@/api/vuzazad/actions/playerLists'
import type { SelectedId } from '@/domain/selected/selectors'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'

/** Asks for the best players of each position. */
export const bestOfSeason = ({ leagueId, season }: Pick<SelectedId, 'leagueId' | 'season'>) => ({
  count: 10,
  leagueId,
  season,
  statsType: 'seasonPts',
})

/** Both rosters and whom to compare them with; what doesn't come is left out of the analysis. */
export const loadRosterComparison =
  (id: SelectedId): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    const { leagueId, season, userId, week } = id
    return allWorked([
      dispatch(getPlayerProjectedPoints({ interval: 'rest_of_season', leagueId, season })),
      dispatch(getTopPlayers(bestOfSeason(id))),
      dispatch(getGameMatchup({ leagueId, season, userId, week }, 'quietly')),
    ])
  }
