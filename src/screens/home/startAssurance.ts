import { GRIFFON_PATH, GRIFFON_SESSION_PARAM_NAME } from '@/config/constants/adobeIdentity'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_GRIFFON } from '@/config/features/features'
import { AEPAssurance } from '@/platform/services/assuranceSdk'

/** Joins the session that a developer has opened for this device by a link. */
export const startAssurance = (sessionId: string) => {
  if (!FeatureService.shared.isKeyEnabled(FEATURE_GRIFFON)) return
  const query = new URLSearchParams({ [GRIFFON_SESSION_PARAM_NAME]: sessionId })
  AEPAssurance.startSession(`qorff:///${GRIFFON_PATH}?${query}`)
}
