import { COLUMNS, type Column, type StatId } from './columns'

/** Columns of a table of statistics under one title. */
export interface StatGroup {
  readonly title: string
  /** Ids in the order of the columns. */
  readonly list: readonly string[]
}

export type GroupsByPosition = Readonly<Record<string, readonly StatGroup[]>>

export const statGroup = (title: string, ...ids: readonly StatId[]): StatGroup => ({
  title,
  list: ids.map(String),
})

/** Rows of `COLUMNS` under one title. */
export const columnGroup = (title: string, columns: readonly Column[]): StatGroup => ({
  title,
  list: columns.map(({ id }) => String(id)),
})

/** The same value for each position of individual defenders. */
export const forDefenders = <Value>(value: Value) => ({
  DL: value,
  LB: value,
  DB: value,
  DP: value,
})

// The game log, the player search and the draft room share these groups.
export const passing = columnGroup('Passing', COLUMNS.passing)
export const receiving = columnGroup('Receiving', COLUMNS.receiving)
export const brivio = columnGroup('Brivio', COLUMNS.brivio)
export const defense = columnGroup('Defense', COLUMNS.defense)
export const teamSpecialTeams = columnGroup('Special Teams', COLUMNS.teamSpecialTeams)
export const tackles = columnGroup('Tackles', COLUMNS.tackles)
export const interceptions = columnGroup('Interceptions', COLUMNS.interceptions)
export const fumbles = columnGroup('Fumbles', COLUMNS.fumbles)
export const defenderSpecialTeams = columnGroup('Special Teams', COLUMNS.defenderSpecialTeams)
