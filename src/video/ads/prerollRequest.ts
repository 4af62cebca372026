import type { DisplayMode } from '../broadcast'
import type { VideoTag } from '../videoItem'
import type { PrerollSettings } from './adConfig'
import type { MidrollParameters } from './getMidrollAd'

type Text = string | null | undefined

/** Fields from the result of `getMidrollAd`. */
type OfViewer =
  'adCoppa' | 'advertisingId' | 'autoplay' | 'defaultMuted' | 'isLimitAdTrackingEnabled'

type Told = { readonly [Field in OfViewer]?: MidrollParameters[Field] | undefined }

export interface PrerollRequest extends PrerollSettings, Told {
  readonly audio?: boolean | undefined
  readonly contentUrl?: Text
  readonly displayMode?: DisplayMode | undefined
  /** The play service puts the ads into the stream. */
  readonly enableServersidePreroll?: boolean | undefined
  readonly isTelevision?: boolean | undefined
  readonly mcpID?: Text
  /** Proves to the ad service that a person is watching. */
  readonly paln?: Text
  readonly screenHeight?: number | undefined
  readonly screenWidth?: number | undefined
  readonly staging?: boolean | undefined
  readonly tags?: readonly VideoTag[] | null | undefined
  readonly userIPAddress?: Text
  readonly videoChannelTitle?: Text
  readonly videoId?: Text
}

/** The kind of device that the ad is for; empty if the request doesn't name one. */
export const deviceOf = ({ device }: PrerollRequest): string => device?.toLowerCase() ?? ''
