import { QORAPIConfig } from '@/config/QORAPIConfig'
import { BY_TOKEN } from '@/platform/network/cookies'
import { type HttpReply, type HttpRequest, httpRequest } from '@/platform/network/http'

interface Bearer {
  readonly accessToken?: string | undefined
  /** The account id of the token's user, if known. */
  readonly uid?: string | undefined
}

const send = ({ accessToken }: Bearer, url: string, { headers, ...request }: HttpRequest) =>
  httpRequest(url, {
    ...(accessToken && BY_TOKEN),
    ...request,
    headers: { ...headers, ...(accessToken && { Authorization: `Bearer ${accessToken}` }) },
  })

/**
 * Sends a request with the user's token. If the service refuses the token, the request is sent once
 * more with a new one. That is safe, since a refused request has changed nothing.
 */
export const authorizedRequest = async (
  bearer: Bearer,
  url: string,
  request: HttpRequest = {},
): Promise<HttpReply> => {
  const reply = await send(bearer, url, request)
  if (reply.status !== 401 || !bearer.accessToken) return reply
  const renewed = await QORAPIConfig.getAuthToken(bearer.accessToken)
  // Another user may have signed in meanwhile. The request must not run for them.
  const isSameUser = !bearer.uid || bearer.uid === renewed.uid
  const isRenewed = renewed.accessToken !== bearer.accessToken
  return isSameUser && isRenewed ? send(renewed, url, request) : reply
}
