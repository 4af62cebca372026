import type { ReactNode } from 'react'
import { EventEmitter } from '../framework/EventEmitter'
import type { PlayerListener } from '../framework/eventData'
import { EVENTS } from '../framework/events'
import type { VideoItem } from '../videoItem'

/** The playlist of a player over the app, and its place in it. */
export interface VideoData {
  readonly currentVideo?: VideoItem | undefined
  readonly currentVideoIndex: number
  readonly playlist: readonly VideoItem[]
}

/** What the parts of the app know of a player that they don't draw themselves; times in seconds. */
export interface VideoState {
  readonly adShowing?: boolean
  readonly casting?: boolean
  readonly castingTo?: string
  readonly currentTime?: number
  readonly docked?: boolean
  readonly duration?: number
  readonly fullscreen?: boolean
  readonly isHeroPlayerOpen?: boolean
  readonly isPiPEnabled?: boolean
  /** The last picture-in-picture ended by a return to the app. */
  readonly isPiPRestored?: boolean
  readonly muted?: boolean
  /** Hears what the buttons of the docked player ask for. */
  readonly onDockedScreenListener?: (command: string, data?: unknown) => void
  readonly playing?: boolean
  readonly renderCustomDockedContent?: (of: { readonly videoState: VideoState }) => ReactNode
  readonly showDrawer?: boolean
  readonly showPlaylist?: boolean
  readonly videoData?: VideoData
  readonly videoPlayerProps?: Readonly<Record<string, unknown>>
}

const CHANGE = EVENTS.NOW_PLAYING_STORE.STATE_CHANGE

/** The state of one player, for all who can't be handed it. */
export class NowPlayingStoreInstance {
  videoState: VideoState = {}
  /** Plays since a screen to cast to was last offered; -1 before the first. */
  smartPromptCount = -1
  private readonly emitter = new EventEmitter()

  getVideoState(): VideoState {
    return this.videoState
  }

  updateVideoState(partial: VideoState): void {
    this.videoState = { ...this.videoState, ...partial }
    this.emitter.emit({ type: CHANGE })
  }

  updateVideoPlayerProps(partial: Readonly<Record<string, unknown>>): void {
    this.updateVideoState({ videoPlayerProps: { ...this.videoState.videoPlayerProps, ...partial } })
  }

  addChangeListener(callback: PlayerListener<typeof CHANGE>): void {
    this.emitter.on({ callback, e: CHANGE })
  }

  removeChangeListener(callback: PlayerListener<typeof CHANGE>): void {
    this.emitter.off({ callback, e: CHANGE })
  }
}

export class NowPlayingStoreManager {
  static readonly shared = new NowPlayingStoreManager()

  private readonly instances = new Map<string, NowPlayingStoreInstance>()

  getOrRegister(id: string): NowPlayingStoreInstance {
    const held = this.instances.get(id) ?? new NowPlayingStoreInstance()
    this.instances.set(id, held)
    return held
  }

  unregister(id: string): void {
    this.instances.delete(id)
  }
}

/** The one that players share, unless several may play at once. */
export const compatNowPlayingInstanceId =
  'shared-player-compat-b13532dc-0a1f-11ee-be56-0242ac120002'

export const NowPlayingStore = NowPlayingStoreManager.shared.getOrRegister(
  compatNowPlayingInstanceId,
)
