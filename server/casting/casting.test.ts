/** @jest-environment node */
import type { WebSocket } from 'ws'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { CASTING_LINE, type CastFrame, SESSION_OVER } from '@/platform/services/casting/messages'
import { recordsOf } from '@/util/shapeRecord'
import { MAIN_USER, NEWCOMER } from '../leagues/owners'
import { openTestServer } from '../testing/testServer'

/**
 * Also the base of the headers in the last test, which adds nothing but an origin.
 */
const HERE = { host: '127.0.0.1' }
/**
 * One server serves all tests of the file, and each use awaits this promise. A television that
 * stays on would still be listed in the next test, so the tests that open one finish by switching
 * it off.
 */
const opened = openTestServer()
/**
 * Each socket from `call` lands here, so that `afterAll` can cut it before closing the server,
 * even if a test failed halfway.
 */
const lines: WebSocket[] = []
afterAll(async () => {
  for (const line of lines) line.terminate()
  await (await opened).server.close()
})

/** Opens a connection to the casting server and collects its messages. */
const call = async (greeting: CastFrame) => {
  const socket = await (await opened).server.injectWS(CASTING_LINE, { headers: HERE })
  lines.push(socket)
  const heard: Record<string, unknown>[] = []
  socket.on('message', (text) => heard.push(JSON.parse(String(text))))
  const send = (frame: CastFrame) => socket.send(JSON.stringify(frame))
  // Waits for a frame with this `op`, yielding to the event loop so that the socket can deliver.
  // It then empties the whole queue and returns the latest match: with "devices" and "answer"
  // queued, `next('answer')` also discards "devices". Wait for frames in the order in which they
  // are needed. There is no time limit here, so a frame that never comes ends in Jest's timeout.
  const next = async (op: string) => {
    while (!heard.some((frame) => frame.op === op)) await new Promise(setImmediate)
    return heard.splice(0).findLast((frame) => frame.op === op)
  }
  send(greeting)
  return { next, send, socket }
}

/**
 * Signs in, announces itself as a sender and takes the id of the first listed device. A television
 * must therefore be on before this is called. `client` tells apart several devices of one user.
 */
const callAs = async (email: string, client = email) => {
  const token = await (await opened).signIn(email)
  const sender = await call({ app: LOCAL_LEAGUE.castingApp, client, op: 'sender', token })
  const [device] = recordsOf((await sender.next('devices'))?.devices)
  return { ...sender, device: String(device?.[1].id) }
}

test('a television plays for one user at a time, until it is switched off', async () => {
  const television = await call({ op: 'television' })
  await television.next('on')
  const robin = await callAs(MAIN_USER.email)
  robin.send({ call: 1, device: robin.device, op: 'connect', session: 'phone' })
  expect(await robin.next('answer')).toEqual({ call: 1, op: 'answer' })
  robin.send({ data: 5000, name: 'seek', op: 'command' })
  expect(await television.next('command')).toMatchObject({ data: 5000, name: 'seek' })

  const newcomer = await callAs(NEWCOMER.email)
  newcomer.send({ data: null, name: 'pause', op: 'command' })
  // Robin's session is still open, so this request must fail and leave Robin's reports coming.
  newcomer.send({ call: 1, device: newcomer.device, op: 'connect', session: 'newcomer' })
  expect(await newcomer.next('answer')).toMatchObject({
    failure: 'Someone else is using Living room TV.',
  })
  television.send({ data: { playerState: 'Playing' }, name: 'VZB_MEDIA_STATUS', op: 'report' })
  expect(await robin.next('report')).toMatchObject({ data: { playerState: 'Playing' } })

  television.send({ op: 'off' })
  expect(await robin.next('ended')).toMatchObject({ message: 'Living room TV was turned off.' })
  // `callAs` has already consumed the first list, so this one was pushed by the server when the
  // television went off.
  expect(await newcomer.next('devices')).toMatchObject({ devices: [] })
})

test('a device that returns gets its own session, but not that of another device', async () => {
  const television = await call({ op: 'television' })
  await television.next('on')
  // Each call is a new connection of the same user. `connect` resolves with the failure text, or
  // with undefined on success, and by default claims to return to an existing session.
  const open = async (client: string) => {
    const { device, next, send, socket } = await callAs(MAIN_USER.email, client)
    const connect = async (session: string, isReturn = true) => {
      send({ call: 1, device, isReturn, op: 'connect', session })
      return (await next('answer'))?.failure
    }
    return { connect, next, socket }
  }
  const phone = await open('phone')
  expect(await phone.connect('phone', false)).toBeUndefined()
  // The server hasn't noticed yet that the last connection is lost.
  const phoneAgain = await open('phone')
  // Same client and same session as the first connection, which is still open: the new connection
  // takes over.
  expect(await phoneAgain.connect('phone')).toBeUndefined()
  expect(await (await open('other tab')).connect('phone')).toMatch('from another device')

  const tablet = await open('tablet')
  expect(await tablet.connect('tablet', false)).toBeUndefined()
  // A new session of the same user replaces the phone's, which can't be resumed after that.
  expect(await phoneAgain.next('ended')).toBeDefined()
  expect(await phoneAgain.connect('phone')).toBe(SESSION_OVER)
  // The tablet's film also plays on while its connection is lost.
  tablet.socket.terminate()
  await television.next('alone')
  expect(await phoneAgain.connect('phone')).toBe(SESSION_OVER)
  expect(await (await open('tablet')).connect('tablet')).toBeUndefined()
  television.send({ op: 'off' })
})

test('a device can leave its session without a sign-in, but not the next user’s session', async () => {
  const television = await call({ op: 'television' })
  await television.next('on')
  const robin = await callAs(MAIN_USER.email)
  robin.send({ call: 1, device: robin.device, op: 'connect', session: 'first' })
  await television.next('connected')
  // Robin's session outlives the lost connection, which gives the newcomer something to replace.
  robin.socket.terminate()
  await television.next('alone')

  // The next user's session begins with an empty television, and a late "leave" doesn't end it.
  const newcomer = await callAs(NEWCOMER.email)
  newcomer.send({ call: 1, device: newcomer.device, op: 'connect', session: 'second' })
  // The television hears "left" for Robin's session when the newcomer takes over. Consuming it
  // here also keeps it from being mistaken for the one awaited at the end.
  await television.next('left')
  await newcomer.next('answer')
  // This connection sends no token: the session's id is enough. The reply names the session even
  // though it is already over.
  const late = await call({ op: 'leave', session: 'first' })
  expect(await late.next('left')).toHaveProperty('session', 'first')
  // The command only reaches the television if the second session survived the late "leave".
  newcomer.send({ data: 5000, name: 'seek', op: 'command' })
  expect(await television.next('command')).toMatchObject({ data: 5000 })

  await call({ op: 'leave', session: 'second' })
  expect(await television.next('left')).toBeDefined()
  television.send({ op: 'off' })
})

test.each([
  ['an app that the server doesn’t know', 'vzb0000000000', 'newcomer'],
  ['a device without a user', LOCAL_LEAGUE.castingApp, 'device'],
  ['a user with a forged token', LOCAL_LEAGUE.castingApp, 'forged'],
])('%s can’t cast to a television', async (_name, app, who) => {
  const { askForToken, signIn } = await opened
  // Functions, so that a row requests just the token that it needs.
  const tokens: Readonly<Record<string, () => Promise<string>>> = {
    device: async () => (await askForToken({})).data.accessToken,
    // One extra character spoils an otherwise valid token.
    forged: async () => `${await signIn(NEWCOMER.email)}x`,
    newcomer: () => signIn(NEWCOMER.email),
  }
  const token = (await tokens[who]?.()) ?? ''
  const stranger = await call({ app, client: 'stranger', op: 'sender', token })
  expect(await stranger.next('refused')).toBeDefined()
})

test('a page of another site can’t connect to the casting server', async () => {
  const { server } = await opened
  // Only the origin differs from the headers in `call`, so the 403 is due to it. The handshake
  // itself fails, before any frame is sent.
  const headers = { ...HERE, origin: 'https://elsewhere.test' }
  await expect(server.injectWS(CASTING_LINE, { headers })).rejects.toThrow('403')
})
