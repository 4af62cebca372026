import { CONSENT_IDS } from '@/platform/services/consentCategories'
import { FeatureService } from '../features/FeatureService'

/** The outside services that need the user's consent. */
export type SDKName = keyof typeof CONSENT_IDS

/** The last status of each consent id. It counts only while the flag `feature` is on. */
export const consentState = {
  feature: '',
  statuses: new Map<string, number>(),
}

const GIVEN = 1

/** Call this each time before using a service, since users can change their choice. */
export const isSDKEnabled = (name: SDKName): boolean => {
  const { feature, statuses } = consentState
  if (!feature || !FeatureService.shared.isKeyEnabled(feature)) return true
  return CONSENT_IDS[name].some((id) => statuses.get(id) === GIVEN)
}
