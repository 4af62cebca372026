import type { VideoItem } from '../videoItem'

/** The play service's refusal of a video. */
export interface AuthError {
  readonly errorCode: number | undefined
  readonly errorMessage: string
  /** Always empty: `errorMessage` says it all. */
  readonly errors: readonly []
  readonly videoData: { readonly currentVideo: VideoItem; readonly playlist: readonly VideoItem[] }
}

/** An index in a playlist; -1 after its end. */
export interface PlayingPlace {
  readonly currentVideoIndex: number
  readonly playlist: readonly VideoItem[]
}

/** The playlist's entry that is playing. */
export interface PlayingEntry extends Partial<PlayingPlace> {
  readonly currentVideo: VideoItem | undefined
}

export interface TrackedError {
  readonly linkModule: string
  readonly linkName: string
  readonly linkType: string
}

/** Callbacks for a player's host: the component that shows the player. */
export interface HostCallbacks {
  readonly onAdEvent?: ((type: string) => void) | undefined
  /** Called when the play service refuses a video. The player then offers to reload it. */
  readonly onAuthError?: ((error: AuthError) => void) | undefined
  readonly onClose?: (() => void) | undefined
  readonly onClosedCaptionEnabledChanged?: ((isEnabled: boolean) => void) | undefined
  /** Called when the player shows an error. */
  readonly onError?: ((hasFailed: true) => void) | undefined
  readonly onFullscreenChanged?: ((isFullscreen: boolean) => void) | undefined
  readonly onMutedChanged?: ((isMuted: boolean) => void) | undefined
  /** Called before a press on "Play", "Pause" or "Replay" takes effect. */
  readonly onPlayPauseStopButtonClick?: ((willPlay: boolean) => void) | undefined
  /** Returns whether the player closes after the last video. */
  readonly onPlaylistFinished?: (() => boolean) | undefined
  readonly onProgramBoundary?: ((title: string) => void) | undefined
  /** Called when another video plays. */
  readonly onStateChange?: ((entry: PlayingEntry) => void) | undefined
  /** Replaces the player's own tracking of errors. */
  readonly onTrackError?: ((error: TrackedError) => void) | undefined
  readonly onVideoChange?: ((place: PlayingPlace) => void) | undefined
  readonly onVideoStart?: ((index: number) => void) | undefined
  readonly onVolumeChanged?: ((volume: number) => void) | undefined
}
