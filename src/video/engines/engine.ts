import type { Ref } from 'react'
import type { AuthToken } from '@/auth/authToken'
import type { Mvpd } from '@/auth/userRecords'
import type { Preroll } from '../ads/adConfig'
import type { CaptionStyles } from '../controls/captions/captionStyles'
import type { EventEmitter } from '../framework/EventEmitter'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import type { ResolvedVideo, VideoItem } from '../videoItem'

export type Data = Readonly<Record<string, unknown>>

/** What the play service says of the program that a stream shows. */
export interface ProgramMetadata extends Data {
  readonly event?: Data | undefined
}

/** How the play service wants an item to be played. */
export interface PlayerConfig extends Data {
  readonly features?: Data | undefined
}

/** All that an engine needs to play an item; `currentVideo.url` is its stream. */
export interface LoadRequest {
  readonly authToken?: AuthToken | undefined
  readonly currentVideo: ResolvedVideo
  readonly currentVideoIndex: number
  readonly deviceId?: string | undefined
  readonly eventMetadata?: ProgramMetadata | undefined
  /** Even while another player holds the engine. */
  readonly forceLoad?: boolean | undefined
  /** Even when the stream is the one that plays. */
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

/** Some engines tell why by a message, others by a code with its texts. */
export interface EngineError {
  readonly body?: string | null | undefined
  readonly buttonText?: string | undefined
  readonly errorCode?: string | undefined
  readonly headline?: string | undefined
  readonly hideRetryButton?: boolean | undefined
  readonly message?: string | undefined
  /** The viewer may watch it once he has signed in with a TV provider. */
  readonly needsProvider?: boolean | undefined
  readonly onPress?: (() => void) | undefined
}

/** The data of `PLAYER.ERROR`. */
export interface ErrorReport {
  readonly errorMessage?: EngineError | undefined
  readonly toRetry?: boolean | undefined
}

/** What plays a stream. It does as it is told, and reports what happens on the player's bus. */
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
  /** Asks for the ad of a video whose stream is still being found. */
  prepareAd?: (video: VideoItem) => void
  skipAd?: () => void
  /** The viewer has opened the page of an ad. */
  followAd?: () => void
  getCaptionsLanguageList?: () => readonly string[]
  getPlaybackRate?: () => number
  getVolume?: () => number
  /** With the address of the page where the viewer has left the ratings; without one he is back. */
  setNielsenDCROptOutUrl?: (url: string) => void
  setNielsenDTVROptOutUrl?: (url: string) => void
  setPiPEnabled?: (isEnabled: boolean) => void
  setPlaybackRate?: (rate: number) => void
  setVolume?: (volume: number) => void
  /** The program of a live stream has changed. */
  newProgramMetadataAvailable?: (metadata: ProgramMetadata) => void
}

/** What every engine is drawn with; the shell adds what only one of them needs. */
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
  /** Which ad could come before a video; missing where there are no ads. */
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
