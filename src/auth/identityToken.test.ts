import { httpRequest, NETWORK_FAILURE } from '@/platform/network/http'
import { crashSdk } from '@/platform/services/crashSdk'
import { Gigya } from './Gigya'
import { getQORAuthTokenConfig, removeQORAuthToken, verifyQORUserToken } from './identityToken'
import { QORAPIConfig } from './QORAPIConfig'
import { createServices } from './testServices'
import type { VuzazadUserRecord } from './userRecords'

jest.mock('@/platform/network/http')

const NEW = '/identity/v3/token'
const REFRESH = '/identity/v3/token/refresh'
const ACCOUNT = '/accounts/getAccount'
const LEAGUE = 'https://league.test'

const environment = 'production'
const vuzazad: VuzazadUserRecord = { loginUser: { isUserLoggedIn: true, gigyaUID: 'robin' } }
const mvpd = { authentication: { idp: 'cable', userId: 'viewer', expires: Date.now() + 60000 } }

let services: ReturnType<typeof createServices>

beforeEach(async () => {
  services = createServices()
  jest.mocked(httpRequest).mockImplementation(services.httpRequest)
  QORAPIConfig.register({ baseUrl: `${LEAGUE} ` })
  await Gigya.init('key', 'league.test', '')
  await removeQORAuthToken()
})

const tokensOf = (userState: Parameters<typeof getQORAuthTokenConfig>[0]['userState']) =>
  getQORAuthTokenConfig({ environment, userState })

const times = <Result>(count: number, ask: () => Promise<Result>) =>
  Promise.all(Array.from({ length: count }, ask))

test('ten callers at once cause one request, and the next ones none', async () => {
  const getToken = tokensOf({ vuzazad })
  const tokens = await times(10, getToken)
  expect(new Set(tokens.map(({ accessToken }) => accessToken)).size).toBe(1)
  await getToken()
  expect(services.paths()).toEqual([ACCOUNT, NEW])
})

test("a device without a user gets a token, but nobody's", async () => {
  expect(await tokensOf({})()).toMatchObject({ claims: [] })
  expect(services.sent[0]?.body).not.toHaveProperty('uid')
})

test.each([
  ['a dying token is renewed', { seconds: 30, ahead: 0 }, true],
  ['a dying token is renewed, by a clock five minutes slow', { seconds: 30, ahead: 300 }, true],
  ['a young token is kept, by a clock two hours fast', { seconds: 3600, ahead: -7200 }, false],
])('%s', async (_name, life, isRenewed) => {
  const getToken = tokensOf({ vuzazad })
  Object.assign(services.life, life)
  const { refreshToken } = await getToken()
  expect(await getToken()).toMatchObject({ uid: 'robin' })
  const renewals = services.sent.filter(({ path }) => path === REFRESH)
  expect(renewals.map(({ body }) => body.refreshToken)).toEqual(isRenewed ? [refreshToken] : [])
})

test("a television provider's sign-in renews the token and tells of the provider", async () => {
  await tokensOf({ vuzazad })()
  const getToken = tokensOf({ vuzazad, mvpd })
  expect(await getToken()).toMatchObject({ claims: ['USER', 'MVPD'] })
  await getToken()
  expect(services.paths()).toEqual([ACCOUNT, NEW, REFRESH])
  expect(services.sent[2]?.body).toMatchObject({ mvpdIdp: 'cable', mvpdUserId: 'viewer' })
})

test("a token that was on its way at the sign-out is not the next user's", async () => {
  const answer = services.answers[NEW]
  services.answers[NEW] = async (request) => {
    await removeQORAuthToken()
    return answer?.(request) ?? [404, {}]
  }
  expect(await tokensOf({ vuzazad })()).toMatchObject({ uid: 'robin' })
  const sam = { loginUser: { ...vuzazad.loginUser, gigyaUID: 'sam' } }
  expect(await tokensOf({ vuzazad: sam })()).toMatchObject({ uid: 'sam' })
})

test('a device whose refresh token is refused starts afresh', async () => {
  services.life.seconds = 30
  await tokensOf({})()
  services.answers[REFRESH] = () => [401, { message: 'Expired' }]
  await tokensOf({})()
  expect(services.paths()).toEqual([NEW, REFRESH, NEW])
})

describe('the check at start-up', () => {
  const check = () => {
    QORAPIConfig.register({ getAuthToken: tokensOf({ vuzazad }) })
    return verifyQORUserToken({ environment, userState: { vuzazad } })
  }

  test.each([
    ["the user's own token", NEW, undefined, true],
    ['a refusal', NEW, [401, { message: 'No' }], false],
    ['an account session that has ended', ACCOUNT, [403, { errorCode: 403005 }], false],
    ["a token that is nobody's", ACCOUNT, [200, { UID: 'robin' }], false],
    ['a service out of order', NEW, [503, {}], true],
    ['an account service out of order', ACCOUNT, [503, {}], true],
    ['a page of some public network', NEW, [200, '<html>'], true],
    ['no network', NEW, new Error(NETWORK_FAILURE), true],
  ] as const)('%s', async (_name, path, answer, isValid) => {
    if (answer) services.answers[path] = () => answer
    expect(await check()).toBe(isValid)
  })

  test('nobody is signed in, so nothing is asked', async () => {
    expect(await verifyQORUserToken({ environment, userState: {} })).toBe(true)
    expect(services.sent).toEqual([])
  })
})

test('without a network the failure says so, also before the account is signed', async () => {
  services.answers[ACCOUNT] = () => new Error(NETWORK_FAILURE)
  await expect(tokensOf({ vuzazad })()).rejects.toThrow(NETWORK_FAILURE)
})

test('what is reported of a failure gives no secret away', async () => {
  services.answers[NEW] = () => [200, { accessToken: 'head.secret.tail', refreshToken: 'secret' }]
  await expect(tokensOf({ vuzazad })()).rejects.toThrow('Unreadable identity token')
  const reports = JSON.stringify(crashSdk.recent())
  expect(reports).toContain('getRefreshableQORToken: Unreadable identity token')
  expect(reports).not.toMatch(/secret|signature/)
})
