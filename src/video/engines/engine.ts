import type { Ref } from 'react'
import type { AuthToken } from '@/auth/authToken'
import type { Mvpd } from '@/auth/userRecords'
import type { Preroll } from '../ads/adConfig'
import type { CaptionStyles } from '../controls/captions/captionStyles'
import type { EventEmitter } from '../framework/EventEmitter'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import type { ResolvedVideo, VideoItem } from '../videoItem'

export type Data = Readonly<Record<string, unknown>>

/** The play service's data about the program in a stream. */
export interface ProgramMetadata extends Data {
  readonly event?: Data | undefined
}

/** The play service's settings for playing a video. */
export interface PlayerConfig extends Data {
  readonly features?: Data | undefined
}

/** Everything that an engine needs to play a video; `currentVideo.url` is the stream. */
export interface LoadRequest {
  readonly authToken?: AuthToken | undefined
  readonly currentVideo: ResolvedVideo
  readonly currentVideoIndex: number
  readonly deviceId?: string | undefined
  readonly eventMetadata?: ProgramMetadata | undefined
  /** Loads at once, even if another player is open already. */
  readonly forceLoad?: boolean | undefined
  readonly forceReload?: boolean | undefined
  readonly getClientInfo?: (() => Data) | undefined
  readonly heartbeatAnalytics?: Data | undefined
  readonly live?: boolean | undefined
  readonly playerConfig?: PlayerConfig | undefined
  readonly playlist: readonly VideoItem[]
  /** An automatic reload after an error. */
  readonly retry?: boolean | undefined
  readonly retryCount?: number | undefined
  readonly userStateMvpd?: Mvpd | null | undefined
}

/** Some engines give a `message`, others an `errorCode` with texts. */
export interface EngineError {
  readonly body?: string | null | undefined
  readonly buttonText?: string | undefined
  readonly errorCode?: string | undefined
  readonly headline?: string | undefined
  readonly hideRetryButton?: boolean | undefined
  readonly message?: string | undefined
  /** The user can watch the video after signing in with a TV provider. */
  readonly needsProvider?: boolean | undefined
  readonly onPress?: (() => void) | undefined
}

/** The data of `PLAYER.ERROR`. */
export interface ErrorReport {
  readonly errorMessage?: EngineError | undefined
  readonly toRetry?: boolean | undefined
}

/** Plays streams on command, and reports everything as events of the player. */
export interface VideoPlayerEngine {
  load: (request: LoadRequest) => void
  pause: () => void
  resume: () => void
  seek: (seconds: number) => void
  mute: () => void
  unmute: () => void
  setCaptionsVisibility: (isVisible: boolean) => void
  setClosedCaptionStyles?: (styles: CaptionStyles) => void
  setFullscreen: (isFullscreen: boolean) => void
  /** Requests the ad of a video while its stream is still being found. */
  prepareAd?: (video: VideoItem) => void
  skipAd?: () => void
  /** Called when the user opens the advertiser's page. */
  followAd?: () => void
  getCaptionsLanguageList?: () => readonly string[]
  getPlaybackRate?: () => number
  getVolume?: () => number
  /**
   * Nielsen's two functions take the address of the page where the user has opted out of ratings,
   * or "" after they opt in again.
   */
  setNielsenDCROptOutUrl?: (url: string) => void
  setNielsenDTVROptOutUrl?: (url: string) => void
  setPiPEnabled?: (isEnabled: boolean) => void
  setPlaybackRate?: (rate: number) => void
  setVolume?: (volume: number) => void
  /** Called when a live stream's program has changed. */
  newProgramMetadataAvailable?: (metadata: ProgramMetadata) => void
}

/** The properties of all engines. */
export interface EngineProps {
  readonly adCurrentTime: number | undefined
  readonly adShowing: boolean
  readonly audio: boolean | undefined
  readonly autoplay: boolean
  readonly closedCaptionVisible: boolean
  readonly controlsVisible?: boolean | undefined
  readonly currentVideo: ResolvedVideo | undefined
  readonly enableBackgroundAudioMode: boolean | undefined
  readonly endOfPlaylist: boolean
  readonly eventEmitter: EventEmitter
  readonly fullscreen: boolean
  /** The ad that could come before a video; missing if ads are off or part of the stream. */
  readonly getPrerollAd?: ((video: VideoItem) => Preroll) | undefined
  readonly isStories?: boolean | undefined
  readonly live: boolean | undefined
  readonly muted: boolean
  readonly nowPlayingStore: NowPlayingStoreInstance | undefined
  readonly playing: boolean
  readonly playlistStarted: boolean
  readonly ref: Ref<VideoPlayerEngine>
  readonly replay: (forceReload?: boolean, retry?: boolean, retryCount?: number) => void
  readonly started: boolean
  readonly volume: number
}
