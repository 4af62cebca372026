/*
 * Pins down the requests that the REST client builds and what it makes of the replies. A test
 * queues replies in the order in which the client will use them, calls the client, then compares
 * addresses, bodies and results. Each test gets its own initialised client, so a signed-in user
 * doesn't carry over to the next.
 */
import { type HttpReply, httpRequest, NETWORK_FAILURE } from '@/platform/network/http'
import { GigyaRestSDK } from './GigyaRestSDK'

const send = jest.mocked(httpRequest)
/**
 * The secret `s&e` must appear as `s%26e`, since a bare `&` would split it into two fields.
 */
const KEYS = 'apiKey=site&secret=s%26e&userKey=app'
const FORM = 'application/x-www-form-urlencoded;charset=UTF-8'
const PLAIN_FORM = 'application/x-www-form-urlencoded'
const PARTS = 'include=loginIDs%2Cprofile%2Csubscriptions%2Cdata'

const robin = {
  email: 'robin@league.test',
  password: 'p&w',
  country: 'us',
  firstName: 'Robin',
  lastName: 'Reed',
  birthDay: 1,
  birthMonth: 2,
  birthYear: 1990,
  zip: '',
  regSource: 'app',
  optIn: true,
}

/**
 * Queues one reply for one request. The body is parsed only when the client calls `json()`, so a
 * malformed body fails there and not here.
 */
const answer = (body: string, status = 200) => {
  const reply: Partial<HttpReply> = { status, json: async () => JSON.parse(body) }
  send.mockResolvedValueOnce(reply as HttpReply)
}

let client: GigyaRestSDK

beforeEach(async () => {
  // Unlike `mockClear`, this also drops queued replies that a test left unused, which would
  // otherwise answer the next test's requests.
  send.mockReset()
  client = new GigyaRestSDK()
  await client.initSDK({ apiDomain: 'us.test', apiKey: 'site', apiSecret: 's&e', userKey: 'app' })
})

// Each row holds a name, the call, the address without its scheme, the content type and the body,
// which is undefined if the fields travel in the query. In the account change, true becomes 1, the
// null `zip` is left out, and the caller's `apiKey` of `other` gives way to `site`.
test.each<[string, () => Promise<unknown>, string, string, string | undefined]>([
  [
    'sign in',
    () => client.login('robin', 'p&w'),
    'accounts.us.test/accounts.login?apiKey=site',
    FORM,
    `${KEYS}&${PARTS}&loginID=robin&password=p%26w`,
  ],
  [
    'load the account',
    () => client.getAccount({ uid: 'u1' }),
    `accounts.us.test/accounts.getAccountInfo?apiKey=site&${KEYS}`,
    FORM,
    `UID=u1&${PARTS}%2Cpreferences`,
  ],
  [
    'change the account (sent in the query)',
    () => client.setAccount({ uid: 'u1', isActive: true, zip: null, apiKey: 'other' }),
    'accounts.us.test/accounts.setAccountInfo?apiKey=site' +
      '&uid=u1&isActive=1&apiKey=site&data=%7B%7D&secret=s%26e&UID=u1&userKey=app',
    FORM,
    undefined,
  ],
  [
    'exchange a signature',
    () => client.exchangeUIDSignature({ uid: 'u1', uidSignature: 'a+b=', signatureTimestamp: 7 }),
    `accounts.us.test/accounts.exchangeUIDSignature?apiKey=site&${KEYS}`,
    FORM,
    'apiKey=site&secret=s%26e&signatureTimestamp=7&UID=u1&UIDSignature=a%2Bb%3D&userKey=app',
  ],
  [
    'store a record',
    () => client.store('teams', 'auto', 'u1', '{}'),
    `ds.us.test/ds.store?apiKey=site&${KEYS}`,
    FORM,
    'data=%7B%7D&type=teams&oid=auto&UID=u1',
  ],
  [
    'finish a registration',
    () => client.finalizeRegistration(),
    'accounts.us.test/accounts.finalizeRegistration?apiKey=site&regToken=',
    'application/json',
    undefined,
  ],
])('the request to %s', async (_name, ask, address, contentType, body) => {
  answer('{"errorCode":0}')
  expect(await ask()).toEqual({ errorCode: 0 })
  expect(send).toHaveBeenCalledWith(`https://${address}`, {
    method: 'POST',
    headers: { 'Content-Type': contentType },
    body,
  })
})

test('a registration uses a new token and the data that the user gave', async () => {
  // The order matters: the first reply supplies the token, and the second answers the registration
  // that sends it.
  answer('{"regToken":"open"}')
  answer('{"UID":"u1"}')
  expect(await client.register(robin)).toEqual({ UID: 'u1' })
  const [address, { body, headers } = {}] = send.mock.lastCall ?? []
  // Parsing decodes the form, so the password is compared as `p&w`. `profile` and `subscriptions`
  // are JSON inside the form and need a second parse.
  const fields = Object.fromEntries(new URLSearchParams(String(body)))
  expect(address).toBe('https://accounts.us.test/accounts.register?apiKey=site')
  expect(headers).toEqual({ 'Content-Type': PLAIN_FORM })
  expect(fields).toMatchObject({ regToken: 'open', finalizeRegistration: 'true', password: 'p&w' })
  expect(JSON.parse(fields.profile ?? '')).not.toHaveProperty('zip')
  expect(JSON.parse(fields.subscriptions ?? '')).toMatchObject({
    'global.email': { isSubscribed: true },
    'qor_news.email': { isSubscribed: false },
  })
})

test('a registration without a token fails', async () => {
  answer('{"errorCode":400093}')
  // A reply without a token is handed back as the result, so the caller sees its error code. If
  // the request itself fails there is no reply to return, and the client throws.
  expect(await client.register(robin)).toEqual({ errorCode: 400093 })
  send.mockRejectedValueOnce(new Error(NETWORK_FAILURE))
  await expect(client.register(robin)).rejects.toThrow('No registration could be opened')
  // One request for each of the two attempts, so neither went on to register without a token.
  expect(send).toHaveBeenCalledTimes(2)
})

test('requests are for the signed-in user until the sign-out', async () => {
  answer('{"UID":"robin"}')
  await client.login('robin', 'p')
  // A refused sign-in returns its reply despite the 403 status, and Robin stays the current user.
  answer('{"errorCode":403042}', 403)
  expect(await client.login('sam', 'p')).toEqual({ errorCode: 403042 })
  answer('{}')
  await client.getAccount({ uid: 'sam' })
  // The signed-in user overrides the `uid` that was passed, so asking for `sam` still sends
  // `robin`. With nobody signed in, the passed `uid` is used, as in the table above.
  expect(send.mock.lastCall?.[1]?.body).toContain('UID=robin&')

  await client.logout()
  // Forgets the earlier calls, so that the last check counts only what is sent after the sign-out.
  send.mockClear()
  // With neither a signed-in user nor a `uid`, the client resolves with null before sending
  // anything.
  expect(await client.getAccount()).toBeNull()
  expect(await client.setAccount({ data: {} })).toBeNull()
  expect(send).not.toHaveBeenCalled()
})

test('a missing or unreadable reply resolves with null', async () => {
  // This body isn't JSON, so reading it throws. The client turns that and a failed request into
  // the same null, which callers can't tell apart.
  answer('<html>', 502)
  expect(await client.getAccount({ uid: 'u1' })).toBeNull()
  send.mockRejectedValueOnce(new Error(NETWORK_FAILURE))
  expect(await client.getAccount({ uid: 'u1' })).toBeNull()
})
