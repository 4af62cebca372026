import { base64Decode } from '@/platform/system/base64'
import { isRecord } from '@/util/values'

/** The claims in a token. The signature isn't checked. */
export const readTokenPayload = (token: string): Readonly<Record<string, unknown>> => {
  const payload = token.split('.')[1] ?? ''
  try {
    const claims: unknown = JSON.parse(base64Decode(payload))
    if (isRecord(claims)) return claims
  } catch {
    // The parser's message would contain the token.
  }
  throw new Error('Unreadable identity token')
}
