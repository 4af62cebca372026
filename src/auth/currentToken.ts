import { AccountFailure } from '@/platform/account/AccountFailure'
import { synchronizedPromise } from '@/util/coordination'
import { signatureOf } from './accountProfile'
import type { AuthToken } from './authToken'
import { AccountOperationError, Gigya } from './Gigya'
import { IdentityServiceError, QORRefreshableToken, type TokenRequest } from './QORRefreshableToken'
import type { TokenInputs } from './tokenClaims'
import { fetchRefreshableQORRefreshToken, fetchRefreshableQORToken } from './tokenRequests'
import {
  discardToken,
  getRefreshToken,
  loadToken,
  removalsSoFar,
  saveRefreshToken,
  savesSoFar,
  saveToken,
  type TokenKey,
} from './tokenStore'

/** The account service's proof of the user's identity. Requested if missing. */
export type Signature = Pick<TokenInputs, 'signatureTimestamp' | 'uidSignature'>

interface TokenParams extends Omit<TokenRequest, 'refreshToken'>, TokenKey {
  /** An access token that a service has refused. It is replaced even if it hasn't expired. */
  readonly refused?: string | undefined
}

interface NewTokenParams extends TokenRequest, TokenKey {
  readonly askedAt?: number
}

const readAccount = async (uid: TokenInputs['uid']) => {
  try {
    return await Gigya.getAccount({ uid })
  } catch (error) {
    // Callers need the original error to recognise a lost connection.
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

const requestToken = async (params: TokenRequest): Promise<AuthToken> => {
  const { refreshToken, ...afresh } = params
  if (!refreshToken) return fetchRefreshableQORToken({ ...params, ...(await signatureFor(params)) })
  try {
    return await fetchRefreshableQORRefreshToken(params)
  } catch (error) {
    // If nobody is signed in, a refused refresh token is simply replaced by a new token.
    const isRefused = error instanceof IdentityServiceError && error.isRefusal
    if (params.uid || !isRefused) throw error
    return requestToken(afresh)
  }
}

/** Requests or renews a token and stores it. Simultaneous callers share the request. */
export const getRefreshableQORTokenSync = synchronizedPromise(
  async ({ askedAt = removalsSoFar(), QORTokenKey, ...request }: NewTokenParams) => {
    const token = await requestToken(request)
    await saveToken({ QORTokenKey, token, askedAt })
    await saveRefreshToken({ QORTokenKey, token, askedAt })
    return token
  },
)

const currentToken = async ({ refused, ...params }: TokenParams): Promise<AuthToken> => {
  const askedAt = removalsSoFar()
  const readAt = savesSoFar()
  const { claimsEquals, claimsFromParams } = QORRefreshableToken
  const claims = claimsFromParams(params)
  const [renewable, stored] = await Promise.all([getRefreshToken(params), loadToken(params)])
  const isCurrent = stored?.accessToken !== refused && claimsEquals(claims, renewable?.claims)
  if (stored && isCurrent) return stored
  // Another caller may have stored a new token during this read.
  if (readAt !== savesSoFar()) return currentToken({ refused, ...params })
  if (stored) await discardToken(params)
  // A refresh token from before a sign-in or a sign-out must not be used after it.
  const isSameUser = claims.includes('USER') === renewable?.claims.includes('USER')
  return getRefreshableQORTokenSync({
    ...params,
    refreshToken: isSameUser ? renewable?.refreshToken : undefined,
    askedAt,
  })
}

/** The stored token if it is valid for these inputs, otherwise a new one. */
export const getRefreshableQORToken = synchronizedPromise(currentToken)
