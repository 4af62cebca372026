import type { CaptionStyles } from '../controls/captions/captionStyles'
import type { ResolvedVideo, VideoItem } from '../videoItem'
import type { MidrollSlot } from './displayTime'
import type { PreviewMatrices } from './previewThumbnails'

export const OptionsMenuEnum = {
  CAPTIONS: 'cc',
  CAPTIONS_STYLING: 'ccStyling',
  MAIN: 'main',
  SPEED: 'speed',
} as const

/** One of `OptionsMenuEnum`, or the key of a caption setting, which has its own page. */
export type OptionsPage = string

/** A player's state; times are in seconds. */
export interface PlayerState {
  readonly adClickThroughUrl?: string | undefined
  readonly adCurrentTime?: number | undefined
  readonly adDuration?: number | undefined
  readonly adShowing: boolean
  /** In seconds from the ad's start; missing if the ad can't be skipped. */
  readonly adSkippableAfter?: number | undefined
  /** Changes with each press on an ad's picture. */
  readonly adViewClicked: boolean
  /** "active", "inactive" or "background". */
  readonly appState: string
  readonly chromecastStatus?:
    | { readonly connected: boolean; readonly friendlyName?: string | undefined }
    | undefined
  /** Missing until the user has changed a style. */
  readonly closedCaptionStyles?: CaptionStyles | undefined
  readonly closedCaptionStylesVisible: boolean
  readonly closedCaptionVisible: boolean
  readonly controlsVisible: boolean
  readonly currentOptionsMenu: OptionsPage
  readonly currentTime: number
  readonly currentVideo?: ResolvedVideo | undefined
  readonly currentVideoIndex?: number | undefined
  /**
   * Whether the video was last loaded on a television. When it moves to or from one, it continues
   * where it was.
   */
  readonly didCastLastVideo?: boolean | undefined
  /**
   * True after a double tap that seeks, until the video plays on. The controls stay hidden
   * meanwhile.
   */
  readonly doublePress: boolean
  readonly duration?: number | undefined
  readonly endOfPlaylist: boolean
  readonly ended: boolean
  /** Number of automatic reloads for each error message. */
  readonly errorRetries: Readonly<Record<string, number>>
  readonly fullscreen: boolean
  readonly isOptionsMenuOpen: boolean
  readonly live?: boolean | undefined
  readonly loading: boolean
  readonly midrollSlots?: readonly MidrollSlot[] | undefined
  readonly muted: boolean
  readonly playbackRate: number
  readonly playing: boolean
  readonly playlist?: readonly VideoItem[] | undefined
  readonly playlistStarted: boolean
  readonly previewMatrices?: PreviewMatrices | undefined
  readonly ready: boolean
  readonly showDrawer: boolean
  readonly started: boolean
  readonly vod?: boolean | undefined
  readonly volume: number
}

interface Beginning {
  readonly autoplay?: boolean | undefined
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly defaultMuted?: boolean | undefined
}

export const getInitialPlayerState = (host: Beginning): PlayerState => ({
  adShowing: false,
  adViewClicked: false,
  appState: 'active',
  closedCaptionStylesVisible: false,
  closedCaptionVisible: host.defaultClosedCaptionEnabled ?? false,
  controlsVisible: !host.autoplay,
  currentOptionsMenu: OptionsMenuEnum.MAIN,
  currentTime: 0,
  doublePress: false,
  endOfPlaylist: false,
  ended: false,
  errorRetries: {},
  fullscreen: false,
  isOptionsMenuOpen: false,
  loading: host.autoplay ?? false,
  muted: host.defaultMuted ?? false,
  playbackRate: 1,
  playing: false,
  playlistStarted: host.autoplay ?? false,
  ready: false,
  showDrawer: false,
  started: false,
  volume: 1,
})
