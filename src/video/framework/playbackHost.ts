import type { ErrorReport } from '../engines/engine'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'

/** What the player's shell sets, and what it does when it is asked. */
export interface PlaybackHost {
  readonly audio?: boolean | undefined
  readonly autoplay?: boolean | undefined
  /** These four are imposed on the viewer's own choice. */
  readonly closedCaptionEnabled?: boolean | undefined
  readonly muted?: boolean | undefined
  readonly playbackRate?: number | undefined
  readonly volume?: number | undefined
  readonly casting?: boolean | undefined
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly defaultMuted?: boolean | undefined
  /** Lets a live stream pause when the user comes back to the app. */
  readonly enableLiveStop?: boolean | undefined
  /** Several players may be there at once, of which the active one alone is heard. */
  readonly enableMultipleInstancesSupport?: boolean | undefined
  readonly enableTheoPlayer?: boolean | undefined
  readonly forceLoad?: boolean | undefined
  readonly isActive?: boolean | undefined
  /** An audio player of full size, whose controls always show. */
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
  /** Whether the player closes after the last video; without it, it does. */
  readonly onPlaylistFinished?: (() => boolean) | undefined
  readonly onVolumeChanged?: ((volume: number) => void) | undefined
}

/** The controls of a player, as it speaks to them. */
export interface ControlsHandle {
  readonly focus: () => void
  readonly scheduleHideControls: () => void
}
