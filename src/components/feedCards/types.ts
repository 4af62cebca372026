import type { PlayerStoriesProps } from '../player/PlayerStories'

/** A player whom something happened to. */
export interface FeedCardPlayer {
  readonly playerId: string
  /** "add", "drop", "add_drop", "waiver", "trade" or "trade_with_drop". */
  readonly type: string
  readonly name: string
  /** Such as "MRB - QB". */
  readonly teamAndPosition: string
  readonly qorGlobalEntityId: string
  /** In the season, as far as its list tells. */
  readonly rank: number | string | undefined
  // The cards show neither of these: they are for whoever opens the player.
  readonly imageUrl: string
  readonly status: string | undefined
}

export interface FeedCardDraftPick {
  readonly id: string
  /** Such as "2031 Draft Pick: Round 3". */
  readonly headerText: string
  /** Whose pick it is. */
  readonly teamName: string
}

export interface TappedPlayer {
  readonly playerId: string
  /** Everybody whom the same event moved. */
  readonly players: readonly FeedCardPlayer[]
}

/** What all players of a card share. */
export interface PlayerRowsProps extends Pick<PlayerStoriesProps, 'adConfig' | 'analytics'> {
  /** Gives what a tap on the player does. */
  readonly onPress?: ((player: TappedPlayer) => () => void) | undefined
  readonly hidePlayerRank?: boolean | undefined
}

export interface Manager {
  readonly managerName?: string | undefined
  readonly teamName?: string | undefined
  readonly managerImageUrl?: string | undefined
}
