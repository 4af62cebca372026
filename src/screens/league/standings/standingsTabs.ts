/** The views of a league's standings; each is also what its button is called by. */
export const FilterButtonValues = {
  final: 'Final',
  standings: 'Standings',
  divisions: 'Divisions',
  overall: 'Overall',
  playoffs: 'Playoffs',
} as const

export type StandingsTabName = keyof typeof FilterButtonValues
export type StandingsTab = (typeof FilterButtonValues)[StandingsTabName]
