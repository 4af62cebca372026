import type { ErrorReport } from '../engines/engine'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'

/** Settings of a player, and callbacks to its shell. */
export interface PlaybackHost {
  readonly audio?: boolean | undefined
  readonly autoplay?: boolean | undefined
  /** Captions, sound and speed given here override the user's own choice. */
  readonly closedCaptionEnabled?: boolean | undefined
  readonly muted?: boolean | undefined
  readonly playbackRate?: number | undefined
  readonly volume?: number | undefined
  readonly casting?: boolean | undefined
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly defaultMuted?: boolean | undefined
  /** Live streams have a "Stop" button. */
  readonly enableLiveStop?: boolean | undefined
  /** Allows several players at once, of which only the active one has sound. */
  readonly enableMultipleInstancesSupport?: boolean | undefined
  readonly enableTheoPlayer?: boolean | undefined
  readonly forceLoad?: boolean | undefined
  readonly isActive?: boolean | undefined
  /** A full-size audio player, whose controls are always visible. */
  readonly largeAudio?: boolean | undefined
  readonly live?: boolean | undefined
  readonly loop?: boolean | undefined
  readonly nowPlayingStore?: NowPlayingStoreInstance | undefined

  readonly close: () => void
  readonly load: (wanted: { readonly currentVideoIndex: number }) => void
  readonly mute: () => void
  readonly onError: (report: ErrorReport) => void
  readonly pause: () => void
  readonly ready: () => void
  readonly replay: (forceReload?: boolean, retry?: boolean) => void
  readonly resume: () => void
  readonly setAutoPlayNext: () => void
  readonly setFullscreen: (isFullscreen: boolean) => void
  readonly start: (index: number | undefined) => void
  readonly unmute: () => void
  readonly onAdEvent?: ((type: string) => void) | undefined
  readonly onClosedCaptionEnabledChanged?: ((isEnabled: boolean) => void) | undefined
  readonly onMutedChanged?: ((isMuted: boolean) => void) | undefined
  readonly onPlayPauseStopButtonClick?: ((willPlay: boolean) => void) | undefined
  /** Returns whether the player closes after the last video. Default: it closes. */
  readonly onPlaylistFinished?: (() => boolean) | undefined
  readonly onVolumeChanged?: ((volume: number) => void) | undefined
}

/** What the player can call on its controls. */
export interface ControlsHandle {
  readonly focus: () => void
  readonly scheduleHideControls: () => void
}
