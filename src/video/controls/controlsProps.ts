import type { ReactNode, Ref } from 'react'
import type { ControlsStore } from '../framework/ControlsStore'
import type { EventEmitter } from '../framework/EventEmitter'
import type { ControlsHandle } from '../framework/playbackHost'
import type { PlayerState } from '../framework/playerState'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'

/** Finds the preview picture for a time, once all previews are loaded. */
export interface PreviewReader {
  readonly getFrameFor: (seconds: number) => string | undefined
}

/** The player's state and settings, for drawing its controls. */
export interface ControlsProps extends Omit<PlayerState, 'appState' | 'errorRetries' | 'ready'> {
  readonly audio: boolean | undefined
  readonly bifParser: PreviewReader | undefined
  readonly controlsStore: ControlsStore
  readonly disableAds: boolean | undefined
  readonly eventEmitter: EventEmitter
  readonly largeAudio: boolean | undefined
  readonly nowPlayingStore: NowPlayingStoreInstance | undefined
  /** Called on a tap on a video inside a page. */
  readonly onInlinePress: (() => void) | undefined
  readonly ref: Ref<ControlsHandle>
}

export type DrawControls = (props: ControlsProps) => ReactNode
