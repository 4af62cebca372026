import {
  useCallback,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react'
import { useSpokenCount } from '@/components/list/useSpokenCount'
import { ADAPTIVE_RANK } from '@/components/statsTable/columnWidths'
import { Analytics } from '@/config/analytics/Analytics'
import { PushNotifications } from '@/config/push/PushNotifications'
import { trackingValues } from '@/tracking/trackingValues'
import { getStatColumns } from './poolColumns'
import { ALL_POSITIONS, filterPool, type PoolFilters, sortPool } from './poolList'
import type { PoolView } from './poolView'

interface Search extends PoolFilters {
  /** Starts when the user enters the field or types there. "Cancel" and `endSearch` end it. */
  readonly isSearching: boolean
  readonly sortStatId: string
}

const FIRST: Search = { isSearching: false, name: '', position: ALL_POSITIONS, sortStatId: 'rank' }

/** The user's search in the player pool, and the players it finds. */
export const usePoolSearch = (view: PoolView) => {
  const { isSalaryCap, nominatedPlayerId, players, seasons } = view
  const { showsAdaptiveRank, showsDrafted } = view
  const [search, setSearch] = useState(FIRST)
  const hasSortedByRank = useRef(false)
  // The list is deferred, so that the search field and the filters respond at once.
  const listed = useDeferredValue(search)
  const { name, position, sortStatId } = listed

  const sorted = useMemo(
    () => sortPool(players, sortStatId, seasons),
    [players, seasons, sortStatId],
  )
  const found = useMemo(
    () => filterPool(sorted, { name, position }, { nominatedPlayerId, showsDrafted }),
    [name, nominatedPlayerId, position, showsDrafted, sorted],
  )
  const playerIds = useMemo(() => found.map(({ playerId }) => playerId), [found])
  useSpokenCount(found.length, `${position} ${name}`)
  const statColumns = useMemo(
    () => getStatColumns({ ...seasons, isSalaryCap, position, showsAdaptiveRank }),
    [isSalaryCap, position, seasons, showsAdaptiveRank],
  )

  const change = useCallback(
    (changed: Partial<Search>) => setSearch((held) => ({ ...held, ...changed })),
    [],
  )
  /** Clears the name. The position stays chosen. */
  const endSearch = useCallback(() => change({ isSearching: false, name: '' }), [change])
  // A search that finds nobody ends when the user's turn begins, so that there are players to pick.
  const begin = useEffectEvent(() => {
    if (found.length === 0) endSearch()
  })
  useEffect(() => {
    if (view.ownTurn) begin()
  }, [view.ownTurn])
  const sortBy = (statId: string) => {
    change({ sortStatId: statId })
    if (statId !== ADAPTIVE_RANK) return
    Analytics.shared.trackAction(trackingValues.action.sortAdaptiveRank)
    if (!hasSortedByRank.current && !view.mockDraft) {
      PushNotifications.setNotification({ tag: 'didSortByAdaptiveRank', value: true })
    }
    hasSortedByRank.current = true
  }
  return { change, endSearch, found, listed, playerIds, search, sortBy, statColumns }
}
