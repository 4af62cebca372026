import { debouncedPush } from '@/navigation/navigationFunctions'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import type { ViewTrackingData } from '@/tracking/trackingData'

interface Named {
  readonly card: { readonly player: { readonly firstName: string; readonly lastName: string } }
  readonly playerId: string
}

/** Opens a player's profile during a trade or a roster move, without buttons for other moves. */
export const openRosterPlayer = (
  focusedPlayer: string,
  players: readonly Named[],
  fromAnalytics: ViewTrackingData,
) =>
  openPlayerProfile(
    {
      focusedPlayer,
      fromAnalytics,
      players: players.map(({ card: { player }, playerId }) => ({
        firstName: player.firstName,
        lastName: player.lastName,
        playerId,
      })),
      shouldHaveTeamAction: false,
    },
    debouncedPush,
  )
