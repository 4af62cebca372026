/*
 * Builds the table of a player's season: column titles, a row for each week with stats, and a row
 * of totals. The position picks the column groups, and the server's configuration may thin them
 * out. The remaining groups then shape the titles as well as the rows, so cells line up with their
 * headers. A cell is read from the regular stats first and from the advanced ones if it is missing
 * there.
 */
import { getPlayerExcludedAdvancedStats } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_ADVANCED_STATS_INCLUDE } from '@/config/features/features'
import type { StatLine, VuzazadPlayer } from '@/domain/player/types'
import type { SeasonWeekStats } from '@/domain/playerStats/types'
import { calculateAndFormatPoints } from '@/domain/points/points'
import type { ScoringConfig } from '@/domain/points/types'
import type { ConfigState } from '@/store/configSlice'
import { decimal } from '@/util/conversions'
import { COLUMNS, statAbbreviations } from './columns'
import { figureOf } from './figureOf'
import { getMatchup } from './gameLogRow'
import {
  brivio,
  columnGroup,
  defenderSpecialTeams,
  defense,
  forDefenders,
  fumbles,
  type GroupsByPosition,
  interceptions,
  passing,
  receiving,
  type StatGroup,
  tackles,
  teamSpecialTeams,
} from './statGroups'

const rushing = columnGroup('Rushing', [...COLUMNS.rushing, ...COLUMNS.rushingAverage])
const misc = columnGroup('Misc.', COLUMNS.miscellaneous)
/**
 * The order is the order on screen, so passing comes last for receivers.
 */
const receiver = [receiving, brivio, rushing, misc, passing]

/** The game log's columns, by position. */
export const gameLogStats: GroupsByPosition = {
  QB: [passing, rushing, receiving, brivio, misc],
  RB: [rushing, receiving, brivio, misc, passing],
  WR: receiver,
  TE: receiver,
  K: [
    columnGroup('Extra Points', COLUMNS.extraPoints),
    columnGroup('Field Goals', COLUMNS.fieldGoalsMade),
    columnGroup('Missed', COLUMNS.fieldGoalsMissed),
  ],
  DEF: [defense, teamSpecialTeams],
  ...forDefenders([tackles, interceptions, fumbles, defenderSpecialTeams]),
}

const abbreviationOf = (key: string) => statAbbreviations[key] ?? ''

/** Leaves out the columns that the server's configuration excludes. */
const withoutExcluded = (groups: readonly StatGroup[], configState: ConfigState) => {
  // The flag overrules the configuration completely. Otherwise a group goes if the first entry
  // under its title is '*', and single columns go by their title, such as 'TGT', not by their id.
  // A group whose columns are all listed one by one stays, with an empty list.
  if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_ADVANCED_STATS_INCLUDE)) return groups
  const excluded = getPlayerExcludedAdvancedStats(configState)
  return groups
    .filter(({ title }) => excluded[title]?.[0] !== '*')
    .map(({ title, list }) => ({
      title,
      list: list.filter((key) => !excluded[title]?.includes(abbreviationOf(key))),
    }))
}

type Line = StatLine | undefined

/**
 * The cell's key joins group and figure, as in 'Defense.62'. A missing figure still gets a cell,
 * which keeps the row as long as its header.
 */
const cells = (
  groups: readonly StatGroup[],
  figure: (key: string) => number | string | undefined,
) =>
  groups.map(({ title, list }) => ({
    title,
    list: list.map((key) => ({ key: `${title}.${key}`, stat: figure(key) })),
  }))

/**
 * `??` moves on to the advanced stats only if the figure is missing, so a 0 in the regular stats
 * is kept.
 */
const valueIn = (stats: Line, advanced: Line) => (key: string) =>
  figureOf(stats, key) ?? figureOf(advanced, key)

const GAMES_PLAYED = '1'

/** A season's total, or the average per game if the column's title ends in "/G". */
const totalIn = (stats: Line, advanced: Line) => {
  const games = decimal(stats?.[GAMES_PLAYED])
  return (key: string) => {
    // The total may already be text with decimals, so it is read back as a number before dividing:
    // 31 comes as '31.00' and gives '15.50' over 2 games.
    const total = valueIn(stats, advanced)(key)
    const count = abbreviationOf(key).endsWith('/G') ? decimal(total) : undefined
    // Without games the total stays undivided, which also avoids dividing by zero.
    return games && count !== undefined ? (count / games).toFixed(2) : total
  }
}

interface PlayerSeason {
  readonly advancedStats: SeasonWeekStats | null | undefined
  readonly configState: ConfigState
  readonly position: string | null | undefined
  readonly qorGames: VuzazadPlayer['qorGames']
  readonly scoringConfig: ScoringConfig | null | undefined
  readonly season: string | null | undefined
  readonly stats: SeasonWeekStats | null | undefined
}

/** A player's season by week, with totals; null if the season's games are missing. */
export const getStatsTableData = ({
  advancedStats,
  configState,
  position,
  qorGames,
  scoringConfig,
  season,
  stats,
}: PlayerSeason) => {
  if (!position || !season) return null
  const seasonGames = qorGames?.[season]
  const columns = gameLogStats[position]
  // A position without an entry in `gameLogStats` has no log either.
  if (!seasonGames || !columns) return null

  const groups = withoutExcluded(columns, configState)
  const advancedWeeklyStats = advancedStats?.[season]
  // Totals are stored beside the years under the key 'season', and by year below it.
  const totals = stats?.season?.[season]
  return {
    position,
    season,
    positionalTitles: groups.map(({ title, list }) => ({
      category: title,
      statNames: list.map(abbreviationOf),
    })),
    // Sorted by week, because JavaScript sorts whole-number keys.
    weeklyStats: Object.entries(stats?.[season] ?? {}).map(([week, weekStats]) => ({
      week,
      vuzazadPoints: calculateAndFormatPoints({ scoringConfig, stats: weekStats }),
      matchup: getMatchup({ advancedWeeklyStats, seasonGames, week, weekStats }),
      positionalStats: cells(groups, valueIn(weekStats, advancedWeeklyStats?.[week])),
    })),
    totalStats: {
      vuzazadPoints: calculateAndFormatPoints({ scoringConfig, stats: totals }),
      positionalStats: cells(groups, totalIn(totals, advancedStats?.season?.[season])),
    },
  }
}

export type StatsTableData = NonNullable<ReturnType<typeof getStatsTableData>>
export type PositionalStatGroup = StatsTableData['totalStats']['positionalStats'][number]
