import type { Shaped } from '@/util/shapeRecord'
import type { COMMENT, FEED_ITEM, FEED_PLAYER, MESSAGE, RANKED_PLAYER, REPLY } from './feedRecords'

type ById<Value> = Readonly<Record<string, Value>>

/** Something that happened in a league, or a discussion. */
export type FeedItem = Shaped<typeof FEED_ITEM>
/** The latest words of a discussion, as its card quotes them. */
export type FeedComment = Shaped<typeof COMMENT>
export type FeedPlayer = Shaped<typeof FEED_PLAYER>
export type FeedMessage = Shaped<typeof MESSAGE>
/** A reply on the page of its discussion. */
export type DiscussionComment = Shaped<typeof REPLY>

export interface FeedLeague {
  /** The newest first. */
  readonly feedItems?: readonly FeedItem[]
  readonly comments?: ById<FeedComment>
  /** The newest item of the latest first page. The user's posts since then are above it. */
  readonly newestLoadedId?: string | undefined
  /** Whether the last page was the feed's end. */
  readonly complete?: boolean
  /** Player → their rank in the league. */
  readonly playerRanks?: ById<Shaped<typeof RANKED_PLAYER>>
  /** The discussions that were opened. */
  readonly messages?: ById<FeedMessage>
  /** Discussion → its replies, the oldest first. */
  readonly messageComments?: ById<readonly DiscussionComment[]>
}

export interface FeedState {
  readonly status: string
  readonly errors?: null
  readonly leagues?: ById<FeedLeague> | null
  readonly players?: ById<FeedPlayer> | null
}
