import { FeatureService } from '../features/FeatureService'
import { FEATURE_ONETRUST_CONSENT } from '../features/features'

/** The outside services that users decide on. */
export type SDKName =
  | 'adobe'
  | 'conviva'
  | 'comscore'
  | 'fanWidgets'
  | 'firebase'
  | 'googleAds'
  | 'kochava'
  | 'nielsen'
  | 'onesignal'
  | 'pal'

/** Ask at the moment of each call: where consent is asked for, nothing runs before it is given. */
export const isSDKEnabled = (_name: SDKName): boolean =>
  !FeatureService.shared.isKeyEnabled(FEATURE_ONETRUST_CONSENT)
