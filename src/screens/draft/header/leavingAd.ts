import { getEnumParams } from '@/config/ads/bannerKinds'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { adAccountId, adNetworkId } from '@/config/environment/constants'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { isAdAvailable } from '@/platform/services/adBanner'
import { isTablet } from '@/platform/system/device'

// Leaving a draft shows an ad. It loads during the draft, so that the user doesn't wait for it.

let adUnitId = ''
let isLoaded = false

/** Every tab's header calls this, but the ad loads only once. */
export const loadAd = async (path: string) => {
  if (path === adUnitId) return
  adUnitId = path
  isLoaded = false
  const hasCome = await isAdAvailable({
    customTargeting: {},
    requestNonPersonalizedAdsOnly: !isSDKEnabled('googleAds'),
    size: getEnumParams({ interstitial: true }, isTablet()).adSize ?? '',
    unitId: `/${adNetworkId}/${adAccountId}${path}`,
  })
  if (path === adUnitId) isLoaded = hasCome
}

export const showAd = () => {
  if (isLoaded) NavigationService.navigate(SCREENS.AD_INTERSTITIAL.KEY, { adUnitId })
  // The next draft loads a new ad.
  adUnitId = ''
  isLoaded = false
}
