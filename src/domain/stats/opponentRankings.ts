/*
 * Lists how an opposing club ranks against a position, as rows with a title, a text to show and a
 * difficulty. The rows for each position are laid out once in `matchupRanking`, with the
 * position's own rank first, the average of points last and two yardage ranks between.
 * `getOpponentRankings` then merges up to three records of figures into one and reads each row's
 * value from it by key.
 */
import type { PeriodStatistics } from '@/domain/player/types'
import { recordAt } from '@/util/shapeRecord'
import { figureOf } from './figureOf'
import { matchupDifficulty } from './matchupDifficulty'
import { forDefenders } from './statGroups'

export interface OpponentRankingRow {
  readonly title: string
  /** Name of the figure in the opponent's statistics. */
  readonly key: string
  /** Whether the figure is an average of points instead of a rank. */
  readonly points: boolean
}

const rank = (title: string, key: string): OpponentRankingRow => ({ title, key, points: false })

const AGAINST_OFFENSE = [
  rank('VS PASS', 'passingYardsAllowedRank'),
  rank('VS RUN', 'rushingYardsAllowedRank'),
]
const AGAINST_DEFENSE = [rank('PASS RNK', 'passingYardsRank'), rank('RUSH RNK', 'rushingYardsRank')]

/**
 * Only the middle rows differ by position: offensive players and kickers meet the opponent's
 * defense, defenders its offense.
 */
const ROWS_BETWEEN: Readonly<Record<string, readonly OpponentRankingRow[]>> = {
  QB: AGAINST_OFFENSE,
  RB: AGAINST_OFFENSE,
  WR: AGAINST_OFFENSE,
  TE: AGAINST_OFFENSE,
  K: AGAINST_OFFENSE,
  DEF: AGAINST_DEFENSE,
  ...forDefenders(AGAINST_DEFENSE),
}

/** Position → rows about the opponent. */
export const matchupRanking: Readonly<Record<string, readonly OpponentRankingRow[]>> =
  Object.fromEntries(
    Object.entries(ROWS_BETWEEN).map(([position, rows]) => [
      position,
      [
        rank(`RNK VS ${position}`, 'vuzazadRankAgainst'),
        ...rows,
        { title: `AVG PTS TO ${position}`, key: 'vuzazadPtsAgainst', points: true },
      ],
    ]),
  )

interface Matchup {
  readonly advancedOpponentStats: unknown
  readonly playerAdvancedStats: PeriodStatistics | null | undefined
  readonly position: string | null | undefined
  readonly season: string | null | undefined
  readonly week: number | null | undefined
}

export const getOpponentRankings = ({
  advancedOpponentStats,
  playerAdvancedStats,
  position,
  season,
  week,
}: Matchup) => {
  const rows = position ? matchupRanking[position] : undefined
  // Without a known position, a season and a week there are no rows at all, which differs from
  // rows with dashes for missing figures.
  if (!position || !rows || !season || !week) return []
  // Later records replace equal keys of earlier ones, so the order matters: the player's own data
  // is only the fallback for what the opponent's statistics lack.
  const figures = {
    ...recordAt(playerAdvancedStats?.week?.[season]?.[week], 'opponent'),
    ...recordAt(advancedOpponentStats, 'season', season, 'positions', position),
    ...recordAt(advancedOpponentStats, 'season', season),
  }
  return rows.map((row) => {
    const value = figureOf(figures, row.key)
    // For a missing figure this text is meaningless, and `stat` below shows a dash instead.
    const shown = row.points ? String(value) : `#${value}`
    // An average must not be judged as a rank: 9.10 points would fall under the limit of 10 and
    // read as difficult.
    return {
      ...row,
      matchupDifficulty: row.points ? 'neutral' : matchupDifficulty(value),
      stat: value === undefined ? '-' : shown,
    }
  })
}

export type OpponentRanking = ReturnType<typeof getOpponentRankings>[number]
