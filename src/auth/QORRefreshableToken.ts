import { httpRequest } from '@/platform/network/http'
import { asyncUnifiedResponse } from '@/util/unifiedResponse'
import { isRecord } from '@/util/values'
import type { AuthToken } from './authToken'
import { QORAPIConfig } from './QORAPIConfig'
import { claimsEquals, claimsFromParams, TOKEN_INPUTS, type TokenInputs } from './tokenClaims'
import { readTokenPayload } from './tokenPayload'

export interface TokenRequest extends TokenInputs {
  readonly clientKey: string
  readonly clientSecret: string
  readonly deviceId: string
}

const REFUSALS = [400, 401, 403]

/** The identity service answered, but gave no token. */
export class IdentityServiceError extends Error {
  constructor(
    readonly errorCode: number,
    message: string,
  ) {
    super(message)
  }

  /** Whether it was this request that displeased it, and not the service that was unwell. */
  get isRefusal() {
    return REFUSALS.includes(this.errorCode)
  }
}

/** The request's JSON text: the client and the device, then every input that has a value. */
const getTokenRequestBody = ({ clientKey, clientSecret, deviceId, ...inputs }: TokenRequest) => {
  const filled = TOKEN_INPUTS.filter((name) => inputs[name]).map((name) => [name, inputs[name]])
  return JSON.stringify({ clientKey, clientSecret, deviceId, ...Object.fromEntries(filled) })
}

const isTokenReply = (reply: unknown): reply is AuthToken =>
  isRecord(reply) && typeof reply.accessToken === 'string' && reply.accessToken !== ''

const askFor = async (operation: string, request: TokenRequest): Promise<AuthToken> => {
  const baseUrl = QORAPIConfig.authTokenBaseUrl || QORAPIConfig.baseUrl
  const reply = await httpRequest(`${baseUrl}/identity/v3/${operation}`.replace(/\s/g, ''), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: getTokenRequestBody(request),
  })
  const result = await asyncUnifiedResponse(reply)
  if (isTokenReply(result)) return { ...readTokenPayload(result.accessToken), ...result }
  const message = isRecord(result) && typeof result.message === 'string' ? result.message : ''
  throw new IdentityServiceError(reply.status, message || 'No token in the reply')
}

/** The identity service, which gives out and renews the tokens. */
export const QORRefreshableToken = {
  claimsEquals,
  claimsFromParams,
  getTokenRequestBody,
  getToken: (request: TokenRequest) => askFor('token', request),
  refreshToken: (request: TokenRequest) => askFor('token/refresh', request),
}
