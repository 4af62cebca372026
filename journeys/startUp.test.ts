/** @jest-environment node */
import { applyMiddleware, createStore } from 'redux'
import { thunk } from 'redux-thunk'
import * as ahead from '@/app/splash/askAhead'
import { registerEnvironment } from '@/app/splash/registerEnvironment'
import { startUp } from '@/app/splash/startUp'
import { removeQORAuthToken } from '@/auth/identityToken'
import { logout } from '@/auth/session'
import { rootReducer } from '@/store/rootReducer'
import type { AppAction, AppDispatch, RootState } from '@/store/types'
import { MINUTE } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import type { Passage } from './support/network'
import { openLeague } from './support/openLeague'

const LATENCY = 200

/**
 * All cases share this world, so `prepare` has to undo what the case before it left behind.
 */
const opened = openLeague({ week: 7, day: 'Wednesday', time: '12:00' })

interface Day {
  readonly configuration?: Readonly<Record<string, string>>
  /**
   * Gets the path of each request; `undefined` lets it through.
   */
  readonly faultOf?: (path: string) => Passage['fault']
  /** 'refused' means that the identity service refuses the user. */
  readonly user?: 'signed in' | 'signed out' | 'refused'
}

const prepare = async ({ configuration = {}, user = 'signed in' }: Day) => {
  const { dispatch, getState, network, signIn } = await opened
  // Removes the delays, the faults and the replaced fetch of the start before, so that the
  // preparation itself runs undisturbed.
  network.travel(() => ({}))
  jest.mocked(fetch).mockImplementation(network.send)
  // Clears the configuration first, or the maintenance setting of one case would reach the next.
  await network.deliver({ method: 'DELETE', url: '/v1/config' })
  await network.deliver({ method: 'POST', url: '/v1/config', payload: configuration })
  await dispatch(logout())
  // A minute later the user gets a different token, so that no cached reply is used.
  jest.advanceTimersByTime(MINUTE)
  if (user !== 'signed out') await signIn(MAIN_USER.email)
  if (user === 'refused') {
    // The refresh token stays, so the app still takes the user for signed in and has to ask for a
    // new token. Only identity requests with a uid in their body get the 401; others go through.
    await removeQORAuthToken({ removeRefreshToken: false })
    jest.mocked(fetch).mockImplementation(async (address, init) => {
      const isForUser = String(address).includes('/identity/') && /"uid"/.test(String(init?.body))
      return isForUser ? new Response('{}', { status: 401 }) : network.send(address, init)
    })
  }
  // The user is all that the new store takes over from the shared one.
  return getState().userState
}

/** The store records which loads begin and end. Ends are sorted, since their order can differ. */
const createRecordedStore = (userState: RootState['userState']) => {
  const begun: string[] = []
  const ended: string[] = []
  const record = (state: RootState | undefined, action: AppAction) => {
    if (action.type.endsWith('_PENDING')) begun.push(action.type)
    if (/_(SUCCESS|FAILURE)$/.test(action.type)) ended.push(action.type)
    // Recording changes nothing in the state: each action goes on to the real reducer.
    return rootReducer(state, action)
  }
  // Everything but the user begins with the reducer's initial state, so no start profits from what
  // an earlier one has loaded.
  const fresh = { ...rootReducer(undefined, { type: 'START' }), userState }
  const store = createStore(record, fresh, applyMiddleware<AppDispatch, RootState>(thunk))
  return { ...store, told: () => ({ begun, ended: ended.toSorted() }) }
}

/** Properties of the state that differ between starts. They aren't compared. */
const CHANGING = ['actionCacheState', 'serverTime', 'status', 'userState']

/** Starts the app with a delay for each answer. */
const start = async (day: Day) => {
  const { dispatch, getState, told } = createRecordedStore(await prepare(day))
  const { network } = await opened
  // Set only after the preparation, so that just the requests of the start itself are delayed and
  // counted.
  network.travel(({ path }) => ({
    arrival: new Promise((resolve) => setTimeout(resolve, LATENCY)),
    fault: day.faultOf?.(path),
  }))
  dispatch(registerEnvironment())
  let outcome: unknown
  // Not awaited, because the fake clock moves only in the loop below. Awaiting it here would wait
  // for answers that never arrive.
  dispatch(startUp()).then((result) => {
    outcome = result
  })
  const waitForAnswers = async () => {
    await jest.advanceTimersByTimeAsync(LATENCY)
    await network.quiet()
  }
  await network.quiet()
  let waits = 0
  // Counts the rounds of 200 ms until the start has a result. The outcome must be truthy, or the
  // loop wouldn't end.
  for (; !outcome; waits += 1) await waitForAnswers()
  // Some loads continue after the first view.
  for (let more = 0; more < 5; more += 1) await waitForAnswers()
  // The replacer drops the names in CHANGING at every depth, not only at the top of the state.
  const state = JSON.stringify(getState(), (name, value) =>
    CHANGING.includes(name) ? undefined : value,
  )
  return { waits, effects: { ...told(), outcome, state: JSON.parse(state) } }
}

/**
 * The patterns are loose: the dot in `user.leagues` stands for any one character, and /./ fits
 * every path that isn't empty.
 */
const fail = (lost: RegExp, fault: Passage['fault']) => (path: string) =>
  lost.test(path) ? fault : undefined

test.each<[string, Day]>([
  ['without a fault', {}],
  ['without a user', { user: 'signed out' }],
  ['with a user who is refused', { user: 'refused' }],
  ['under maintenance', { configuration: { 'features.server.maintenance': 'true' } }],
  ['without a configuration', { faultOf: fail(/config/, 'lost on the way') }],
  ['without the leagues', { faultOf: fail(/user.leagues/, 'refused') }],
  ['without any settings', { faultOf: fail(/settings/, 'reply lost') }],
  ['without the state of the game', { faultOf: fail(/game.state/, 'refused') }],
  ['with a broken schedule', { faultOf: fail(/schedule/, 'reply broken') }],
  ['without the clubs', { faultOf: fail(/teams.history/, 'refused') }],
  ['without a network', { faultOf: fail(/./, 'lost on the way') }],
])(
  '%s, requests sent ahead change neither the order of loads nor the result',
  async (_name, day) => {
    const asking = await start(day)
    // Replaces the early requests with a thunk that does nothing, for one call only. The next case
    // then begins with the real ones again.
    jest.spyOn(ahead, 'askAhead').mockReturnValueOnce(async () => undefined)
    const waiting = await start(day)
    expect(asking.effects).toEqual(waiting.effects)
    // Asking ahead may save rounds but must never cost one.
    expect(asking.waits).toBeLessThanOrEqual(waiting.waits)
  },
)

test('the app starts after two rounds of requests for a signed-in user', async () => {
  // Two rounds are 400 ms at this latency. A load that waits for another one's answer before the
  // first view would add a third.
  expect((await start({})).waits).toBe(2)
})
