/*
 * Drives `sendChange` on a fake clock with a fake `send`, and checks which ids go out, in which
 * order, and when the caller learns the outcome. What `sendChange` knows of servers and subjects
 * outlasts a test, so the tests use different addresses. Tests that expect ids or repeats call
 * `learnMemory` first, because a server that isn't known to remember changes gets each one once.
 */
import { pause } from '@/util/coordination'
import { MINUTE, SECOND } from '@/util/durations'
import type { HttpReply, HttpRequest } from './http'
import { learnMemory, sendChange } from './sendChange'

/**
 * Returns `memory` for any header name. Null counts as 0 seconds, so nothing is learned from such
 * a reply.
 */
const replyOf = (url: string, status: number, memory: string | null = null): HttpReply => ({
  headers: { get: () => memory },
  json: async () => ({}),
  status,
  text: async () => '{}',
  url,
})

const send = jest.fn<void, [url: string, request: HttpRequest]>()

const idsSent = () => send.mock.calls.map(([, { headers }]) => headers?.['Idempotency-Key'])

/** What becomes of a change: its answer's status, no answer, or one that takes over a minute. */
type Fate = number | 'lost' | 'late'

const fates: Readonly<Record<string, () => Promise<HttpReply>>> = {
  lost: async () => {
    throw new Error('Network request failed')
  },
  late: async () => {
    // Longer than the minute that `press` lets pass, so the next press comes while this one still
    // waits.
    await pause(1.5 * MINUTE)
    return replyOf('', 200)
  },
}

/** Sends a change, and gives the app a minute for all of its tries. */
const press = async (url: string, fate: Fate) => {
  // A number has no entry in `fates` and becomes the status of the reply.
  const answer = fates[fate] ?? (async () => replyOf(url, Number(fate)))
  const isMessage = /\/(post|reply)$/.test(url)
  sendChange(url, { isMessage, method: 'POST' }, (...sent) => {
    send(...sent)
    return answer()
  }).catch(() => undefined)
  await jest.advanceTimersByTimeAsync(MINUTE)
}

beforeEach(() => {
  jest.useFakeTimers()
  send.mockReset()
})

test('a server that doesn’t say that it remembers changes gets each one once, without an id', async () => {
  await press('https://other.test/v2/league/postmessage', 'lost')
  expect(idsSent()).toEqual([undefined])
})

// The changes in the last column are pressed in order, then the first of them once more. An
// unanswered change keeps its id until another one of its subject is pressed, but a message keeps
// it even then. A 503 or 401 leaves the change unanswered, while a 400 settles it.
test.each<[string, 'its old id' | 'a new id', Readonly<Record<string, Fate>>]>([
  ['a failure', 'its old id', { add: 'lost' }],
  ['a fault of the server', 'its old id', { add: 503 }],
  ['a refused token', 'its old id', { add: 401 }],
  ['a press that still waits', 'its old id', { add: 'late' }],
  ['an answer', 'a new id', { add: 200 }],
  ['a refusal', 'a new id', { add: 400 }],
  ['a failure and another change', 'a new id', { add: 'lost', drop: 200 }],
  ['a press that still waits and another change', 'a new id', { add: 'late', drop: 'late' }],
  ['a lost post and a reply', 'its old id', { post: 'lost', reply: 200 }],
  ['a lost post and another change', 'its old id', { post: 'lost', edit: 200 }],
])('after %s, the same change is sent with %s', async (name, expected, before) => {
  const team = `https://league.test/${encodeURIComponent(name)}`
  learnMemory(replyOf(team, 200, '600'))
  for (const [change, fate] of Object.entries(before)) await press(`${team}/${change}`, fate)
  await press(`${team}/${Object.keys(before)[0]}`, 200)
  // The last press may still be queued behind late ones, and its id shows only once it is sent.
  await jest.advanceTimersByTimeAsync(2 * MINUTE)
  const [first, ...others] = idsSent()
  expect(first).toBeTruthy()
  expect(others.at(-1) === first ? 'its old id' : 'a new id').toBe(expected)
})

test('a change waits until an earlier one of the same subject has its answer or has failed', async () => {
  // A subject is the address up to its last slash, so these are two subjects although one address
  // begins with the other.
  const [team, league] = ['https://league.test/league/team', 'https://league.test/league']
  learnMemory(replyOf(team, 200, '600'))
  const lost = press(`${team}/add`, 'lost')
  const others = [press(`${team}/drop`, 200), press(`${league}/post`, 200)]
  await Promise.all([lost, ...others])
  const sent = send.mock.calls.map(([url]) => url.split('/').at(-1))
  // The tries of "add" start after 0, 1, 3 and 8 s, and "drop" waits for the last one. "post" has
  // another subject and goes out at once.
  expect(sent).toEqual(['add', 'post', 'add', 'add', 'add', 'drop'])
})

/** In ms. A try gives up after its own time limit. */
const answerAfter = async (delay: number, { timeout = Infinity }: HttpRequest) => {
  await pause(Math.min(delay, timeout))
  if (delay >= timeout) throw new Error('Network request failed')
}

// Delays are in seconds. In the second row, the first try exceeds its 10 s, the next one starts at
// 11 s and succeeds at 16 s, and the second change then takes 5 s more. If the server never
// answers, the first change gets 30 s, but the second only 10 s, as the server was lost while it
// waited.
test.each<
  [string, delays: readonly number[], statuses: readonly number[], outcomes: readonly unknown[]]
>([
  ['answers slowly every time', [12], [200], ['200 after 12 s', '200 after 24 s']],
  [
    'answers slowly, and first with a fault',
    [12, 5],
    [503, 200],
    ['200 after 16 s', '200 after 21 s'],
  ],
  ['never answers', [Infinity], [200], ['lost after 30 s', 'lost after 40 s']],
  ['can’t be reached', [], [200], ['lost after 8 s', 'lost after 8 s']],
  ['acts, but its gateway answers first', [0], [502, 200], ['200 after 1 s', '200 after 1 s']],
  ['is down for maintenance', [0], [503], ['503 after 8 s', '503 after 8 s']],
  ['has a fault', [0], [500], ['500 after 0 s', '500 after 0 s']],
])('if the server %s, two changes end soon, and with what is true', async (name, ...network) => {
  const [delays, statuses, expected] = network
  const team = `https://league.test/${encodeURIComponent(name)}`
  learnMemory(replyOf(team, 200, '600'))
  // Both changes are timed from here, so the second one's time includes its wait for the first.
  const begin = Date.now()
  let tries = 0
  const change = async (url: string) => {
    const outcome = await sendChange(url, { method: 'POST' }, async (_url, request) => {
      tries += 1
      // The first try of all takes the first value, and later ones, also those of the second
      // change, take the last. An empty list gives undefined: no connection.
      const ofTry = (values: readonly number[]) => (tries === 1 ? values[0] : values.at(-1))
      const [delay, status = 0] = [ofTry(delays), ofTry(statuses)]
      if (delay === undefined) throw new Error('Network request failed')
      await answerAfter(delay * SECOND, request)
      return replyOf(url, status)
    }).then(
      (reply) => reply.status,
      () => 'lost',
    )
    return `${outcome} after ${Math.round((Date.now() - begin) / SECOND)} s`
  }
  const outcomes = Promise.all([change(`${team}/add`), pause(1).then(() => change(`${team}/drop`))])
  // The clock moves before the outcomes are awaited, since they would never arrive while it stands
  // still.
  await jest.advanceTimersByTimeAsync(2 * MINUTE)
  expect(await outcomes).toEqual(expected)
})
