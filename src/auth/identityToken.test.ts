/*
 * Runs the whole path of a token, from the function that `getQORAuthTokenConfig` makes, through
 * the store, to the requests that leave the device. Fake services answer in place of
 * `httpRequest`, and a test changes their answers or the life of their tokens. The results are
 * judged by the token received and by the paths and bodies sent. The stored token is removed
 * before each test, since one left behind would spare the next test its request.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { httpRequest, NETWORK_FAILURE } from '@/platform/network/http'
import { crashSdk } from '@/platform/services/crashSdk'
import { createServices } from '@/testing/fakeAccounts'
import { Gigya } from './Gigya'
import { getQORAuthTokenConfig, removeQORAuthToken, verifyQORUserToken } from './identityToken'
import type { VuzazadUserRecord } from './userRecords'

const NEW = '/identity/v3/token'
const REFRESH = '/identity/v3/token/refresh'
const ACCOUNT = '/accounts/getAccount'
const LEAGUE = 'https://league.test'

const environment = 'production'
const vuzazad: VuzazadUserRecord = { loginUser: { isUserLoggedIn: true, gigyaUID: 'robin' } }
/**
 * It ends a minute from now, so `isMVPDExpired` is false and the provider's ids reach the request.
 */
const mvpd = { authentication: { idp: 'cable', userId: 'viewer', expires: Date.now() + 60000 } }

let services: ReturnType<typeof createServices>

beforeEach(async () => {
  services = createServices()
  jest.mocked(httpRequest).mockImplementation(services.httpRequest)
  QORAPIConfig.register({ baseUrl: `${LEAGUE} ` })
  await Gigya.init('key', 'league.test', '')
  await removeQORAuthToken()
})

/**
 * Returns a function, not a token. The user is fixed when it is made, so another user or provider
 * needs another call.
 */
const tokensOf = (userState: Parameters<typeof getQORAuthTokenConfig>[0]['userState']) =>
  getQORAuthTokenConfig({ environment, userState })

/**
 * Array.from calls `ask` for all elements before any answer can arrive. It passes undefined first,
 * so `ask` gets no refused token.
 */
const times = <Result>(count: number, ask: () => Promise<Result>) =>
  Promise.all(Array.from({ length: count }, ask))

test('ten simultaneous callers share one new token, and later callers reuse it', async () => {
  const getToken = tokensOf({ vuzazad })
  const tokens = await times(10, getToken)
  expect(new Set(tokens.map(({ accessToken }) => accessToken)).size).toBe(1)
  await getToken()
  // The account comes first because its signature belongs in the token request. The eleventh call
  // adds no path, as it finds the stored token.
  expect(services.paths()).toEqual([ACCOUNT, NEW])
})

test('a device without a user gets a token of its own', async () => {
  expect(await tokensOf({})()).toMatchObject({ claims: [] })
  // Without a uid no signature is requested, so the first request is already the one for the
  // token.
  expect(services.sent[0]?.body).not.toHaveProperty('uid')
})

// `ahead` is how many seconds the services' clock leads the device's: 300 stands for a device five
// minutes slow, -7200 for one two hours fast.
test.each([
  ['a token about to expire is renewed', { seconds: 30, ahead: 0 }, true],
  [
    'a token about to expire is renewed, even with a clock five minutes slow',
    { seconds: 30, ahead: 300 },
    true,
  ],
  ['a new token is kept, even with a clock two hours fast', { seconds: 3600, ahead: -7200 }, false],
])('%s', async (_name, life, isRenewed) => {
  const getToken = tokensOf({ vuzazad })
  Object.assign(services.life, life)
  const { refreshToken } = await getToken()
  expect(await getToken()).toMatchObject({ uid: 'robin' })
  const renewals = services.sent.filter(({ path }) => path === REFRESH)
  // The renewal has to carry the first token's refresh token. An empty list means that the second
  // call was answered from the store.
  expect(renewals.map(({ body }) => body.refreshToken)).toEqual(isRenewed ? [refreshToken] : [])
})

test('a sign-in with a TV provider renews the token, which then covers that sign-in', async () => {
  await tokensOf({ vuzazad })()
  // The stored claims are USER, the wanted ones USER and MVPD, so the token is replaced. Both name
  // a user, so the refresh token may be used and no new signature is needed.
  const getToken = tokensOf({ vuzazad, mvpd })
  expect(await getToken()).toMatchObject({ claims: ['USER', 'MVPD'] })
  await getToken()
  expect(services.paths()).toEqual([ACCOUNT, NEW, REFRESH])
  expect(services.sent[2]?.body).toMatchObject({ mvpdIdp: 'cable', mvpdUserId: 'viewer' })
})

test("a token requested before a sign-out isn't used for the next user", async () => {
  // Kept before the replacement below, which would otherwise call itself.
  const answer = services.answers[NEW]
  services.answers[NEW] = async (request) => {
    // The removal falls between the start of the request and the saving of its answer, so the
    // token's `askedAt` is older than the sign-out.
    await removeQORAuthToken()
    return answer?.(request) ?? [404, {}]
  }
  expect(await tokensOf({ vuzazad })()).toMatchObject({ uid: 'robin' })
  const sam = { loginUser: { ...vuzazad.loginUser, gigyaUID: 'sam' } }
  expect(await tokensOf({ vuzazad: sam })()).toMatchObject({ uid: 'sam' })
})

test('a device without a user replaces a refused refresh token', async () => {
  // A life this short makes the second call renew the token. The refusal then leads to a request
  // without the refresh token, hence NEW, REFRESH, NEW.
  services.life.seconds = 30
  await tokensOf({})()
  services.answers[REFRESH] = () => [401, { message: 'Expired' }]
  await tokensOf({})()
  expect(services.paths()).toEqual([NEW, REFRESH, NEW])
})

describe('the check at start-up', () => {
  const check = () => {
    // The check asks `QORAPIConfig` for the token, so the user's function has to be registered
    // first.
    QORAPIConfig.register({ getAuthToken: tokensOf({ vuzazad }) })
    return verifyQORUserToken({ environment, userState: { vuzazad } })
  }

  test.each([
    ["succeeds with the user's own token", NEW, undefined, true],
    ['fails after a refusal', NEW, [401, { message: 'No' }], false],
    ['fails if the account session has ended', ACCOUNT, [403, { errorCode: 403005 }], false],
    [
      'fails if the account has no signature, so that the token names no user',
      ACCOUNT,
      [200, { UID: 'robin' }],
      false,
    ],
    ['succeeds if the identity service is broken', NEW, [503, {}], true],
    ['succeeds if the account service is broken', ACCOUNT, [503, {}], true],
    ["succeeds if a public network's sign-in page answers", NEW, [200, '<html>'], true],
    ['succeeds without a network', NEW, new Error(NETWORK_FAILURE), true],
  ] as const)('%s', async (_name, path, answer, isValid) => {
    // Without an answer of its own, a case keeps the services' normal one.
    if (answer) services.answers[path] = () => answer
    expect(await check()).toBe(isValid)
  })

  test('sends no request if nobody is signed in', async () => {
    expect(await verifyQORUserToken({ environment, userState: {} })).toBe(true)
    expect(services.sent).toEqual([])
  })
})

test('without a connection to the account service, the network’s error is passed on', async () => {
  services.answers[ACCOUNT] = () => new Error(NETWORK_FAILURE)
  // The account library wraps this error. `readAccount` takes the original out again, so its
  // message arrives unchanged.
  await expect(tokensOf({ vuzazad })()).rejects.toThrow(NETWORK_FAILURE)
})

test('reports of a failure contain no secrets', async () => {
  services.answers[NEW] = () => [200, { accessToken: 'head.secret.tail', refreshToken: 'secret' }]
  await expect(tokensOf({ vuzazad })()).rejects.toThrow('Unreadable identity token')
  const reports = JSON.stringify(crashSdk.recent())
  // Shows that a report was made. Without it, the next check would also pass on an empty list.
  expect(reports).toContain('getRefreshableQORToken: Unreadable identity token')
  expect(reports).not.toMatch(/secret|signature/)
})
