/** @jest-environment node */
import { HOUR } from '@/util/durations'
import { MAIN_USER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

/**
 * All tests share this server with its accounts and clock, so changes last from one test to the
 * next. The tests that replace a password therefore use accounts other than the main user's.
 */
const league = openTestServer({ sessionSeconds: 3600 })

test('signing out ends only the current session; others last until they expire', async () => {
  const { askAccounts, clock, login } = await league
  const signedIn = await login(MAIN_USER.email)
  expect(signedIn.data).toMatchObject({
    UID: MAIN_USER.gigyaUID,
    profile: { firstName: 'Robin', email: MAIN_USER.email },
  })
  const { token } = signedIn.data.sessionInfo
  const verify = (session: string) =>
    askAccounts('verifyLogin', { UID: MAIN_USER.gigyaUID }, session)
  expect((await verify(token)).status).toBe(200)

  // A second session of the same user, begun before the first one ends.
  const other = (await login(MAIN_USER.email)).data.sessionInfo.token
  await askAccounts('logout', {}, token)
  expect((await verify(token)).data.errorCode).toBe(403005)
  expect((await verify(other)).status).toBe(200)
  // Moves the clock on by 3600 seconds, the whole `sessionSeconds` set above.
  clock.now += 3600_000
  expect((await verify(other)).data.errorCode).toBe(403005)
})

// The first two rows expect the same code, so a refused login doesn't reveal whether the address
// is known. The third replaces the key that `askAccounts` otherwise sends.
test.each<[string, string, object, number]>([
  ['a wrong password', 'login', { loginID: MAIN_USER.email, password: 'guess' }, 403042],
  ['an unknown e-mail', 'login', { loginID: 'no@one.test', password: 'touchdown' }, 403042],
  ['a request with another app’s key', 'login', { apiKey: 'mine' }, 400093],
  ['an account read without a session', 'getAccount', {}, 403005],
  ['an account page opened without a signature', 'openSession', { uid: '1' }, 403005],
  ['an account without a name', 'register', { email: 'a@b.test', password: '12345678' }, 400009],
])('%s is refused with the right error code', async (_name, operation, body, code) => {
  const { askAccounts } = await league
  const { data, status } = await askAccounts(operation, body)
  expect(data.errorCode).toBe(code)
  expect(data.errorDetails).toBeTruthy()
  expect(status).toBeGreaterThanOrEqual(400)
})

test('a new password replaces the old one', async () => {
  const { askAccounts, login } = await league
  const email = 'office@league.test'
  const { token } = (await login(email)).data.sessionInfo
  // By default the new password is a valid one, so a call with a wrong first argument can fail
  // only because of that.
  const change = (password: string, newPassword = 'kickoff-time') =>
    askAccounts('setAccount', { password, newPassword }, token)
  expect((await change('guess')).data.errorCode).toBe(403042)
  // The old password is right here, so the refusal is about the new one, with a different code.
  expect((await change('touchdown', 'short')).data.errorCode).toBe(400006)
  // The passwords are fine, but `data` isn't a record. The next change still succeeds with the old
  // password, which shows that this request changed nothing.
  const unreadable = { data: 'x', newPassword: 'kickoff-time', password: 'touchdown' }
  expect((await askAccounts('setAccount', unreadable, token)).status).toBe(400)
  expect((await change('touchdown')).status).toBe(200)

  expect((await login(email)).status).toBe(403)
  expect((await login(email, 'kickoff-time')).status).toBe(200)
})

// Follows a reset from the letter to the new password, with one session of the account site and
// one game token opened beforehand to see that both end.
test('a forgotten password is replaced by a link from a letter, once and within an hour', async () => {
  const { ask, askAccounts, clock, login, server, signIn } = await league
  const email = 'champion@league.test'
  const { token: session } = (await login(email)).data.sessionInfo
  const token = await signIn(email)
  const mail = async (path = '') => (await server.inject(`/league-site/mail${path}`)).body
  const forget = async (loginID: string) => {
    const { data, status } = await askAccounts('forgotPassword', { loginID })
    expect([status, data]).toEqual([200, {}])
  }
  const reset = async (token: string, newPassword: string) =>
    (await askAccounts('resetPassword', { newPassword, token })).data.errorCode
  // Takes the link from a letter, checks that its page opens, and returns what follows the `#`.
  // Browsers don't send that part to a server, so the page itself must pass the token on.
  const tokenIn = async (letter: string) => {
    const address = /href="([^"]*new-password[^"]*)"/.exec(await mail(`/${letter}`))?.[1] ?? ''
    expect((await ask('GET', address)).status).toBe(200)
    return address.split('#')[1] ?? ''
  }

  await forget('no@one.test')
  // `forget` has already checked that an unknown address gets the same reply as a known one; only
  // the missing letter tells them apart.
  expect(await mail()).not.toContain('Set a new password')
  await forget(email)
  await forget(email)
  // Two requests make two letters, and both links are open until one is used.
  const [first, second] = [await tokenIn('password-1'), await tokenIn('password-2')]
  expect(await reset('', 'hail-mary')).toBe(403025)
  // A refused password doesn't use up the link, as the next line succeeds with the same one.
  expect(await reset(first, 'short')).toBe(400006)
  expect(await reset(first, 'hail-mary')).toBeUndefined()
  expect((await login(email, 'hail-mary')).status).toBe(200)
  expect((await login(email)).status).toBe(403)
  expect((await askAccounts('getAccount', {}, session)).data.errorCode).toBe(403005)
  expect((await ask('GET', game('v2/user/leagues'), { token })).status).toBe(401)
  // Using the first link also ends the second.
  for (const link of [first, second]) expect(await reset(link, 'fumbled-it')).toBe(403025)
  const isUsed = async (token: string) => (await askAccounts('getPasswordLink', { token })).data
  expect(await isUsed(first)).toEqual({ isUsed: true })
  // The second link no longer works, but it wasn't the one used, so the page can tell the two
  // cases apart.
  expect(await isUsed(second)).toEqual({ isUsed: false })

  await forget(email)
  const late = await tokenIn('password-3')
  // The letter is exactly one hour old now, which is already too late.
  clock.now += HOUR
  expect(await reset(late, 'fumbled-it')).toBe(403025)
})

// The first test expects the name "Robin", so this one must run after it.
test('a name changed in the account also changes in the leagues', async () => {
  const { ask, askAccounts, login, signIn } = await league
  const { token } = (await login(MAIN_USER.email)).data.sessionInfo
  // Sends only the first name. The last name has to survive the merge for "Roberta Vale" to appear
  // below.
  const rename = (firstName: string) => askAccounts('setAccount', { profile: { firstName } }, token)
  expect((await rename('Roberta')).status).toBe(200)
  expect((await rename(' ')).status).toBe(400)
  const { data } = await ask('GET', game('v2/user/leagues'), {
    token: await signIn(MAIN_USER.email),
  })
  expect(JSON.stringify(data)).toContain('Roberta Vale')
  expect(JSON.stringify(data)).not.toContain('Robin Vale')
})

test('a new account can play at once, and doesn’t inherit the teams of a deleted one', async () => {
  const { ask, askAccounts, leagues: world, signIn } = await league
  // Looks at the server's own leagues, because a deleted user can no longer ask for them.
  const hasOwnLeague = () => world.all.some(({ name }) => name === 'Mine')
  const profile = { firstName: 'Ida', lastName: 'Fen', birthYear: 1990, birthMonth: 5, birthDay: 2 }
  // Takes one account from registration to deletion and returns the leagues it had before creating
  // its own. The second run would find "Mine" if anything passed from the first newcomer to the
  // next.
  const leaguesOfNewcomer = async (email: string) => {
    // `finalizeRegistration` makes the reply a session; without it, the service answers with the
    // `unfinished` error.
    const account = { email, password: 'touchdown', profile, finalizeRegistration: true }
    const { sessionInfo } = (await askAccounts('register', account)).data
    const token = await signIn(email)
    const { data } = await ask('GET', game('v2/user/leagues'), { token })
    const { leagues } = data.games[data.systemConfig.currentGameId]
    const created = await ask('GET', game('v2/registration/createleague', { leagueName: 'Mine' }), {
      token,
    })
    expect(created.status).toBe(200)
    expect(hasOwnLeague()).toBe(true)
    await askAccounts('deleteAccount', { password: 'touchdown' }, sessionInfo.token)
    expect(hasOwnLeague()).toBe(false)
    // The game token was issued before the deletion and must stop working with the account.
    expect((await ask('GET', game('v2/user/leagues'), { token })).status).toBe(401)
    return Object.keys(leagues)
  }
  expect(await leaguesOfNewcomer('first@league.test')).toEqual([])
  expect(await leaguesOfNewcomer('second@league.test')).toEqual([])
})
