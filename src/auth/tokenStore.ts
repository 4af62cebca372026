import { qorTokenRefreshableKey } from '@/config/environment/constants'
import { expiringStorage } from '@/platform/storage/expiringStorage'
import { createQueue } from '@/util/coordination'
import type { AuthToken, QORRefreshableTokenRequestVariant } from './authToken'

/** With what the last token can be renewed, and what that token was asked for. */
export interface RefreshRecord {
  readonly refreshToken: string
  readonly claims: readonly QORRefreshableTokenRequestVariant[]
}

/** Under which name a token is stored. */
export interface TokenKey {
  readonly QORTokenKey: string
}

interface Removal {
  /** Whether what the token could be renewed with goes too. */
  readonly removeRefreshToken?: boolean
}

interface NewToken extends TokenKey {
  readonly token: AuthToken
  /** How many removals there had been when the token was asked for. */
  readonly askedAt?: number
}

/** A token is renewed this long before its end, so that no request sets out with a dying one. */
const MARGIN = 60000

const refreshKeyOf = (key: string) => `${key}.refreshToken`

let removals = 0
const removedAt = new Map<string, number>()

export const removalsSoFar = () => removals

let saves = 0

export const savesSoFar = () => saves

// Writes wait for each other, or a removal could be overtaken by the save that came before it.
const inTurn = createQueue()

const load = <Data>(key: string) => expiringStorage.load<Data>({ key }).catch(() => null)

// What was asked for before a removal is no longer wanted after it.
const save = (key: string, data: unknown, expires: number | null, askedAt: number) =>
  inTurn(async () => {
    if ((removedAt.get(key) ?? 0) <= askedAt) await expiringStorage.save({ key, data, expires })
    saves += 1
  })

/** Makes way for a newer token; one that is on its way stays welcome. */
export const discardToken = ({ QORTokenKey }: TokenKey) =>
  inTurn(() => expiringStorage.remove({ key: QORTokenKey }))

// A damaged record counts as none: a new token takes its place.

export const loadToken = async ({ QORTokenKey }: TokenKey) => {
  const token = await load<Partial<AuthToken>>(QORTokenKey)
  return token?.accessToken ? { ...token, accessToken: token.accessToken } : null
}

export const getRefreshToken = async ({ QORTokenKey }: TokenKey): Promise<RefreshRecord | null> => {
  const { claims, refreshToken } =
    (await load<Partial<RefreshRecord>>(refreshKeyOf(QORTokenKey))) ?? {}
  return refreshToken && Array.isArray(claims) ? { claims, refreshToken } : null
}

// The device's clock may be wrong, so that a token's life is counted from its arrival.
const lifeOf = ({ exp = 0, iat = Date.now() / 1000 }: AuthToken) => (exp - iat) * 1000

export const saveToken = ({ QORTokenKey, token, askedAt = Infinity }: NewToken) =>
  save(QORTokenKey, token, Math.max(0, lifeOf(token) - MARGIN), askedAt)

/** Keeps what the token can be renewed with, if anything. */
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

/** Forgets the app's own token. */
export const removeQORAuthToken = (removal: Removal = {}) =>
  removeQORToken({ QORTokenKey: qorTokenRefreshableKey, ...removal })
