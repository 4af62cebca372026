import type { ProfiledPlayer } from '@/navigation/openPlayerProfile'
import type { ParamsOf } from '@/navigation/withRouteParams'

/**
 * Whose profiles are open, and what may be done there. A long list doesn't fit into an address:
 * after a reload the player stands alone.
 */
export const profileRouteOf = ({ players, ...route }: ParamsOf<'player-card-carousel'>) => {
  const { focusedPlayer } = route
  const known = players.filter(({ playerId }) => playerId)
  const alone: readonly ProfiledPlayer[] = focusedPlayer ? [{ playerId: focusedPlayer }] : []
  return { ...route, players: known.length ? known : alone }
}

export type ProfileRoute = ReturnType<typeof profileRouteOf>
