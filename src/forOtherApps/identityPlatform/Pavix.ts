import { METHOD_TYPES } from '@/api/gateway/gatewayConstants'
import { PavixConfig } from '@/config/pavixConfig'
import { asyncUnifiedResponse } from '@/config/pavixResponse'
import { httpRequest } from '@/platform/network/http'
import { domainId as leagueDomain } from '../links'

interface Client {
  readonly clientId: string
  readonly clientSecret: string
  readonly deviceId?: string | undefined
}

interface User extends Client {
  readonly gigyaSignature: string
  readonly gigyaSignatureTimestamp: string
  readonly gigyaUID: string
  /** A complete request body, to renew an existing token. */
  readonly refreshPayload?: string | undefined
  readonly username: string
}

type Fields = Readonly<Record<string, string | undefined>>

const formOf = (fields: Fields) => {
  const form = new URLSearchParams()
  for (const [name, value] of Object.entries(fields)) if (value) form.append(name, value)
  return form.toString()
}

const post = async (path: string, body: string, headers: Readonly<Record<string, string>> = {}) => {
  try {
    const reply = await httpRequest(`${PavixConfig.getApiPath()}${path}`, {
      body,
      headers: { 'Content-Type': 'application/x-www-form-urlencoded', ...headers },
      method: METHOD_TYPES.POST,
    })
    return await asyncUnifiedResponse(reply)
  } catch (error) {
    // biome-ignore lint/suspicious/noConsole: callers only get `undefined`
    console.log(`The identity platform gives no token: ${error}`)
    return undefined
  }
}

/**
 * Requests tokens from the identity platform. Resolves with `undefined` if it can't be reached, and
 * with an `errorCode` if it refuses.
 */
export const Pavix = {
  getClientToken: ({ clientId, clientSecret, deviceId }: Client) =>
    post(
      '/v1/oauth/token',
      formOf({
        grant_type: 'client_credentials',
        client_id: clientId,
        client_secret: clientSecret,
        device_id: deviceId,
      }),
    ),

  /** Uses a proxy that knows the client's secret, so that the app doesn't need it. */
  getClientTokenUsingProxy: ({
    deviceId,
    domainId = leagueDomain,
  }: {
    readonly deviceId?: string
    readonly domainId?: number
  } = {}) =>
    post('/v1/reroute', formOf({ device_id: deviceId, grant_type: 'client_credentials' }), {
      'X-Domain-Id': String(domainId),
    }),

  getUserToken: ({ refreshPayload, ...user }: User) =>
    post(
      '/v1/oauth/token',
      refreshPayload ||
        formOf({
          grant_type: 'gigya_signature',
          client_id: user.clientId,
          client_secret: user.clientSecret,
          username: user.username,
          gigya_UID: user.gigyaUID,
          gigya_signature: user.gigyaSignature,
          gigya_signature_timestamp: user.gigyaSignatureTimestamp,
          device_id: user.deviceId,
        }),
    ),
}
