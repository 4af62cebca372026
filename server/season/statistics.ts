/*
 * Turns a player's counted statistics into two lines, split by id: digits go to `stats`, words to
 * `advanced`. `shapeLines` translates names into ids and adds the sums first, so that the range
 * bonuses and ratios are worked out from the whole line. `addTo` and `addLines` total lines key by
 * key.
 */
import { type Feat, RANGE_STATS, STAT_IDS, type StatName, statLine } from './statIds'
import type { StatLine } from './types'

export interface PlayerLines {
  readonly stats: StatLine
  readonly advanced: StatLine
}

/**
 * Has no `gamesPlayed`, unlike `shapeLines({})`, which counts a game even without other
 * statistics.
 */
export const NO_LINES: PlayerLines = { stats: {}, advanced: {} }

const isAdvanced = (id: string) => !/^\d+$/.test(id)

/** Bonuses for the size of a statistic, such as the one for 100 yards. */
export const earnedByRange = (line: StatLine): StatLine => {
  const earned: Record<string, number> = {}
  for (const { of, ranges } of RANGE_STATS) {
    const amount = line[STAT_IDS[of]]
    if (amount === undefined) continue
    for (const [id, from, to] of ranges) if (amount >= from && amount <= to) earned[id] = 1
  }
  return earned
}

/** Statistics that are the sum of others. */
const SUMS: ReadonlyArray<readonly [sum: StatName, of: readonly StatName[]]> = [
  ['touches', ['rushAttempts', 'receptions']],
  ['extraPointAttempts', ['extraPointsMade', 'extraPointsMissed']],
  [
    'fieldGoalAttempts',
    [
      ...(['fieldGoalsTo19', 'fieldGoalsTo29', 'fieldGoalsTo39', 'fieldGoalsTo49'] as const),
      ...(['fieldGoalsFrom50', 'missesTo19', 'missesTo29', 'missesTo39'] as const),
      ...(['missesTo49', 'missesFrom50'] as const),
    ],
  ],
]

/**
 * 12 runs and 3 catches make 15 touches; with neither, no sum appears. Apply it once per line: it
 * adds to a sum that is already there, so a second pass would make 30.
 */
const withSums = (line: StatLine): StatLine => {
  const whole: Record<string, number> = { ...line }
  for (const [sum, parts] of SUMS) {
    for (const part of parts) {
      const amount = line[STAT_IDS[part]]
      if (amount !== undefined) whole[STAT_IDS[sum]] = (whole[STAT_IDS[sum]] ?? 0) + amount
    }
  }
  return whole
}

/** Statistics that are the ratio of two others, multiplied by `times`. */
const RATIOS: ReadonlyArray<readonly [name: string, of: StatName, by: StatName, times: number]> = [
  ['receptionPercentage', 'receptions', 'targets', 100],
  ['rushingYardsPerAttempt', 'rushYards', 'rushAttempts', 1],
]

/** Advanced statistics of a line, for one week or several. */
export const advancedOf = (line: StatLine): StatLine => {
  const ratios = RATIOS.flatMap(([name, of, by, times]) => {
    // Without chances the division gives NaN or Infinity, so the ratio is left out. 2 catches from
    // 3 targets give 66.7.
    const chances = line[STAT_IDS[by]] ?? 0
    const ratio = (times * (line[STAT_IDS[of]] ?? 0)) / chances
    return chances > 0 ? [[name, Math.round(ratio * 10) / 10]] : []
  })
  const counted = Object.entries(line).filter(([id]) => isAdvanced(id))
  return { ...Object.fromEntries(counted), ...Object.fromEntries(ratios) }
}

export const shapeLines = (counted: Feat): PlayerLines => {
  const line = withSums(statLine(counted))
  return {
    stats: {
      [STAT_IDS.gamesPlayed]: 1,
      ...Object.fromEntries(Object.entries(line).filter(([id]) => !isAdvanced(id))),
      ...earnedByRange(line),
    },
    advanced: advancedOf(line),
  }
}

/**
 * Changes `total` in place. Keys can be names or ids, as long as both arguments use the same kind.
 */
export const addTo = (total: Record<string, number>, line: StatLine) => {
  for (const id in line) total[id] = (total[id] ?? 0) + (line[id] ?? 0)
}

/**
 * Bonuses add up as well: two games with 120 rushing yards each give 2 for '18'. Ratios can't be
 * added, so they have to come from `advancedOf` on the total.
 */
export const addLines = (lines: readonly StatLine[]): StatLine => {
  const total: Record<string, number> = {}
  for (const line of lines) addTo(total, line)
  return total
}
