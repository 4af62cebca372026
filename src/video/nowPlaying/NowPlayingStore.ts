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

/** What whoever draws the docked player may ask of it. */
export type DockCommand = (typeof EVENTS.CONTROLS)[
  | 'CLOSE'
  | 'MUTE'
  | 'PAUSE'
  | 'RESUME'
  | 'SEEK_BY'
  | 'UNMUTE']

/** What the parts of the app know of a player that they don't draw themselves; times in seconds. */
export interface VideoState {
  readonly adShowing?: boolean
  readonly casting?: boolean
  readonly castingTo?: string
  readonly currentTime?: number
  readonly duration?: number
  /** Why it plays nothing, in a few words. */
  readonly failure?: string | undefined
  readonly fullscreen?: boolean
  readonly isHeroPlayerOpen?: boolean
  readonly isPiPEnabled?: boolean
  /** The last picture-in-picture ended by a return to the app. */
  readonly isPiPRestored?: boolean
  readonly live?: boolean | undefined
  readonly muted?: boolean
  /** Hears what the buttons of the docked player ask for. */
  readonly onDockedScreenListener?: (
    command: DockCommand,
    data?: { readonly distance: number },
  ) => void
  readonly playing?: boolean
  /** Of the player's drawer; whoever fills it opens and closes it, too. */
  readonly showDrawer?: boolean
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

/** The players that there are, by their ids. */
export class NowPlayingStoreManager {
  static readonly shared = new NowPlayingStoreManager()
  private readonly instances = new Map<string, NowPlayingStoreInstance>()

  getOrRegister(id: string): NowPlayingStoreInstance {
    const instance = this.instances.get(id) ?? new NowPlayingStoreInstance()
    this.instances.set(id, instance)
    return instance
  }

  /** Whoever holds the player's state may go on with it. */
  unregister(id: string): void {
    this.instances.delete(id)
  }
}

export const compatNowPlayingInstanceId =
  'shared-player-compat-b13532dc-0a1f-11ee-be56-0242ac120002'

/** The one that all players share unless they are to have their own. */
export const NowPlayingStore = NowPlayingStoreManager.shared.getOrRegister(
  compatNowPlayingInstanceId,
)
