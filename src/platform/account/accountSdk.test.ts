/*
 * Tests the account calls from sign-in to sign-out with canned HTTP replies and messages posted to
 * the open page. A stored session lasts from one call to the next, so each test starts from a
 * cleared one and a reset request mock.
 */
import { type HttpReply, httpRequest } from '../network/http'
import { accountPage } from './accountPage'
import * as accountSdk from './accountSdk'

jest.mock('../network/server', () => ({ serverOrigin: () => 'http://league.test:4100' }))

const SITE = 'http://league.test:4100'
const HOUR = 3600000

const answer = (status: number, body: unknown) => {
  const text = typeof body === 'string' ? body : JSON.stringify(body)
  const reply: Partial<HttpReply> = { status, text: async () => text }
  // Holds for one request only; answers given in a row are used up in order.
  jest.mocked(httpRequest).mockResolvedValueOnce(reply as HttpReply)
}

const openSession = { sessionInfo: { token: 'session-token', expiresAt: Date.now() + HOUR } }

/**
 * Posts to whichever page is open, and does nothing when none is. The session in the reply counts
 * only if the type is a sign-in.
 */
const post = (type: string, url = `${SITE}/accounts/sign-in`) =>
  accountPage
    .current()
    ?.onMessage({ data: JSON.stringify({ type, reply: { UID: 'u1', ...openSession } }), url })

beforeEach(async () => {
  jest.mocked(httpRequest).mockReset()
  await accountSdk.clearSession()
  // The host equals that of the mocked serverOrigin, so the site keeps its plain http address.
  await accountSdk.initSDK('site-key', 'league.test:4100', '')
})

test('a sign-in on the page stores the session and returns only the account', async () => {
  // An undefined parameter must not reach the address as the text 'undefined'.
  const signingIn = accountSdk.sso({ siteName: 'vuzazad', adobe_mc: undefined })
  expect(accountPage.current()?.uri).toBe(
    `${SITE}/accounts/sign-in?gig_apiKey=site-key&siteName=vuzazad`,
  )
  post('account-signed-in')
  await expect(signingIn).resolves.toEqual({ UID: 'u1' })
  await expect(accountSdk.isSessionValid()).resolves.toBe(true)
  expect(accountPage.current()).toBeNull()

  answer(200, { UID: 'u1' })
  await accountSdk.getAccount({ uid: 'u1' })
  expect(httpRequest).toHaveBeenCalledWith(
    `${SITE}/accounts/getAccount`,
    expect.objectContaining({
      headers: expect.objectContaining({ Authorization: 'Bearer session-token' }),
    }),
  )
})

test('a message from another site signs nobody in', async () => {
  const signingIn = accountSdk.sso({})
  // This address and the next begin with the text of SITE, but go on with '0' and '.evil.test'
  // where a slash would have to follow. The third, 'null', isn't an address at all.
  post('account-signed-in', 'http://league.test:41000')
  post('account-signed-in', 'http://league.test:4100.evil.test/accounts/sign-in')
  post('account-signed-in', 'null')
  expect(accountPage.current()).not.toBeNull()
  await expect(accountSdk.isSessionValid()).resolves.toBe(false)
  post('account-cancelled')
  await expect(signingIn).rejects.toMatchObject({ code: '200001' })
})

test('closing or replacing the page cancels the sign-in', async () => {
  const first = accountSdk.sso({})
  // Opening the second page calls onClose of the first, which rejects its promise.
  const second = accountSdk.sso({})
  await expect(first).rejects.toMatchObject({ code: '200001' })
  accountPage.current()?.onClose()
  await expect(second).rejects.toMatchObject({ code: '200001' })
  expect(accountPage.current()).toBeNull()
})

test.each([
  ['a wrong password', 403, { errorCode: 403042, errorDetails: 'Wrong password' }, '403042'],
  ['a web page instead of JSON', 502, '<html>', '500001'],
  ['a refusal without a code', 500, {}, '500001'],
])('a sign-in fails with an error code after %s', async (_name, status, body, code) => {
  answer(status, body)
  const failure = await accountSdk.login('a@b.c', 'secret', {}).catch((error: unknown) => error)
  expect(failure).toMatchObject({ code })
  expect(String(failure)).not.toContain('secret')
})

test('without the service, a sign-out rejects but still ends the session', async () => {
  answer(200, { UID: 'u1', ...openSession })
  await accountSdk.login('a@b.c', 'secret', {})
  jest.mocked(httpRequest).mockRejectedValueOnce(new Error('Network request failed'))
  await expect(accountSdk.logout()).rejects.toMatchObject({
    code: '500026',
    message: 'Network request failed',
  })
  await expect(accountSdk.isSessionValid()).resolves.toBe(false)
  // No answer is queued here: without a session, logout returns before it sends a request.
  await expect(accountSdk.logout()).resolves.toEqual({})
})

test('a sign-out that fails after the next sign-in doesn’t end the new session', async () => {
  answer(200, { UID: 'u1', ...openSession })
  await accountSdk.login('a@b.c', 'secret', {})
  // Signs the second user in while the first one's sign-out is still under way, then lets that
  // sign-out fail. The first session was forgotten before the request, so that of u2 stays stored.
  jest.mocked(httpRequest).mockImplementationOnce(async () => {
    answer(200, { UID: 'u2', ...openSession })
    await accountSdk.login('d@e.f', 'secret', {})
    throw new Error('Network request failed')
  })
  await expect(accountSdk.logout()).rejects.toMatchObject({ code: '500026' })
  await expect(accountSdk.isSessionValid()).resolves.toBe(true)
})

test('a session expires', async () => {
  // One millisecond in the past is enough, as a session is valid only while the present time is
  // before expiresAt.
  const sessionInfo = { token: 't', expiresAt: Date.now() - 1 }
  answer(200, { UID: 'u1', sessionInfo })
  await accountSdk.login('a@b.c', 'secret', {})
  await expect(accountSdk.isSessionValid()).resolves.toBe(false)
})
