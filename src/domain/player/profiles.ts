import { getCarouselPlayers, getPlayer } from './selectors'
import type { PlayerState } from './types'

/** The players whose profiles the user can swipe through. */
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
