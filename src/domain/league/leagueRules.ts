import { draftStatus, leagueView, rosterLock } from '../constants'
import type { LeagueSettings } from './types'

interface WithSettings {
  readonly leagueSettings: Partial<LeagueSettings> | null | undefined
}

export const isKeeperLeague = ({ leagueSettings }: WithSettings): boolean =>
  (leagueSettings?.numKeeperPlayers ?? 0) > 0

export const isDraftPickTradesAllowed = ({ leagueSettings }: WithSettings): boolean =>
  isKeeperLeague({ leagueSettings }) && leagueSettings?.draftPickTrades === 'in-season'

export const isRosterLockFirstGame = ({ leagueSettings }: WithSettings): boolean =>
  leagueSettings?.rosterLockType === rosterLock.firstgame

export const isLeagueDrafting = ({ leagueSettings }: WithSettings): boolean =>
  leagueSettings?.draftStatus === draftStatus.draft

export const isLeaguePostDraft = ({ leagueSettings }: WithSettings): boolean =>
  leagueSettings?.draftStatus === draftStatus.postdraft

export const isLeaguePreDraft = ({ leagueSettings }: WithSettings): boolean =>
  leagueSettings?.draftStatus === draftStatus.predraft

export const isLeagueFull = ({ leagueSettings }: WithSettings): boolean =>
  Boolean(leagueSettings?.maxTeams) && leagueSettings?.maxTeams === leagueSettings?.numTeams

export const isLeagueManager = ({
  leagueSettings,
  userId,
}: WithSettings & { readonly userId: string }): boolean =>
  Boolean(userId && leagueSettings?.leagueManagerUserIds?.includes(userId))

/** The league office runs the public leagues that have no manager. */
export const isQorManagedLeague = (leagueSettings: WithSettings['leagueSettings']): boolean =>
  leagueSettings?.leagueManagerUserIds?.length === 0 &&
  leagueSettings.leagueType === leagueView.public
