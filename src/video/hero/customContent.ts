import type { ReactNode } from 'react'
import type { VideoState } from '../nowPlaying/NowPlayingStore'

interface OfPlayer {
  readonly videoState: VideoState
}

interface BesidePlayer extends OfPlayer {
  /** Plays the video in this place of the playlist. */
  readonly onPress: (index: number) => void
}

/** What a host draws itself around a player over the app. */
export interface CustomContent {
  /** In place of the playlist. */
  readonly renderCustomContent?: ((beside: BesidePlayer) => ReactNode) | undefined
  /** In place of the docked player's words. */
  readonly renderCustomDockedContent?: ((docked: OfPlayer) => ReactNode) | undefined
  /** In place of the player itself. */
  readonly renderCustomTopHeroContent?: (() => ReactNode) | undefined
}
