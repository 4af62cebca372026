/** "WEEK 5 MATCHUP"; before a season there may be no week. */
export const weekTitle = (week: number, what: string) => (week ? `WEEK ${week} ${what}` : what)
