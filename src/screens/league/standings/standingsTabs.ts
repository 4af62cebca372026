/** The tabs of the standings. The values also name the buttons for screen readers. */
export const FilterButtonValues = {
  final: 'Final',
  standings: 'Standings',
  divisions: 'Divisions',
  overall: 'Overall',
  playoffs: 'Playoffs',
} as const

export type StandingsTabName = keyof typeof FilterButtonValues
export type StandingsTab = (typeof FilterButtonValues)[StandingsTabName]
