/** For example "WEEK 5 MATCHUP". Before a season, `week` may be 0. */
export const weekTitle = (week: number, what: string) => (week ? `WEEK ${week} ${what}` : what)
