/*
 * Binds a user's ids into a function that `QORAPIConfig` can call whenever it needs a token, and
 * checks at start-up whether that user still gets one. Failures are recorded by step and message,
 * then judged by `isRefusal`. A refusal counts against the user, while a broken or unreachable
 * service doesn't.
 */
import { qorTokenRefreshableKey } from '@/config/environment/constants'
import { environmentOf } from '@/config/environment/environmentConfig'
import { LogMonitor } from '@/config/log/LogMonitor'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { AccountFailure } from '@/platform/account/AccountFailure'
import { currentConnection } from '@/platform/network/connectivity'
import { getGigyaUID, isLoggedIn } from '@/store/userSelectors'
import type { UserState } from '@/store/userSlice'
import { GigyaErrorCodes } from './accountConstants'
import type { AuthToken } from './authToken'
import { getRefreshableQORToken, type Signature } from './currentToken'
import { getGUID } from './guid'
import { isMVPDExpired } from './mvpdExpiry'
import { IdentityServiceError } from './QORRefreshableToken'
import type { TokenInputs } from './tokenClaims'
import { removeQORAuthToken } from './tokenStore'

export { removeQORAuthToken }

/** The token's owner: the account and the TV provider. */
export type TokenOwner = Pick<UserState, 'mvpd' | 'qor' | 'vuzazad'>

interface Identity {
  readonly environment: string
  readonly userState: TokenOwner
}

/** Whether a service refused this user or device. False if it failed or couldn't be reached. */
const isRefusal = (error: unknown) => {
  if (error instanceof IdentityServiceError) return error.isRefusal
  // The code is text, as `signatureFor` makes it with String, so '403005' is turned back into
  // 403005 for the comparison.
  return error instanceof AccountFailure && Number(error.code) === GigyaErrorCodes.UNAUTHORIZED
}

/**
 * A thrown value that isn't an Error is recorded just as "failed", so its content doesn't reach
 * the report.
 */
const record = (step: string, error: unknown) =>
  LogMonitor.recordNonFatalError(`${step}: ${error instanceof Error ? error.message : 'failed'}`)

const providerIds = ({ mvpd }: TokenOwner): TokenInputs => {
  // This also covers a missing sign-in. Without ids, the token is requested as if there were no
  // provider.
  if (isMVPDExpired(mvpd)) return {}
  const { authorizationProviderUserId, id, idp, userId, uuid } = mvpd?.authentication ?? {}
  return {
    authorizationProviderUserId,
    identityProviderId: id,
    mvpdIdp: idp,
    mvpdUserId: userId,
    mvpdUUID: uuid,
  }
}

/** Makes the function with which `QORAPIConfig` gets this user's token. */
export const getQORAuthTokenConfig = ({
  environment,
  userState,
  ...signature
}: Identity & Signature) => {
  // Read once, when the function is made. If the user state changes, a new function has to be
  // registered.
  const identity = { uid: getGigyaUID(userState), ...providerIds(userState), ...signature }
  return async (refused?: string): Promise<AuthToken> => {
    try {
      const { qorClientKey, qorClientSecret } = environmentOf(environment)
      const { type } = await currentConnection()
      // Without `await`, a rejection would pass by the catch below and be neither recorded nor
      // acted on.
      return await getRefreshableQORToken({
        QORTokenKey: qorTokenRefreshableKey,
        clientKey: qorClientKey,
        clientSecret: qorClientSecret,
        deviceId: getGUID(),
        networkType: type,
        refused,
        ...identity,
      })
    } catch (error) {
      record('getRefreshableQORToken', error)
      // A device without a user has nobody to sign out, so its refusal is only passed on.
      if (identity.uid && isRefusal(error)) QORAPIConfig.onUserRefused()
      throw error
    }
  }
}

/** Whether the signed-in user can still get a token. True if the service can't be reached. */
export const verifyQORUserToken = async ({ environment, userState }: Identity) => {
  if (!isLoggedIn(userState)) return true
  if (!getGigyaUID(userState)) {
    LogMonitor.recordNonFatalError('verifyQORUserToken: User is logged in, but missing gigyaUID')
  }
  try {
    const { uid } = await QORAPIConfig.getAuthToken()
    // A token can be granted and still name no user, for example if the account has no signature.
    if (uid) return true
  } catch (error) {
    record('verifyQORUserToken', error)
    return !isRefusal(error)
  }
  LogMonitor.recordNonFatalError('verifyQORUserToken: QOR token is missing uid')
  // A failed removal must not make the check reject. The token goes first, so that the next call
  // doesn't find it again.
  await Promise.allSettled([removeQORAuthToken()])
  QORAPIConfig.register({ getAuthToken: getQORAuthTokenConfig({ environment, userState }) })
  return false
}
