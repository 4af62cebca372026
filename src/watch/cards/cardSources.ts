import type { ChannelSources } from '../channelSources'

export interface CardSources extends ChannelSources {
  /** The selected card stays, even after its game or show has ended. */
  readonly selectedCardId?: string | undefined
}
