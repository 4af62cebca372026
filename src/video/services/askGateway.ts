import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { asyncUnifiedResponse } from '@/util/unifiedResponse'

/** What the gateway answers in the user's name, a refusal too. Rejects without an answer. */
export const askGateway = async (
  authToken: AuthToken,
  path: string,
  body?: object,
): Promise<unknown> => {
  const reply = await authorizedRequest(authToken, `${QORAPIConfig.baseUrl}${path}`, {
    headers: { 'Content-Type': 'application/json' },
    ...(body && { body: JSON.stringify(body), method: 'POST' }),
  })
  return asyncUnifiedResponse(reply)
}
