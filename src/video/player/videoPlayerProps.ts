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

/** What the player itself finds out for its controls. */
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
  /** Unless it is false, the video begins without a press. */
  readonly autoplay?: boolean | undefined
  /** How the device is connected, where the host knows it better. */
  readonly connectionType?: string | undefined
  readonly deviceId?: string | undefined
  readonly disableAds?: boolean | undefined
  /** Unless it is false, the sound of films goes on while the user is in another app. */
  readonly enableBackgroundAudioMode?: boolean | undefined
  /** Writes all that happens to the player into the developers' log. */
  readonly enableExtendedVideoLogging?: boolean | undefined
  /** Unless it is false, a phone that is turned fills its screen with the video. */
  readonly enableFullscreenRotation?: boolean | undefined
  /** Several players may be there at once, of which the active one alone is heard. */
  readonly enableMultipleInstancesSupport?: boolean | undefined
  readonly enablePAL?: boolean | undefined
  /** A video that plays goes into a small window when its viewer leaves the app. */
  readonly enablePictureInPictureMode?: boolean | undefined
  /** The play service puts the ads into the stream. */
  readonly enableServersidePreroll?: boolean | undefined
  /** Unless it is false, a live stream that stops is asked for anew. */
  readonly enableReAuth?: boolean | undefined
  readonly enableSmartPrompt?: boolean | undefined
  /** Fills its place, although the picture loses some of its edges. */
  readonly expandVideoAspect?: boolean | undefined
  /** Even while another player holds the engine, as players over the app always do. */
  readonly forceLoad?: boolean | undefined
  /** What a stream may be: one that isn't published yet, or one of this form alone. */
  readonly forceDASH?: boolean | undefined
  readonly forceDev?: boolean | undefined
  readonly forceHLS?: boolean | undefined
  readonly getClientInfo?: (() => ClientInfo) | undefined
  readonly isActive?: boolean | undefined
  /** The host shows its screens upright on tablets, too. */
  readonly isTabletIsPortrait?: boolean | undefined
  readonly isVertical?: boolean | undefined
  readonly live?: boolean | undefined
  readonly playerType?: PlayerType | undefined
  /** Draws controls of its own in place of the usual ones. */
  readonly renderCustomOverlay?: DrawControls | undefined
  /** Ads come before live streams, too. */
  readonly showLivePreroll?: boolean | undefined
  readonly staging?: boolean | undefined
  readonly style?: StyleProp<ViewStyle>

  /** These hold until the viewer has chosen something else. */
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly defaultMuted?: boolean | undefined

  /** And these count as the viewer's own choice. */
  readonly closedCaptionEnabled?: boolean | undefined
  readonly muted?: boolean | undefined
  readonly playbackRate?: number | undefined
  readonly volume?: number | undefined
}
