import { AUTH_PROVIDERS } from '@/auth/tvProviders'
import type { Mvpd } from '@/auth/userRecords'
import type { IdentityProvider } from '@/domain/liveVideo/types'
import { textOrEmpty } from '@/util/conversions'
import { pause } from '@/util/coordination'
import { generateGUID } from '@/util/guid'
import { type ReplyRecord, recordAt } from '@/util/shapeRecord'
import { Adobe, type Device } from './AdobeService'

/** In seconds (ten hours). */
const CODE_LIFE = 36000

const MOST_RETRIES = 5

const UNREACHABLE = 'Your TV provider can’t be reached. Check your connection and try again.'

interface Signing {
  readonly authProviders?: Pick<typeof AUTH_PROVIDERS, 'ADOBEPASS'>
  readonly method: string
  /** Default: a new random id. */
  readonly nonce?: string
  readonly requestUri?: string
}

/** Without `requestUri`, signs the default path. */
const sign = ({ authProviders = AUTH_PROVIDERS, method, nonce, requestUri }: Signing) =>
  Adobe.generateAuthorizationHeader({
    ...authProviders.ADOBEPASS.HEADERS,
    ...(requestUri && { requestUri }),
    method,
    nonce: nonce || generateGUID(),
  })

interface HeaderMaker {
  readonly clientToken: { readonly deviceId?: string | undefined }
  readonly method: string
}

/** Returns a function that signs a device's requests to any path of the service. */
export const generateCreateAuth =
  ({ clientToken, method }: HeaderMaker) =>
  (requestUri: string) =>
    sign({ method, requestUri, ...(clientToken.deviceId && { nonce: clientToken.deviceId }) })

interface SignIn extends Device {
  readonly adobeMsoId: string
  readonly deviceType: string
  readonly redirectUrl: string
}

/** Registers the device for a sign-in, and returns the address of the sign-in page. */
export const generateAuthenticateLink = async ({ adobeMsoId, redirectUrl, ...device }: SignIn) => {
  const authorization = await sign({ method: 'POST' })
  const registration = await Adobe.regCode({ ...device, authorization, ttl: CODE_LIFE })
  const regCode = textOrEmpty(recordAt(registration).code)
  // Without a code, the provider's page would redirect the user for ever.
  if (!regCode) throw new Error('The TV-provider service did not register this device')
  return Adobe.generateAuthenticateLink({ ...device, msoId: adobeMsoId, redirectUrl, regCode })
}

const isNotYet = ({ status }: ReplyRecord) => status === 404 || status === 410

type Question = Parameters<typeof Adobe.isDeviceLoggedIn>[0]

/**
 * Repeats the check, at most `retries` times, while the service knows of no sign-in on this device.
 * The pauses grow, unless `interval` sets them in ms.
 */
export const verifyDeviceLoggedIn = async (
  question: Question,
  retries = MOST_RETRIES,
  interval = 0,
): Promise<ReplyRecord> => {
  const ask = async () => recordAt(await Adobe.isDeviceLoggedIn(question))
  let reply = await ask()
  for (let asks = 1; isNotYet(reply) && asks <= (retries || MOST_RETRIES); asks += 1) {
    await pause(interval || asks * 1000)
    reply = await ask()
  }
  return reply
}

interface Unsigned extends Omit<Question, 'authorization'>, Pick<Signing, 'authProviders'> {}

/** Like `verifyDeviceLoggedIn`, but also signs the request. */
export const verifyDeviceLoggedInWithHeaders = async (
  { authProviders = AUTH_PROVIDERS, ...question }: Unsigned,
  interval?: number,
  retries?: number,
) => {
  const authorization = await sign({ authProviders, method: 'GET', nonce: question.deviceId })
  return verifyDeviceLoggedIn({ ...question, authorization }, retries, interval)
}

interface Check extends Device, Pick<Signing, 'authProviders'> {
  readonly identityProvider: Partial<IdentityProvider>
}

/** The rights from a sign-in; `null` if nobody has signed in. Rejects if the check fails. */
export const ensureDeviceGrants = async (check: Check) => {
  const { authProviders = AUTH_PROVIDERS, identityProvider, ...device } = check
  const authorization = await sign({ authProviders, method: 'GET' })
  const reply = await verifyDeviceLoggedIn({ ...device, authorization })
  if (isNotYet(reply)) return null
  const userId = textOrEmpty(reply.userId)
  const expires = Number(reply.expires)
  if (!userId || !expires) {
    throw new Error((!reply.error && textOrEmpty(reply.message)) || UNREACHABLE)
  }
  return {
    authorizationProvider: authProviders.ADOBEPASS.NAME,
    authorizationProviderUserId: userId,
    deviceId: device.deviceId,
    /** In epoch seconds. */
    expirationDate: expires / 1000,
    identityProviderId: identityProvider.id,
    roleName: identityProvider.type,
    transactionId: Date.now(),
  }
}

/**
 * The provider that the device is signed in with; `null` if there is none. Rejects if the check
 * fails.
 */
export const checkAdobePassLogin = async (check: Check): Promise<Mvpd | null> => {
  const grants = await ensureDeviceGrants(check)
  if (!grants) return null
  const { adobeMsoId, displayName, id, logoUrl = '', website = '' } = check.identityProvider
  return {
    authentication: {
      authorizationProviderUserId: grants.authorizationProviderUserId,
      expires: Math.round(grants.expirationDate * 1000),
      logoUrl,
      websiteUrl: website,
      ...(id && { id }),
      ...(adobeMsoId && { msoId: adobeMsoId }),
      ...(displayName && { name: displayName }),
    },
  }
}

/** Signs the device out. Returns whether it worked. */
export const adobeLogout = async ({ deviceId }: Pick<Device, 'deviceId'>) => {
  // The service expects "POST" in this signature, although the request is a DELETE.
  const authorization = await sign({ method: 'POST' })
  return recordAt(await Adobe.logout({ authorization, deviceId })).status === 204
}
