import type { ErrorMessages } from '@/store/errors'
import type { Sent } from '@/util/conversions'
import type { ReplyRecord } from '@/util/shapeRecord'

type ById<Value> = Readonly<Record<string, Value>>
type BySeasonAndWeek<Value> = ById<ById<Value>>

/** Stat id → value as the backend sends it, and "pts": read it with a conversion. */
export type StatLine = ReplyRecord

/** `season` → season → line, and `week` → season → week → line. */
export interface PeriodStatistics {
  readonly season?: ById<StatLine>
  readonly week?: BySeasonAndWeek<StatLine>
}

/** A player; each reply adds fields to the record or replaces them. */
export interface VuzazadPlayer {
  readonly playerId?: Sent<string>
  /** The league-wide person id, by which gateway, videos and stories know him. */
  readonly qorGlobalEntityId?: Sent<string>
  readonly name?: Sent<string>
  readonly firstName?: Sent<string>
  readonly lastName?: Sent<string>
  readonly position?: Sent<string>
  readonly jerseyNumber?: Sent<number | string>
  readonly qorTeamId?: Sent<string>
  readonly qorTeamAbbr?: Sent<string>
  readonly byeWeek?: Sent<number | string>
  readonly imageUrl?: Sent<string>
  readonly imageUrlLarge?: Sent<string>
  readonly smallImageUrl?: Sent<string>
  readonly largeImageUrl?: Sent<string>
  readonly injuryStatus?: Sent<string>
  readonly injuryGameStatus?: Sent<string>
  /** May fill a reserve slot. */
  readonly isReserveStatus?: Sent<boolean>
  readonly isUndroppable?: Sent<boolean>
  readonly ownerTeamId?: Sent<string>
  readonly vuzazadTeamId?: Sent<string>
  /** League → week → the team that owns him. */
  readonly vuzazadTeam?: BySeasonAndWeek<Sent<string>>
  /** There while he is on waivers in the league that told of him last. */
  readonly waiverEndDate?: Sent<string>
  /** League → the same there. */
  readonly waiverEndDates?: ById<Sent<string>>
  readonly stats?: PeriodStatistics
  readonly projectedStats?: PeriodStatistics
  readonly projectedLiveStats?: PeriodStatistics
  readonly advanced?: PeriodStatistics
  readonly ranks?: PeriodStatistics
  readonly restOfSeasonProjectedStats?: PeriodStatistics
  readonly researchStats?: PeriodStatistics
  readonly twoWeekStats?: PeriodStatistics
  readonly fourWeekStats?: PeriodStatistics
  readonly news?: readonly ReplyRecord[]
  /** Tracking notes as they were sent: "blurbs" and "charts". */
  readonly knq?: ReplyRecord
  /** Tracking notes and charts, the newest first. */
  readonly knqNews?: readonly ReplyRecord[]
  /**
   * Season → week → his club's game. Under "week" stand games of a search, which the next load of
   * the player sorts in.
   */
  readonly qorGames?: ById<Sent<ById<ReplyRecord>>>
  readonly videos?: unknown
  readonly socialMediaPosts?: readonly SocialPost[]
  readonly outlook?: string
  readonly research?: readonly ReplyRecord[]
}

/** What a player is in one league; the backend's further fields stand beside these. */
export interface LeaguePlayer extends ReplyRecord {
  readonly vuzazadTeamId?: Sent<string>
  readonly waiverEndDate?: Sent<string>
}

export interface TopPlayersEntry {
  readonly positions: ById<{ readonly playerIds: readonly string[] }>
  readonly season?: Sent<number | string>
  readonly statsType?: Sent<string>
  readonly week?: Sent<number | string>
}

export interface SocialPost {
  readonly authorAvatarImageUrl: string
  readonly authorHandle: string
  readonly authorName: string
  readonly content: string
  readonly imageAspectRatio: number
  readonly imageContentType: string
  readonly imageUrl: string
  readonly noteId: string
  readonly publishedTimestamp: string
  readonly source: string
  readonly url: string
}

export type Players = ById<VuzazadPlayer>
export type LeaguePlayers = ById<ById<LeaguePlayer>>

export interface PlayerState {
  readonly status: string
  /** The watch list's own status: its requests run beside the others. */
  readonly watchlistStatus: string
  readonly players?: Players | null
  /** League → player → what he is there. */
  readonly leaguePlayers?: LeaguePlayers | undefined
  /** League-wide person id → player id. */
  readonly globalEntityIds?: ById<string>
  /** By the key of `topPlayersQueryString`. */
  readonly topPlayers?: ById<TopPlayersEntry> | null
  /** The player whom the last reply was about. */
  readonly playerId?: string | null | undefined
  readonly filterPlayerIds?: readonly string[]
  /** Names what was searched for, where the list is its answer. */
  readonly filterPlayersKey?: string | undefined
  readonly filterPlayerTotal?: number
  readonly comparePlayerIds?: readonly string[]
  readonly comparePlayerTotal?: number
  /** The newest first. */
  readonly recentlyComparedPlayers?: readonly string[]
  readonly watchlist?: readonly string[] | null
  readonly errors?: ErrorMessages | null
}
