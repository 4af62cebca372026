import { base64Decode } from '@/platform/system/base64'
import { isRecord } from '@/util/values'

/** What a token says of itself. Nobody has checked its signature. */
export const readTokenPayload = (token: string): Readonly<Record<string, unknown>> => {
  const payload = token.split('.')[1] ?? ''
  try {
    const claims: unknown = JSON.parse(base64Decode(payload))
    if (isRecord(claims)) return claims
  } catch {
    // The parser's own message would quote the token.
  }
  throw new Error('Unreadable identity token')
}

/** Whether a token of anybody's has been over for so many milliseconds, by this device's clock. */
export const isTokenExpired = (token: string, leeway: number): boolean =>
  Number(readTokenPayload(token).exp) * 1000 <= Date.now() - leeway
