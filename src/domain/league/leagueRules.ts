/*
 * Answers yes-or-no questions about a league's settings, with missing settings counting as no.
 */
import { draftPickTrades, rosterLock } from '../constants'
import type { LeagueSettings } from './types'

interface WithSettings {
  readonly leagueSettings: Partial<LeagueSettings> | null | undefined
}

/**
 * A missing count reads as 0, so only 1 or more keepers make a keeper league.
 */
export const isKeeperLeague = ({ leagueSettings }: WithSettings): boolean =>
  (leagueSettings?.numKeeperPlayers ?? 0) > 0

export const isDraftPickTradesAllowed = ({ leagueSettings }: WithSettings): boolean =>
  isKeeperLeague({ leagueSettings }) && leagueSettings?.draftPickTrades === draftPickTrades.allowed

export const isRosterLockFirstGame = ({ leagueSettings }: WithSettings): boolean =>
  leagueSettings?.rosterLockType === rosterLock.firstgame
