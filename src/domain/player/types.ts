import type { ErrorMessages } from '@/store/errors'
import type { Sent } from '@/util/conversions'
import type { ReplyRecord } from '@/util/shapeRecord'

type ById<Value> = Readonly<Record<string, Value>>
type BySeasonAndWeek<Value> = ById<ById<Value>>

/** Stat id, or a name such as "pts" → value as sent by the backend. Read it with a conversion. */
export type StatLine = ReplyRecord

/** `season` → season → line, and `week` → season → week → line. */
export interface PeriodStatistics {
  readonly season?: ById<StatLine>
  readonly week?: BySeasonAndWeek<StatLine>
}

/** Each reply adds or replaces some of these fields. */
export interface VuzazadPlayer {
  readonly playerId?: Sent<string>
  /** QOR's id of the person, which the gateway, videos and stories use. */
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
  /** Whether the player can be in a reserve slot. */
  readonly isReserveStatus?: Sent<boolean>
  readonly isUndroppable?: Sent<boolean>
  readonly ownerTeamId?: Sent<string>
  readonly vuzazadTeamId?: Sent<string>
  /** League id → week → id of the team that owns the player. */
  readonly vuzazadTeam?: BySeasonAndWeek<Sent<string>>
  /** End of the waivers in the league whose reply came last; null if not on waivers. */
  readonly waiverEndDate?: Sent<string>
  /** League id → end of the waivers in that league. */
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
  /** Kinetiq's notes and charts as sent, in "blurbs" and "charts". */
  readonly knq?: ReplyRecord
  /** Kinetiq's notes and charts in one list: first those without a date, then newest first. */
  readonly knqNews?: readonly ReplyRecord[]
  /**
   * Season → week → game of the player's club. The key "week" has the games of a search until the
   * player loads again.
   */
  readonly qorGames?: ById<Sent<ById<ReplyRecord>>>
  readonly videos?: unknown
  readonly socialMediaPosts?: readonly SocialPost[]
  readonly outlook?: string
  readonly research?: readonly ReplyRecord[]
}

/** A player's data in a league. It also has the backend's other fields. */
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
  /** "" if the post has no readable date. */
  readonly publishedTimestamp: string
  readonly source: string
  readonly url: string
}

export type Players = ById<VuzazadPlayer>
export type LeaguePlayers = ById<ById<LeaguePlayer>>

export interface PlayerState {
  readonly status: string
  /** Status of the watch list, which loads at the same time as lists of players. */
  readonly watchlistStatus: string
  readonly players?: Players | null
  /** League id → player id → the player's data in that league. */
  readonly leaguePlayers?: LeaguePlayers | undefined
  /** QOR's person id → player id. */
  readonly globalEntityIds?: ById<string>
  /** Key from `topPlayersQueryString` → result. */
  readonly topPlayers?: ById<TopPlayersEntry> | null
  /** Id of the first player in the last reply. */
  readonly playerId?: string | null | undefined
  readonly filterPlayerIds?: readonly string[]
  /** Key of the search that found `filterPlayerIds`. */
  readonly filterPlayersKey?: string | undefined
  readonly filterPlayerTotal?: number
  readonly comparePlayerIds?: readonly string[]
  readonly comparePlayerTotal?: number
  /** Newest first. */
  readonly recentlyComparedPlayers?: readonly string[]
  readonly watchlist?: readonly string[] | null
  readonly errors?: ErrorMessages | null
}
