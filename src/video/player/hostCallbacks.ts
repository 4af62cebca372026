import type { VideoItem } from '../videoItem'

/** What the play service's refusal says to a host that can sign the user in. */
export interface AuthError {
  readonly errorCode: number | undefined
  readonly errorMessage: string
  readonly videoData: { readonly currentVideo: VideoItem; readonly playlist: readonly VideoItem[] }
}

/** A place in a playlist; -1 is behind its end. */
export interface PlayingPlace {
  readonly currentVideoIndex: number
  readonly playlist: readonly VideoItem[]
}

/** The entry that plays, as the playlist has it. */
export interface PlayingEntry extends Partial<PlayingPlace> {
  readonly currentVideo: VideoItem | undefined
}

/** A failure, as actions are tracked. */
export interface TrackedError {
  readonly linkModule: string
  readonly linkName: string
  readonly linkType: string
}

/** What the host of a player may want to hear of it. */
export interface HostCallbacks {
  readonly onAdEvent?: ((type: string) => void) | undefined
  /** Takes the place of the player's own words. */
  readonly onAuthError?: ((error: AuthError) => void) | undefined
  readonly onClose?: (() => void) | undefined
  readonly onClosedCaptionEnabledChanged?: ((isEnabled: boolean) => void) | undefined
  /** The player has given up, and says so in its place. */
  readonly onError?: ((hasFailed: true) => void) | undefined
  readonly onFullscreenChanged?: ((isFullscreen: boolean) => void) | undefined
  readonly onMutedChanged?: ((isMuted: boolean) => void) | undefined
  /** Before a press takes effect: whether the video will play by it. */
  readonly onPlayPauseStopButtonClick?: ((willPlay: boolean) => void) | undefined
  /** Whether the player closes after its last video. */
  readonly onPlaylistFinished?: (() => boolean) | undefined
  readonly onProgramBoundary?: ((title: string) => void) | undefined
  /** Another video has taken the place of the last one. */
  readonly onStateChange?: ((entry: PlayingEntry) => void) | undefined
  /** Tracks failures in place of the player. */
  readonly onTrackError?: ((error: TrackedError) => void) | undefined
  readonly onVideoChange?: ((place: PlayingPlace) => void) | undefined
  readonly onVideoStart?: ((index: number) => void) | undefined
  readonly onVolumeChanged?: ((volume: number) => void) | undefined
}
