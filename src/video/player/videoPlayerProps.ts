import type { AdConfig } from '../ads/adConfig'
import type { VideoAnalytics } from '../analytics/videoAnalytics'
import type { DrawControls } from '../controls/controlsProps'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import type { VideoItem } from '../videoItem'
import type { ClientInfo } from './playerSettings'

/** What the play service's refusal says to a host that can sign the user in. */
export interface AuthError {
  readonly errorCode: number | undefined
  readonly errorMessage: string
  readonly videoData: { readonly currentVideo: VideoItem; readonly playlist: readonly VideoItem[] }
}

export interface VideoPlayerProps {
  readonly playlist: readonly VideoItem[]
  readonly currentVideoIndex: number
  readonly nowPlayingStore: NowPlayingStoreInstance
  readonly playerInstanceId: string
  readonly analytics: VideoAnalytics

  readonly adConfig?: AdConfig | undefined
  readonly audio?: boolean | undefined
  /** Unless it is false, the video begins without a press. */
  readonly autoplay?: boolean | undefined
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly deviceId?: string | undefined
  readonly disableAds?: boolean | undefined
  readonly enableChromecast?: boolean | undefined
  readonly enablePAL?: boolean | undefined
  readonly enableSmartPrompt?: boolean | undefined
  readonly enableTheoPlayer?: boolean | undefined
  /** Fills its place, although the picture loses some of its edges. */
  readonly expandVideoAspect?: boolean | undefined
  readonly getClientInfo?: (() => ClientInfo) | undefined
  readonly hideFullScreenControl?: boolean | undefined
  /** Plays inside a page, which goes on around it. */
  readonly inline?: boolean | undefined
  readonly isVertical?: boolean | undefined
  readonly live?: boolean | undefined
  readonly loop?: boolean | undefined
  /** Draws controls of its own in place of the usual ones. */
  readonly renderCustomOverlay?: DrawControls | undefined
  readonly showPipButton?: boolean | undefined
  readonly staging?: boolean | undefined
  readonly useNewStyles?: boolean | undefined

  readonly onAuthError?: ((error: AuthError) => void) | undefined
  readonly onClose?: (() => void) | undefined
  readonly onPlaylistFinished?: (() => boolean) | undefined
  readonly onProgramBoundary?: ((title: string) => void) | undefined
  readonly onFullscreenChanged?: ((isFullscreen: boolean) => void) | undefined
  readonly onVideoStart?: ((index: number) => void) | undefined
}
