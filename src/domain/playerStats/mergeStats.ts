import type { StatLine } from '@/domain/player/types'
import type { LinesByPlayer, StatsByWeek } from './types'

export interface SeasonAndWeek {
  readonly season: string
  readonly week: string
}

const isSameLine = (held: StatLine | undefined, next: StatLine | undefined) => {
  if (!held || !next) return held === next
  const ids = Object.keys(next)
  for (const id of ids) if (held[id] !== next[id]) return false
  return Object.keys(held).length === ids.length
}

const isSameWeek = (held: LinesByPlayer, next: LinesByPlayer) => {
  const playerIds = Object.keys(next)
  for (const id of playerIds) if (!isSameLine(held[id], next[id])) return false
  return Object.keys(held).length === playerIds.length
}

/**
 * Replaces a week's statistics. Returns the same map if nothing changed. Otherwise replaces
 * unchanged lines too, which is faster than comparing them all.
 */
export const mergeStats = (
  held: StatsByWeek | null | undefined,
  { season, week }: SeasonAndWeek,
  lines: LinesByPlayer,
): StatsByWeek => {
  const weeks = held?.[season]
  return held && isSameWeek(weeks?.[week] ?? {}, lines)
    ? held
    : { ...held, [season]: { ...weeks, [week]: lines } }
}
