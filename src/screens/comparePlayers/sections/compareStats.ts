/*
 * Decides which statistics are compared for a position, how they are labelled and which direction
 * is better, and reads their values from the held lines. `getComparedStatIds` merges the ids of
 * both positions from one of the tables; each id then goes to `shapeSeasonStats` for totals or to
 * `shapeWeekStats` for a series. Results are pairs in the order of the players. A statistic may be
 * in the plain or the advanced lines, so both are tried: totals prefer the advanced value, weeks
 * the plain one.
 */
import type { StatLine } from '@/domain/player/types'
import { getHeldLine, getPlayerLines } from '@/domain/playerStats/heldLines'
import { figureOf } from '@/domain/stats/figureOf'
import { decimal } from '@/util/conversions'
import { type Comparison, ofBoth } from './comparison'

/**
 * Object keys are strings, so `5` here is found by the id '5'. Two ids carry the label
 * "Interceptions", 7 for those thrown and 46 for those a defence makes, so only the id tells them
 * apart.
 */
export const COMPARE_STAT_LABELS: Readonly<Record<string, string>> = {
  pts: 'Fan Pts',
  2: 'Pass Attempts',
  3: 'Comp Passes',
  5: 'Passing Yds',
  6: 'Passing TD',
  7: 'Interceptions',
  13: 'Rush Attempts',
  14: 'Rush Yds',
  15: 'Rush TD',
  20: 'Receptions',
  21: 'Receiving Yds',
  22: 'Receiving TD',
  31: 'Fumbles',
  33: 'PAT Made',
  35: 'FG Made 0-19',
  36: 'FG Made 20-29',
  37: 'FG Made 30-39',
  38: 'FG Made 40-49',
  39: 'FG Made 50+',
  45: 'Sacks',
  46: 'Interceptions',
  47: 'Fumble Recoveries',
  48: 'Forced Fumbles',
  49: 'Safeties',
  50: 'Defensive TD',
  54: 'Pts Allowed',
  62: 'Yds Allowed',
  70: 'Tackles',
  81: 'Pass Defended',
  84: 'Tackles for Loss',
  94: 'FG Attempts',
  95: 'PAT Attempts',
  brivioGoalToGo: 'BX G2G',
  brivioTargets: 'BX Targets',
  brivioTouches: 'BX Touches',
  rushingYardsPerAttempt: 'Yds / Attempt',
  targets: 'Targets',
  touches: 'Touches',
}

/** Interceptions thrown, fumbles, and the points and yards that a defence allows. */
const BETTER_WHEN_LOWER: ReadonlySet<string> = new Set(['7', '31', '54', '62'])

export const isLowerBetter = (statId: string) => BETTER_WHEN_LOWER.has(statId)

type StatIdsByPosition = Readonly<Record<string, readonly string[]>>

const receiver = ['21', '22', '14', '15', '31']
const defender = ['70', '45', '46', '84', '48', '47', '81', '50']

/**
 * The order of the ids is the order of the rows, and the first is the graph's fallback. RB beside
 * QB gives the six ids of RB, then '5', '6' and '7'; '14', '15' and '31' stay at their first
 * place.
 */
export const COMPARE_SEASON_STAT_IDS: StatIdsByPosition = {
  RB: ['14', '15', 'rushingYardsPerAttempt', '21', '22', '31'],
  WR: receiver,
  TE: receiver,
  QB: ['5', '6', '7', '14', '15', '31'],
  K: ['33', '35', '36', '37', '38', '39'],
  DEF: ['45', '46', '50', '62', '54', '48', '47', '49'],
  DL: defender,
  LB: defender,
  DB: defender,
}

const receiverUsage = [
  'targets',
  '20',
  '13',
  'touches',
  'brivioTargets',
  'brivioTouches',
  'brivioGoalToGo',
]

/**
 * A position without an entry, such as DEF, adds nothing; if both players lack one, the merged
 * list is empty.
 */
export const COMPARE_USAGE_STAT_IDS: StatIdsByPosition = {
  RB: ['13', 'touches', 'targets', '20', 'brivioTouches', 'brivioTargets', 'brivioGoalToGo'],
  WR: receiverUsage,
  TE: receiverUsage,
  QB: ['3', '2', '13', 'brivioTouches', 'brivioGoalToGo'],
  K: ['94', '95'],
}

/** The statistics of both players' positions, the left player's first. */
export const getComparedStatIds = (
  { players }: Pick<Comparison, 'players'>,
  statIds: StatIdsByPosition,
) => [...new Set(players.flatMap(({ position }) => statIds[position ?? ''] ?? []))]

type Held = Pick<Comparison, 'players' | 'playerStatsState' | 'selectedId'>

/** Both players' totals for the season. */
export const shapeSeasonStats = (
  { players, playerStatsState: { advancedStats, stats }, selectedId: { season } }: Held,
  statId: string,
) =>
  ofBoth(players, ({ playerId }) => {
    // Advanced total first, plain total second. `??` falls back just on null or undefined, so an
    // advanced total of 0 is kept.
    const totals = [advancedStats, stats].map((held) => getHeldLine(held, { playerId, season }))
    return { value: figureOf(totals[0], statId) ?? figureOf(totals[1], statId) }
  })

/**
 * Id of the figure in a weekly line that tells whether the player took part.
 */
const GAMES_PLAYED = '1'

/**
 * Separates a zero from an absence. If neither line has the statistic, a week with one game played
 * counts as 0, so a player who played without a touchdown gets 0 for '22'. A week without a game
 * gives `undefined`.
 */
const weekValue = (statId: string, stats: StatLine, advanced: StatLine | undefined) =>
  decimal(figureOf(stats, statId) ?? figureOf(advanced, statId)) ??
  (decimal(stats[GAMES_PLAYED]) === 1 ? 0 : undefined)

/** Both players' values for each week so far; `undefined` if a player missed the week. */
export const shapeWeekStats = (
  { players, playerStatsState: { advancedStats, stats }, selectedId: { season, week } }: Held,
  statId: string,
) =>
  ofBoth(players, ({ playerId }) => {
    // Advanced lines are looked up by the week keys of the plain ones, so the plain lines decide
    // which weeks appear. With week 3 selected, keys 1 to 3 stay and 4 is dropped.
    const advanced = getPlayerLines(advancedStats, playerId)[season]
    // JavaScript lists numeric keys in ascending order.
    return Object.entries(getPlayerLines(stats, playerId)[season] ?? {})
      .filter(([played]) => Number(played) <= week)
      .map(([played, line]) => weekValue(statId, line, advanced?.[played]))
  })
