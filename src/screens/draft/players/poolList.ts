import type { DraftPlayers, LiveDraftPlayer } from '@/domain/draft/types'
import { columnOf } from '@/domain/stats/columns'
import { decimal } from '@/util/conversions'
import { nameSearch } from '@/util/nameSearch'
import { type DraftSeasons, getFigure } from './playerFigures'

export const ALL_POSITIONS = 'ALL'

export interface PoolFilters {
  /** What the user typed of a player's name. */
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
  const isSought = nameSearch(name)
  return players.filter(
    (player) =>
      (showsDrafted || !(player.pickId || player.playerId === nominatedPlayerId)) &&
      (position === ALL_POSITIONS || position === player.position) &&
      isSought(player.name),
  )
}
