import { QORAPIConfig } from '@/config/QORAPIConfig'
import { httpRequest } from '@/platform/network/http'
import { asyncUnifiedResponse } from '@/util/unifiedResponse'
import { isRecord } from '@/util/values'
import type { AuthToken } from './authToken'
import { claimsEquals, claimsFromParams, TOKEN_INPUTS, type TokenInputs } from './tokenClaims'
import { readTokenPayload } from './tokenPayload'

export interface TokenRequest extends TokenInputs {
  readonly clientKey: string
  readonly clientSecret: string
  readonly deviceId: string
}

const REFUSALS = [400, 401, 403]

/** The identity service has answered without a token. */
export class IdentityServiceError extends Error {
  constructor(
    readonly errorCode: number,
    message: string,
  ) {
    super(message)
  }

  /** Whether the service refused this request; otherwise the service itself failed. */
  get isRefusal() {
    return REFUSALS.includes(this.errorCode)
  }
}

/** The request's JSON: the client and the device, then all inputs with a value. */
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

/** The identity service: creates and renews tokens. */
export const QORRefreshableToken = {
  claimsEquals,
  claimsFromParams,
  getTokenRequestBody,
  getToken: (request: TokenRequest) => askFor('token', request),
  refreshToken: (request: TokenRequest) => askFor('token/refresh', request),
}
