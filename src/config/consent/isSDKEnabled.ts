import { CONSENT_IDS } from '@/platform/services/consentCategories'
import { observed } from '@/util/observed'
import { FeatureService } from '../features/FeatureService'

/** The outside services that need the user's consent. */
export type SDKName = keyof typeof CONSENT_IDS

/** The last status of each consent id. It counts only while the flag `feature` is on. */
export const consentState = {
  feature: '',
  statuses: observed<ReadonlyMap<string, number>>(new Map()),
}

const GIVEN = 1

/** Call this each time before using a service, since users can change their choice. */
export const isSDKEnabled = (name: SDKName): boolean => {
  const { feature, statuses } = consentState
  if (!feature || !FeatureService.shared.isKeyEnabled(feature)) return true
  return CONSENT_IDS[name].some((id) => statuses.get().get(id) === GIVEN)
}
