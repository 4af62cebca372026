/** @jest-environment node */
import { postMessage } from '@/api/vuzazad/actions/feed'
import { addPlayer } from '@/api/vuzazad/actions/playerMoves'
import { logout } from '@/auth/session'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { pause } from '@/util/coordination'
import { DAY, MINUTE, SECOND } from '@/util/durations'
import { MAIN_USER } from '../server/leagues/owners'
import { BENCH } from '../server/leagues/rosters/slots'
import { readSettings } from '../server/settings'
import { claimChanges } from './support/changes/claimChanges'
import { leagueChanges } from './support/changes/leagueChanges'
import { lineupChanges } from './support/changes/lineupChanges'
import { memberChanges } from './support/changes/memberChanges'
import { offeredChanges } from './support/changes/offeredChanges'
import { pageChanges } from './support/changes/pageChanges'
import { tradeChanges } from './support/changes/tradeChanges'
import { userChanges } from './support/changes/userChanges'
import { type Change, openWorld, userId, type World } from './support/changes/world'
import type { Passage } from './support/network'

/**
 * Sends the app's changes over a network that loses, replaces or delays messages, and checks that
 * each takes effect once. This function gathers the changes of one world, tryChange then runs them
 * one after another with a fault on the first request, and waitFor moves the fake clock until a
 * change settles. The changes share their world, its list of done operations and the single
 * network hook, so they can't run side by side. The later tests follow posts and claims that the
 * user sends again after their answers got lost.
 */
const allChanges = async (world: World): Promise<readonly Change[]> => [
  ...(await lineupChanges(world)),
  ...tradeChanges(world),
  ...claimChanges(world),
  ...memberChanges(world),
  ...leagueChanges(world),
  ...(await userChanges(world)),
  ...(await pageChanges(world)),
]

/** The operations that only the account service's own pages use. */
const OF_PAGES = ['deleteAccount', 'login', 'logout', 'openSession', 'resetPassword'].map(
  (operation) => `POST /accounts/${operation}`,
)

/** Lets time pass until `settled` settles, but at most a minute. */
const waitFor = async ({ network }: World, settled: Promise<unknown>) => {
  // A promise can't be asked whether it has settled, so the loop watches this flag.
  let isSettled = false
  const end = () => {
    isSettled = true
  }
  // Passing the same function twice ends the wait on a rejection too. The caller still gets the
  // error from its own promise.
  settled.then(end, end)
  // Each round moves the clock by one second and then lets the requests finish, as these may start
  // new timers. After 60 rounds it returns without an error, and the caller finds its outcome
  // still undefined.
  for (let seconds = 0; !isSettled && seconds < 60; seconds++) {
    jest.advanceTimersByTime(SECOND)
    await network.quiet()
  }
}

/** Sets a password on another device. It is the same one, so that the user can sign in as before. */
const setPasswordElsewhere = async ({ network }: World, loginID: string) => {
  const ask = async (operation: string, body: object, token = '') => {
    const payload = { apiKey: LOCAL_LEAGUE.accountApiKey, ...body }
    const headers = { authorization: `Bearer ${token}` }
    const url = `/accounts/${operation}`
    return (await network.deliver({ headers, method: 'POST', payload, url })).json()
  }
  const { demoPassword: password } = readSettings({})
  // The login comes first, because its session token authorises the change of the password.
  // Nothing here goes through the app's store.
  const { sessionInfo } = await ask('login', { loginID, password })
  await ask('setAccount', { newPassword: password, password }, sessionInfo.token)
}

/** Makes a change whose first request has the fault. */
const tryChange = async (world: World, [, make, count]: Change, fault: () => Passage) => {
  const { dispatch, done, network } = world
  // The list of done operations grows over the whole test. With 5 entries before and 6 after, the
  // slice from 5 holds just what this change did.
  const doneBefore = done.length
  // Without a count this becomes NaN, which is harmless, because the result then uses a fixed 1.
  const countBefore = Number(await count?.())
  let isFirst = true
  // Only the first request with a changeId meets the fault. Reads have none and pass, and so do
  // repeats of the change, which lets a second attempt succeed.
  network.travel(({ changeId }) => {
    if (!changeId || !isFirst) return {}
    isFirst = false
    return fault()
  })
  let outcome: unknown
  const made = dispatch(make).then(
    (answer) => {
      // Only an answer of exactly false counts as failed, so an action that returns nothing has
      // worked. A rejection keeps the error itself, which then appears in the test's report.
      outcome = answer === false ? 'failed' : 'worked'
    },
    (error) => {
      outcome = error
    },
  )
  await waitFor(world, made)
  // A change that took effect once gives 1, while one that was carried out twice would give 2.
  const shown = count ? Number(await count()) - countBefore : 1
  return { done: done.slice(doneBefore), outcome, shown }
}

test.each<[string, () => Passage]>([
  ['the answer is lost', () => ({ fault: 'reply lost' })],
  ['the request is lost', () => ({ fault: 'lost on the way' })],
  ['a gateway answers in place of the league', () => ({ fault: 'answered by a gateway' })],
  ['the answer comes after twelve seconds', () => ({ arrival: pause(12 * SECOND) })],
])(
  'if %s, each change happens once, and the app says that it worked',
  async (_name, fault) => {
    const world = await openWorld()
    const tried = []
    for (const change of await allChanges(world)) {
      tried.push([change[0], await tryChange(world, change, fault)])
    }
    await world.dispatch(logout())
    // The next user of the device must not see this league.
    const kept = Object.entries(world.getState()).filter(([, slice]) =>
      JSON.stringify(slice).includes(`"${world.league.id}"`),
    )
    // The id is searched with its quotes, so a longer id that contains it doesn't match. Comparing
    // names makes a failure tell which slices kept the league.
    expect(kept.map(([name]) => name)).toEqual([])
    // The results are keyed by endpoint, so the test also fails if an offered operation was never
    // tried, or if one was tried that isn't expected.
    const once = (endpoint: string) => [endpoint, { done: [endpoint], outcome: 'worked', shown: 1 }]
    expect(Object.fromEntries(tried)).toEqual(
      Object.fromEntries([...offeredChanges(), ...OF_PAGES].map(once)),
    )
  },
  5 * MINUTE,
)

test('a post whose answers got lost appears once, even if the user replies to another one first', async () => {
  const world = await openWorld()
  const { dispatch, league, network } = world
  // A post that starts a thread has no parentMessageId key at all.
  const say = (messageBody: string, parentMessageId?: string) => {
    const message = {
      leagueId: league.id,
      messageBody,
      ...(parentMessageId && { parentMessageId }),
    }
    return waitFor(world, dispatch(postMessage(message)))
  }
  const posts = () => league.feed.filter(({ body }) => body === 'Good luck!').length
  await say('Who is ready?')
  const parent = league.feed.find(({ body }) => body === 'Who is ready?')

  // From here on every answer is lost, not just the first. The league has the post, but the app
  // never hears so.
  network.travel(() => ({ fault: 'reply lost' }))
  await say('Good luck!')
  expect(posts()).toBe(1)
  network.travel(() => ({}))
  await say('I am!', parent?.id)
  // The same text again counts as another attempt at the unanswered post, even with the reply sent
  // in between, so the feed still holds one.
  await say('Good luck!')
  expect(posts()).toBe(1)
  // The earlier post has been answered by now, so the same text is a new post and the count rises
  // to two.
  await say('Good luck!')
  expect(posts()).toBe(2)
})

test('a post whose answers got lost appears once, whoever signs in before it is sent again', async () => {
  const world = await openWorld()
  const { dispatch, league, leagues, network, signIn } = world
  const [other] = leagues.people.filter(
    ({ userId: id }) => id !== userId && leagues.teamOf(league.id, id),
  )
  const say = () =>
    waitFor(world, dispatch(postMessage({ leagueId: league.id, messageBody: 'Good luck!' })))
  const authors = () =>
    league.feed.filter(({ body }) => body === 'Good luck!').map((message) => message.userId)
  network.travel(() => ({ fault: 'reply lost' }))
  await say()
  await setPasswordElsewhere(world, MAIN_USER.email)
  // The network recovers only after the password was changed, so the next attempt is the first
  // that can be answered since then.
  network.travel(() => ({}))
  await say()
  await dispatch(logout())
  await signIn(other?.email ?? '')
  await say()
  await dispatch(logout())
  await signIn(MAIN_USER.email)
  await say()
  // The user's three attempts make one post. The other member's equal text is a post of its own,
  // so nothing waiting from the first user may be sent or matched under the second.
  expect(authors()).toEqual([userId, other?.userId])
})

test('claims whose answers got lost are the same claims in any order', async () => {
  const world = await openWorld()
  const { dispatch, league, leagues, network, own, realLeague, team, week } = world
  const [addPlayerId = ''] = leagues.freeAgents(league.id, week)
  // Puts the player on waivers for another day, so that he has to be claimed.
  league.waivers[addPlayerId] = realLeague.now() + DAY
  const [one = '', other = ''] = Object.entries(team.rosters[week] ?? {})
    .filter(([, slotId]) => slotId === BENCH)
    .map(([playerId]) => playerId)
  // Turns a rejection into false, so each attempt can be checked as worked or not.
  const claim = async (...dropPlayerIds: string[]) => {
    const addition = { ...own, addPlayerId, dropPlayerIds, returnWeek: week, waiverRequest: true }
    const hasWorked = dispatch(addPlayer(addition)).catch(() => false)
    await waitFor(world, hasWorked)
    return hasWorked
  }
  network.travel(() => ({ fault: 'reply lost' }))
  expect(await claim(one, other)).toBe(false)
  network.travel(() => ({}))
  // The same two drops in reverse order are recognised as the claims that the league already
  // holds. Just one of them is a different request, and fails.
  expect(await claim(other, one)).toBe(true)
  expect(await claim(one)).toBe(false)
  const claims = leagues.waiverClaims(league.id).filter((held) => held.addPlayerId === addPlayerId)
  // The order is that of the first attempt, which shows that the second one neither added nor
  // replaced claims.
  expect(claims.map(({ dropPlayerId }) => dropPlayerId)).toEqual([one, other])
})
