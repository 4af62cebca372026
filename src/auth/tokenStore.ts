import { qorTokenRefreshableKey } from '@/config/environment/constants'
import { expiringStorage } from '@/platform/storage/expiringStorage'
import { createQueue } from '@/util/coordination'
import type { AuthToken, QORRefreshableTokenRequestVariant } from './authToken'

/** The refresh token, and what the last token covered. */
export interface RefreshRecord {
  readonly refreshToken: string
  readonly claims: readonly QORRefreshableTokenRequestVariant[]
}

export interface TokenKey {
  readonly QORTokenKey: string
}

interface Removal {
  /** Whether the refresh token is removed, too. */
  readonly removeRefreshToken?: boolean
}

interface NewToken extends TokenKey {
  readonly token: AuthToken
  /** Number of removals when the token was requested. */
  readonly askedAt?: number
}

/** In ms. Tokens are renewed this long before their end, so that none expires during a request. */
const MARGIN = 60000

const refreshKeyOf = (key: string) => `${key}.refreshToken`

let removals = 0
const removedAt = new Map<string, number>()

export const removalsSoFar = () => removals

let saves = 0

export const savesSoFar = () => saves

// Writes run one at a time. Otherwise an earlier save could end after a removal.
const inTurn = createQueue()

const load = <Data>(key: string) => expiringStorage.load<Data>({ key }).catch(() => null)

// A token that was requested before a removal isn't stored after it.
const save = (key: string, data: unknown, expires: number | null, askedAt: number) =>
  inTurn(async () => {
    if ((removedAt.get(key) ?? 0) <= askedAt) await expiringStorage.save({ key, data, expires })
    saves += 1
  })

/** Removes the stored token. A token that is being requested can still be stored. */
export const discardToken = ({ QORTokenKey }: TokenKey) =>
  inTurn(() => expiringStorage.remove({ key: QORTokenKey }))

// A damaged record counts as missing and is replaced by a new token.

export const loadToken = async ({ QORTokenKey }: TokenKey) => {
  const token = await load<Partial<AuthToken>>(QORTokenKey)
  return token?.accessToken ? { ...token, accessToken: token.accessToken } : null
}

export const getRefreshToken = async ({ QORTokenKey }: TokenKey): Promise<RefreshRecord | null> => {
  const { claims, refreshToken } =
    (await load<Partial<RefreshRecord>>(refreshKeyOf(QORTokenKey))) ?? {}
  return refreshToken && Array.isArray(claims) ? { claims, refreshToken } : null
}

// A token's lifetime counts from its arrival, since the device's clock can be wrong.
const lifeOf = ({ exp = 0, iat = Date.now() / 1000 }: AuthToken) => (exp - iat) * 1000

export const saveToken = ({ QORTokenKey, token, askedAt = Infinity }: NewToken) =>
  save(QORTokenKey, token, Math.max(0, lifeOf(token) - MARGIN), askedAt)

export const saveRefreshToken = async ({ QORTokenKey, token, askedAt = Infinity }: NewToken) => {
  if (!token.refreshToken) return
  const data: RefreshRecord = { refreshToken: token.refreshToken, claims: token.claims ?? [] }
  await save(refreshKeyOf(QORTokenKey), data, null, askedAt)
}

export const removeQORToken = ({ QORTokenKey, removeRefreshToken = true }: TokenKey & Removal) => {
  const keys = removeRefreshToken ? [QORTokenKey, refreshKeyOf(QORTokenKey)] : [QORTokenKey]
  return inTurn(async () => {
    await Promise.all(keys.map((key) => expiringStorage.remove({ key })))
    removals += 1
    for (const key of keys) removedAt.set(key, removals)
  })
}

/** Removes the app's own token. */
export const removeQORAuthToken = (removal: Removal = {}) =>
  removeQORToken({ QORTokenKey: qorTokenRefreshableKey, ...removal })
