import { getEnumParams } from '@/config/ads/bannerKinds'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { adAccountId, adNetworkId } from '@/config/environment/constants'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { isAdAvailable } from '@/platform/services/adBanner'
import { isTablet } from '@/platform/system/device'

// Whoever leaves a draft sees an ad, and never waits for one.

let adUnitId = ''
let isLoaded = false

/** Asks for the ad while the draft goes on; once is enough for all of the room's headers. */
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
  if (!isLoaded) return
  NavigationService.navigate(SCREENS.AD_INTERSTITIAL.KEY, { adUnitId })
  // The next draft asks for another one.
  adUnitId = ''
  isLoaded = false
}
