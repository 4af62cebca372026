/*
 * Makes and checks signed tokens in the JWT format, with HMAC-SHA256 and a single key. `makeToken`
 * adds the purpose and the times to the claims, and `readToken` checks the signature, purpose and
 * expiry, in this order, before it returns them. No token is stored here, so whoever needs to know
 * if a session still exists must ask elsewhere. The clock gives milliseconds, but the times in
 * tokens are seconds.
 */
import { createHmac, timingSafeEqual } from 'node:crypto'
import { isRecord } from '@/util/values'
import { RequestError } from '../http/RequestError'

/** A token is accepted only for its own purpose. */
type Purpose =
  'access' | 'refresh' | 'registration' | 'session' | 'signature' | 'television' | 'televisionCode'

type Claims = Readonly<Record<string, unknown>>

const REFUSALS = {
  expired: 'The token has expired.',
  foreign: 'The token was not made for this.',
} as const

/**
 * The reason becomes the error's id, such as `expiredToken`. `tryToken` recognizes refusals by
 * this class.
 */
export class TokenRefusal extends RequestError {
  constructor(reason: keyof typeof REFUSALS) {
    super(401, `${reason}Token`, REFUSALS[reason])
  }
}

/**
 * Reading a token never consults its header to choose an algorithm; the signature is always
 * computed the same way.
 */
const HEADER = Buffer.from(JSON.stringify({ alg: 'HS256', typ: 'JWT' })).toString('base64url')

const parse = (payload: string): Claims => {
  const claims: unknown = JSON.parse(Buffer.from(payload, 'base64url').toString())
  return isRecord(claims) ? claims : {}
}

/** Makes and checks signatures and tokens with the server's secret key. */
export const createSigner = (key: string, clock: () => number) => {
  const sign = (text: string) => createHmac('sha256', key).update(text).digest('base64url')

  // `timingSafeEqual` throws if the lengths differ, so they are compared first.
  const isSigned = (text: string, signature: string) => {
    const [expected, given] = [Buffer.from(sign(text)), Buffer.from(signature)]
    return expected.length === given.length && timingSafeEqual(expected, given)
  }

  /** Returns the token's claims; throws if it is forged, has expired or has another purpose. */
  const readToken = (purpose: Purpose, token: string): Claims => {
    const [header = '', payload = '', signature = ''] = token.split('.')
    // This comes before parsing, so `JSON.parse` only sees payloads that were signed with the key.
    if (!isSigned(`${header}.${payload}`, signature)) throw new TokenRefusal('foreign')
    const claims = parse(payload)
    if (claims.aud !== purpose) throw new TokenRefusal('foreign')
    if (Number(claims.exp) * 1000 <= clock()) throw new TokenRefusal('expired')
    return claims
  }

  return {
    makeToken: (purpose: Purpose, seconds: number, claims: Claims) => {
      const iat = Math.floor(clock() / 1000)
      // The last three come after the caller's claims, which therefore can't replace them.
      const payload = JSON.stringify({ ...claims, aud: purpose, iat, exp: iat + seconds })
      const text = `${HEADER}.${Buffer.from(payload).toString('base64url')}`
      return `${text}.${sign(text)}`
    },

    readToken,

    /** Like `readToken`, but returns undefined instead of throwing. */
    tryToken: (...token: Parameters<typeof readToken>): Claims | undefined => {
      try {
        return readToken(...token)
      } catch (error) {
        // Other errors go on to the caller, so a failure in the code doesn't pass for a bad token.
        if (error instanceof TokenRefusal) return undefined
        throw error
      }
    },
  }
}

export type Signer = ReturnType<typeof createSigner>
