import { TEST_INTERSTITIAL, toUnitId } from '@/config/ads/adUnits'
import { getEnumParams } from '@/config/ads/bannerKinds'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_AD_TEST } from '@/config/features/features'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { isAdAvailable } from '@/platform/services/adBanner'
import { isTablet } from '@/platform/system/device'

// Leaving a draft shows an ad. It loads during the draft, so that the user doesn't wait for it.

let adUnitId = ''
let isLoaded = false

/** Every tab's header calls this, but the ad loads only once. */
export const loadAd = async (path: string) => {
  const wanted = FeatureService.shared.isKeyEnabled(FEATURE_AD_TEST) ? TEST_INTERSTITIAL : path
  if (wanted === adUnitId) return
  adUnitId = wanted
  isLoaded = false
  const hasCome = await isAdAvailable({
    customTargeting: {},
    requestNonPersonalizedAdsOnly: !isSDKEnabled('googleAds'),
    size: getEnumParams({ interstitial: true }, isTablet()).adSize ?? '',
    unitId: toUnitId(wanted),
  })
  if (wanted === adUnitId) isLoaded = hasCome
}

export const showAd = () => {
  if (isLoaded) NavigationService.navigate(SCREENS.AD_INTERSTITIAL.KEY, { adUnitId })
  // The next draft loads a new ad.
  adUnitId = ''
  isLoaded = false
}
