import { useRef, useState } from 'react'
import type { SelectedId } from '@/domain/selected/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/navigation/useLoad'
import { useShown } from '@/navigation/useShown'
import { useStillWanted } from '@/navigation/useStillWanted'
import type { ClaimixFilters, ClaimixRoute } from './claimixFilters'
import type { ClaimixLists } from './loadClaimix'

let lastMessage = -1

/** What a load says while it runs: each one something else. */
const nextLoadingMessage = () => {
  const messages = i18nService.tArray('velora.claimix.loadingMessages')
  lastMessage = (lastMessage + 1) % (messages.length || 1)
  return messages[lastMessage] ?? ''
}

interface Tool extends ClaimixRoute {
  /** Of the team's roster: each changes what everybody else would bring. */
  readonly changeCount: number
  readonly id: SelectedId
  readonly isShown: boolean
  readonly load: (id: SelectedId, filters: ClaimixFilters) => Promise<ClaimixLists>
  readonly onFailure: (error: unknown) => void
}

const NOTHING: ClaimixLists = { lineup: [], players: [] }

/** What is asked of the tool, and what it has answered; a failed load leaves the lists as they were. */
export const useClaimix = ({ changeCount, id, isShown, load, onFailure, ...initial }: Tool) => {
  const [filters, setFilters] = useState<ClaimixFilters>({
    duration: String(id.week),
    playerStatus: 'available',
    positionId: initial.initialPositionId,
    sort: initial.initialSort,
  })
  const [lists, setLists] = useState(NOTHING)
  const [message, setMessage] = useState('')
  const isPulled = useRef(false)
  const ask = useStillWanted()

  const run = async () => {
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
  const loading = useLoadOnce(isShown, run, Object.values(filters))
  const loadAnew = () => {
    isPulled.current = true
    loading.refresh()
  }
  const refresh = () => {
    if (loading.status !== 'loading' && !loading.isRefreshing) loadAnew()
  }
  const [knownChanges, setKnownChanges] = useState(changeCount)
  useShown(isShown && changeCount !== knownChanges, () => {
    setKnownChanges(changeCount)
    loadAnew()
  })
  return {
    ...loading,
    change: (changed: Partial<ClaimixFilters>) => setFilters((held) => ({ ...held, ...changed })),
    filters,
    lists,
    message,
    refresh,
  }
}

export type Claimix = ReturnType<typeof useClaimix>
