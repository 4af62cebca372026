interface Wanted {
  readonly season: string
  /** The league's current week. */
  readonly week: number
  /** `undefined` for a longer period. */
  readonly chosenWeek: number | undefined
}

/** Data to request for each suggested player. The opponents come with the points of a week. */
export const playerIncludes = ({ chosenWeek, season, week }: Wanted) => {
  const gameWeek = chosenWeek ?? week
  return [
    `qorTeamOpponentRankAgainstPosition.${season}.${gameWeek}`,
    `weekProjectedPoints.${season}.${gameWeek}`,
    ...(chosenWeek ? [] : [`seasonProjectedPoints.${season}`]),
    `seasonRanks.${season}`,
  ]
}
