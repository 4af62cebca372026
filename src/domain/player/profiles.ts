import { getCarouselPlayers, getPlayer } from './selectors'
import type { PlayerState } from './types'

/** Whose profiles lie beside each other once one of them is opened. */
export const getProfiles = (
  playerIds: readonly string[],
  playerState: Pick<PlayerState, 'players'>,
) =>
  getCarouselPlayers({
    players: playerIds.map((playerId) => ({
      player: getPlayer({ playerId, playerState }),
      playerId,
    })),
  })
