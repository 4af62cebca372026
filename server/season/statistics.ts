import { other, type Play, type Side } from './plays'
import type { Squad } from './squads'
import { RANGE_STATS, STAT_IDS } from './statIds'
import type { StatLine } from './types'

export interface PlayerLines {
  readonly stats: StatLine
  readonly advanced: StatLine
}

export const NO_LINES: PlayerLines = { stats: {}, advanced: {} }

const isAdvanced = (id: string) => !/^\d+$/.test(id)

/** What a line earns by its size, such as the bonus for 100 yards. */
export const earnedByRange = (line: StatLine): StatLine =>
  Object.fromEntries(
    RANGE_STATS.flatMap(({ of, ranges }) => {
      const amount = line[STAT_IDS[of]]
      if (amount === undefined) return []
      return ranges.filter(([, from, to]) => amount >= from && amount <= to).map(([id]) => [id, 1])
    }),
  )

const shapeLines = (line: StatLine): PlayerLines => {
  const entries = Object.entries(line)
  return {
    stats: {
      [STAT_IDS.gamesPlayed]: 1,
      ...Object.fromEntries(entries.filter(([id]) => !isAdvanced(id))),
      ...earnedByRange(line),
    },
    advanced: Object.fromEntries(entries.filter(([id]) => isAdvanced(id))),
  }
}

const addTo = (total: Record<string, number>, line: StatLine) => {
  for (const id in line) total[id] = (total[id] ?? 0) + (line[id] ?? 0)
}

export const addLines = (lines: readonly StatLine[]): StatLine => {
  const total: Record<string, number> = {}
  for (const line of lines) addTo(total, line)
  return total
}

/** Player id → what he did in the plays so far. */
export const countPlays = (
  plays: readonly Play[],
  squads: Readonly<Record<Side, Squad>>,
): Map<string, PlayerLines> => {
  const totals = new Map<string, Record<string, number>>()
  const add = (playerId: string, line: StatLine) => {
    const total = totals.get(playerId) ?? {}
    addTo(total, line)
    totals.set(playerId, total)
  }

  for (const side of ['home', 'away'] as const) {
    const allowed = plays.reduce((sum, { points }) => sum + points[other(side)], 0)
    add(squads[side].teamDefence.id, {
      [STAT_IDS.pointsAllowed]: allowed,
      [STAT_IDS.yardsAllowed]: 0,
    })
  }
  for (const { credits } of plays) {
    for (const { playerId, stats } of credits) add(playerId, stats)
  }
  return new Map([...totals].map(([playerId, line]) => [playerId, shapeLines(line)]))
}
