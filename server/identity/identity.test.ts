/** @jest-environment node */
import { ADMINISTRATOR, MAIN_USER, NEWCOMER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

/**
 * The tests share this one server and its clock, so the time that one test adds stays for those
 * after it. Each test therefore gets its own tokens instead of relying on earlier ones.
 */
const league = openTestServer({ accessTokenSeconds: 600, refreshTokenSeconds: 7200 })

/**
 * Gives the user's id if the request succeeds and the id of the first error otherwise, so that a
 * test can compare either outcome with one string.
 */
const userOf = async (token: string, impersonated?: string) => {
  const { ask } = await league
  const headers = impersonated ? { 'X-QOR-Razedod-Impersonate-User': impersonated } : {}
  const { data, status } = await ask('GET', game('v2/user'), { token, headers })
  return status === 200 ? data.loginUser.vuzazadUser.userId : data.errors[0].id
}

test('a token identifies its user until it expires, and can be renewed for some time', async () => {
  const { askForToken, clock, proofOf } = await league
  const { data } = await askForToken(await proofOf(MAIN_USER.email))
  // The middle part of a token is its payload, JSON in base64url, which can be read without the
  // key.
  const claims = JSON.parse(Buffer.from(data.accessToken.split('.')[1], 'base64url').toString())
  expect(claims).toMatchObject({ uid: MAIN_USER.gigyaUID, countryCode: 'US', deviceId: 'device' })
  expect(await userOf(data.accessToken)).toBe(MAIN_USER.userId)

  // The clock counts milliseconds, so this is the whole life of the access token: 600 seconds. A
  // token is already refused at the very moment it expires.
  clock.now += 600_000
  expect(await userOf(data.accessToken)).toBe('expiredToken')
  const uid = MAIN_USER.gigyaUID
  const renewed = await askForToken({ uid, refreshToken: data.refreshToken }, 'token/refresh')
  expect(await userOf(renewed.data.accessToken)).toBe(MAIN_USER.userId)

  // The first refresh token is now 7800 seconds old and was made for 7200.
  clock.now += 7200_000
  const late = await askForToken({ uid, refreshToken: data.refreshToken }, 'token/refresh')
  expect([late.status, late.data.id]).toEqual([401, 'expiredToken'])
})

test('nobody gets a token for an account without proof that the account is theirs', async () => {
  const { askForToken, clock, proofOf } = await league
  const proof = await proofOf(MAIN_USER.email)
  const { data: own } = await askForToken(proof)
  const { data: device } = await askForToken({})
  const renew = (body: object) => askForToken(body, 'token/refresh')
  // The order here must match the expected list below. The device's token names no user, so
  // sending a `uid` with it is refused, and the access token fails because it has another purpose
  // than refreshing.
  const refusals = [
    await askForToken({ ...proof, clientKey: 'guess' }),
    await askForToken({ ...proof, uidSignature: `${proof.uidSignature}x` }),
    await askForToken({ ...proof, uid: NEWCOMER.gigyaUID }),
    await renew({ uid: NEWCOMER.gigyaUID, refreshToken: own.refreshToken }),
    await renew({ uid: MAIN_USER.gigyaUID, refreshToken: device.refreshToken }),
    await renew({ refreshToken: own.accessToken }),
    await renew({ refreshToken: 'a.b.c' }),
  ]
  // The same proof got a token at the start of this test; an hour later it no longer counts.
  clock.now += 3600_000
  refusals.push(await askForToken(proof))
  expect(refusals.map(({ status, data }) => `${status} ${data.id}`)).toEqual([
    '401 unknownClient',
    '401 badSignature',
    '401 badSignature',
    '401 foreignToken',
    '401 foreignToken',
    '401 foreignToken',
    '401 foreignToken',
    '401 badSignature',
  ])
})

test('only an administrator can act for another user', async () => {
  const { signIn } = await league
  const [user, administrator] = [await signIn(MAIN_USER.email), await signIn(ADMINISTRATOR.email)]
  expect(await userOf(administrator, MAIN_USER.userId)).toBe(MAIN_USER.userId)
  expect(await userOf(administrator, '999999')).toBe('')
  expect(await userOf(user, ADMINISTRATOR.userId)).toBe('notAdministrator')
})

// Every plain object inherits `constructor`, so a simple lookup in the table of grants would find
// something under that name.
test.each(['password', 'constructor'])('the grant type "%s" gets no token', async (grant) => {
  const { ask } = await league
  // Domain 100 is the one that the route accepts. With another, the answer would be 401 before the
  // grant type is looked at.
  const headers = { 'content-type': 'application/x-www-form-urlencoded', 'x-domain-id': '100' }
  const body = `grant_type=${grant}`
  const { data, status } = await ask('POST', '/v1/reroute', { body, headers })
  expect([status, data.access_token]).toEqual([400, undefined])
})
