/*
 * Builds filters that take a map of leagues and return a new one with those that pass, or an empty
 * map for undefined. Their results have the same form, so the filters can be chained in any order.
 */
import { isLeaguePostDraft, isQorManagedLeague } from './roles'
import type { Leagues, VuzazadLeague } from './types'

// Filters for last season's leagues that can be reactivated.

const keepLeagues = (keeps: (league: VuzazadLeague) => boolean) => (leagues: Leagues | undefined) =>
  Object.fromEntries(Object.entries(leagues ?? {}).filter(([, league]) => keeps(league)))

export const removeAutoActivatPreviousLeagues = keepLeagues((league) => !league.isPreActivate)

export const removeQorManagedPreviousLeagues = keepLeagues((league) => !isQorManagedLeague(league))

export const removeNonPostdraftPreviousLeagues = keepLeagues((league) =>
  isLeaguePostDraft({ league }),
)
