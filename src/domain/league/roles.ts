import { draftStatus, leagueView } from '../constants'
import type { VuzazadLeague, VuzazadTeam } from './types'

// Who someone is in a league, and how far the league has come: read from the league record,
// which every reply brings along, also before the league's settings were loaded.

type League = Partial<VuzazadLeague> | null | undefined

interface LeagueAndUser {
  readonly league: League
  readonly userId: string | null | undefined
}

export const isLeagueCommissioner = ({ league, userId }: LeagueAndUser): boolean =>
  Boolean(userId) && league?.managerUserId === userId

/** The commissioner and the co-commissioners. */
export const isLeagueManager = ({ league, userId }: LeagueAndUser): boolean =>
  Boolean(userId && league?.managerUserIds?.includes(userId))

export const isTeamManagerOrCoManager = ({
  team,
  userId,
}: {
  readonly team: Partial<VuzazadTeam> | null | undefined
  readonly userId: string | null | undefined
}): boolean =>
  Boolean(userId) && (team?.managerUserId === userId || team?.coManagerUserId === userId)

/** The league office runs the public leagues that have no manager. */
export const isQorManagedLeague = (league: League): boolean =>
  league?.managerUserIds?.length === 0 && league.leagueType === leagueView.public

export const isLeagueDrafting = ({ league }: { league: League }): boolean =>
  league?.draftStatus === draftStatus.draft

export const isLeaguePostDraft = ({ league }: { league: League }): boolean =>
  league?.draftStatus === draftStatus.postdraft

export const isLeaguePreDraft = ({ league }: { league: League }): boolean =>
  league?.draftStatus === draftStatus.predraft

export const isLeagueFull = ({ league }: { league: League }): boolean =>
  Boolean(league?.maxTeams) && league?.maxTeams === league?.numTeams

export const getLeagueManagerId = ({ league }: { league: League }) => league?.managerUserId

export const getLeagueType = (
  league: Pick<Partial<VuzazadLeague>, 'leagueType'> | null | undefined,
) => league?.leagueType ?? ''
