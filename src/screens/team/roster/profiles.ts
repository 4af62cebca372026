import { getCarouselPlayers, getPlayer } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'

/** Whose profiles lie beside each other once one of them is opened. */
export const getProfiles = (playerIds: readonly string[], playerState: PlayerState) =>
  getCarouselPlayers({
    players: playerIds.map((playerId) => ({
      player: getPlayer({ playerId, playerState }),
      playerId,
    })),
  })
