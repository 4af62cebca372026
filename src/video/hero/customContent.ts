import type { ReactNode } from 'react'
import type { VideoState } from '../nowPlaying/NowPlayingStore'

interface OfPlayer {
  readonly videoState: VideoState
}

interface BesidePlayer extends OfPlayer {
  /** Plays the playlist's video at this index. */
  readonly onPress: (index: number) => void
}

/** Lets a screen draw some parts of its player itself. */
export interface CustomContent {
  /** Replaces the playlist. */
  readonly renderCustomContent?: ((beside: BesidePlayer) => ReactNode) | undefined
  /** Replaces the docked player's text. */
  readonly renderCustomDockedContent?: ((docked: OfPlayer) => ReactNode) | undefined
  /** Replaces the player itself. */
  readonly renderCustomTopHeroContent?: (() => ReactNode) | undefined
}
