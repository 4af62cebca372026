interface Wanted {
  readonly season: string
  /** The league's current week. */
  readonly week: number
  /** `undefined` for a longer period. */
  readonly chosenWeek: number | undefined
}

/**
 * Data to request for each player. A week's points are always included, since without them the
 * store ignores the opponent's rank.
 */
export const playerIncludes = ({ chosenWeek, season, week }: Wanted) => {
  const gameWeek = chosenWeek ?? week
  return [
    `qorTeamOpponentRankAgainstPosition.${season}.${gameWeek}`,
    `weekProjectedPoints.${season}.${gameWeek}`,
    ...(chosenWeek ? [] : [`seasonProjectedPoints.${season}`]),
    `seasonRanks.${season}`,
  ]
}
