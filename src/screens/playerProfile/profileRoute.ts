import type { ProfiledPlayer } from '@/navigation/openPlayerProfile'
import type { ParamsOf } from '@/navigation/withRouteParams'

/**
 * The route with the players to show. A long list doesn't fit into a browser's address, so after a
 * reload only the focused player is left.
 */
export const profileRouteOf = ({ players, ...route }: ParamsOf<'player-card-carousel'>) => {
  const { focusedPlayer } = route
  const known = players.filter(({ playerId }) => playerId)
  const alone: readonly ProfiledPlayer[] = focusedPlayer ? [{ playerId: focusedPlayer }] : []
  return { ...route, players: known.length ? known : alone }
}

export type ProfileRoute = ReturnType<typeof profileRouteOf>
