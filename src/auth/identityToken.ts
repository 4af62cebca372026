import { environmentOf } from '@/config/environment/environmentConfig'
import { LogMonitor } from '@/config/log/LogMonitor'
import { AccountFailure } from '@/platform/AccountFailure'
import { currentConnection } from '@/platform/connectivity'
import { base64Encode } from '@/platform/hashes'
import type { UserState } from '@/store/userSlice'
import { synchronizedPromise } from '@/util/coordination'
import { GigyaErrorCodes } from './accountConstants'
import { signatureOf } from './accountProfile'
import type { AuthToken } from './authToken'
import { getDeviceInfo } from './deviceInfo'
import { AccountOperationError, Gigya } from './Gigya'
import { getGUID } from './guid'
import { getCurrentLocation } from './location'
import { isMVPDExpired } from './mvpdExpiry'
import { QORAPIConfig } from './QORAPIConfig'
import { IdentityServiceError, QORRefreshableToken, type TokenRequest } from './QORRefreshableToken'
import { claimsEquals, claimsFromParams, type TokenInputs } from './tokenClaims'
import {
  getRefreshToken,
  loadToken,
  type RefreshRecord,
  removalsSoFar,
  removeQORAuthToken,
  saveToken,
} from './tokenStore'
import { getGigyaUID, isLoggedIn } from './userSelectors'

export { removeQORAuthToken }

/** Whose token it is: the account and the television provider. */
export type TokenOwner = Pick<UserState, 'mvpd' | 'qor' | 'vuzazad'>

interface Identity {
  readonly environment: string
  readonly userState: TokenOwner
}

/** The account service's word that the account is the user's; asked for where it isn't given. */
type Signature = Pick<TokenInputs, 'signatureTimestamp' | 'uidSignature'>

/** Whether a service turned this user or device away, and was not merely out of reach. */
const isRefusal = (error: unknown) => {
  if (error instanceof IdentityServiceError) return error.isRefusal
  return error instanceof AccountFailure && Number(error.code) === GigyaErrorCodes.UNAUTHORIZED
}

const record = (step: string, error: unknown) =>
  LogMonitor.recordNonFatalError(`${step}: ${error instanceof Error ? error.message : 'failed'}`)

/** A position is welcome, but no token waits for it longer than three seconds. */
const findPosition = () =>
  getCurrentLocation({ enableHighAccuracy: false, timeout: 3000 }).catch(() => undefined)

const describeDevice = async (): Promise<TokenInputs> => {
  const [position, { deviceInfo }] = await Promise.all([findPosition(), getDeviceInfo()])
  return { ...position, deviceInfo: base64Encode(JSON.stringify(deviceInfo)) }
}

const readAccount = async (uid: TokenInputs['uid']) => {
  try {
    return await Gigya.getAccount({ uid })
  } catch (error) {
    // Whoever waits for the token has no form, but must know a lost connection when he sees one.
    throw error instanceof AccountOperationError ? error._originalError : error
  }
}

const signatureFor = async ({ uid, ...given }: TokenRequest): Promise<Signature> => {
  if (!uid || given.signatureTimestamp || given.uidSignature) return {}
  const account = await readAccount(uid)
  if (account.errorCode) throw new AccountFailure(String(account.errorCode), 'Account refused')
  const { signatureTimestamp, UIDSignature } = signatureOf(account)
  return { signatureTimestamp, uidSignature: UIDSignature }
}

const requestToken = async (
  request: TokenRequest,
  renewable: RefreshRecord | null,
): Promise<AuthToken> => {
  if (!renewable) {
    return QORRefreshableToken.getToken({ ...request, ...(await signatureFor(request)) })
  }
  try {
    const { refreshToken } = renewable
    return await QORRefreshableToken.refreshToken({ ...request, refreshToken })
  } catch (error) {
    // Nobody is signed out by it when a device without a user starts afresh.
    if (request.uid || !isRefusal(error)) throw error
    return requestToken(request, null)
  }
}

/** The stored token while it is valid for these inputs, else a new one. */
const getRefreshableQORToken = synchronizedPromise(async (request: TokenRequest) => {
  const removalsBefore = removalsSoFar()
  const claims = claimsFromParams(request)
  const [renewable, stored] = await Promise.all([getRefreshToken(), loadToken()])
  if (stored && claimsEquals(claims, renewable?.claims)) return stored
  // What renews a user's token must not serve the device after he has left, nor the reverse.
  const isSameUser = claims.includes('USER') === renewable?.claims.includes('USER')
  const described = { ...request, ...(await describeDevice()) }
  const token = { ...(await requestToken(described, isSameUser ? renewable : null)), claims }
  await saveToken(token, removalsBefore)
  return token
})

const providerIds = ({ mvpd }: TokenOwner): TokenInputs => {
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

/** Makes the token provider of one user and his television provider, for QORAPIConfig. */
export const getQORAuthTokenConfig = ({
  environment,
  userState,
  ...signature
}: Identity & Signature) => {
  const identity = { uid: getGigyaUID(userState), ...providerIds(userState), ...signature }
  return async (): Promise<AuthToken> => {
    try {
      const { qorClientKey, qorClientSecret } = environmentOf(environment)
      const { type } = await currentConnection()
      return await getRefreshableQORToken({
        clientKey: qorClientKey,
        clientSecret: qorClientSecret,
        deviceId: getGUID(),
        networkType: type,
        ...identity,
      })
    } catch (error) {
      record('getRefreshableQORToken', error)
      throw error
    }
  }
}

/**
 * Whether the signed-in user still has a token of his own. A service that can't be reached has
 * not refused him.
 */
export const verifyQORUserToken = async ({ environment, userState }: Identity) => {
  if (!isLoggedIn(userState)) return true
  if (!getGigyaUID(userState)) {
    LogMonitor.recordNonFatalError('verifyQORUserToken: User is logged in, but missing gigyaUID')
  }
  try {
    const { uid } = await QORAPIConfig.getAuthToken()
    if (uid) return true
  } catch (error) {
    record('verifyQORUserToken', error)
    return !isRefusal(error)
  }
  LogMonitor.recordNonFatalError('verifyQORUserToken: QOR token is missing uid')
  await Promise.allSettled([removeQORAuthToken()])
  QORAPIConfig.register({ getAuthToken: getQORAuthTokenConfig({ environment, userState }) })
  return false
}
