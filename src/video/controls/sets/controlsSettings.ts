import type { ReactNode } from 'react'
import type { MvpdAuthentication } from '@/auth/userRecords'
import type { VideoData, VideoState } from '../../nowPlaying/NowPlayingStore'
import type { DrawerControl } from '../drawer/drawerProps'

/** Of the TV provider by which the user may see a stream. */
export type ProviderSign = Pick<MvpdAuthentication, 'logoUrl' | 'websiteUrl'>

/** What a screen hears of the player for what it draws in the place of hidden controls. */
export interface HiddenControlsOverlay {
  /** Plays something else. */
  readonly onPress: (videoData: VideoData) => void
  readonly videoState: VideoState
}

/** What a player offers its viewer. */
export interface ControlsSettings {
  /** Lies over the app, where it can shrink into a corner and be closed. */
  readonly dockable?: boolean | undefined
  readonly enableChromecast?: boolean | undefined
  /** Live pictures can be stopped too. */
  readonly enableLiveStop?: boolean | undefined
  /** There is a menu for speed and captions, unless it is false. */
  readonly enablePlaybackRateControls?: boolean | undefined
  /** The engine has words of its own for the captions' look. */
  readonly enableTheoPlayer?: boolean | undefined
  readonly hideFullScreenControl?: boolean | undefined
  /** In milliseconds: how long controls that nobody touches stay over a playing video. */
  readonly idleTimeout?: number | undefined
  /** Plays inside a page. */
  readonly inline?: boolean | undefined
  /** Always fills the screen, lying on its side. */
  readonly lockedLandscape?: boolean | undefined
  /** Only moves behind something else, on a television. */
  readonly isBackgroundPlayer?: boolean | undefined
  /** The screen shows its guide, and the remote control of a television is for that. */
  readonly isShowingContentGuide?: boolean | undefined
  readonly loop?: boolean | undefined
  /** To be shown beside "LIVE". */
  readonly mvpdAuthentication?: ProviderSign | undefined
  readonly onContentGuidePressed?: (() => void) | undefined
  /** A drawer under the controls. */
  readonly renderDrawerControl?: DrawerControl | undefined
  /** Draws what lies over the picture while the controls are away. */
  readonly renderCustomHiddenControlsOverlay?:
    | ((overlay: HiddenControlsOverlay) => ReactNode)
    | undefined
  /** Puts the controls of a player that fills the screen where they can be seen. */
  readonly renderFullScreenPortalContainer?: ((controls: ReactNode) => ReactNode) | undefined
  /** In seconds; 10, unless it says something else. */
  readonly seekDistance?: number | undefined
  readonly shouldShowContentGuide?: boolean | undefined
  /** Stays where it is while its user goes elsewhere, and can always be closed. */
  readonly pinned?: boolean | undefined
  readonly showPipButton?: boolean | undefined
  /** Whoever has a mouse or a remote control sees the controls as a video begins, unless it is false. */
  readonly startWithControlsVisible?: boolean | undefined
  /** Time and buttons in one bar at the foot of the picture. */
  readonly useNewStyles?: boolean | undefined
}
