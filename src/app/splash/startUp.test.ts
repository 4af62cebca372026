/*
 * Runs the whole start-up against a simulated backend and network state, and checks its outcome.
 * `backend` answers requests from a table of replies, in which a test can replace entries, and
 * `start` builds a new store for each run. Further tests cover a damaged user record and a server
 * that stays silent, the latter with simulated time.
 */
import { currentConnection } from '@/platform/network/connectivity'
import { httpRequest } from '@/platform/network/http'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import { pause } from '@/util/coordination'
import { registerEnvironment } from './registerEnvironment'
import { startUp } from './startUp'

jest.mock('@/platform/network/connectivity')

const send = jest.mocked(httpRequest)
const connection = jest.mocked(currentConnection)

/**
 * Only the middle part carries data: the claims as Base64, as in a JSON Web Token.
 */
const tokenOf = (claims: object) => ({
  accessToken: `a.${btoa(JSON.stringify(claims))}.b`,
  refreshToken: 'c',
  expiresIn: 3600,
})
/**
 * Serves three endpoints. `currentGameId` has to match a key of `games` for the current game to be
 * found.
 */
const game = { systemConfig: { currentGameId: '1' }, games: { 1: { gameId: '1', state: {} } } }

const REPLIES: Readonly<Record<string, unknown>> = {
  '/v1/config': {},
  '/identity/v3/token': tokenOf({ countryCode: 'US' }),
  '/v2/game/state': game,
  '/v2/game/notifications': game,
  '/v2/qor/schedule': game,
  '/football/v2/weeks': { byeTeams: [], season: 2026, seasonType: 'REG', week: 7 },
  '/football/v2/teams': { teams: [] },
}

/** `unusual` replaces some of the replies; null means no answer. */
const backend = (unusual: Readonly<Record<string, unknown>>) =>
  send.mockImplementation(async (url) => {
    // Entries of `unusual` come last in the spread, so they win over the usual replies.
    const replies = Object.entries({ ...REPLIES, ...unusual })
    // Matches by the beginning of the path, so an entry also covers longer paths below it. A path
    // without an entry fails like one set to null.
    const body = replies.find(([path]) => new URL(url).pathname.startsWith(path))?.[1]
    if (!body) throw new Error('Network request failed')
    const text = JSON.stringify(body)
    const headers = { get: () => null }
    return { status: 200, url, headers, json: async () => body, text: async () => text }
  })

const start = () => {
  const store = createVuzazadStore()
  // Comes before `startUp`, whose requests need the registered clients.
  store.dispatch(registerEnvironment())
  return store.dispatch(startUp())
}

const online = async () => ({ isConnected: true, type: 'wifi' })
const offline = async () => ({ isConnected: false, type: 'none' })
const unknown = async () => Promise.reject(new Error('No answer from the device'))

// The outcomes are compared in part, so each row names just the fields that matter to it. In the
// maintenance row the game state fails as well, which shows that maintenance takes precedence over
// a failed load.
test.each([
  ['every reply', {}, online, { kind: 'ready', opensTeam: false }],
  ['no configuration', { '/v1/config': null }, online, { kind: 'ready', opensTeam: false }],
  [
    'maintenance',
    { '/v1/config': { 'features.server.maintenance': 'true' }, '/v2/game/state': null },
    online,
    { kind: 'maintenance' },
  ],
  [
    'a load that fails',
    { '/v2/game/state': null },
    online,
    { kind: 'failed', isOffline: false, reason: 'Error: gameState: Network request failed' },
  ],
  [
    'a schedule that fails before the clubs arrive',
    { '/v2/qor/schedule': null },
    online,
    { kind: 'failed', reason: 'Error: qorState: QOR_GET_QOR_SCHEDULE_FAILURE' },
  ],
  ['no network', { '/v2/game/state': null }, offline, { kind: 'failed', isOffline: true }],
  [
    'a device that doesn’t report its network',
    { '/v2/game/state': null },
    unknown,
    { kind: 'failed', isOffline: false },
  ],
])('the outcome of start-up with %s', async (_name, unusual, network, outcome) => {
  backend(unusual)
  connection.mockImplementation(network)
  expect(await start()).toMatchObject(outcome)
})

test('a user whose stored record is damaged is signed out', async () => {
  backend({ '/identity/v3/token': tokenOf({ uid: 'robin' }) })
  connection.mockImplementation(online)
  const store = createVuzazadStore()
  // The record claims a signed-in user but has no user data.
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: null } }
  store.dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  store.dispatch(registerEnvironment())
  await store.dispatch(startUp())
  expect(store.getState().userState).not.toHaveProperty('vuzazad')
})

// Each unanswered request fails after 30 seconds, and the outcome is due by 50. One such wait fits
// into that time, but two in a row would take 60 seconds and fail the test.
test.each([
  ['at all', []],
  ['after sending the configuration', ['/v1/config']],
])('start-up fails within a minute if the server doesn’t answer %s', async (_name, told) => {
  jest.useFakeTimers()
  backend({})
  connection.mockImplementation(online)
  // Keeps the answering implementation before the next statement replaces it.
  const answer = send.getMockImplementation()
  send.mockImplementation(async (url, request) => {
    if (answer && told.some((path) => url.includes(path))) return answer(url, request)
    await pause(30_000)
    throw new Error('Network request failed')
  })
  const outcome = jest.fn()
  start().then(outcome)
  // The asynchronous variant also lets promises settle between the timers, which the chain of
  // requests needs.
  await jest.advanceTimersByTimeAsync(50_000)
  expect(outcome).toHaveBeenCalledWith(expect.objectContaining({ kind: 'failed' }))
  // Ends the shared token request, or the next test would wait for it.
  await jest.runAllTimersAsync()
  // Replaces the silent server, since the mock is shared by the tests.
  backend({})
  jest.useRealTimers()
})
