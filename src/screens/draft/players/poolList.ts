import type { DraftPlayers, LiveDraftPlayer } from '@/domain/draft/types'
import { getPlayerShortName } from '@/domain/player/selectors'
import { decimal } from '@/util/conversions'
import { type DraftSeasons, getFigure } from './playerFigures'

export const ALL_POSITIONS = 'ALL'

export interface PoolFilters {
  /** Part of a player's full name, or of the short one in the list. */
  readonly name: string
  readonly position: string
}

interface Hidden {
  /** He is for sale, and can't be taken otherwise. */
  readonly nominatedPlayerId: string | undefined
  readonly showsDrafted: boolean
}

/** The fewer the better: ranks, and what a defence allows in a game (62 yards, 54 points). */
const LEAST_FIRST = new Set([
  '54',
  '62',
  'averageDraftPosition',
  'draftRank',
  'rank',
  'valueBasedRank',
])
const NO_RANK = 99999

/** All players, the best of the column first; equals stay in the order of the pool. */
export const sortPool = (
  players: DraftPlayers,
  statId: string,
  seasons: DraftSeasons,
): readonly LiveDraftPlayer[] => {
  const isLeastFirst = LEAST_FIRST.has(statId)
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
