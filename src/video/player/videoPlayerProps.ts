import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { AdConfig } from '../ads/adConfig'
import type { VideoAnalytics } from '../analytics/videoAnalytics'
import type { PlayerType } from '../broadcast'
import type { DrawControls } from '../controls/controlsProps'
import type { ControlsSettings } from '../controls/sets/controlsSettings'
import type { AbrConfig } from '../engines/theo/TheoEngine'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import type { VideoItem } from '../videoItem'
import type { HostCallbacks } from './hostCallbacks'
import type { ClientInfo } from './playerSettings'
import type { VideoHandle } from './videoHandle'

/** Worked out by the player for its controls. */
type FoundOut = 'dockable' | 'enableLiveStop' | 'mvpdAuthentication'

export interface VideoPlayerProps extends HostCallbacks, Omit<ControlsSettings, FoundOut> {
  readonly playlist: readonly VideoItem[]
  readonly currentVideoIndex: number
  readonly nowPlayingStore: NowPlayingStoreInstance
  readonly playerInstanceId: string
  readonly analytics: VideoAnalytics

  readonly ref?: Ref<VideoHandle> | undefined
  readonly abrConfigTheo?: AbrConfig | undefined
  readonly adConfig?: AdConfig | undefined
  readonly audio?: boolean | undefined
  /** Default: true, which starts the video without a tap. */
  readonly autoplay?: boolean | undefined
  /** The device's connection type, for the measuring services. */
  readonly connectionType?: string | undefined
  /** For developers: marks what is measured as a test. */
  readonly debug?: boolean | undefined
  readonly deviceId?: string | undefined
  readonly disableAds?: boolean | undefined
  /** Default: true, which keeps films and audio playing while the user is in another app. */
  readonly enableBackgroundAudioMode?: boolean | undefined
  /** Writes the player's events to the developers' log. */
  readonly enableExtendedVideoLogging?: boolean | undefined
  /** Default: true, which switches to full screen when the phone is turned. */
  readonly enableFullscreenRotation?: boolean | undefined
  /** Allows several players at once, of which only the active one has sound. */
  readonly enableMultipleInstancesSupport?: boolean | undefined
  readonly enablePAL?: boolean | undefined
  /** A playing video continues in picture-in-picture when the user leaves the app. */
  readonly enablePictureInPictureMode?: boolean | undefined
  /** The play service puts the ads into the stream. */
  readonly enableServersidePreroll?: boolean | undefined
  /** Default: true, which requests a live stream again when it stops. */
  readonly enableReAuth?: boolean | undefined
  readonly enableSmartPrompt?: boolean | undefined
  /** Fills the whole area, which cuts off some of the picture's edges. */
  readonly expandVideoAspect?: boolean | undefined
  /** Loads at once, even if another player is open already. Default: true unless `inline`. */
  readonly forceLoad?: boolean | undefined
  /** `forceDASH` and `forceHLS` allow one format only; `forceDev` allows unpublished streams. */
  readonly forceDASH?: boolean | undefined
  readonly forceDev?: boolean | undefined
  readonly forceHLS?: boolean | undefined
  readonly getClientInfo?: (() => ClientInfo) | undefined
  /** The user is signed in with a TV provider. */
  readonly hasProvider?: boolean | undefined
  readonly isActive?: boolean | undefined
  /** The app is in portrait on tablets, too. */
  readonly isTabletIsPortrait?: boolean | undefined
  readonly isVertical?: boolean | undefined
  readonly live?: boolean | undefined
  readonly playerType?: PlayerType | undefined
  /** Replaces the usual controls. */
  readonly renderCustomOverlay?: DrawControls | undefined
  /** Shows ads before live streams, too. */
  readonly showLivePreroll?: boolean | undefined
  readonly staging?: boolean | undefined
  readonly style?: StyleProp<ViewStyle>

  /** Captions and sound when the player starts, in place of the user's saved choice. */
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly defaultMuted?: boolean | undefined

  /** Captions, sound and speed, which are saved like the user's own choice. */
  readonly closedCaptionEnabled?: boolean | undefined
  readonly muted?: boolean | undefined
  readonly playbackRate?: number | undefined
  readonly volume?: number | undefined
}
