import { CONSENT_IDS } from '@/platform/services/consentCategories'
import { FeatureService } from '../features/FeatureService'

/** The outside services that users decide on. */
export type SDKName = keyof typeof CONSENT_IDS

/** What the consent service last said of each id; `feature` is the flag that makes it count. */
export const consentState = {
  feature: '',
  statuses: new Map<string, number>(),
}

const GIVEN = 1

/** Ask at the moment of each call: users change their mind. */
export const isSDKEnabled = (name: SDKName): boolean => {
  const { feature, statuses } = consentState
  if (!feature || !FeatureService.shared.isKeyEnabled(feature)) return true
  return CONSENT_IDS[name].some((id) => statuses.get(id) === GIVEN)
}
