/** @jest-environment node */
import { once } from 'node:events'
import { request } from 'node:http'
import { Readable } from 'node:stream'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { MINUTE } from '@/util/durations'
import { MAIN_USER } from '../leagues/owners'
import { openTestServer } from '../testing/testServer'
import { rememberChanges } from './changeMemory'
import { createHttpServer } from './httpServer'

/**
 * All requests share one id, so only the user, the address or the body can tell them apart. The
 * user's name stands in for a token.
 */
const headersOf = (user: string) => ({ authorization: user, 'idempotency-key': 'one' })

const NOTE = { note: 'Good luck!' }

/**
 * `setImmediate` lets the server handle its sockets between two looks. There is no limit here: a
 * condition that never comes true lasts until the test times out.
 */
const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise(setImmediate)
}

/** Opens a server with one change, which waits for `work`. The answer is how often it has acted. */
const open = async () => {
  const server = await createHttpServer('silent')
  const change = { asked: 0, status: 200, times: 0, work: Promise.resolve() }
  // Added before the memory's own hooks, and counts each request that arrives, even one that is
  // answered from memory. `times` counts only those that reach the handler.
  server.addHook('onRequest', async () => {
    change.asked += 1
  })
  rememberChanges(server, ({ headers }) => ({
    isSignedIn: () => true,
    uid: headers.authorization,
  }))
  server.post('/change', async (_request, reply) => {
    change.times += 1
    await change.work
    return reply.status(change.status).send({ times: change.times })
  })
  // `inject` needs no port, but a connection that breaks off midway needs a real one.
  const address = await server.listen({ host: '127.0.0.1', port: 0 })

  const ask = async (user = 'Robin', payload = NOTE) => {
    const headers = headersOf(user)
    return (await server.inject({ headers, method: 'POST', payload, url: '/change' })).json()
  }
  /** Sends a request, or only its first half. */
  const begin = async (isWhole: boolean) => {
    const body = JSON.stringify(NOTE)
    // The length is that of the whole note even if only five characters follow, so the server
    // keeps waiting for the rest. Characters and bytes are the same here, since the note is plain
    // ASCII.
    const headers = {
      ...headersOf('Robin'),
      'content-length': body.length,
      'content-type': 'application/json',
    }
    const sent = request(`${address}/change`, { headers, method: 'POST' })
    // Destroying the request later can raise an error, which would fail the test if nobody
    // listened.
    sent.on('error', () => undefined).write(isWhole ? body : body.slice(0, 5))
    const [received] = await once(server.server, 'request')
    // `complete` turns true once the whole body has been read, so a whole request has surely
    // arrived before the connection is closed.
    await until(() => received.complete === isWhole)
    return { received, sent }
  }
  /** Sends a request and closes the connection before the answer. */
  const giveUp = async (isWhole: boolean) => {
    const { received, sent } = await begin(isWhole)
    sent.destroy()
    await until(() => received.destroyed)
  }
  return { ask, begin, change, giveUp, server }
}

afterEach(() => {
  jest.useRealTimers()
})

test('a repeat waits for the first request, and gets its answer', async () => {
  const { ask, change, giveUp, server } = await open()
  let finish: () => void = () => undefined
  // Holds the first change in its handler until `finish` is called, so the repeats come while it
  // is still under way.
  change.work = new Promise((resolve) => {
    finish = resolve
  })
  await giveUp(true)
  const answers = Promise.all([ask(), ask()])
  // The three are the abandoned request and its two repeats. One more turn lets the repeats get
  // from the first hook to their wait; if the work ended sooner, they might just find a finished
  // answer.
  await until(() => change.asked === 3)
  await new Promise(setImmediate)
  finish()
  expect(await answers).toEqual([{ times: 1 }, { times: 1 }])
  expect(await ask()).toEqual({ times: 1 })
  await server.close()
})

test.each<[string, (first: Awaited<ReturnType<typeof open>>) => Promise<unknown>]>([
  ['another user sent the same id', ({ ask }) => ask('Kit')],
  ['another request had the same id', ({ ask }) => ask('Robin', { note: 'Well played!' })],
  [
    'the first request failed because of the server',
    async ({ ask, change }) => {
      // A status from 500 up isn't final: its answer is dropped, and the next try reaches the
      // handler.
      change.status = 500
      await ask()
      change.status = 200
    },
  ],
  ['the first request broke off', ({ giveUp }) => giveUp(false)],
  ['the first request gets no further', ({ begin }) => begin(false)],
  [
    'twenty minutes have passed',
    async ({ ask }) => {
      // Faked before the request, so that the memory's timer is a fake one and can be advanced.
      // The server needs the three others to get on with its work. Twenty minutes are exactly
      // twice `REMEMBERED_FOR`, the life of a change.
      jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
      await ask()
      jest.advanceTimersByTime(20 * MINUTE)
    },
  ],
])('the server acts if %s', async (_name, begin) => {
  const world = await open()
  await begin(world)
  // Read after the first step, since the cases differ: the handler has run once after a full
  // request, but not at all after half of one.
  const { times } = world.change
  expect(await world.ask()).toEqual({ times: times + 1 })
  // The half-sent request still holds its connection, for which closing the server could wait.
  world.server.server.closeAllConnections()
  await world.server.close()
})

test('files aren’t remembered if they are streams, nor beyond the limit', async () => {
  const server = await createHttpServer('silent')
  rememberChanges(server, () => ({ isSignedIn: () => true, uid: 'Robin' }))
  let asked = 0
  server.get('/stream', async (_request, reply) => reply.send(Readable.from(['a film'])))
  server.get('/picture', async (_request, reply) => {
    asked += 1
    return reply.send(Buffer.alloc(60_000_000))
  })
  const ask = (url: string, id: string) =>
    server.inject({ headers: { 'idempotency-key': id }, method: 'GET', url })
  for (const id of ['one', 'one']) expect((await ask('/stream', id)).payload).toBe('a film')
  // Two pictures of 60 MB exceed the limit of 100 MB, so the second pushes out the first. "one"
  // and "two" are made, "two" is repeated from memory, and "one" is made again: three in all.
  for (const id of ['one', 'two', 'two', 'one']) await ask('/picture', id)
  expect(asked).toBe(3)
  await server.close()
})

describe('in the league', () => {
  const league = openTestServer()
  afterAll(async () => (await league).server.close())

  /** Sends a change with an id. The answer to a sign-in has a new session each time. */
  const signIn = async (authorization = '') => {
    const { ask } = await league
    const body = {
      apiKey: LOCAL_LEAGUE.accountApiKey,
      loginID: MAIN_USER.email,
      password: 'touchdown',
    }
    const headers = { authorization, 'idempotency-key': 'one' }
    return (await ask('POST', '/accounts/login', { body, headers })).data.sessionInfo.token
  }

  test('nobody reads a user’s answers by the user’s id', async () => {
    const { signIn: tokenFor } = await league
    // Each call of `tokenFor` gives another token, yet both belong to one account, by which the
    // change is named. The bare ids below are no tokens, and must not lead to that name.
    const own = await signIn(`Bearer ${await tokenFor(MAIN_USER.email)}`)
    expect(await signIn(`Bearer ${await tokenFor(MAIN_USER.email)}`)).toBe(own)
    for (const id of [MAIN_USER.userId, MAIN_USER.gigyaUID]) expect(await signIn(id)).not.toBe(own)
  })

  test('thousands of other changes don’t make the league forget one', async () => {
    const { ask } = await league
    const first = await signIn()
    // Each has an id of its own and so takes up room of its own: at least 1000 bytes, or 3 MB for
    // all, against a limit of 100 MB.
    for (let index = 0; index < 3000; index += 1) {
      await ask('POST', '/accounts/logout', { headers: { 'idempotency-key': `${index}` } })
    }
    expect(await signIn()).toBe(first)
  })

  test('a sign-out with the id of an earlier one ends the new sign-in, too', async () => {
    const { ask, askAccounts, login } = await league
    const body = { apiKey: LOCAL_LEAGUE.accountApiKey }
    const headers = { 'idempotency-key': 'out' }
    // The first sign-out is remembered under the token it ended, no longer under the account. The
    // second one, sent with a new token, therefore finds no answer and takes effect.
    for (const _ of ['once', 'again']) {
      const { token } = (await login(MAIN_USER.email)).data.sessionInfo
      await ask('POST', '/accounts/logout', { body, headers, token })
      expect((await askAccounts('getAccount', {}, token)).status).toBe(403)
    }
  })

  test('an answer ends with the sign-in of its user', async () => {
    const { askAccounts, login } = await league
    const { token } = (await login(MAIN_USER.email)).data.sessionInfo
    const own = await signIn(`Bearer ${token}`)
    expect(await signIn(`Bearer ${token}`)).toBe(own)
    // Header, id and body stay the same. Only the sign-in ends, so the next request is named by
    // its token instead of the account.
    await askAccounts('logout', {}, token)
    expect(await signIn(`Bearer ${token}`)).not.toBe(own)
  })
})
