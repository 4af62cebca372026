import type { ReactNode, Ref } from 'react'
import type { ControlsStore } from '../framework/ControlsStore'
import type { EventEmitter } from '../framework/EventEmitter'
import type { ControlsHandle } from '../framework/playbackHost'
import type { PlayerState } from '../framework/playerState'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'

/** Tells the small picture of a moment, once it has read them all. */
export interface PreviewReader {
  readonly getFrameFor: (seconds: number) => string | undefined
}

/** What controls are drawn with: how the player stands, and what it is. */
export interface ControlsProps extends Omit<PlayerState, 'appState' | 'errorRetries' | 'ready'> {
  readonly audio: boolean | undefined
  readonly bifParser: PreviewReader | undefined
  readonly controlsStore: ControlsStore
  readonly disableAds: boolean | undefined
  readonly eventEmitter: EventEmitter
  readonly largeAudio: boolean | undefined
  readonly nowPlayingStore: NowPlayingStoreInstance | undefined
  /** A tap on a video that plays inside a page. */
  readonly onInlinePress: (() => void) | undefined
  readonly ref: Ref<ControlsHandle>
}

/** Draws the controls of a player over its picture. */
export type DrawControls = (props: ControlsProps) => ReactNode
