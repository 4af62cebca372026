/** @jest-environment node */
import { createHmac, randomUUID } from 'node:crypto'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { MINUTE } from '@/util/durations'
import type { Method } from '../http/routes'
import { readSettings } from '../settings'
import { openTestServer } from '../testing/testServer'

/**
 * The tests share this one server, its clock and its stored sign-ins. Tests that store a sign-in
 * therefore use random device ids, and a clock moved by one test stays moved for the next.
 */
const opening = openTestServer()

const PASSWORD = readSettings({}).demoPassword
const { consumerSecret, publicKey }: Readonly<Record<string, string>> =
  LOCAL_LEAGUE.tvProviderService

/**
 * The text must match the pattern in `signedHeader.ts` exactly, down to the order of its parts.
 * The signature covers it up to `request_uri`; the public key is added afterwards and isn't
 * signed.
 */
const sign = (now: number, secret = consumerSecret ?? '') => {
  const text = `GET requestor_id=QOR, nonce=1, signature_method=HMAC-SHA1, request_time=${now}, request_uri=/reggie/v1/QOR/regcode`
  const signature = createHmac('sha1', secret).update(text).digest('base64')
  return `${text}, public_key=${publicKey}, signature=${signature}`
}

const askService = async (method: Method, address: string, deviceId: string, header?: string) => {
  const { ask, clock } = await opening
  // An empty `header` is sent as it is, because `??` replaces just a missing one. The test without
  // a signature relies on this.
  const headers = { authorization: header ?? sign(clock.now) }
  return ask(method, `${address}?deviceId=${deviceId}&format=json`, { headers })
}

/** Fills in a page's form and sends it to the form's address. */
const fillIn = async (page: string, fields: Readonly<Record<string, string>>) => {
  const { server } = await opening
  const form = new FormData()
  // Finds the hidden fields, where `value` directly follows `name`. The visible inputs have other
  // attributes in between, so callers pass those. Values aren't unescaped, so they mustn't contain
  // characters that `escapeHtml` changes.
  for (const [, name = '', value = ''] of page.matchAll(/name="(\w+)" value="([^"]*)"/g)) {
    form.set(name, value)
  }
  for (const [name, value] of Object.entries(fields)) form.set(name, value)
  // Lets `Response` encode the form. The body and its content type must come from the same object,
  // because the header names the boundary that separates the fields.
  const sent = new Response(form)
  return server.inject({
    headers: { 'content-type': sent.headers.get('content-type') ?? '' },
    method: 'POST',
    payload: Buffer.from(await sent.arrayBuffer()),
    url: /action="([^"]+)"/.exec(page)?.[1] ?? '',
  })
}

const openPage = async (address: string, query: Readonly<Record<string, string>>) => {
  const { server } = await opening
  return server.inject(`${address}?${new URLSearchParams(query)}`)
}

/**
 * Goes through the whole sign-in: registers the device, opens the page with the code and sends its
 * form. Returns the reply to the form, which is the last page or, after a wrong password, the form
 * again.
 */
const signIn = async (provider: string, deviceId: string, password = PASSWORD) => {
  const { data } = await askService('POST', '/reggie/v1/QOR/regcode', deviceId)
  const query = { mso_id: provider, redirect_url: 'about:blank', reg_code: data.code }
  // The page can be requested twice, for example when the user reloads it.
  await openPage('/api/v1/authenticate', query)
  const { body } = await openPage('/api/v1/authenticate', query)
  return fillIn(body, { name: 'Robin', password })
}

/** Whether a stream for customers of a TV provider plays with a new token. */
const mayWatch = async (proof: object) => {
  // Trades the proof for an access token and tries to play with it, so the check covers the
  // customer's id as other services see it.
  const { ask, askForToken } = await opening
  const { data } = await askForToken(proof)
  const reply = await ask('POST', '/play/v1/asset/qorn01', { token: data.accessToken })
  return reply.status === 200
}

// The last column is the status that the app gets afterwards. A home connection ignores the
// password, so `wrong` still gives 200. A wrong password stores no outcome and leaves the 404 from
// before, while a refusal is stored and gives 403.
test.each([
  ['on a home connection', 'marrowby', 'wrong', 200],
  ['with the password', 'ostrel', PASSWORD, 200],
  ['with a wrong password', 'ostrel', 'wrong', 404],
  ['without football in the package', 'pennybrook', PASSWORD, 403],
])('the app gets the result of a sign-in %s', async (_name, provider, password, status) => {
  const deviceId = randomUUID()
  const before = await askService('GET', '/api/v1/tokens/authn', deviceId)
  // The error's body repeats the HTTP status, so both are compared.
  expect([before.status, before.data.status]).toEqual([404, 404])
  await signIn(provider, deviceId, password)
  const { data, status: answered } = await askService('GET', '/api/v1/tokens/authn', deviceId)
  expect(answered).toBe(status)
  expect(await mayWatch({ authorizationProviderUserId: data.userId })).toBe(status === 200)
})

test('the last page leads back to the app without another request, which could get lost', async () => {
  const { body } = await signIn('ostrel', randomUUID())
  // `data-at-once` makes the page's script follow the link by itself.
  expect(body).toContain('<a class="back" data-at-once href="about:blank">')
})

test('a sign-in ends when it expires or the user signs out', async () => {
  const { clock } = await opening
  const deviceId = randomUUID()
  const authentication = async () => {
    const { data, status } = await askService('GET', '/api/v1/tokens/authn', deviceId)
    return { status, userId: data.userId }
  }
  await signIn('sixty', deviceId)
  const { userId } = await authentication()
  expect(await mayWatch({ authorizationProviderUserId: userId })).toBe(true)
  // Exactly the 60 seconds of this provider's session. Expiry is rounded down to whole seconds: a
  // sign-in at 5,400 ms expires at 65,000, and the clock now shows 65,400. The outcome stays
  // stored, hence 410 instead of 404.
  clock.now += MINUTE
  expect((await authentication()).status).toBe(410)
  expect(await mayWatch({ authorizationProviderUserId: userId })).toBe(false)

  // Replaces the expired outcome on the same device.
  await signIn('marrowby', deviceId)
  // The id must be read before signing out, since the device's outcome is deleted then.
  const again = await authentication()
  expect((await askService('DELETE', '/api/v1/logout', deviceId)).status).toBe(204)
  expect((await authentication()).status).toBe(404)
  // The token itself hasn't expired; `viewers` refuses it because it remembers the ids that signed
  // out.
  expect(await mayWatch({ authorizationProviderUserId: again.userId })).toBe(false)
})

// The headers are written by functions because the clock is known only once the server is open.
// Twenty minutes is beyond the ten that a header lasts, and the last case changes the nonce but
// keeps the old signature.
test.each([
  ['without a signature', () => ''],
  ['signed with another secret', (now: number) => sign(now, 'guessed')],
  ['signed 20 minutes ago', (now: number) => sign(now - 20 * MINUTE)],
  ['changed after it was signed', (now: number) => sign(now).replace('nonce=1', 'nonce=2')],
])('the TV sign-in refuses a request %s', async (_name, write) => {
  const { clock } = await opening
  const reply = await askService('POST', '/reggie/v1/QOR/regcode', 'device', write(clock.now))
  expect(reply.status).toBe(401)
})

const BRIDGE = '/saml/module.php/bridge/login/index.php'
/**
 * The provider is taken from the query's `idp`; from the payload, the route reads just
 * `redirectUrl`.
 */
const bridgeQuery = (redirectUrl: string) => ({
  idp: 'ostrel',
  partner_payload: Buffer.from(JSON.stringify({ idp: 'ostrel', redirectUrl })).toString('base64'),
})

test('a sign-in from the provider picker leads to an address with the customer’s id', async () => {
  // The address must equal the server's own origin plus the site's path, or the desk refuses it.
  const page = await openPage(BRIDGE, bridgeQuery('http://localhost:80/league-site/'))
  const { body } = await fillIn(page.body, { name: 'Robin', password: PASSWORD })
  // Ampersands are escaped because the address is read from the link in the page's HTML.
  const told = /league-site\/\?expiryTimestamp=\d+&amp;idp=ostrel&amp;userId=([\w.-]+)&amp;uuid=/
  expect(await mayWatch({ mvpdUserId: told.exec(body)?.[1] })).toBe(true)
})

test('a sign-in can’t lead to another site', async () => {
  // The address is checked when the page opens, before there is a form to send.
  expect((await openPage(BRIDGE, bridgeQuery('https://foreign.test/'))).statusCode).toBe(400)
})

test('users can choose among all providers, each with its logo', async () => {
  const { ask, askForToken, server } = await opening
  // An empty proof gives a token without a TV sign-in, which is what users have when they choose a
  // provider.
  const { data: access } = await askForToken({})
  const read = async (path: string) => (await ask('GET', path, { token: access.accessToken })).data
  const providers = await read('/v1/identityProviders')
  const { alphabetical, featured } = await read('/videoauth/v1/synacor/authenticate/picker')
  expect(Object.keys(alphabetical)).toHaveLength(providers.length)
  expect(Object.keys(featured)).toHaveLength(8)
  for (const { logoUrl } of providers) {
    // The logo's address is absolute, but the injected request needs just its path.
    expect((await server.inject(new URL(logoUrl).pathname)).statusCode).toBe(200)
  }
})
