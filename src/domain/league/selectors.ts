/*
 * Reads leagues, teams, users and autopick entries out of `leagueState` without changing it.
 * Lookups of a single record accept a null or empty id and return undefined if the id or the
 * record is missing, so one can feed the next; selectors of lists return an empty list instead.
 * The lists for a user combine the held leagues or autopicks with the user's record in `users`,
 * whose id lists give the order. Leagues can be held before the user's whole list is, so an empty
 * result isn't final until `isLeagueListKnown` is true.
 */
import { memoize } from '@/util/memoize'
import { doesExist } from '@/util/values'
import { isTeamManagerOrCoManager } from './roles'
import { getSeasonStats } from './seasonStats'
import type { LeagueState, LeagueUser, VuzazadLeague, VuzazadTeam } from './types'

/** The part of `leagueState` that the selectors need. */
export type HeldLeagues = Pick<
  LeagueState,
  'autopicks' | 'leagues' | 'previousLeagues' | 'topFreeAgents' | 'users'
>

interface InLeague {
  readonly leagueId: string | null | undefined
  readonly leagueState: HeldLeagues
}

interface OfUser {
  readonly leagueState: HeldLeagues
  readonly userId: string | null | undefined
}

/** A league and one of its teams. */
export interface LeagueTeam {
  readonly league: VuzazadLeague
  readonly team: VuzazadTeam
}

export const getLeagues = (leagueState: HeldLeagues) => Object.values(leagueState.leagues ?? {})

export const getAutopicks = (leagueState: HeldLeagues) => Object.values(leagueState.autopicks ?? {})

export const doesUserHaveLeagues = (leagueState: HeldLeagues) => getLeagues(leagueState).length > 0

export const getLeague = ({ leagueId, leagueState }: InLeague) =>
  leagueId ? leagueState.leagues?.[leagueId] : undefined

/**
 * Whether the list of the user's leagues has loaded. Only the list also has last season's leagues;
 * other replies add single leagues to `leagues`.
 */
export const isLeagueListKnown = ({ previousLeagues }: HeldLeagues) => previousLeagues !== undefined

export const getPreviousLeague = ({ leagueId, leagueState }: InLeague) =>
  leagueId ? leagueState.previousLeagues?.[leagueId] : undefined

export const getLeagueSettings = memoize(
  ({ leagueId, leagueState }: InLeague) => getLeague({ leagueId, leagueState })?.settings,
)

export const hasLeagueSettings = (inLeague: InLeague) => Boolean(getLeagueSettings(inLeague))

export const getLeaguePositionCategories = ({
  settings,
}: {
  readonly settings: VuzazadLeague['settings'] | null
}): readonly string[] => settings?.positionCategories ?? []

/**
 * `||` rather than `??`, because an empty `leagueId` makes the left side an empty string, which
 * `??` would return in place of a list.
 */
export const getTopFreeAgentPlayerIds = ({ leagueId, leagueState }: InLeague): readonly string[] =>
  (leagueId && leagueState.topFreeAgents?.[leagueId]) || []

export const getTeamsInLeague = (inLeague: InLeague) =>
  Object.values(getLeague(inLeague)?.teams ?? {})

export const getTeam = ({
  league,
  teamId,
}: {
  readonly league: VuzazadLeague | null | undefined
  readonly teamId: string | null | undefined
}) => (teamId ? league?.teams[teamId] : undefined)

export const getLeagueTeam = ({
  id,
  leagueState,
}: {
  readonly id: { readonly leagueId: string; readonly teamId: string }
  readonly leagueState: HeldLeagues
}): LeagueTeam | undefined => {
  const league = getLeague({ leagueId: id.leagueId, leagueState })
  const team = getTeam({ league, teamId: id.teamId })
  // Gives undefined unless both are found, so callers never get a league without its team.
  return league && team && { league, team }
}

/** The team whose manager or co-manager is the user. */
export const getTeamByUserId = (
  league: VuzazadLeague | null | undefined,
  userId: string | null | undefined,
) => Object.values(league?.teams ?? {}).find((team) => isTeamManagerOrCoManager({ team, userId }))

export const findTeamForUserId = ({ leagueId, leagueState, userId }: InLeague & OfUser) =>
  getTeamByUserId(getLeague({ leagueId, leagueState }), userId)

export const getUser = ({
  userId,
  users,
}: {
  readonly userId: string | null | undefined
  readonly users: HeldLeagues['users']
}) => (userId ? users?.[userId] : undefined)

export const getLeagueIdsByUserId = ({ leagueState, userId }: OfUser): readonly string[] =>
  getUser({ userId, users: leagueState.users })?.leagueIds ?? []

/**
 * One shared array, so that users without applications get the same reference on each call and a
 * comparison by reference sees no change.
 */
const NO_APPLICATIONS: NonNullable<LeagueUser['applications']> = []

/** The user's applications to leagues that haven't let them in. */
export const getApplications = ({ leagueState, userId }: OfUser) =>
  getUser({ userId, users: leagueState.users })?.applications ?? NO_APPLICATIONS

export const isOverMaxTeams = ({ leagueState, userId }: OfUser): boolean =>
  getUser({ userId, users: leagueState.users })?.isOverMaxTeams ?? false

/** Compares ids by the user's order. Ids that the order lacks are last, sorted. */
const inUserOrder = (order: readonly string[]) => (one: string, other: string) => {
  // `indexOf` gives -1 for an id that the order lacks, so 0 is a valid place and has to pass the
  // checks below.
  const [place, otherPlace] = [order.indexOf(one), order.indexOf(other)]
  // With the order 30, 10: '30' against '10' gives 0 - 1 = -1, so 30 is first. '15' has no place,
  // so the next line puts it after '10'.
  if (place >= 0 && otherPlace >= 0) return place - otherPlace
  if (place >= 0 || otherPlace >= 0) return place >= 0 ? -1 : 1
  // Ids are compared as text, so '100' comes before '20'. Equal ids give 0.
  return one < other ? -1 : Number(one > other)
}

/** The user's leagues, each with the user's team, in the user's order. */
export const getLeagueTeamsByUserId = ({
  leagueState,
  siteId,
  userId,
}: OfUser & { readonly siteId?: string | undefined }): LeagueTeam[] => {
  if (!userId) return []
  const compare = inUserOrder(getLeagueIdsByUserId({ leagueState, userId }))
  // With a `siteId`, leagues whose settings haven't loaded are left out too, since their site is
  // undefined.
  return getLeagues(leagueState)
    .filter(({ settings }) => !siteId || settings?.siteId === siteId)
    .map((league) => {
      // Undefined for a league in which the user has no team; the filter after this step removes
      // it, so the sort can rely on `league`.
      const team = getTeamByUserId(league, userId)
      return team && { league, team }
    })
    .filter(doesExist)
    .sort((one, other) => compare(one.league.id, other.league.id))
}

/** All automatic-draft entries, in the user's order. */
export const getAutopicksByUserId = ({ leagueState, userId }: OfUser) => {
  // The entries below aren't filtered by user, so without this check a missing id would return all
  // of them.
  if (!userId) return []
  const order = getUser({ userId, users: leagueState.users })?.autopickIds ?? []
  const compare = inUserOrder(order)
  // `sort` works in place, but on the new array from `Object.values`, so the state keeps its
  // order.
  return getAutopicks(leagueState).sort((one, other) => compare(one.id, other.id))
}

export const isParticipating = (ofUser: OfUser): boolean =>
  getLeagueTeamsByUserId(ofUser).length > 0 || getAutopicksByUserId(ofUser).length > 0

/** Whether any team's rank has changed, or its change isn't known yet. */
export const hasLeagueRankChange = (inLeague: InLeague): boolean =>
  getTeamsInLeague(inLeague).some((team) => getSeasonStats(team).rankChange !== 0)
