import { generateGUID } from '@/auth/guid'
import { AUTH_PROVIDERS } from '@/auth/televisionProviders'
import type { Mvpd } from '@/auth/userRecords'
import type { IdentityProvider } from '@/domain/liveVideo/types'
import { textOrEmpty } from '@/util/conversions'
import { pause } from '@/util/coordination'
import { type ReplyRecord, recordAt } from '@/util/shapeRecord'
import { Adobe, type Device } from './AdobeService'

/** In seconds: ten hours. */
const CODE_LIFE = 36000

const MOST_ASKS = 6

const UNREACHABLE = 'Your TV provider can’t be reached. Check your connection and try again.'

/** The service expects the same path in every header, and "POST" for a sign-out too. */
const sign = (method: 'GET' | 'POST') =>
  Adobe.generateAuthorizationHeader({
    ...AUTH_PROVIDERS.ADOBEPASS.HEADERS,
    method,
    nonce: generateGUID(),
  })

interface SignIn extends Device {
  readonly adobeMsoId: string
  readonly deviceType: string
  readonly redirectUrl: string
}

/** Registers the device for a sign-in, and gives the address where its user goes for it. */
export const generateAuthenticateLink = async ({ adobeMsoId, redirectUrl, ...device }: SignIn) => {
  const authorization = await sign('POST')
  const registration = await Adobe.regCode({ ...device, authorization, ttl: CODE_LIFE })
  const regCode = textOrEmpty(recordAt(registration).code)
  // The provider's page would send its user back and forth for ever.
  if (!regCode) throw new Error('The TV-provider service has not registered this device')
  return Adobe.generateAuthenticateLink({ ...device, msoId: adobeMsoId, redirectUrl, regCode })
}

const isNotYet = ({ status }: ReplyRecord) => status === 404 || status === 410

/** Asks a few times, ever more slowly, until the service knows of a sign-in on this device. */
export const verifyDeviceLoggedIn = async (device: Device): Promise<ReplyRecord> => {
  const authorization = await sign('GET')
  const ask = async () => recordAt(await Adobe.isDeviceLoggedIn({ ...device, authorization }))
  let reply = await ask()
  for (let asks = 1; isNotYet(reply) && asks < MOST_ASKS; asks += 1) {
    await pause(asks * 1000)
    reply = await ask()
  }
  return reply
}

interface Check extends Device {
  readonly identityProvider: Partial<IdentityProvider>
}

/** The provider who has signed this device in; null while nobody has, and a refusal rejects. */
export const checkAdobePassLogin = async (check: Check): Promise<Mvpd | null> => {
  const { identityProvider, ...device } = check
  const reply = await verifyDeviceLoggedIn(device)
  if (isNotYet(reply)) return null
  const userId = textOrEmpty(reply.userId)
  const expires = Number(reply.expires)
  if (!userId || !expires) {
    throw new Error((!reply.error && textOrEmpty(reply.message)) || UNREACHABLE)
  }
  const { adobeMsoId, displayName, id, logoUrl = '', website = '' } = identityProvider
  return {
    authentication: {
      authorizationProviderUserId: userId,
      expires,
      logoUrl,
      websiteUrl: website,
      ...(id && { id }),
      ...(adobeMsoId && { msoId: adobeMsoId }),
      ...(displayName && { name: displayName }),
    },
  }
}

/** Tells whether the service has signed the device out. */
export const adobeLogout = async ({ deviceId }: Pick<Device, 'deviceId'>) => {
  const authorization = await sign('POST')
  return recordAt(await Adobe.logout({ authorization, deviceId })).status === 204
}
