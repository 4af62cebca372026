import type { MvpdAuthentication } from '@/auth/userRecords'

/** Of the TV provider by which the user may see a stream. */
export type ProviderSign = Pick<MvpdAuthentication, 'logoUrl' | 'websiteUrl'>

/** What a player offers its viewer. */
export interface ControlsSettings {
  /** Lies over the app, where it can shrink into a corner and be closed. */
  readonly dockable?: boolean | undefined
  readonly enableChromecast?: boolean | undefined
  /** Live pictures can be stopped too. */
  readonly enableLiveStop?: boolean | undefined
  readonly hideFullScreenControl?: boolean | undefined
  /** Plays inside a page. */
  readonly inline?: boolean | undefined
  /** Always fills the screen, lying on its side. */
  readonly lockedLandscape?: boolean | undefined
  readonly loop?: boolean | undefined
  /** To be shown beside "LIVE". */
  readonly mvpdAuthentication?: ProviderSign | undefined
  /** In seconds; 10, unless it says something else. */
  readonly seekDistance?: number | undefined
  readonly showPipButton?: boolean | undefined
  /** Time and buttons in one bar at the foot of the picture. */
  readonly useNewStyles?: boolean | undefined
}
