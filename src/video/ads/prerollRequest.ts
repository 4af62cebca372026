import type { DisplayMode } from '../broadcast'
import type { VideoTag } from '../videoItem'
import type { PrerollSettings } from './adConfig'
import type { MidrollParameters } from './getMidrollAd'

type Text = string | null | undefined

/** What the play service is told of the viewer, and an ad service for streams as well. */
type OfViewer =
  'adCoppa' | 'advertisingId' | 'autoplay' | 'defaultMuted' | 'isLimitAdTrackingEnabled'

type Told = { readonly [Field in OfViewer]?: MidrollParameters[Field] | undefined }

/** All that a request for ads can say. */
export interface PrerollRequest extends PrerollSettings, Told {
  readonly audio?: boolean | undefined
  readonly contentUrl?: Text
  readonly displayMode?: DisplayMode | undefined
  /** The ads are for the play service, which puts them into the stream. */
  readonly enableServersidePreroll?: boolean | undefined
  readonly isTelevision?: boolean | undefined
  readonly mcpID?: Text
  /** Tells the ad service that a person watches. */
  readonly paln?: Text
  readonly screenHeight?: number | undefined
  readonly screenWidth?: number | undefined
  readonly staging?: boolean | undefined
  readonly tags?: readonly VideoTag[] | null | undefined
  readonly userIPAddress?: Text
  readonly videoChannelTitle?: Text
  readonly videoId?: Text
}

/** For whose screens the ad is meant, as far as the request says it. */
export const deviceOf = ({ device }: PrerollRequest): string => device?.toLowerCase() ?? ''
