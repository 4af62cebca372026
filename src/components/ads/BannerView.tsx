import type { ViewStyle } from 'react-native'
import { cleanTargeting, type Targeting } from '@/config/ads/targeting'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { AdBanner } from '@/platform/services/adBanner'

export interface BannerProps {
  /** The full path of the ad unit. */
  readonly adUnitId: string
  readonly adSize?: string | undefined
  readonly customTargeting?: Targeting
  /** `height` and `width` override the slot's size. */
  readonly height?: number | undefined
  readonly width?: number | undefined
  /** A new value loads a new ad. */
  readonly refreshKey?: string | number | null | undefined
  /** Shows an empty slot instead of an ad. */
  readonly showPlaceholder?: boolean
  /** Loads the ad once its place is in view. Default: true. */
  readonly isPolling?: boolean
  /** Removes the ad while another screen is in front. Default: true. */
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

/** An ad. A change of its unit, channel or `refreshKey` loads another one. */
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
