/*
 * Turns a line of statistics into points. A rule set maps the id of a statistic to its value,
 * which is a factor for plain counts and a divisor for statistics scored in yards per point.
 * `countPoints` walks through the rule set, not the line, so a statistic without a value there
 * adds nothing.
 */
import { remember } from '../season/collections'
import type { StatLine } from '../season/types'
import { STATS } from './stats'
import type { ScoringRules } from './types'

const STANDARD: ScoringRules['values'] = {
  5: 25,
  6: 4,
  7: -2,
  14: 10,
  15: 6,
  21: 10,
  22: 6,
  28: 6,
  29: 6,
  30: -2,
  32: 2,
  33: 1,
  35: 3,
  36: 3,
  37: 3,
  38: 3,
  39: 5,
  45: 1,
  46: 2,
  47: 2,
  49: 2,
  50: 6,
  53: 6,
  55: 10,
  56: 7,
  57: 4,
  58: 1,
  60: -1,
  61: -4,
}

const exactly = (values: ScoringRules['values']): ScoringRules => ({
  values,
  countsFractions: true,
  countsNegatives: true,
})

export const SCORINGS = {
  standard: exactly(STANDARD),
  reception: exactly({ ...STANDARD, 20: 1 }),
  /** Half a point per catch, bonuses for many yards, and individual defenders. */
  defenders: exactly({
    ...STANDARD,
    9: 2,
    18: 3,
    20: 0.5,
    25: 3,
    70: 1,
    71: 0.5,
    72: 2,
    73: 3,
    74: 2,
    75: 2,
    76: 6,
    77: 6,
    81: 1,
  }),
  /** With 10 yards per point, 9 yards give no point, and lost yards cost none. */
  wholePoints: { values: STANDARD, countsFractions: false, countsNegatives: false },
} satisfies Record<string, ScoringRules>

const yardage = new Set(
  STATS.filter(({ scoringType }) => scoringType === 'yards_per_point').map(({ id }) => id),
)

/**
 * With 10 yards per point, -15 yards are -1.5 points; without fractions that is cut towards zero
 * to -1, and without negatives it becomes 0.
 */
const yardagePoints = (yards: number, yardsPerPoint: number, rules: ScoringRules) => {
  // `countingStats` leaves out values of 0, so the divisor isn't zero.
  const exact = yards / yardsPerPoint
  const points = rules.countsFractions ? exact : Math.trunc(exact)
  return rules.countsNegatives ? points : Math.max(0, points)
}

/** The statistics that give or cost points. */
const countingStats = remember(({ values }: ScoringRules) =>
  Object.entries(values)
    .filter(([, value]) => value !== 0)
    .map(([id, value]) => ({ id, value, isYardage: yardage.has(id) })),
)

/**
 * The two flags reach yardage only: a count with a value of -2 still costs 2 points under
 * `wholePoints`.
 */
export const countPoints = (line: StatLine, rules: ScoringRules): number => {
  let points = 0
  for (const { id, isYardage, value } of countingStats(rules)) {
    const amount = line[id]
    if (amount) points += isYardage ? yardagePoints(amount, value, rules) : amount * value
  }
  return points
}
