import type { ChannelSources } from '../channelSources'

/** What the cards of the channel changer are made of. */
export interface CardSources extends ChannelSources {
  /** What plays keeps its card, even when it is over. */
  readonly selectedCardId?: string | undefined
}
