/** Columns of a table of statistics under one title. */
export interface StatGroup {
  readonly title: string
  /** Ids of statistics or names of derived figures, in the order of the columns. */
  readonly list: readonly string[]
}

export type GroupsByPosition = Readonly<Record<string, readonly StatGroup[]>>

export const statGroup = (title: string, ...stats: readonly (number | string)[]): StatGroup => ({
  title,
  list: stats.map(String),
})

/** The positions of single defenders share whatever they have. */
export const forDefenders = <Value>(value: Value) => ({
  DL: value,
  LB: value,
  DB: value,
  DP: value,
})

// What the game log, the player market and the draft room list alike.
export const passing = statGroup('Passing', 3, 2, 5, 6, 7, 8)
export const receiving = statGroup('Receiving', 'targets', 20, 'receptionPercentage', 21, 22)
export const brivio = statGroup('Brivio', 'brivioTargets', 'brivioTouches', 'brivioGoalToGo')
export const defense = statGroup('Defense', 62, 54, 50, 45, 49, 46, 48, 47)
export const teamSpecialTeams = statGroup('Special Teams', 51, 53, 93)
export const tackles = statGroup('Tackles', 70, 71, 84, 72, 86, 49)
export const interceptions = statGroup('Interceptions', 81, 73, 76, 82)
export const fumbles = statGroup('Fumbles', 74, 75, 77, 83)
export const defenderSpecialTeams = statGroup('Special Teams', 51, 53, 92)
