import { apiProdPath } from '@/api/gateway/gatewayConstants'
import type { getDeviceInfo } from '@/auth/deviceInfo'
import { type AUTH_PROVIDERS, tvProviderOrigin, tvProviderStagingOrigin } from '@/auth/tvProviders'
import { leagueSiteDomain } from '@/config/environment/hosts'
import { PavixConfig, sanitizeUrl } from '@/config/pavixConfig'
import { replyRecord } from '@/config/pavixResponse'
import { type HttpRequest, httpRequest } from '@/platform/network/http'
import { base64Encode } from '@/platform/system/base64'
import { requireArguments } from './requireArguments'

type Described = Awaited<ReturnType<typeof getDeviceInfo>>

/** The device's details for the sign-in service. */
export interface Device extends Pick<Described, 'deviceInfo'> {
  readonly deviceId: string
  /** The device's connection type. */
  readonly networkType: string
}

interface Request {
  /** Default: true, which uses the production service whatever the app's environment is. */
  readonly forcePrd?: boolean | undefined
  readonly format?: string | undefined
}

interface Signed extends Request {
  readonly authorization: string
}

interface Registration extends Device, Signed, Pick<Described, 'deviceType'> {
  /** Lifetime of the code, in seconds. */
  readonly ttl: number
}

interface SignInPage extends Omit<Registration, 'authorization' | 'deviceId' | 'ttl'> {
  readonly msoId: string
  readonly redirectUrl: string
  readonly regCode: string
  readonly requestorId?: string
}

type Headers = typeof AUTH_PROVIDERS.ADOBEPASS.HEADERS

type Signature = Omit<Headers, 'requestUri' | 'requestUriAuth'> & {
  readonly method: string
  readonly nonce: string
  readonly requestUri: string
}

type Query = Readonly<Record<string, number | string | undefined>>

const REQUESTOR = 'QOR'
const CODES = `/reggie/v1/${REQUESTOR}/regcode`

/** The service's host for the app's environment. With `forcePrd`, always the one in production. */
export const getAdobepassHostname = (forcePrd?: boolean) => {
  const isProduction = PavixConfig.getApiPath() === apiProdPath
  return forcePrd || isProduction ? tvProviderOrigin : tvProviderStagingOrigin
}

/** Encodes the query with its names in alphabetical order, leaving out missing values. */
const encoded = (query: Query) =>
  new URLSearchParams(
    Object.entries(query)
      .flatMap(([name, value]) => (value === undefined ? [] : [[name, String(value)]]))
      .sort(([one = ''], [other = '']) => (one < other ? -1 : 1)),
  ).toString()

const segment = (name: string) => encodeURIComponent(sanitizeUrl(name))

const send = ({ forcePrd = true }: Request, path: string, request: HttpRequest) =>
  replyRecord(httpRequest(sanitizeUrl(`${getAdobepassHostname(forcePrd)}${path}`), request))

const ask = (
  method: NonNullable<HttpRequest['method']>,
  path: string,
  request: Request & Partial<Signed>,
  query: Query = {},
) => {
  const { authorization, format = 'json' } = request
  const headers = authorization ? { authorization } : {}
  return send(request, `${path}?${encoded({ format, ...query })}`, { headers, method })
}

const written = ({ deviceInfo, networkType }: Partial<Omit<Device, 'deviceId'>>) => ({
  device_info: deviceInfo && base64Encode(JSON.stringify(deviceInfo)),
  networkType,
})

/** In errors, some operations name Adobe instead of Pavix. */
const OWN = { ending: '', service: 'Adobe' }

/**
 * The service that signs a device in with a television provider. Failed requests return a record
 * instead of rejecting.
 */
export const Adobe = {
  async regCode(registration: Registration) {
    const { authorization, deviceId, deviceType, format, ttl } = registration
    requireArguments('regCode', { authorization, format, ttl, deviceId })
    const query = { ...written(registration), deviceId, deviceType, ttl }
    return ask('POST', CODES, registration, query)
  },

  /** Checks whether a code is still valid. */
  async verifyRegCode({ regCode, ...request }: Request & { readonly regCode: string }) {
    requireArguments('verifyRegCode', { format: request.format, regCode })
    return ask('GET', `${CODES}/${segment(regCode)}`, request)
  },

  async isDeviceLoggedIn(device: Device & Signed & { readonly requestor?: string }) {
    const { authorization, deviceId, format, requestor = REQUESTOR } = device
    requireArguments('isDeviceLoggedIn', { authorization, format, deviceId, requestor })
    return ask('GET', '/api/v1/tokens/authn', device, { ...written(device), deviceId, requestor })
  },

  /** The provider's data about the signed-in user. */
  getUserMetadata: ({
    deviceId,
    requestor = REQUESTOR,
    ...request
  }: Pick<Device, 'deviceId'> & Signed & { readonly requestor?: string }) =>
    ask('GET', '/api/v1/tokens/usermetadata', request, { deviceId, requestor }),

  async logout({ deviceId, ...request }: Pick<Device, 'deviceId'> & Signed) {
    const { authorization, format } = request
    requireArguments('logout', { authorization, format, deviceId })
    return ask('DELETE', '/api/v1/logout', request, { deviceId })
  },

  /** Gets the request with which a device asks its provider for the user's profile. */
  async profileRequest({ deviceType, mvpd, requestor, ...request }: ProfileRequest) {
    const { authorization } = request
    requireArguments('profileRequest', { authorization, requestor, mvpd, deviceType }, OWN)
    const path = `/api/v1/${segment(requestor)}/profile-requests/${segment(mvpd)}`
    const headers = { authorization }
    return send(request, `${path}?deviceType=${segment(deviceType)}`, { headers, method: 'GET' })
  },

  /** Exchanges the provider's answer to `profileRequest` for a sign-in. */
  async exchangeAppleToken(exchange: TokenExchange) {
    const { authorization, deviceId, deviceType, mvpd, requestor, SAMLResponse } = exchange
    const form = { deviceId, deviceType, mvpd, requestor, SAMLResponse }
    requireArguments('exchangeAppleToken', form, OWN)
    return send(exchange, '/api/v1/tokens/authn', {
      body: encoded(form),
      headers: { authorization, 'Content-Type': 'application/x-www-form-urlencoded' },
      method: 'POST',
    })
  },

  /** The providers and their settings for a kind of device. */
  async fetchConfig({ deviceType, format = 'json', requestor = REQUESTOR, ...host }: Configured) {
    requireArguments('fetchConfig', { deviceType, format, requestor }, OWN)
    const query = `deviceType=${segment(deviceType)}&format=${segment(format)}`
    return send(host, `/api/v1/config/${segment(requestor)}?${query}`, { method: 'GET' })
  },

  /** The address of the first sign-in page. */
  generateAuthenticateLink(page: SignInPage) {
    const { deviceType, forcePrd = true, msoId, redirectUrl, regCode } = page
    const { requestorId = REQUESTOR } = page
    requireArguments('generateAuthenticateLink', { msoId, redirectUrl, regCode, requestorId })
    const query = encoded({
      ...written(page),
      deviceType,
      domain_name: leagueSiteDomain,
      mso_id: msoId,
      noflash: 'true',
      redirect_url: redirectUrl,
      reg_code: regCode,
      requestor_id: requestorId,
    })
    return `${getAdobepassHostname(forcePrd)}/api/v1/authenticate?${query}`
  },

  /** Signs a request, which proves to the service that it comes from the app. */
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

interface ProfileRequest extends Signed {
  readonly deviceType: string
  readonly mvpd: string
  readonly requestor: string
}

interface TokenExchange extends ProfileRequest {
  readonly deviceId: string
  readonly SAMLResponse: string
}

interface Configured extends Request {
  readonly deviceType: string
  readonly requestor?: string
}
