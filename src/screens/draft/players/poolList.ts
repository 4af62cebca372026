import type { DraftPlayers, LiveDraftPlayer } from '@/domain/draft/types'
import { getPlayerShortName } from '@/domain/player/selectors'
import { columnOf } from '@/domain/stats/columns'
import { decimal } from '@/util/conversions'
import { type DraftSeasons, getFigure } from './playerFigures'

export const ALL_POSITIONS = 'ALL'

export interface PoolFilters {
  /** Part of a player's full or short name. */
  readonly name: string
  readonly position: string
}

interface Hidden {
  /** This player is up for auction, so nobody can pick them from the list. */
  readonly nominatedPlayerId: string | undefined
  readonly showsDrafted: boolean
}

const NO_RANK = 99999

/** All players, the best in the column first; equal players keep the pool's order. */
export const sortPool = (
  players: DraftPlayers,
  statId: string,
  seasons: DraftSeasons,
): readonly LiveDraftPlayer[] => {
  const { isLeastFirst } = columnOf(statId)
  const placeOf = (player: LiveDraftPlayer) => {
    const figure = decimal(getFigure(player, statId, seasons)) || 0
    return isLeastFirst ? figure || NO_RANK : -figure
  }
  return Object.values(players)
    .map((player) => ({ place: placeOf(player), player }))
    .sort((one, other) => one.place - other.place)
    .map(({ player }) => player)
}

export const filterPool = (
  players: readonly LiveDraftPlayer[],
  { name, position }: PoolFilters,
  { nominatedPlayerId, showsDrafted }: Hidden,
) => {
  const wanted = name.trim().toLowerCase()
  return players.filter(
    (player) =>
      (showsDrafted || !(player.pickId || player.playerId === nominatedPlayerId)) &&
      (position === ALL_POSITIONS || position === player.position) &&
      [player.name ?? '', getPlayerShortName(player)].some((written) =>
        written.toLowerCase().includes(wanted),
      ),
  )
}
