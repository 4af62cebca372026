interface Wanted {
  readonly season: string
  /** The league's current week. */
  readonly week: number
  /** `undefined` for a longer period. */
  readonly chosenWeek: number | undefined
}

/** Data to request for each player. The store only takes opponents along with a week's points. */
export const playerIncludes = ({ chosenWeek, season, week }: Wanted) => {
  const gameWeek = chosenWeek ?? week
  return [
    `qorTeamOpponentRankAgainstPosition.${season}.${gameWeek}`,
    `weekProjectedPoints.${season}.${gameWeek}`,
    ...(chosenWeek ? [] : [`seasonProjectedPoints.${season}`]),
    `seasonRanks.${season}`,
  ]
}
