import type { HeadshotStoriesProps } from '../player/HeadshotStories'

/** A player in an event of the feed. */
export interface FeedCardPlayer {
  readonly playerId: string
  /** Added: "add", "add_drop" or "waiver"; dropped: "drop" or "trade_with_drop"; or "trade". */
  readonly type: string
  readonly name: string
  /** Such as "MRB - QB". */
  readonly teamAndPosition: string
  readonly qorGlobalEntityId: string
  /** The player's rank in the season, if the feed contains it. */
  readonly rank: number | string | undefined
  // Nothing in the app reads these two.
  readonly imageUrl: string
  readonly status: string | undefined
}

export interface FeedCardDraftPick {
  readonly id: string
  /** Such as "2031 Draft Pick: Round 3". */
  readonly headerText: string
  /** The team that originally had the pick. */
  readonly teamName: string
}

export interface TappedPlayer {
  readonly playerId: string
  /** This player and others of the same event. */
  readonly players: readonly FeedCardPlayer[]
}

/** Properties for all players of a card. */
export interface PlayerRowsProps extends Pick<HeadshotStoriesProps, 'adConfig' | 'analytics'> {
  /** Returns the handler for taps on this player. */
  readonly onPress?: ((player: TappedPlayer) => () => void) | undefined
  readonly hidePlayerRank?: boolean | undefined
}

export interface Manager {
  readonly managerName?: string | undefined
  readonly teamName?: string | undefined
  readonly managerImageUrl?: string | undefined
}
