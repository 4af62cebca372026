import { observed } from '@/util/observed'
import type { EVENTS } from '../framework/events'
import type { VideoPlayerProps } from '../player/videoPlayerProps'
import type { VideoItem } from '../videoItem'

/** A player's playlist, and the index of its current video. */
export interface VideoData {
  readonly currentVideo?: VideoItem | undefined
  readonly currentVideoIndex: number
  readonly playlist: readonly VideoItem[]
}

/** Commands for a docked player, from its buttons or from content that a screen draws there. */
export type DockCommand = (typeof EVENTS.CONTROLS)[
  | 'CLOSE'
  | 'MUTE'
  | 'PAUSE'
  | 'RESUME'
  | 'SEEK_BY'
  | 'UNMUTE']

/** A player's state for other parts of the app; times are in seconds. */
export interface VideoState {
  readonly adShowing?: boolean
  readonly casting?: boolean
  readonly castingTo?: string
  readonly currentTime?: number
  readonly duration?: number
  /** A short error message, if the player has failed. */
  readonly failure?: string | undefined
  readonly fullscreen?: boolean
  readonly isHeroPlayerOpen?: boolean
  readonly isPiPEnabled?: boolean
  /** The last picture-in-picture ended because the user returned to the app. */
  readonly isPiPRestored?: boolean
  readonly live?: boolean | undefined
  readonly loading?: boolean
  readonly muted?: boolean
  /** Sends a command to the docked player. */
  readonly onDockedScreenListener?: (
    command: DockCommand,
    data?: { readonly distance: number },
  ) => void
  readonly playing?: boolean
  /** Whether the player's drawer is open. The screen that fills the drawer can change this, too. */
  readonly showDrawer?: boolean
  readonly videoData?: VideoData
  /** The settings of the player over the app. */
  readonly videoPlayerProps?: Partial<VideoPlayerProps>
}

/** A player's state, for components that don't get it as a property. */
export class NowPlayingStoreInstance {
  /** Number of videos since casting was last offered or started; -1 before that. */
  smartPromptCount = -1
  private readonly state = observed<VideoState>({})

  readonly getVideoState = this.state.get
  readonly subscribe = this.state.subscribe

  updateVideoState(partial: VideoState): void {
    this.state.set({ ...this.state.get(), ...partial })
  }
}

/** The shared store, and those of players with a store of their own, by id. */
export class NowPlayingStoreManager {
  static readonly shared = new NowPlayingStoreManager()
  private readonly instances = new Map<string, NowPlayingStoreInstance>()

  getOrRegister(id: string): NowPlayingStoreInstance {
    const instance = this.instances.get(id) ?? new NowPlayingStoreInstance()
    this.instances.set(id, instance)
    return instance
  }

  /** Components that already have the store can keep using it. */
  unregister(id: string): void {
    this.instances.delete(id)
  }
}

export const compatNowPlayingInstanceId =
  'shared-player-compat-b13532dc-0a1f-11ee-be56-0242ac120002'

/** The store that all players share, except those with `enableMultipleInstancesSupport`. */
export const NowPlayingStore = NowPlayingStoreManager.shared.getOrRegister(
  compatNowPlayingInstanceId,
)
