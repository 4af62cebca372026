import { useLoadOnce } from '@/navigation/useLoad'
import { useShown } from '@/navigation/useShown'

interface VisitedLeague {
  readonly isFocused: boolean
  /** Whether the store has the league. */
  readonly isHeld: boolean
  readonly leagueId: string
  readonly load: () => Promise<boolean>
}

/**
 * Loads a league in which the user doesn't play. When his own leagues come, as after the sign-in that
 * joining asks for, the store drops any other: then it is loaded again.
 */
export const useVisitedLeague = ({ isFocused, isHeld, leagueId, load }: VisitedLeague) => {
  const { reload, status } = useLoadOnce(isFocused, load, [leagueId])
  const isDropped = status === 'loaded' && !isHeld
  useShown(isFocused && isDropped, reload)
  return { reload, status: isDropped ? 'loading' : status }
}
