/*
 * Tests the sign-in with a TV provider from the signed header to the finished check, with only the
 * network replaced. Scripted replies stand for the service, and each request is recorded with its
 * time. The clock is faked, so the growing pauses between checks take no real time and can be
 * compared exactly.
 */
import { createHmac } from 'node:crypto'
import { getDeviceInfo } from '@/auth/deviceInfo'
import { AUTH_PROVIDERS } from '@/auth/tvProviders'
import { type HttpRequest, httpRequest } from '@/platform/network/http'
import { Adobe } from './AdobeService'
import { checkAdobePassLogin, generateAuthenticateLink } from './signIn'

/**
 * The model has accents and Chinese characters, which a plain Latin-1 Base64 encoder could not
 * take.
 */
const describeDevice = async () => {
  const { deviceInfo } = await getDeviceInfo()
  return {
    deviceId: 'device-1',
    deviceInfo: { ...deviceInfo, model: 'Téléphone 電話' },
    networkType: 'wifi',
  }
}

const OSTREL = { adobeMsoId: 'ostrel', displayName: 'Ostrel Cable', id: '7' }

/** Sends these replies one after another, and repeats the last one. */
const answer = (...replies: readonly (readonly [status: number, body: object])[]) => {
  const asked: { readonly at: number; readonly url: URL; readonly request?: HttpRequest }[] = []
  jest.mocked(httpRequest).mockImplementation(async (url, request) => {
    // The number of earlier requests selects the reply, so it must be read before this request is
    // recorded. With replies A and B, the third request gets B again. Without any replies, the
    // status is 500.
    const [status, body] = replies[Math.min(asked.length, replies.length - 1)] ?? [500, {}]
    asked.push({ at: Date.now(), url: new URL(url), ...(request && { request }) })
    const text = JSON.stringify(body)
    return { headers: new Headers(), json: async () => body, status, text: async () => text, url }
  })
  return asked
}

// Starts the clock at a round number of milliseconds, which the signed `request_time` and the
// recorded times rely on.
beforeEach(() => jest.useFakeTimers({ now: 1_000_000 }))

test('the signed header has the expected format', async () => {
  const header = await Adobe.generateAuthorizationHeader({
    ...AUTH_PROVIDERS.ADOBEPASS.HEADERS,
    consumerSecret: 'secret',
    method: 'GET',
    nonce: 'n',
    publicKey: 'key',
  })
  const signed =
    'GET requestor_id=QOR, nonce=n, signature_method=HMAC-SHA1, request_time=1000000, request_uri=/reggie/v1/QOR/regcode'
  // Node's own HMAC serves as an independent check of the app's hash. The public key and the
  // signature aren't part of the signed text.
  const signature = createHmac('sha1', 'secret').update(signed).digest('base64')
  expect(header).toBe(`${signed}, public_key=key, signature=${signature}`)
})

const NOT_YET = [404, { status: 404 }] as const
const SIGNED_IN = [200, { expires: '2000000', userId: 'viewer' }] as const

test.each([
  ['exists already', [SIGNED_IN], 'viewer', [0]],
  [
    'happens while the app is checking',
    [NOT_YET, NOT_YET, NOT_YET, SIGNED_IN],
    'viewer',
    [0, 1, 3, 6],
  ],
  ['has expired', [[410, { status: 410 }]], undefined, [0, 1, 3, 6, 10, 15]],
] as const)(
  'if a sign-in %s, the service is asked at the right times',
  async (_name, replies, userId, seconds) => {
    const asked = answer(...replies)
    // Not awaited yet: the check waits on faked pauses, which end only when the next line runs the
    // timers.
    const checking = checkAdobePassLogin({ ...(await describeDevice()), identityProvider: OSTREL })
    await jest.runAllTimersAsync()
    const mvpd = await checking
    expect(mvpd?.authentication?.authorizationProviderUserId).toBe(userId)
    // The service sends the expiry as text in milliseconds. It is divided by 1000 for the grants
    // and multiplied again, so "2000000" comes back as a number.
    expect(mvpd?.authentication?.expires).toBe(userId && 2_000_000)
    // The pauses last 1, 2, 3, 4 and 5 seconds, so the requests fall at 0, 1, 3, 6, 10 and 15.
    // After the fifth retry the check gives up and returns `null`.
    expect(asked.map(({ at }) => (at - 1_000_000) / 1000)).toEqual(seconds)
  },
)

test.each([
  ['a refusal with a reason', [403, { message: 'No football.', status: 403 }], 'No football.'],
  ['a reply without a user id', [200, { expires: '2000000' }], 'can’t be reached'],
  ['a reply without an expiry date', [200, { userId: 'viewer' }], 'can’t be reached'],
] as const)('the sign-in fails after %s', async (_name, reply, message) => {
  const asked = answer(reply)
  const checking = checkAdobePassLogin({ ...(await describeDevice()), identityProvider: OSTREL })
  await expect(checking).rejects.toThrow(message)
  // Only 404 and 410 are asked again. These replies fail at once, so no timers have to be run.
  expect(asked).toHaveLength(1)
})

test('the sign-in address has the code and the device’s details, in any language', async () => {
  // One reply is enough, because only the registration uses the network; the address is then put
  // together on the device.
  answer([200, { code: 'ABC' }])
  const device = await describeDevice()
  const link = await generateAuthenticateLink({
    ...device,
    adobeMsoId: 'ostrel',
    deviceType: 'Tablet',
    redirectUrl: 'about:blank',
  })
  const { searchParams } = new URL(link)
  expect([searchParams.get('reg_code'), searchParams.get('mso_id')]).toEqual(['ABC', 'ostrel'])
  // `searchParams` has already undone the percent-encoding, which protects a "+" in the Base64
  // from being read as a space.
  const told = Buffer.from(searchParams.get('device_info') ?? '', 'base64').toString()
  expect(JSON.parse(told)).toEqual(device.deviceInfo)
})
