/*
 * Sets out which groups of statistics columns a table shows for each position, and in which order.
 * The groups come partly from `statGroups` and partly from `COLUMNS` directly, and the tables only
 * arrange them. Projections reuse the same groups, passed through `projected`, which strips single
 * columns but keeps the title and order. Everything is built once when the module loads, so the
 * tables share group objects and should be treated as constants.
 */
import { COLUMNS, columnOf } from './columns'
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

/**
 * These groups are used by the tables below only, unlike the imported ones, which other screens
 * share.
 */
const rushing = columnGroup('Rushing', COLUMNS.rushing)
const miscellaneous = columnGroup('Miscellaneous', COLUMNS.miscellaneous)
const extraPoint = columnGroup('Extra Point', COLUMNS.extraPoints)
const fieldGoalsMade = columnGroup('Field Goals Made', COLUMNS.fieldGoalsMade)
const fieldGoalsMissed = columnGroup('Field Goals Missed', COLUMNS.fieldGoalsMissed)

/**
 * Also serves FLEX, so a change for running backs changes that list too.
 */
const runner = [rushing, receiving, brivio, miscellaneous, passing]
/**
 * Holds the same groups as `runner`, but with receiving and `brivio` ahead of rushing.
 */
const receiver = [receiving, brivio, rushing, miscellaneous, passing]

/** The player search's columns of statistics, by position. */
export const addPlayerStats: GroupsByPosition = {
  QB: [passing, rushing, receiving, brivio, miscellaneous],
  RB: runner,
  WR: receiver,
  TE: receiver,
  K: [extraPoint, fieldGoalsMade, fieldGoalsMissed],
  DEF: [defense, teamSpecialTeams],
  ...forDefenders([tackles, interceptions, fumbles, defenderSpecialTeams]),
  FLEX: runner,
  ALL: [
    passing,
    rushing,
    receiving,
    brivio,
    miscellaneous,
    defense,
    tackles,
    interceptions,
    fumbles,
    teamSpecialTeams,
    extraPoint,
    fieldGoalsMade,
    fieldGoalsMissed,
  ],
}

/** Leaves out columns that projections don't have. */
const projected = (...groups: readonly StatGroup[]) =>
  groups.map(({ title, list }) => ({
    title,
    list: list.filter((statId) => columnOf(statId).isProjected),
  }))

/**
 * `brivio` is left out by hand here, because `projected` removes columns and never a group: one
 * without any projected column would stay as a title over an empty list. Like `runner`, this list
 * serves both running backs and FLEX.
 */
const projectedRunner = projected(rushing, receiving, miscellaneous, passing)
const projectedReceiver = projected(receiving, rushing, miscellaneous, passing)

/** The player search's columns of projections, by position. */
export const addPlayerProjectedStats: GroupsByPosition = {
  QB: projected(passing, rushing, receiving, miscellaneous),
  RB: projectedRunner,
  WR: projectedReceiver,
  TE: projectedReceiver,
  K: projected(extraPoint, fieldGoalsMade),
  DEF: projected(defense, teamSpecialTeams),
  ...forDefenders(projected(tackles, interceptions, fumbles)),
  FLEX: projectedRunner,
  ALL: projected(
    passing,
    rushing,
    receiving,
    miscellaneous,
    defense,
    teamSpecialTeams,
    tackles,
    interceptions,
    fumbles,
    extraPoint,
    fieldGoalsMade,
  ),
}

/** The player search's columns of trends among all leagues, the same for every position. */
export const addPlayerTrendsStats: readonly StatGroup[] = [
  columnGroup('Rostered', COLUMNS.rostered),
  columnGroup('Started', COLUMNS.started),
  columnGroup('Transactions', COLUMNS.transactions),
]

/** The draft room's columns of statistics, by position. */
export const draftPlayerStats: GroupsByPosition = {
  QB: [passing, rushing],
  RB: [rushing, receiving, brivio, miscellaneous],
  WR: [receiving, brivio],
  TE: [receiving, brivio],
  K: [extraPoint, fieldGoalsMade],
  DEF: [defense, teamSpecialTeams],
  ...forDefenders([tackles, interceptions, fumbles, teamSpecialTeams]),
  ALL: [],
}
