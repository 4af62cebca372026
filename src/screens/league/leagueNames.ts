/**
 * Names of the leagues that the user has opened, by id. The alert about a deleted league needs its
 * name, which the store no longer has.
 */
export const leagueNames = new Map<string, string>()
