import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { getFreshSignature } from '@/auth/freshSignature'
import { GRIFFON_PATH, GRIFFON_SESSION_PARAM_NAME } from '@/config/constants/adobeIdentity'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_AUTO_SIGNIN_DEEPLINKING, FEATURE_GRIFFON } from '@/config/features/features'
import { useShown } from '@/navigation/useShown'
import { AEPAssurance } from '@/platform/services/assuranceSdk'
import {
  CastingSignInDelegate,
  CastingSignInInfo,
  casting,
} from '@/platform/services/casting/casting'
import type { RootState } from '@/store/types'
import type { UserState } from '@/store/userSlice'

/** Provides the user's data, so that a television can sign the user in. */
class QORVuzazadVizbeeSignInDelegate extends CastingSignInDelegate {
  private userState: UserState | undefined

  setUserState(userState: UserState): void {
    this.userState = userState
  }

  override async getSignInInfo(): Promise<CastingSignInInfo> {
    const info = new CastingSignInInfo()
    const isOn = FeatureService.shared.isKeyEnabled(FEATURE_AUTO_SIGNIN_DEEPLINKING)
    if (!isOn || !this.userState?.qor) return info
    const { gigyaUID: uid, signatureTimestamp, UIDSignature } = await getFreshSignature()
    info.customData = { signatureTimestamp, uid, uidSignature: UIDSignature }
    return info
  }
}

/** Starts the analytics session of a developer's link. */
const startAssurance = (sessionId: string) => {
  if (!FeatureService.shared.isKeyEnabled(FEATURE_GRIFFON)) return
  const query = new URLSearchParams({ [GRIFFON_SESSION_PARAM_NAME]: sessionId })
  AEPAssurance.startSession(`qorff:///${GRIFFON_PATH}?${query}`)
}

interface Props {
  /** Session id from a link with which developers follow this device's analytics. */
  readonly griffonSessionId?: string | undefined
}

/** Draws nothing. Tells casting who is signed in, and starts a developer's analytics session. */
export const HomeServices = ({ griffonSessionId }: Props) => {
  const userState = useSelector((state: RootState) => state.userState)
  const [delegate] = useState(() => new QORVuzazadVizbeeSignInDelegate())
  useEffect(() => casting.setSignInDelegate(delegate), [delegate])
  useEffect(() => delegate.setUserState(userState), [delegate, userState])

  const joinSession = () => {
    if (griffonSessionId) startAssurance(griffonSessionId)
  }
  useShown(true, joinSession, [griffonSessionId])
  return null
}
