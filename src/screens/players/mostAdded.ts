/*
 * Ranks the players with the most adds at a position. `getMostAddedPlayers` passes the request
 * from `mostAddedQuery` to `getTopPlayers`, joins each row with the player's own record to read
 * the adds of the season, then sorts, cuts and numbers the result. `createMostAddedView` wraps
 * this for use with the store: it takes the selected ids and two slices from the state and hands
 * them on with the position.
 */
import { getSeasonResearchStats } from '@/domain/player/figures'
import { getPlayer, getTopPlayers } from '@/domain/player/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { figureOf } from '@/domain/stats/figureOf'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'

export const MOST_ADDED_COUNT = 10
const ADDS = 'transactionNumAdds'

/** The request for the players that managers of all leagues add most. */
export const mostAddedQuery = ({ leagueId, season }: Pick<SelectedId, 'leagueId' | 'season'>) => ({
  count: MOST_ADDED_COUNT,
  leagueId,
  season,
  statId: ADDS,
  statsType: 'researchStats',
})

const slicesOf = sliceReader('leagueState', 'playerState')

type Slices = ReturnType<typeof slicesOf>

/** "1,204,300" → 1204300 */
const countOf = (written: string) => Number(written.replaceAll(',', ''))

/** The most added players of a position, ranked by their number of adds. */
export const getMostAddedPlayers = (id: SelectedId, slices: Slices, position: string) => {
  const { leagueId, season } = id
  // `map` makes a new array, so the sort in place can't reorder the list that `getTopPlayers`
  // returned. The counts are compared as numbers: as text, "98,000" would come before "1,204,300".
  // Ranks are given after the cut, so they run from 1 without gaps, and players with equal counts
  // still get different ranks.
  return getTopPlayers({ ...slices, leagueId, position, query: mostAddedQuery(id) })
    .map((row) => {
      const { firstName, lastName, name, qorGlobalEntityId, shortName, teamAbbr, teamName } = row
      // A row without an id is looked up as ''. If no count is found for a player, the row shows
      // "0" and sorts last.
      const playerId = row.playerId ?? ''
      const player = getPlayer({ ...slices, playerId })
      return {
        player: { firstName, lastName, name, playerId, qorGlobalEntityId, shortName, teamAbbr },
        teamName,
        transactionNumAdds: String(figureOf(getSeasonResearchStats({ player, season }), ADDS) ?? 0),
      }
    })
    .sort((one, other) => countOf(other.transactionNumAdds) - countOf(one.transactionNumAdds))
    .slice(0, MOST_ADDED_COUNT)
    .map((row, index) => ({ ...row, rank: index + 1 }))
}

export type MostAddedPlayer = ReturnType<typeof getMostAddedPlayers>[number]

/** Returns the same list until one of its players changes. */
export const createMostAddedView = () => {
  // Each view has its own kept list, so create it once and hold on to it. A view made anew on each
  // render would have no earlier list to return.
  const update = keptView(getMostAddedPlayers)
  return (state: RootState, { position }: { readonly position: string }) =>
    update(getSelectedId(state), slicesOf(state), position)
}
