import { qorTokenRefreshableKey } from '@/config/environment/constants'
import { expiringStorage } from '@/platform/expiringStorage'
import type { AuthToken, QORRefreshableTokenRequestVariant } from './authToken'

/** With what the last token can be renewed, and what that token was asked for. */
export interface RefreshRecord {
  readonly refreshToken: string
  readonly claims: readonly QORRefreshableTokenRequestVariant[]
}

const REFRESH_KEY = `${qorTokenRefreshableKey}.refreshToken`

/** A token is renewed this long before its end, so that no request sets out with a dying one. */
const MARGIN = 60000

/** How often each record was removed: a token asked for before that is no longer wanted. */
const removals = { token: 0, refreshToken: 0 }

export type Removals = Readonly<typeof removals>

export const removalsSoFar = (): Removals => ({ ...removals })

let last: Promise<unknown> = Promise.resolve()

// Writes wait for each other, or a removal could be overtaken by the save that came before it.
const inTurn = (write: () => Promise<void>): Promise<void> => {
  const turn = last.then(write, write)
  last = turn
  return turn
}

const load = <Data>(key: string) => expiringStorage.load<Data>({ key }).catch(() => null)

export const loadToken = () => load<AuthToken>(qorTokenRefreshableKey)

export const getRefreshToken = () => load<RefreshRecord>(REFRESH_KEY)

/** Keeps a new token, unless the stored one was removed after this one was asked for. */
export const saveToken = (token: AuthToken, removalsBefore: Removals) =>
  inTurn(async () => {
    if (removalsBefore.token === removals.token) {
      const expires = Math.max(0, (token.exp ?? 0) * 1000 - Date.now() - MARGIN)
      await expiringStorage.save({ key: qorTokenRefreshableKey, data: token, expires })
    }
    if (token.refreshToken && removalsBefore.refreshToken === removals.refreshToken) {
      const data: RefreshRecord = { refreshToken: token.refreshToken, claims: token.claims ?? [] }
      await expiringStorage.save({ key: REFRESH_KEY, data, expires: null })
    }
  })

/** Forgets the token and, unless told otherwise, what it could be renewed with. */
export const removeQORAuthToken = ({ removeRefreshToken = true } = {}) =>
  inTurn(async () => {
    await expiringStorage.remove({ key: qorTokenRefreshableKey })
    removals.token += 1
    if (!removeRefreshToken) return
    await expiringStorage.remove({ key: REFRESH_KEY })
    removals.refreshToken += 1
  })
