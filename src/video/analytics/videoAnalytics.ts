import type { DisplayMode } from '../broadcast'

/** Describes the page that a video plays on, and which services may measure it. */
export interface VideoAnalytics {
  readonly displayMode?: DisplayMode | undefined
  readonly pageDetail?: string | undefined
  readonly siteName?: string | undefined
  readonly siteSection?: string | undefined
  readonly siteSubsection?: string | undefined
  /** The TV provider that the user signed in with; "na" for none. */
  readonly mvpdProvider?: string | undefined

  readonly aid?: string | undefined
  readonly appName?: string | undefined
  readonly appVersion?: string | undefined
  /** The page started the video without a tap. */
  readonly autoplay?: boolean | undefined
  readonly friendlyName?: string | undefined
  readonly gameId?: string | undefined
  readonly hostNetwork?: string | undefined
  readonly identityProvider?: string | undefined
  readonly networkName?: string | undefined
  readonly omnitureTrackingServer?: string | undefined
  readonly omnitureTrackingServerSecure?: string | undefined
  readonly optimizedFor?: string | undefined
  readonly playId?: string | undefined
  readonly showName?: string | undefined
  readonly useDerivedMetadata?: boolean | undefined
  readonly version?: string | undefined
  readonly videoLoc?: string | undefined

  // Services that need the user's consent.
  readonly comScore?: { readonly appName: string; readonly c3: string } | undefined
  readonly conviva?: ConvivaSettings | undefined
  readonly enableKochava?: boolean | undefined
  readonly nielsen?: { readonly appId: string } | undefined
  readonly reportSuite?: string | undefined
}

export interface ConvivaSettings {
  readonly applicationName: string
  readonly customerKey: string
  readonly gatewayUrl: string
  readonly platform: string
}
