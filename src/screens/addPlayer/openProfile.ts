import { debouncedPush } from '@/navigation/navigationFunctions'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import type { ViewTrackingData } from '@/tracking/trackingData'
import type { RosterPlayer } from './addPlayerView'

/** Shows a profile over the flow, where the team can do nothing with the player meanwhile. */
export const openProfile = (
  focusedPlayer: string,
  players: readonly RosterPlayer[],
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
