import { QORAPIConfig } from '@/config/QORAPIConfig'
import { httpRequest } from '@/platform/network/http'
import { expiringStorage } from '@/platform/storage/expiringStorage'
import { createServices } from '@/testing/fakeAccounts'
import { pause } from '@/util/coordination'
import { getRefreshableQORToken } from './currentToken'
import { removeQORToken } from './tokenStore'

const NEW = '/identity/v3/token'
const REFRESH = '/identity/v3/token/refresh'

const signed = {
  QORTokenKey: 'app',
  clientKey: 'key',
  clientSecret: 'secret',
  deviceId: 'phone',
  uid: 'robin',
  uidSignature: 'signature',
  signatureTimestamp: 7,
}

let services: ReturnType<typeof createServices>

beforeEach(async () => {
  jest.restoreAllMocks()
  services = createServices()
  jest.mocked(httpRequest).mockImplementation(services.httpRequest)
  QORAPIConfig.register({ baseUrl: 'https://league.test' })
  await removeQORToken(signed)
})

test('a given signature and location are sent unchanged, without other requests', async () => {
  await getRefreshableQORToken({ ...signed, latitude: 41.8, longitude: -87.6 })
  expect(services.paths()).toEqual([NEW])
  expect(services.sent[0]?.body).toMatchObject({
    uidSignature: 'signature',
    signatureTimestamp: 7,
    networkType: 'wifi',
    latitude: 41.8,
    longitude: -87.6,
  })
})

test('a refused token is renewed once for all callers', async () => {
  const { accessToken: refused, refreshToken } = await getRefreshableQORToken(signed)
  const [renewed, other] = await Promise.all([
    getRefreshableQORToken({ ...signed, refused }),
    getRefreshableQORToken({ ...signed, refused }),
  ])
  expect(services.sent.at(-1)).toMatchObject({ path: REFRESH, body: { refreshToken } })
  expect(renewed?.accessToken).not.toBe(refused)

  const late = await getRefreshableQORToken({ ...signed, refused })
  expect([other, late, await getRefreshableQORToken(signed)]).toEqual([renewed, renewed, renewed])
  expect(services.paths()).toEqual([NEW, REFRESH])
})

test('callers during a renewal don’t start another one', async () => {
  const { accessToken: refused } = await getRefreshableQORToken(signed)
  const { load } = expiringStorage
  // Slow storage, so that a token can be written while an older one is still being read.
  jest.spyOn(expiringStorage, 'load').mockImplementation(async (params) => {
    const data = await load<never>(params)
    await pause(20)
    return data
  })
  jest.mocked(httpRequest).mockImplementation(async (...request) => {
    await pause(10)
    return services.httpRequest(...request)
  })
  let isRenewing = true
  const renewal = getRefreshableQORToken({ ...signed, refused }).finally(() => {
    isRenewing = false
  })
  const asked: Promise<unknown>[] = [renewal]
  while (isRenewing) {
    asked.push(getRefreshableQORToken(signed))
    await pause(1)
  }
  await Promise.all(asked)
  expect(services.paths()).toEqual([NEW, REFRESH])
})

test('removing a token leaves the other tokens, and can keep the refresh token', async () => {
  const other = { ...signed, QORTokenKey: 'other' }
  await getRefreshableQORToken(signed)
  await getRefreshableQORToken(other)
  await removeQORToken({ ...signed, removeRefreshToken: false })
  await getRefreshableQORToken(other)
  await getRefreshableQORToken(signed)
  expect(services.paths()).toEqual([NEW, NEW, REFRESH])
})

test.each([
  ['an empty token record', 'app', {}],
  ['an empty refresh token record', 'app.refreshToken', {}],
  ['a refresh token record without claims', 'app.refreshToken', { refreshToken: 'old' }],
])('%s is replaced by a new token', async (_name, key, data) => {
  await getRefreshableQORToken(signed)
  await expiringStorage.save({ data, expires: null, key })
  const { accessToken } = await getRefreshableQORToken(signed)
  expect(accessToken).toBeTruthy()
  expect(services.paths()).toHaveLength(2)
})
