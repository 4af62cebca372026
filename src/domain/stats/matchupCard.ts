/*
 * Turns a player's figures for one week into the titled groups of cells on the matchup card. The
 * position selects a fixed set of groups from `matchupStats`; its default groups are taken whole,
 * while the optional ones are first cut down to the figures that count under the league's scoring.
 * Both then go through the same step, which looks up each key's title and value. Passes are the
 * exception throughout: one made-up key stands for two figures, so it needs its own branch for the
 * filter and for the text.
 */
import type { StatLine } from '@/domain/player/types'
import type { ScoringRule } from '@/domain/points/types'
import { doesExist } from '@/util/values'
import { COLUMNS, statAbbreviations } from './columns'
import { figureOf } from './figureOf'
import { columnGroup, forDefenders, type StatGroup, statGroup } from './statGroups'

export interface MatchupStatSet {
  readonly default: readonly StatGroup[]
  /** Only figures that the player scored with are shown, and CMP/ATT if there were passes. */
  readonly optional: readonly StatGroup[]
}

/** A cell with two figures: completions and attempts. */
const PASSING_ATT_COMP = 'PASSING_ATT_COMP'
const ATTEMPTS = '2'
const COMPLETIONS = '3'

/**
 * The first id isn't a key in the player's figures, so `cell` and `hasScored` must both treat it
 * apart.
 */
const passing = statGroup('Passing', PASSING_ATT_COMP, 5, 6, 7, 8)
const rushing = statGroup('Rushing', 13, 14, 15, 31, 30)
const receiving = statGroup('Receiving', 'targets', 20, 21, 22)
const misc = statGroup('Misc', 27, 52, 28, 53, 32, 92, 93, 29)
// 9 and 10 are the bonuses for passing yards.
const bonus = statGroup('Bonus', 16, 17, 18, 19, 23, 24, 25, 26, 11, 12, 9, 10)

/**
 * Wide receivers and tight ends share this one object, so a change here affects both.
 */
const receiver = { default: [receiving, rushing], optional: [misc, passing, bonus] }

/** The groups of figures on the matchup card, by the player's position. */
export const matchupStats: Readonly<Record<string, MatchupStatSet>> = {
  QB: { default: [passing, rushing], optional: [receiving, misc, bonus] },
  RB: { default: [rushing, receiving], optional: [misc, passing, bonus] },
  WR: receiver,
  TE: receiver,
  K: {
    default: [
      columnGroup('Field Goals Made', COLUMNS.fieldGoalsMade),
      columnGroup('Field Goals Missed', COLUMNS.fieldGoalsMissed),
      columnGroup('Extra Points', COLUMNS.extraPoints),
    ],
    optional: [passing, rushing, receiving, misc, bonus],
  },
  DEF: {
    default: [statGroup('Defense', 62, 45, 46, 48, 47), statGroup('Scoring', 49, 50, 53, 51)],
    optional: [],
  },
  ...forDefenders({
    default: [
      statGroup('Tackles', 70, 71, 84, 72, 86, 81),
      statGroup('Big Plays', 73, 74, 75, 80, 79),
    ],
    optional: [
      statGroup('Scoring', 76, 77, 78, 92, 82, 83),
      statGroup('Bonus', 87, 88, 89, 90, 91),
    ],
  }),
}

interface ScoredStats {
  readonly stats?: Readonly<Record<string, Pick<ScoringRule, 'points' | 'yardsPerPoint'>>>
}

interface PlayerWeek {
  readonly position: string | null | undefined
  /** Without `scoringConfig`, every figure counts as scoring. */
  readonly scoringConfig: ScoredStats | null | undefined
  readonly weekStats: StatLine | null | undefined
  readonly weekAdvancedStats: StatLine | null | undefined
}

/**
 * A figure without a rule, or with a rule whose two numbers are both 0, doesn't count. Either
 * number is enough: 3 points with 0 yards per point counts.
 */
const isScoring = (key: string, scoringConfig: PlayerWeek['scoringConfig']) => {
  if (!scoringConfig?.stats) return true
  const rule = scoringConfig.stats[key]
  return Boolean(rule?.points || rule?.yardsPerPoint)
}

/** The position's default groups, then the optional figures that the player scored with. */
export const getMatchupStats = ({
  position,
  scoringConfig,
  weekStats,
  weekAdvancedStats,
}: PlayerWeek) => {
  const groups = position ? matchupStats[position] : undefined
  // An empty `weekStats` object passes this check, and the default groups then show dashes.
  if (!groups || !weekStats) return []

  // The week's own figures win, and the advanced ones only fill gaps, as for `targets`.
  const figure = (key: string) => figureOf(weekStats, key) ?? figureOf(weekAdvancedStats, key)
  const passes = [figureOf(weekStats, COMPLETIONS), figureOf(weekStats, ATTEMPTS)]

  const cell = (key: string) =>
    key === PASSING_ATT_COMP
      ? { title: 'CMP/ATT', stat: passes.map((count) => count ?? 0).join('/') }
      : { title: statAbbreviations[key] ?? '', stat: String(figure(key) ?? '-') }
  // The pair of passes skips the scoring rules, since no rule is looked up for its key. A tight
  // end with one attempt and no completion keeps the cell, which reads 0/1.
  const hasScored = (key: string) =>
    key === PASSING_ATT_COMP
      ? passes.some(doesExist)
      : doesExist(figure(key)) && isScoring(key, scoringConfig)

  // Cells are filtered before groups, so a group that loses all its cells disappears with its
  // title. The filter builds new lists and leaves the shared tables in `matchupStats` as they are.
  const optional = groups.optional
    .map(({ title, list }) => ({ title, list: list.filter(hasScored) }))
    .filter(({ list }) => list.length > 0)
  return [...groups.default, ...optional].map(({ title, list }) => ({
    title,
    stats: list.map(cell),
  }))
}

export type MatchupStatGroup = ReturnType<typeof getMatchupStats>[number]
