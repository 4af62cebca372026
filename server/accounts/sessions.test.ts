/** @jest-environment node */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import type { WebSocket } from 'ws'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { CASTING_LINE } from '@/platform/services/casting/messages'
import { COLLECTOR, DRAFTER, FOUNDER, TRADER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'
import { createEndings } from './endings'

const PASSWORD = 'touchdown'

/**
 * Shared by all tests that don't start a server of their own. New passwords last for the rest of
 * the run, so each of those tests signs in as a different user.
 */
const opened = openTestServer()
const lines: WebSocket[] = []
afterAll(async () => {
  // Connections are cut first, so that one left open by a failed test can't hold up the server's
  // close.
  for (const line of lines) line.terminate()
  await (await opened).server.close()
})

/** Signs in on a device, and tells by the answers' status what its tokens and signatures still open. */
const openDevice = async (email: string, password = PASSWORD) => {
  const { ask, askAccounts, askForToken, login } = await opened
  const { data } = await login(email, password)
  const { UID: uid, UIDSignature: uidSignature, signatureTimestamp } = data
  const session: string = data.sessionInfo.token
  const signature = { signatureTimestamp, uid, uidSignature }
  const { accessToken: token, refreshToken } = (await askForToken(signature)).data
  // A second session, opened with the signature as the account page does it. It can be signed out
  // without ending the device's own session.
  const page = (await askAccounts('openSession', signature)).data.sessionInfo.token
  const platform = new URLSearchParams({
    gigya_signature: uidSignature,
    gigya_signature_timestamp: signatureTimestamp,
    gigya_UID: uid,
    grant_type: 'gigya_signature',
  })
  // Each entry sends a new request whenever it is called, so the same device can be tried before
  // and after a change. The entries cover both sessions, the access token, the refresh token and
  // the signature.
  const uses: Readonly<Record<string, () => Promise<{ readonly status: number }>>> = {
    account: () => askAccounts('getAccount', {}, session),
    accountPage: () => askAccounts('getAccount', {}, page),
    game: () => ask('GET', game('v2/user/leagues'), { token }),
    gateway: () => ask('GET', '/play/v1/meta/unknown', { token }),
    newPage: () => askAccounts('openSession', signature),
    newPlatformToken: () =>
      ask('POST', '/v1/reroute', {
        body: `${platform}`,
        headers: { 'content-type': 'application/x-www-form-urlencoded', 'x-domain-id': '100' },
      }),
    newToken: () => askForToken(signature),
    renewal: () => askForToken({ refreshToken }, 'token/refresh'),
  }
  const works = async () => {
    const answers = Object.entries(uses).map(async ([name, use]) => {
      const { status } = await use()
      // Only 401 and 403 count as a refusal. Any other status, even a 404 for an unknown path,
      // means that the credentials were let through.
      return status === 401 || status === 403 ? [] : [name]
    })
    // `Promise.all` keeps the order of `uses`, whichever answer comes first, so the names can be
    // compared with `all` directly.
    return (await Promise.all(answers)).flat()
  }
  return { all: Object.keys(uses), page, session, signature, token, works }
}

/**
 * `password` is the current one. It must be given once a test has already changed the user's
 * password, as the default is then out of date.
 */
const setPassword = async (session: string, newPassword: string, password = PASSWORD) => {
  const { status } = await (await opened).askAccounts(
    'setAccount',
    { newPassword, password },
    session,
  )
  expect(status).toBe(200)
}

test('a new password signs out all other devices, at once and everywhere', async () => {
  const { askAccounts } = await opened
  const [own, other] = [await openDevice(TRADER.email), await openDevice(TRADER.email)]
  expect(await other.works()).toEqual(other.all)
  // The user sets it on a page that the app has opened.
  await setPassword(own.page, 'kickoff-time')
  expect(await other.works()).toEqual([])
  // Signatures end on the user's own device, too, but it gets new ones.
  expect(await own.works()).toEqual(['account', 'accountPage', 'game', 'gateway', 'renewal'])
  // The device's surviving session is enough to fetch a new signature.
  const { UIDSignature: uidSignature, signatureTimestamp } = (
    await askAccounts('getAccount', {}, own.session)
  ).data
  const fresh = { ...own.signature, signatureTimestamp, uidSignature }
  expect((await askAccounts('openSession', fresh)).status).toBe(200)

  // Now another device makes the change. This shows that outliving one new password doesn't
  // protect a device from the next.
  const third = await openDevice(TRADER.email, 'kickoff-time')
  await setPassword(third.session, 'fourth-and-goal', 'kickoff-time')
  expect(await own.works()).toEqual([])
})

test('a sign-out ends everything that the device had, but no other device', async () => {
  const { askAccounts } = await opened
  const [own, other] = [await openDevice(COLLECTOR.email), await openDevice(COLLECTOR.email)]
  await askAccounts('logout', {}, own.page)
  // Signing out on the page ends just the page's session. Signing out with the device's own
  // session, below, ends the rest, including its tokens and signature.
  expect(await own.works()).toEqual(own.all.filter((name) => name !== 'accountPage'))
  await askAccounts('logout', {}, own.session)
  expect(await own.works()).toEqual([])
  expect(await other.works()).toEqual(other.all)
})

test('an unfinished registration can’t be finished once more after a sign-out', async () => {
  const { askAccounts } = await opened
  const profile = { birthDay: 2, birthMonth: 5, birthYear: 1990, firstName: 'Ida', lastName: 'Fen' }
  // Without `finalizeRegistration`, the service answers with a `regToken` that a second request
  // has to finish.
  const account = { email: 'ida@league.test', password: PASSWORD, profile }
  const { regToken } = (await askAccounts('register', account)).data
  const finish = () => askAccounts('finalizeRegistration', { regToken })
  await askAccounts('logout', {}, (await finish()).data.sessionInfo.token)
  // The same `regToken` again must not open a new session after the sign-out.
  expect((await finish()).status).toBe(403)
})

test('users who don’t know that their password has changed are told', async () => {
  const { askAccounts } = await opened
  const { page, signature } = await openDevice(FOUNDER.email)
  await setPassword(page, 'kickoff-time')
  // The same change sent twice, as by a user who never got the first answer. The old password is
  // now wrong, so the refusal has to explain why.
  const again = { newPassword: 'kickoff-time', password: PASSWORD }
  expect((await askAccounts('setAccount', again, page)).data.errorDetails).toBe(
    'Your password has already changed. Enter your new one here.',
  )
  // The signature is from before the change. The account page relies on `hasNewPassword` to report
  // the change as done instead of showing an error.
  expect((await askAccounts('openSession', signature)).data).toMatchObject({
    errorDetails: 'Your password has changed. Sign in with your new one.',
    hasNewPassword: true,
  })
})

describe('a league that keeps which sessions have ended', () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'league-'))
  afterAll(() => rmSync(folder, { recursive: true }))

  // Every start gets the same `signingKey`, so that a restarted server can still recognise what
  // the previous one signed. Otherwise, refusals after the restart would say nothing about the
  // kept endings.
  const start = (file: string, onFailure = jest.fn()) =>
    openTestServer({ signingKey: 'kept' }, undefined, createEndings({ file, onFailure }))

  test('still knows them after a restart, and who is signed in', async () => {
    // The folder "new" doesn't exist yet. Reading a missing file gives no endings, and the first
    // ending creates the folder.
    const file = path.join(folder, 'new', 'endings')
    const first = await start(file)
    const signIn = async () => (await first.login(TRADER.email)).data
    const own = await signIn()
    // Three sessions of one user: one that changes the password, one that this change ends, and
    // one that signs out before it.
    const devices = { newPassword: own, oldPassword: await signIn(), signedOut: await signIn() }
    await first.askAccounts('logout', {}, devices.signedOut.sessionInfo.token)
    const passwords = { newPassword: 'kickoff-time', password: PASSWORD }
    await first.askAccounts('setAccount', passwords, own.sessionInfo.token)
    await first.server.close()

    // Reads the file of the first server, which has to be written by now. Everything else starts
    // afresh.
    const second = await start(file)
    const told = Object.entries(devices).map(async ([name, { sessionInfo }]) => {
      const { data } = await second.askAccounts('getAccount', {}, sessionInfo.token)
      return [name, data.errorDetails]
    })
    // The new password is lost, like all other changes, so nobody is told to sign in with it.
    expect(Object.fromEntries(await Promise.all(told))).toEqual({
      newPassword: undefined,
      oldPassword: 'Sign in again.',
      signedOut: 'Sign in again.',
    })
    const { UID: uid, UIDSignature: uidSignature, signatureTimestamp } = own
    const signature = { signatureTimestamp, uid, uidSignature }
    // The session that set the password outlives the restart, but its signature from before the
    // change stays refused.
    expect((await second.askAccounts('openSession', signature)).status).toBe(403)
    expect((await second.login(TRADER.email)).status).toBe(200)
    await second.server.close()
  })

  test('ends sessions even if it can’t write that down, which it reports once', async () => {
    // A plain file stands where the folder should be, so creating the folder fails at each ending.
    // Starting still works, because no file is found at that path.
    const blocked = path.join(folder, 'file')
    writeFileSync(blocked, '')
    const onFailure = jest.fn()
    const { askAccounts, login, server } = await start(path.join(blocked, 'endings'), onFailure)
    // Two sign-outs mean two failed writes, which is what makes the single report below
    // meaningful.
    for (const _device of ['phone', 'tablet']) {
      const { token } = (await login(TRADER.email)).data.sessionInfo
      expect((await askAccounts('logout', {}, token)).status).toBe(200)
      // Endings are noted in memory before they are written, so the session is refused in spite of
      // the failed write.
      expect((await askAccounts('getAccount', {}, token)).status).toBe(403)
    }
    expect(onFailure).toHaveBeenCalledTimes(1)
    await server.close()
  })
})

test('open connections to a draft and to a television end with the sign-in', async () => {
  const { ask, askAccounts, leagues, server } = await opened
  const call = async (path: string, greeting: object) => {
    const socket = await server.injectWS(path, { headers: { host: '127.0.0.1' } })
    lines.push(socket)
    const heard: string[] = []
    socket.on('message', (text) => heard.push(JSON.parse(String(text)).op))
    // Listens from the start, so a close that happens before anyone awaits it isn't missed.
    const closed = new Promise((resolve) => socket.on('close', resolve))
    const send = (frame: object) => socket.send(JSON.stringify(frame))
    const until = async (op: string) => {
      // Gives the event loop a turn between looks. `heard` is never emptied, so this returns at
      // once for an `op` that has already come.
      while (!heard.includes(op)) await new Promise(setImmediate)
    }
    send(greeting)
    return { closed, send, until }
  }
  const league = leagues.all.find(({ name }) => name === 'Snake River League')
  const leagueId = league?.id ?? ''
  // The draft's own token is fetched with the device's access token, which ties the connection to
  // that device's sign-in.
  const enterDraft = async (token: string) => {
    const { data } = await ask('GET', game('v2/league/draftinfo', { leagueId }), { token })
    const { draftInfo } = data.games[data.systemConfig.currentGameId].leagues[leagueId]
    const login = { authentication_token: draftInfo.draftAuthToken, league_id: leagueId }
    const line = await call('/', { ...login, op: 'login', user_id: DRAFTER.userId })
    await line.until('historyover')
    return line
  }
  const [own, other] = [await openDevice(DRAFTER.email), await openDevice(DRAFTER.email)]
  const [ownDraft, draft] = [await enterDraft(own.token), await enterDraft(other.token)]
  const television = await call(CASTING_LINE, { op: 'television' })
  await television.until('on')
  // The app joins with the token of the other device, so this connection has to end when `own`
  // sets a new password. The television greets without a token.
  const app = await call(CASTING_LINE, {
    app: LOCAL_LEAGUE.castingApp,
    op: 'sender',
    token: other.token,
  })
  await app.until('devices')

  await setPassword(own.session, 'kickoff-time')
  // Both connections of the ended device try to go on. Neither may get anything done, and both
  // must close.
  draft.send({ message: 'Still here', op: 'chat' })
  app.send({ name: 'pause', op: 'command' })
  await app.until('refused')
  await Promise.all([draft.closed, app.closed])
  ownDraft.send({ message: 'Good luck!', op: 'chat' })
  await ownDraft.until('chat')
  // `toMatchObject` also compares the length of arrays, so this proves that "Still here" never
  // reached the room.
  expect(leagues.drafts.room(leagueId)?.seats.messages()).toMatchObject([{ message: 'Good luck!' }])
  await askAccounts('logout', {}, own.session)
  // After the sign-out, the connection that outlived the new password must close, too.
  ownDraft.send({ message: 'Me again', op: 'chat' })
  await ownDraft.closed
})
