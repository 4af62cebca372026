import { HOUR } from '@/util/durations'
import { draftStatus, leagueView } from '../constants'
import type { LeagueSettings, VuzazadLeague, VuzazadTeam } from './types'

// Who someone is in a league, and how far the league has come. The league's record tells it, which
// every reply brings along, and so do its settings: a caller gives what he has.

type League = Partial<VuzazadLeague> | null | undefined
type Settings = Partial<LeagueSettings> | null | undefined

type OfLeague = { readonly league: League } | { readonly leagueSettings: Settings }

interface OfUser {
  readonly userId: string | null | undefined
}

const recordOf = (of: OfLeague) => ('league' in of ? of.league : of.leagueSettings)

/** The commissioner and the co-commissioners, under the name that each of the two has for them. */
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

/** The league office runs the public leagues that have no manager. */
export const isQorManagedLeague = (league: League | Settings): boolean =>
  managersOf(league)?.length === 0 && league?.leagueType === leagueView.public

export const isLeagueDrafting = (of: OfLeague): boolean =>
  recordOf(of)?.draftStatus === draftStatus.draft

/** How long before a draft its room can be entered. */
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
