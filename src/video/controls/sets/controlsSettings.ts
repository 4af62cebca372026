import type { ReactNode } from 'react'
import type { MvpdAuthentication } from '@/auth/userRecords'
import type { VideoData, VideoState } from '../../nowPlaying/NowPlayingStore'
import type { DrawerControl } from '../drawer/drawerProps'

/** Logo and site of the TV provider that gives the user access to the stream. */
export type ProviderSign = Pick<MvpdAuthentication, 'logoUrl' | 'websiteUrl'>

/** Given to the screen that draws something in place of the hidden controls. */
export interface HiddenControlsOverlay {
  /** Plays another video. */
  readonly onPress: (videoData: VideoData) => void
  readonly videoState: VideoState
}

/** The options of a player's controls, set by the screen around it. */
export interface ControlsSettings {
  /** The player is over the app. It can be closed, and docked unless `lockedLandscape` is set. */
  readonly dockable?: boolean | undefined
  readonly enableChromecast?: boolean | undefined
  /** Live streams can be stopped, too. */
  readonly enableLiveStop?: boolean | undefined
  /** Default: true, which shows the menu for speed and captions. */
  readonly enablePlaybackRateControls?: boolean | undefined
  /** Selects the engine whose caption settings are used. */
  readonly enableTheoPlayer?: boolean | undefined
  readonly hideFullScreenControl?: boolean | undefined
  /** In ms. After this time without a touch, the controls of a playing video disappear. */
  readonly idleTimeout?: number | undefined
  /** The player is inside a page. */
  readonly inline?: boolean | undefined
  /** The player always fills the screen, in landscape. */
  readonly lockedLandscape?: boolean | undefined
  /** On televisions: the video is only a background. */
  readonly isBackgroundPlayer?: boolean | undefined
  /** The screen shows its guide, which gets the keys of a television's remote control. */
  readonly isShowingContentGuide?: boolean | undefined
  readonly loop?: boolean | undefined
  /** Shown next to "LIVE". */
  readonly mvpdAuthentication?: ProviderSign | undefined
  readonly onContentGuidePressed?: (() => void) | undefined
  readonly renderDrawerControl?: DrawerControl | undefined
  /** Drawn over the picture while the controls are hidden. */
  readonly renderCustomHiddenControlsOverlay?:
    | ((overlay: HiddenControlsOverlay) => ReactNode)
    | undefined
  /** Wraps the controls of a full-screen player, for example to draw them elsewhere. */
  readonly renderFullScreenPortalContainer?: ((controls: ReactNode) => ReactNode) | undefined
  /** In seconds; default: 10. */
  readonly seekDistance?: number | undefined
  readonly shouldShowContentGuide?: boolean | undefined
  /** The player stays open while the user goes to other screens, and can always be closed. */
  readonly pinned?: boolean | undefined
  readonly showPipButton?: boolean | undefined
  /**
   * Default: true, which shows the controls at the start to users with a mouse or a remote control.
   */
  readonly startWithControlsVisible?: boolean | undefined
  /** Puts the time and the buttons into one bar at the lower edge. */
  readonly useNewStyles?: boolean | undefined
}
