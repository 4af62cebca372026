import type { Sent } from '@/util/conversions'
import type { ReplyRecord, Shaped } from '@/util/shapeRecord'
import type { reduceLeagueDirectorySearchParams, reduceToJoinableLeagueType } from './directory'
import type { AUTOPICK, LEAGUE, USER, USER_IN_GAME } from './records'
import type { shapeLeagueSettings } from './settings'
import type { reduceToTeamStatsType, reduceToTeamWeekProjectedStatsType, TEAM } from './teamRecords'

type ById<Value> = Readonly<Record<string, Value>>
type BySeasonAndWeek<Value> = ById<ById<Value>>

export type LeagueSettings = NonNullable<ReturnType<typeof shapeLeagueSettings>>

/** A team's figures in one season's standings. */
export type TeamSeasonStats = ReturnType<typeof reduceToTeamStatsType>
export type TeamWeekProjection = ReturnType<typeof reduceToTeamWeekProjectedStatsType>

export type VuzazadTeam = Shaped<typeof TEAM> & {
  readonly id: string
  readonly stats: {
    readonly season: ById<TeamSeasonStats>
    /** Live points, for the weeks that were requested. */
    readonly week?: BySeasonAndWeek<{ readonly pts: Sent<number | string> }>
  }
  readonly projectedStats?: { readonly week: BySeasonAndWeek<TeamWeekProjection> }
  readonly autoSwapPlayerIds?: readonly string[]
}

export type VuzazadLeague = Shaped<typeof LEAGUE> & {
  readonly id: string
  readonly teams: ById<VuzazadTeam>
  /** Set when the league's settings have loaded. */
  readonly settings?: LeagueSettings
}

export type LeagueUser = Shaped<typeof USER> & Shaped<typeof USER_IN_GAME> & { readonly id: string }

/** A team that is waiting for an automatic draft and has no league yet. */
export type AutopickEntry = Shaped<typeof AUTOPICK> & { readonly id: string }

export type JoinableLeague = ReturnType<typeof reduceToJoinableLeagueType>
export type LeagueDirectorySearchParams = ReturnType<typeof reduceLeagueDirectorySearchParams>

export type Leagues = ById<VuzazadLeague>
export type Teams = ById<VuzazadTeam>
export type LeagueUsers = ById<LeagueUser>
export type Autopicks = ById<AutopickEntry>

export interface LeagueState {
  readonly status: string
  /** Error id → message, or the list of the version-3 backend. */
  readonly errors?: ById<string> | readonly ReplyRecord[] | null | undefined
  readonly leagues?: Leagues
  readonly users?: LeagueUsers
  readonly autopicks?: Autopicks | undefined
  readonly previousLeagues?: Leagues
  /** Game id → standings of a past season. Only the last requested one is stored. */
  readonly leagueHistory?: ById<{ readonly leagues: Leagues; readonly users: LeagueUsers }>
  readonly gameSeasonMap?: ById<{ readonly gameId: string; readonly season: string }>
  /** League id → player ids. */
  readonly topFreeAgents?: ById<readonly string[]> | null | undefined
  readonly joinLeagueUrls?: ById<string>
  readonly joinableLeagues?: readonly JoinableLeague[] | null
  readonly searchParams?: Partial<LeagueDirectorySearchParams>
  readonly totalJoinableLeagueCount?: number
  readonly joinableLeagueDraftDates?: readonly string[]
  /** Id of the league just created or joined, or of a new `AutopickEntry`. */
  readonly joinedLeagueId?: string | null
  /** When the user last changed a league, in ms since 1970. Sent to get past caches. */
  readonly userLeaguesCacheBuster?: number
}
