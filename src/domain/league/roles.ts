import { HOUR } from '@/util/durations'
import { draftStatus, leagueView } from '../constants'
import type { LeagueSettings, VuzazadLeague, VuzazadTeam } from './types'

// A user's role in a league, and the status of its draft. A league and its settings both have these
// fields, so most functions take either.

type League = Partial<VuzazadLeague> | null | undefined
type Settings = Partial<LeagueSettings> | null | undefined

type OfLeague = { readonly league: League } | { readonly leagueSettings: Settings }

interface OfUser {
  readonly userId: string | null | undefined
}

const recordOf = (of: OfLeague) => ('league' in of ? of.league : of.leagueSettings)

/** The commissioner and co-commissioners. Leagues and their settings name the field differently. */
interface Managed {
  readonly leagueManagerUserIds?: readonly string[] | null | undefined
  readonly managerUserIds?: readonly string[] | null | undefined
}

const managersOf = (league: Managed | null | undefined) =>
  league?.managerUserIds ?? league?.leagueManagerUserIds

export const isLeagueCommissioner = ({ league, userId }: OfUser & { readonly league: League }) =>
  Boolean(userId) && league?.managerUserId === userId

export const isLeagueManager = ({ userId, ...of }: OfLeague & OfUser): boolean =>
  Boolean(userId && managersOf(recordOf(of))?.includes(userId))

export const isTeamManagerOrCoManager = ({
  team,
  userId,
}: OfUser & { readonly team: Partial<VuzazadTeam> | null | undefined }): boolean =>
  Boolean(userId) && (team?.managerUserId === userId || team?.coManagerUserId === userId)

/** A public league without managers is managed by QOR. */
export const isQorManagedLeague = (league: League | Settings): boolean =>
  managersOf(league)?.length === 0 && league?.leagueType === leagueView.public

export const isLeagueDrafting = (of: OfLeague): boolean =>
  recordOf(of)?.draftStatus === draftStatus.draft

/** The draft room opens this long before the draft. */
export const DOORS_OPEN = HOUR

export const isLeaguePostDraft = (of: OfLeague): boolean =>
  recordOf(of)?.draftStatus === draftStatus.postdraft

export const isLeaguePreDraft = (of: OfLeague): boolean =>
  recordOf(of)?.draftStatus === draftStatus.predraft

export const isLeagueFull = (of: OfLeague): boolean => {
  const { maxTeams, numTeams } = recordOf(of) ?? {}
  return Boolean(maxTeams) && maxTeams === numTeams
}

export const getLeagueManagerId = ({ league }: { readonly league: League }) => league?.managerUserId

export const getLeagueType = (
  league: Pick<Partial<VuzazadLeague>, 'leagueType'> | null | undefined,
) => league?.leagueType ?? ''

/** Whether nobody manages the team, so that nobody could answer an offer. */
export const isAbandoned = ({ coManagerUserId, managerUserId }: Partial<VuzazadTeam>) =>
  !managerUserId && !coManagerUserId
