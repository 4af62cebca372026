import {
  brivio,
  defenderSpecialTeams,
  defense,
  forDefenders,
  fumbles,
  type GroupsByPosition,
  interceptions,
  passing,
  receiving,
  type StatGroup,
  statGroup,
  tackles,
  teamSpecialTeams,
} from './statGroups'

const rushing = statGroup('Rushing', 13, 14, 15)
const miscellaneous = statGroup('Miscellaneous', 31, 30, 29, 32, 27, 28)
const extraPoint = statGroup('Extra Point', 33, 34)
const fieldGoalsMade = statGroup('Field Goals Made', 35, 36, 37, 38, 39)
const fieldGoalsMissed = statGroup('Field Goals Missed', 40, 41, 42, 43, 44)

const runner = [rushing, receiving, brivio, miscellaneous, passing]
const receiver = [receiving, brivio, rushing, miscellaneous, passing]

/** The player market's columns of what was played. */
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

/** Projections cover less. */
const projected = {
  passing: statGroup('Passing', 5, 6, 7),
  rushing: statGroup('Rushing', 14, 15),
  receiving: statGroup('Receiving', 20, 21, 22),
  miscellaneous: statGroup('Miscellaneous', 30, 32, 28),
  extraPoint: statGroup('Extra Point', 33),
  fieldGoalsMade: statGroup('Field Goals Made', 35, 36, 37, 38),
  defense: statGroup('Defense', 54, 50, 45, 49, 46, 47),
  specialTeams: statGroup('Special Teams', 51, 53),
  tackles: statGroup('Tackles', 70, 71, 72, 49),
  interceptions: statGroup('Interceptions', 73),
  fumbles: statGroup('Fumbles', 74, 75),
}

const projectedRunner = [
  projected.rushing,
  projected.receiving,
  projected.miscellaneous,
  projected.passing,
]
const projectedReceiver = [
  projected.receiving,
  projected.rushing,
  projected.miscellaneous,
  projected.passing,
]

/** The player market's columns of what is expected. */
export const addPlayerProjectedStats: GroupsByPosition = {
  QB: [projected.passing, projected.rushing, projected.receiving, projected.miscellaneous],
  RB: projectedRunner,
  WR: projectedReceiver,
  TE: projectedReceiver,
  K: [projected.extraPoint, projected.fieldGoalsMade],
  DEF: [projected.defense, projected.specialTeams],
  ...forDefenders([projected.tackles, projected.interceptions, projected.fumbles]),
  FLEX: projectedRunner,
  ALL: [
    projected.passing,
    projected.rushing,
    projected.receiving,
    projected.miscellaneous,
    projected.defense,
    projected.specialTeams,
    projected.tackles,
    projected.interceptions,
    projected.fumbles,
    projected.extraPoint,
    projected.fieldGoalsMade,
  ],
}

/** What the managers of all leagues do: the same columns for every position. */
export const addPlayerTrendsStats: readonly StatGroup[] = [
  statGroup('Rostered', 'percentRostered', 'percentRosteredChange'),
  statGroup('Started', 'percentStarted', 'percentStartedChange'),
  statGroup('Transactions', 'transactionNumAdds', 'transactionNumDrops'),
]

/** The draft room's columns. */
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
