import { observed } from '@/util/observed'
import type { EVENTS } from '../framework/events'
import type { VideoPlayerProps } from '../player/videoPlayerProps'
import type { VideoItem } from '../videoItem'

/** The playlist of a player over the app, and its place in it. */
export interface VideoData {
  readonly currentVideo?: VideoItem | undefined
  readonly currentVideoIndex: number
  readonly playlist: readonly VideoItem[]
}

export type DockCommand = typeof EVENTS.CONTROLS.PAUSE | typeof EVENTS.CONTROLS.RESUME

/** What the parts of the app know of a player that they don't draw themselves; times in seconds. */
export interface VideoState {
  readonly adShowing?: boolean
  readonly casting?: boolean
  readonly castingTo?: string
  readonly currentTime?: number
  readonly duration?: number
  readonly fullscreen?: boolean
  readonly isHeroPlayerOpen?: boolean
  readonly isPiPEnabled?: boolean
  /** The last picture-in-picture ended by a return to the app. */
  readonly isPiPRestored?: boolean
  readonly live?: boolean | undefined
  readonly muted?: boolean
  /** Hears what the buttons of the docked player ask for. */
  readonly onDockedScreenListener?: (command: DockCommand) => void
  readonly playing?: boolean
  readonly videoData?: VideoData
  /** How the app has the player over it play. */
  readonly videoPlayerProps?: Partial<VideoPlayerProps>
}

/** The state of one player, for all who can't be handed it. */
export class NowPlayingStoreInstance {
  /** Plays since a screen to cast to was last offered; -1 before the first. */
  smartPromptCount = -1
  private readonly state = observed<VideoState>({})

  readonly getVideoState = this.state.get
  readonly subscribe = this.state.subscribe

  updateVideoState(partial: VideoState): void {
    this.state.set({ ...this.state.get(), ...partial })
  }
}

/** The one that all players share. */
export const NowPlayingStore = new NowPlayingStoreInstance()
