import type { ViewStyle } from 'react-native'
import { cleanTargeting, type Targeting } from '@/config/ads/targeting'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { AdBanner } from '@/platform/services/adBanner'

export interface BannerProps {
  /** The whole path of the ad unit. */
  readonly adUnitId: string
  readonly adSize?: string | undefined
  readonly customTargeting?: Targeting
  /** Take the place of the slot's height and width. */
  readonly height?: number | undefined
  readonly width?: number | undefined
  /** A change asks for a new ad. */
  readonly refreshKey?: string | number | null | undefined
  /** Keeps the slot's room free and asks for nothing. */
  readonly showPlaceholder?: boolean
  /** Waits with the ad until its place is in view, which is the rule. */
  readonly isPolling?: boolean
  /** Takes the ad away while another screen is in front, which is the rule. */
  readonly withNavigationFocus?: boolean
  readonly inViewPortBufferPercentage?: number
  readonly onAdLoaded?: () => void
  readonly onAdFailedToLoad?: () => void
}

interface Props extends BannerProps {
  readonly box: Pick<ViewStyle, 'alignSelf' | 'height' | 'width'>
}

const onNextFrame = (tell: (() => void) | undefined) => () => {
  if (tell) requestAnimationFrame(tell)
}

/** One ad in its box; whatever changes what is asked for brings another. */
export const BannerView = ({ adSize = '0x0', adUnitId, box, refreshKey, ...props }: Props) => {
  const { customTargeting = {}, onAdFailedToLoad, onAdLoaded } = props
  return (
    <AdBanner
      customTargeting={cleanTargeting(customTargeting)}
      key={JSON.stringify([adUnitId, customTargeting.videoChannelTitle, refreshKey])}
      onAdFailedToLoad={onNextFrame(onAdFailedToLoad)}
      onAdLoaded={onNextFrame(onAdLoaded)}
      requestNonPersonalizedAdsOnly={!isSDKEnabled('googleAds')}
      size={adSize}
      style={box}
      unitId={adUnitId}
    />
  )
}
