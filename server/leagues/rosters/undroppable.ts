import { nameOf } from '../../season/people'
import type { Player, Position } from '../../season/types'
import { LeagueRuleError } from '../LeagueRuleError'
import type { League } from '../types'

/** Minimum ratings, which fewer than ten players per position reach. */
const STAR_RATINGS: Readonly<Partial<Record<Position, number>>> = {
  QB: 0.9,
  RB: 0.9,
  WR: 0.9,
  TE: 0.98,
}

/** Stars whom another team would pick up at once, unless they are on injured reserve. */
export const isUndroppable = ({ injury, position, rating }: Player) =>
  injury !== 'IR' && rating >= (STAR_RATINGS[position] ?? Infinity)

/** Whether the league uses the undroppable list and the player is on it. */
export const isKeptIn = ({ settings }: League, player: Player) =>
  settings.undroppableList === '1' && isUndroppable(player)

export const refuseToDrop = (league: League, player: Player) => {
  if (!isKeptIn(league, player)) return
  throw new LeagueRuleError('playerUndroppable', `${nameOf(player)} is on the undroppable list.`)
}
