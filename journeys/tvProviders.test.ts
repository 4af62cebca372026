/** @jest-environment node */

import { getDeviceInfo } from '@/auth/deviceInfo'
import { environmentConfig } from '@/config/environment/environmentConfig'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { Pavix } from '@/forOtherApps/identityPlatform/Pavix'
import { fetchMultipleLiveStreams } from '@/forOtherApps/watch/fetchLiveGameStreams'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { Adobe } from '@/watch/tvProviders/services/AdobeService'
import {
  IdentityProviderGroups,
  IdentityProviders,
} from '@/watch/tvProviders/services/identityProviders'
import { Synacor } from '@/watch/tvProviders/services/Synacor'
import {
  checkAdobePassLogin,
  generateCreateAuth,
  verifyDeviceLoggedInWithHeaders,
} from '@/watch/tvProviders/services/signIn'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'

const SUNDAY = { week: 7, day: 'Sunday', time: '17:30' } as const

const { pavixClientId: clientId, pavixClientSecret: clientSecret } = environmentConfig.production

// Each request needs something from an earlier one: the client token opens the groups, a group's
// name finds a provider, and the provider's id finds its details and its entry in the picker.
test('the app gets its tokens, the TV providers and the special live streams', async () => {
  const { signIn } = await openLeague(SUNDAY)
  await signIn(MAIN_USER.email)
  // Tokens may differ from run to run, so any text will do.
  const given = { access_token: expect.any(String) }
  expect(await Pavix.getClientToken({ clientId, clientSecret, deviceId: 'd' })).toMatchObject(given)
  expect(await Pavix.getClientTokenUsingProxy()).toMatchObject(given)
  // The refusal comes back as a value with an `errorCode`. A rejected promise would fail the test
  // before the comparison.
  const wrong = { clientId, clientSecret: 'guessed' }
  expect(await Pavix.getClientToken(wrong)).toMatchObject({ errorCode: 401 })

  const clientToken = await QORAPIConfig.getAuthToken()
  const [group] = await IdentityProviderGroups.getIdentityProviderGroups({ clientToken })
  const identityProviderGroupNames = [group?.name ?? '']
  const [provider] = await IdentityProviders.getIdentityProvider({
    clientToken,
    identityProviderGroupNames,
  })
  const id = provider?.id ?? ''
  expect(await IdentityProviders.getIdentityProviderById({ clientToken, id })).toMatchObject({ id })
  const picked = await Synacor.fetchPickerSingleMVPD({ authToken: clientToken, mvpd: id })
  expect(picked).toMatchObject({ bridge_identifier: id })
  // For lists, `toMatchObject` also compares the length, so a second stream would fail here.
  expect(await fetchMultipleLiveStreams({ contentType: 'SPECIALEVENT' })).toMatchObject([
    { mcpID: 'telethon-7', title: 'Twelve Hours for New Fields' },
  ])
})

// The order matters: the code has to exist before somebody signs in with it, and the first
// question has to come before the sign-in to get a 404.
test('the TV provider service issues a code, and reports who has signed in with it', async () => {
  const { network } = await openLeague(SUNDAY)
  // The registration, the authorization header and the later questions all use this same id.
  const deviceId = 'device-1'
  const device = { ...(await getDeviceInfo()), deviceId, networkType: 'wifi' }
  const makeHeader = generateCreateAuth({ clientToken: { deviceId }, method: 'POST' })
  const authorization = await makeHeader('/reggie/v1/QOR/regcode')
  const registration = await Adobe.regCode({ ...device, authorization, ttl: 60 })
  const regCode = textOrEmpty(recordAt(registration).code)
  expect(await Adobe.verifyRegCode({ regCode })).toMatchObject({ code: regCode })
  expect(await Adobe.verifyRegCode({ regCode: 'old' })).toMatchObject({ errorCode: 404 })
  // The check isn't awaited at once, because it may wait for a timer, and nothing else moves the
  // fake clock. First the network settles, then the clock moves on, and only then is the answer
  // awaited.
  const ask = async () => {
    const asking = verifyDeviceLoggedInWithHeaders(device, 1, 1)
    await network.quiet()
    await jest.advanceTimersByTimeAsync(1)
    return asking
  }
  expect(await ask()).toMatchObject({ status: 404 })

  // The provider named here has to come back below as the `mvpd` of the user's metadata.
  const form = { address: 'about:blank', code: regCode, provider: 'marrowby' }
  const body = new FormData()
  for (const [name, value] of Object.entries(form)) body.set(name, value)
  // `Response` encodes the form and picks the boundary between its fields. The boundary is also in
  // the content type, so header and body must come from the same object.
  const sent = new Response(body)
  await network.deliver({
    headers: { 'content-type': sent.headers.get('content-type') ?? '' },
    method: 'POST',
    payload: Buffer.from(await sent.arrayBuffer()),
    url: '/api/v1/authenticate',
  })
  // The same question as before the sign-in now gives a user, whose id the metadata and the app's
  // own check must repeat.
  const { userId } = await ask()
  const metadata = await Adobe.getUserMetadata({ authorization, deviceId })
  expect(metadata).toMatchObject({ data: { mvpd: 'marrowby', userID: userId } })
  const mvpd = await checkAdobePassLogin({ ...device, identityProvider: { id: 'marrowby' } })
  expect(mvpd?.authentication).toMatchObject({ authorizationProviderUserId: userId })
  const providers = await Adobe.fetchConfig({ deviceType: 'Tablet' })
  // An empty object matches any object, so this asks for exactly 13 providers, with this one
  // first.
  expect(providers).toMatchObject({
    requestor: { mvpds: [{ id: 'marrowby' }, ...Array(12).fill({})] },
  })
})
