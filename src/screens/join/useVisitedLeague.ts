import { useLoad } from '@/loading/useLoad'
import { useShown } from '@/loading/useShown'

interface VisitedLeague {
  readonly isFocused: boolean
  /** Whether the store has the league. */
  readonly isHeld: boolean
  readonly leagueId: string
  readonly load: () => Promise<boolean>
  /** How long the league counts as up to date, in ms. By default, it loads only once. */
  readonly maxAge?: number
}

/**
 * Loads a league that may not be one of the user's own. The store drops such a league when the
 * user's own leagues load, for example after signing in. It is then loaded again.
 */
export const useVisitedLeague = ({
  isFocused,
  isHeld,
  leagueId,
  load,
  maxAge = Number.POSITIVE_INFINITY,
}: VisitedLeague) => {
  const { reload, status } = useLoad(isFocused, load, [leagueId], { maxAge })
  const isDropped = status === 'loaded' && !isHeld
  useShown(isFocused && isDropped, reload)
  return { reload, status: isDropped ? 'loading' : status }
}
