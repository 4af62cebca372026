/*
 * Holds the filters, loads the suggestions for them and keeps the last lists found. A first load
 * or a changed filter reaches run through useLoadOnce, while a pull or a roster change goes
 * through loadAnew. The isPulled ref carries one fact from loadAnew to the next run: that the
 * loading message should stay as it is.
 */
import { useRef, useState } from 'react'
import type { SelectedId } from '@/domain/selected/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/loading/useLoad'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import type { ClaimixFilters, ClaimixRoute } from './claimixFilters'
import type { ClaimixLists } from './loadClaimix'

/**
 * Lives outside the hook, so a new mount goes on with the next message; -1 makes the first one
 * index 0.
 */
let lastMessage = -1

const nextLoadingMessage = () => {
  const messages = i18nService.tArray('velora.claimix.loadingMessages')
  // Three messages give 0, 1, 2, 0. An empty list divides by 1 instead of 0, and the lookup then
  // falls back to an empty text.
  lastMessage = (lastMessage + 1) % (messages.length || 1)
  return messages[lastMessage] ?? ''
}

interface Tool extends ClaimixRoute {
  /** Number of roster changes. Each one makes the suggestions outdated. */
  readonly changeCount: number
  readonly id: SelectedId
  readonly isShown: boolean
  readonly load: (id: SelectedId, filters: ClaimixFilters) => Promise<ClaimixLists>
  readonly onFailure: (error: unknown) => void
}

const NOTHING: ClaimixLists = { lineup: [], players: [] }

/** The filters, and the suggestions for them. If a load fails, the last suggestions stay. */
export const useClaimix = ({ changeCount, id, isShown, load, onFailure, ...initial }: Tool) => {
  const [filters, setFilters] = useState<ClaimixFilters>({
    duration: String(id.week),
    playerStatus: 'available',
    positionId: initial.initialPositionId,
    sort: initial.initialSort,
  })
  const change = (changed: Partial<ClaimixFilters>) =>
    setFilters((held) => ({ ...held, ...changed }))
  // When the selected week is over, the current one takes its place.
  if (Number(filters.duration) < id.week) change({ duration: String(id.week) })

  const [lists, setLists] = useState(NOTHING)
  const [message, setMessage] = useState('')
  const isPulled = useRef(false)
  const ask = useStillWanted()

  const run = async () => {
    // Taken before the load, so that a reply or failure that is no longer wanted changes nothing
    // on screen.
    const isWanted = ask()
    if (!isPulled.current) setMessage(nextLoadingMessage())
    isPulled.current = false
    try {
      const found = await load(id, filters)
      if (isWanted()) setLists(found)
      return true
    } catch (error) {
      if (isWanted()) onFailure(error)
      return false
    }
  }
  // Lists the filter values, not the filters object, which change replaces even when no value
  // differs.
  const loading = useLoadOnce(isShown, run, [id.week, ...Object.values(filters)])
  const loadAnew = () => {
    isPulled.current = true
    loading.refresh()
  }
  const refresh = () => {
    // Ignores a pull during a load; roster changes call loadAnew directly and skip this check.
    if (loading.status !== 'loading' && !loading.isRefreshing) loadAnew()
  }
  // Starts at the present count, so mounting alone causes no reload. If it goes from 4 to 6 while
  // hidden, one reload follows once shown.
  const [knownChanges, setKnownChanges] = useState(changeCount)
  useShown(isShown && changeCount !== knownChanges, () => {
    setKnownChanges(changeCount)
    loadAnew()
  })
  return {
    ...loading,
    change,
    filters,
    lists,
    message,
    refresh,
  }
}

export type Claimix = ReturnType<typeof useClaimix>
