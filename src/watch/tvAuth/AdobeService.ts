import type { getDeviceInfo } from '@/auth/deviceInfo'
import { type AUTH_PROVIDERS, tvProviderOrigin } from '@/auth/televisionProviders'
import { leagueSiteDomain } from '@/config/environment/hosts'
import { asyncUnifiedResponse } from '@/config/pavixResponse'
import { type HttpRequest, httpRequest } from '@/platform/network/http'
import { base64Encode } from '@/platform/system/base64'

type Described = Awaited<ReturnType<typeof getDeviceInfo>>

/** The device, as the service is told of it. */
export interface Device extends Pick<Described, 'deviceInfo'> {
  readonly deviceId: string
  /** How it is connected. */
  readonly networkType: string
}

interface Signed {
  readonly authorization: string
}

interface Registration extends Device, Signed, Pick<Described, 'deviceType'> {
  /** For how many seconds its code is good. */
  readonly ttl: number
}

interface SignInPage extends Omit<Registration, 'authorization' | 'deviceId' | 'ttl'> {
  readonly msoId: string
  readonly redirectUrl: string
  readonly regCode: string
}

type Signature = Omit<typeof AUTH_PROVIDERS.ADOBEPASS.HEADERS, 'requestUriAuth'> & {
  readonly method: string
  readonly nonce: string
}

type Query = Readonly<Record<string, string>>

const REQUESTOR = 'QOR'

const addressOf = (path: string, query: Query) =>
  `${tvProviderOrigin}${path}?${new URLSearchParams(Object.entries(query).toSorted())}`

const ask = async (
  method: NonNullable<HttpRequest['method']>,
  path: string,
  { authorization }: Signed,
  query: Query,
): Promise<unknown> => {
  const address = addressOf(path, { format: 'json', ...query })
  // Without a reply, it counts as one that says so.
  const reply = httpRequest(address, { headers: { authorization }, method })
  return asyncUnifiedResponse(await reply.catch(() => ({ status: 503 })))
}

const written = ({ deviceInfo, networkType }: Omit<Device, 'deviceId'>) => ({
  device_info: base64Encode(JSON.stringify(deviceInfo)),
  networkType,
})

/** The service that signs a device in with a television provider. Its requests never reject. */
export const Adobe = {
  regCode: ({ deviceId, deviceType, ttl, ...registration }: Registration) =>
    ask('POST', `/reggie/v1/${REQUESTOR}/regcode`, registration, {
      ...written(registration),
      deviceId,
      deviceType,
      ttl: String(ttl),
    }),

  isDeviceLoggedIn: ({ deviceId, ...device }: Device & Signed) =>
    ask('GET', '/api/v1/tokens/authn', device, {
      ...written(device),
      deviceId,
      requestor: REQUESTOR,
    }),

  logout: ({ authorization, deviceId }: Pick<Device, 'deviceId'> & Signed) =>
    ask('DELETE', '/api/v1/logout', { authorization }, { deviceId }),

  /** The first of the pages on which a user signs in. */
  generateAuthenticateLink: ({ deviceType, msoId, redirectUrl, regCode, ...device }: SignInPage) =>
    addressOf('/api/v1/authenticate', {
      ...written(device),
      deviceType,
      domain_name: leagueSiteDomain,
      mso_id: msoId,
      noflash: 'true',
      redirect_url: redirectUrl,
      reg_code: regCode,
      requestor_id: REQUESTOR,
    }),

  /** By which the service knows that the app itself is asking. */
  async generateAuthorizationHeader(signature: Signature) {
    const { hmacSha1 } = await import('@/platform/system/hashes')
    const signed = [
      `${signature.method} requestor_id=${signature.requestorId}`,
      `nonce=${signature.nonce}`,
      `signature_method=${signature.signatureMethod}`,
      `request_time=${Date.now()}`,
      `request_uri=${signature.requestUri}`,
    ].join(', ')
    const digest = hmacSha1(signature.consumerSecret, signed)
    return `${signed}, public_key=${signature.publicKey}, signature=${digest}`
  },
}
