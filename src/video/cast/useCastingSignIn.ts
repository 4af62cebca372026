/*
 * Keeps a casting delegate up to date with the store's user state, so that a television's request
 * to sign in can be answered outside React. The hook makes one delegate per mounted component,
 * registers it and hands it each new user state. The delegate looks at the feature and the user
 * only when a request comes in, and then fetches a fresh signature.
 */
import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { getFreshSignature } from '@/auth/freshSignature'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_AUTO_SIGNIN_DEEPLINKING } from '@/config/features/features'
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
    // Without the feature or a `qor` entry in the user state, the info goes back without
    // `customData`, and no signature is fetched.
    if (!isOn || !this.userState?.qor) return info
    const { gigyaUID: uid, signatureTimestamp, UIDSignature } = await getFreshSignature()
    info.customData = { signatureTimestamp, uid, uidSignature: UIDSignature }
    return info
  }
}

/** Lets televisions sign in the app's user. Every player that can cast needs this. */
export const useCastingSignIn = () => {
  const userState = useSelector((state: RootState) => state.userState)
  // The initializer runs once, so the registered delegate is the same object that receives later
  // user states.
  const [delegate] = useState(() => new QORVuzazadVizbeeSignInDelegate())
  useEffect(() => casting.setSignInDelegate(delegate), [delegate])
  useEffect(() => delegate.setUserState(userState), [delegate, userState])
}
