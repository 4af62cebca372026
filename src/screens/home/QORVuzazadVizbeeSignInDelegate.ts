/*
 * Packs the user's QOR id, its signature and the signature's timestamp for a casting session.
 * getSignInInfo reads the state last given to setUserState, so that must be called again whenever
 * the user changes.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_AUTO_SIGNIN_DEEPLINKING } from '@/config/features/features'
import { CastingSignInDelegate, CastingSignInInfo } from '@/platform/services/casting/casting'
import type { UserState } from '@/store/userSlice'

/** Lets a television that shows what is cast to it sign the user in by himself. */
export class QORVuzazadVizbeeSignInDelegate extends CastingSignInDelegate {
  private userState: UserState | undefined

  setUserState(userState: UserState): void {
    this.userState = userState
  }

  override getSignInInfo(): CastingSignInInfo {
    const info = new CastingSignInInfo()
    // Without a user state, or with the feature off, the info carries no customData.
    if (!this.userState || !FeatureService.shared.isKeyEnabled(FEATURE_AUTO_SIGNIN_DEEPLINKING)) {
      return info
    }
    const { qor } = this.userState
    info.customData = {
      signatureTimestamp: qor?.signatureTimestamp,
      uid: qor?.gigyaUID,
      uidSignature: qor?.UIDSignature,
    }
    return info
  }
}
