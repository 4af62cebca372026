import { useCallback, useState } from 'react'
import { usePaging } from '@/components/pagedList/usePaging'
import { useLoad } from '@/loading/useLoad'
import { useRested } from '@/loading/useRested'
import { MINUTE } from '@/util/durations'
import { memoize } from '@/util/memoize'
import { FIRST_SORT, getSortStatId } from './playerColumns'
import { getInitialFilters, type PlayerSearchFilters } from './playerFilters'
import { playerRequest } from './playerRequest'
import type { SearchSources } from './searchSources'

interface Search {
  readonly initialFilters: Partial<PlayerSearchFilters>
  readonly isFocused: boolean
  /** Loads a page. Resolves with whether it worked. */
  readonly load: (request: ReturnType<typeof playerRequest>) => Promise<boolean>
  readonly sources: SearchSources
}

interface Sort {
  readonly filters?: PlayerSearchFilters
  readonly statId: string
}

const SORT_OF_TRENDS = 'transactionNumAdds'

const holdFilters = memoize((filters: PlayerSearchFilters) => filters)

/** The user's search among the league's players, and its results. */
export const usePlayerSearch = ({ initialFilters, isFocused, load, sources }: Search) => {
  const { id, leagueSettings, playerState } = sources
  /** Filters that the user or another screen has set. The others have their default values. */
  const [chosen, setChosen] = useState(initialFilters)
  /** The sorted column, and the filters at the time when the user selected it. */
  const [sort, setSort] = useState<Sort>({ statId: FIRST_SORT })
  const [isSearching, setSearching] = useState(false)

  const filters = holdFilters({ ...getInitialFilters(sources), ...chosen })
  const sortStatId = getSortStatId(filters, sort.statId)
  // A table that loses its sorted column is sorted by points, even after the column has returned.
  if (sortStatId !== sort.statId) setSort({ statId: sortStatId })
  const isRested = useRested(filters) === filters

  const request = (page?: { readonly count?: number; readonly offset?: number }) =>
    load(playerRequest(id, { filters, sortStatId }, page))
  const isKnown =
    playerState.filterPlayersKey === playerRequest(id, { filters, sortStatId }).listKey
  const [hasList, setHasList] = useState(isKnown)
  const { loadFirst, loadNext, paging } = usePaging(async (offset?: number) => {
    const hasCome = await request(offset === undefined ? {} : { offset })
    if (hasCome) setHasList(true)
    return hasCome
  })
  // Updates the whole loaded list, so that it keeps its length and the user's scroll position.
  const update = async () =>
    paging.loading !== null ||
    request({ count: Math.max(playerState.filterPlayerIds?.length ?? 0, 1) })
  const watched = filters.playerStatus === 'watchlist' ? playerState.watchlist?.join() : null
  const list = useLoad(
    isFocused && isRested && Boolean(leagueSettings),
    ({ quietly }) => (quietly ? update() : loadFirst()),
    [...Object.values(filters), sortStatId, watched],
    { isKnown, maxAge: MINUTE },
  )

  const change = useCallback((change: Partial<PlayerSearchFilters>) => {
    setChosen((held) => ({ ...held, ...change }))
    if (change.statsType === 'researchStats') setSort({ statId: SORT_OF_TRENDS })
  }, [])
  const [asked, setAsked] = useState(initialFilters)
  if (asked !== initialFilters) {
    // Filters from another screen replace the user's search.
    setAsked(initialFilters)
    setChosen(initialFilters)
    setSearching(false)
  }

  const beginSearch = useCallback(() => {
    change({ playerStatus: 'all' })
    setSearching(true)
  }, [change])
  const endSearch = useCallback(() => {
    setChosen(({ playerStatus: _usual, ...others }) => others)
    setSearching(false)
  }, [])

  const { filterPlayerIds = [], filterPlayerTotal = 0 } = playerState
  const playerIds = hasList ? filterPlayerIds : NOBODY
  return {
    beginSearch,
    change,
    endSearch,
    filters,
    isLoading: list.status === 'loading' || !isRested,
    isSearching,
    isSorting: sort.filters === filters,
    listMore: () => {
      const isWhole = filterPlayerTotal > 0 && playerIds.length >= filterPlayerTotal
      if (isRested && playerIds.length && !isWhole) loadNext(playerIds.length)
    },
    paging,
    playerIds,
    refresh: paging.failed === 'first' ? list.reload : list.update,
    reload: list.reload,
    sortBy: (statId: string) => {
      if (statId !== sortStatId) setSort({ filters, statId })
    },
    sortStatId,
    /** Number of players found, including those that aren't listed yet. */
    total: Math.max(filterPlayerTotal, playerIds.length),
  }
}

const NOBODY: readonly string[] = []

export type PlayerSearch = ReturnType<typeof usePlayerSearch>
