import { adAccountId, adNetworkId } from '../environment/constants'

/** The ad service's public unit for testing ads that fill the screen. */
export const TEST_INTERSTITIAL = 'ca-app-pub-3940256099942544/4411468910'

/** The whole id of an ad unit, from its path in the app's ad account, such as "/home". */
export const toUnitId = (path: string): string =>
  path === TEST_INTERSTITIAL ? path : `/${adNetworkId}/${adAccountId}${path}`
