import { useRef, useState } from 'react'
import type { SelectedId } from '@/domain/selected/selectors'
import { useShown } from '@/navigation/useShown'

interface Manner {
  readonly animate?: boolean
  readonly ttl?: number
}

interface TeamWeek {
  /** When a trade or a waiver was last changed, in milliseconds. */
  readonly changedAt: number
  readonly id: SelectedId
  readonly isFocused: boolean
  readonly load: (manner: Manner) => Promise<boolean>
  /** Another one lets the league set the lineup anew. */
  readonly lineupMethod: string | null | undefined
}

const NOT_YET = { hasWorked: false, subject: '' }

/**
 * Loads the team's week that is chosen, even in the middle of another one's load. Who comes back
 * finds it as he left it, unless something has changed its players meanwhile.
 */
export const useTeamWeek = ({ changedAt, id, isFocused, lineupMethod, load }: TeamWeek) => {
  const subject = id.teamId && [id.leagueId, id.teamId, id.week].join(' ')
  const newest = useRef({ at: 0, subject: '' })
  const knownMethod = useRef(lineupMethod)
  const [ended, setEnded] = useState(NOT_YET)
  const [isRefreshing, setRefreshing] = useState(false)
  const hasEnded = ended.subject === subject
  // Who has no team in the league has nothing to load.
  const hasFailed = hasEnded && subject !== '' && !ended.hasWorked

  const run = async (manner: Manner) => {
    const own = { at: Date.now(), subject }
    newest.current = own
    const hasWorked = await load(manner)
    if (newest.current !== own) return
    setEnded({ hasWorked, subject })
    setRefreshing(false)
  }
  const reload = () => {
    setEnded(NOT_YET)
    return run({})
  }
  /** Asks the league anew, with the lineup in view. */
  const refresh = (manner: Manner = {}) => {
    setRefreshing(true)
    return run({ ...manner, ttl: 0 })
  }

  const isShown = isFocused && subject !== ''
  const bringUpToDate = () => {
    if (newest.current.subject !== subject || hasFailed) reload()
    else if (knownMethod.current !== lineupMethod) refresh({ animate: true })
    else if (changedAt > newest.current.at) refresh()
  }
  useShown(isShown, bringUpToDate, [subject])
  const keepMethod = () => {
    knownMethod.current = lineupMethod
  }
  useShown(isShown, keepMethod, [subject, lineupMethod])

  return {
    hasFailed,
    isLoading: !hasEnded,
    isRefreshing,
    refresh: () => refresh(),
    reload,
  }
}
