import { nameOf } from '../season/people'
import type { Player, Position } from '../season/types'
import { LeagueRuleError } from './LeagueRuleError'
import type { League } from './types'

/** How good the best of a position have to be, so that about ten of each are meant. */
const STAR_RATINGS: Readonly<Partial<Record<Position, number>>> = {
  QB: 0.9,
  RB: 0.9,
  WR: 0.9,
  TE: 0.98,
}

/** The game's list of stars, who would be a gift to whoever comes first. */
export const isUndroppable = ({ injury, position, rating }: Player) =>
  injury !== 'IR' && rating >= (STAR_RATINGS[position] ?? Infinity)

/** Whether the league keeps to that list, and the player stands on it. */
export const isKeptIn = ({ settings }: League, player: Player) =>
  settings.undroppableList === '1' && isUndroppable(player)

export const refuseToDrop = (league: League, player: Player) => {
  if (!isKeptIn(league, player)) return
  throw new LeagueRuleError(
    'playerUndroppable',
    `${nameOf(player)} is on the list of players who can't be dropped.`,
  )
}
