interface Wanted {
  readonly season: string
  /** The league's present week. */
  readonly week: number
  /** None for a longer time than a week. */
  readonly chosenWeek: number | undefined
}

/** What the league tells of each suggested player. It names the opponents with a week's points. */
export const playerIncludes = ({ chosenWeek, season, week }: Wanted) => {
  const gameWeek = chosenWeek ?? week
  return [
    `qorTeamOpponentRankAgainstPosition.${season}.${gameWeek}`,
    `weekProjectedPoints.${season}.${gameWeek}`,
    ...(chosenWeek ? [] : [`seasonProjectedPoints.${season}`]),
    `seasonRanks.${season}`,
  ]
}
