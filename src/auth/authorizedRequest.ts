import { BY_TOKEN } from '@/platform/network/cookies'
import { type HttpReply, type HttpRequest, httpRequest } from '@/platform/network/http'
import { QORAPIConfig } from './QORAPIConfig'

interface Bearer {
  readonly accessToken?: string | undefined
  /** Whose it is, where that is known. */
  readonly uid?: string | undefined
}

const send = ({ accessToken }: Bearer, url: string, { headers, ...request }: HttpRequest) =>
  httpRequest(url, {
    ...(accessToken && BY_TOKEN),
    ...request,
    headers: { ...headers, ...(accessToken && { Authorization: `Bearer ${accessToken}` }) },
  })

/**
 * Sends a request in its user's name. When a service refuses the token, it is renewed and the
 * request goes out once more: one that was refused has changed nothing.
 */
export const authorizedRequest = async (
  bearer: Bearer,
  url: string,
  request: HttpRequest = {},
): Promise<HttpReply> => {
  const reply = await send(bearer, url, request)
  if (reply.status !== 401 || !bearer.accessToken) return reply
  const renewed = await QORAPIConfig.getAuthToken(bearer.accessToken)
  // Meanwhile somebody else may have signed in, who hasn't asked for this.
  const isSameUser = !bearer.uid || bearer.uid === renewed.uid
  const isRenewed = renewed.accessToken !== bearer.accessToken
  return isSameUser && isRenewed ? send(renewed, url, request) : reply
}
