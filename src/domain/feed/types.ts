import type { Shaped } from '@/util/shapeRecord'
import type { COMMENT, FEED_ITEM, FEED_PLAYER, MESSAGE, RANKED_PLAYER, REPLY } from './feedRecords'

type ById<Value> = Readonly<Record<string, Value>>

/** An event in a league, or a discussion. */
export type FeedItem = Shaped<typeof FEED_ITEM>
/** A recent reply, as shown on the card of its discussion. */
export type FeedComment = Shaped<typeof COMMENT>
export type FeedPlayer = Shaped<typeof FEED_PLAYER>
export type FeedMessage = Shaped<typeof MESSAGE>
/** A reply, as shown on the discussion's screen. */
export type DiscussionComment = Shaped<typeof REPLY>

export interface FeedLeague {
  /** Newest first. */
  readonly feedItems?: readonly FeedItem[]
  readonly comments?: ById<FeedComment>
  /** The newest item of the latest first page. The user's posts since then are above it. */
  readonly newestLoadedId?: string | undefined
  /** Whether the feed has loaded to its end. */
  readonly complete?: boolean
  /** Player id → rank in the league. */
  readonly playerRanks?: ById<Shaped<typeof RANKED_PLAYER>>
  /** The opened discussions, by message id. */
  readonly messages?: ById<FeedMessage>
  /** Message id → replies, oldest first. */
  readonly messageComments?: ById<readonly DiscussionComment[]>
}

export interface FeedState {
  readonly status: string
  readonly errors?: null
  readonly leagues?: ById<FeedLeague> | null
  readonly players?: ById<FeedPlayer> | null
}
