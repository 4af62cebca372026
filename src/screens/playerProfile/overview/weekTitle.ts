/** For example "WEEK 5 MATCHUP", or "MATCHUP" if `week` is 0. */
export const weekTitle = (week: number, what: string) => (week ? `WEEK ${week} ${what}` : what)
