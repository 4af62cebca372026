import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { asyncUnifiedResponse } from '@/util/unifiedResponse'

/** Sends a request with the user's token. Returns refusals, too; rejects without a reply. */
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
