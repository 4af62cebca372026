import type { LeagueSettings } from '@/domain/league/types'
import { isOffseason, SEASON_OVER } from '@/domain/league/weeks'

/** Why the season's rules and managers can't change any more; undefined until the final is over. */
export const untilEnd = (leagueSettings: LeagueSettings) =>
  isOffseason({ leagueSettings }) ? SEASON_OVER : undefined
