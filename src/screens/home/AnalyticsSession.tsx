import { GRIFFON_PATH, GRIFFON_SESSION_PARAM_NAME } from '@/config/constants/adobeIdentity'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_GRIFFON } from '@/config/features/features'
import { useShown } from '@/loading/useShown'
import { AEPAssurance } from '@/platform/services/assuranceSdk'

const startAssurance = (sessionId: string) => {
  if (!FeatureService.shared.isKeyEnabled(FEATURE_GRIFFON)) return
  const query = new URLSearchParams({ [GRIFFON_SESSION_PARAM_NAME]: sessionId })
  AEPAssurance.startSession(`qorff:///${GRIFFON_PATH}?${query}`)
}

interface Props {
  /** Session id from a link with which developers follow this device's analytics. */
  readonly griffonSessionId?: string | undefined
}

/** Draws nothing. Starts the analytics session of a developer's link. */
export const AnalyticsSession = ({ griffonSessionId }: Props) => {
  const joinSession = () => {
    if (griffonSessionId) startAssurance(griffonSessionId)
  }
  useShown(true, joinSession, [griffonSessionId])
  return null
}
