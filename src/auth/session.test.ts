/*
 * Drives sign-in, sign-out and acting as another user through the real store, with fake services
 * behind `httpRequest` and messages in place of the sign-in page's own. All tests share one store,
 * so each begins with a sign-out. They then compare the user state, the requests sent and the
 * token that `QORAPIConfig` gives afterwards.
 */
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { accountPage } from '@/platform/account/accountPage'
import { httpRequest, NETWORK_FAILURE } from '@/platform/network/http'
import { casting } from '@/platform/services/casting/casting'
import { draftActions } from '@/store/actionTypes/draft'
import { flowActions } from '@/store/actionTypes/flow'
import { leaderboardActions } from '@/store/actionTypes/leaderboard'
import { leagueActions } from '@/store/actionTypes/league'
import { qorActions } from '@/store/actionTypes/qor'
import { userActions } from '@/store/actionTypes/user'
import { userPreferenceActions } from '@/store/actionTypes/userPreference'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { getGigyaUID, getUserId, isImpersonatingUser, isLoggedIn } from '@/store/userSelectors'
import { createServices } from '@/testing/fakeAccounts'
import { sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { Gigya } from './Gigya'
import { impersonateUser, logout, signIn, updateLanguage, updateMvpd } from './session'

jest.mock('@/platform/system/notificationPermission')

const LEAGUE = 'https://league.test'
const ACCOUNT = {
  UID: 'robin',
  profile: { email: 'robin@league.test', firstName: 'Robin', birthDay: 12 },
  data: { league: { favoriteTeams: ['MRB'] }, display: { showScores: false } },
}

const { dispatch, getState } = getStore()
/**
 * A function, because the state is replaced with each change and a constant would keep the old
 * one.
 */
const user = () => getState().userState
/**
 * A timer fires after the promise callbacks that are already waiting, which gives `signIn` time to
 * open its page.
 */
const nextStep = () => new Promise((resolve) => setTimeout(resolve))

let services: ReturnType<typeof createServices>

beforeEach(async () => {
  services = createServices()
  jest.mocked(httpRequest).mockImplementation(services.httpRequest)
  QORAPIConfig.register({ baseUrl: LEAGUE })
  VuzazadConfig.register({ apiPath: LEAGUE })
  await Gigya.init('key', 'league.test', '')
  await dispatch(logout())
  // The sign-out above can send requests itself. Emptying the list in place lets a test count only
  // its own.
  services.sent.length = 0
})

/** Waits for the sign-in page, then signs in or closes it. */
const onSignInPage = async (type: 'account-signed-in' | 'account-cancelled') => {
  // Without this wait the page might not be open yet. The `?.` below would then drop the message
  // silently, and the sign-in would go on waiting.
  await nextStep()
  const data = JSON.stringify({ type, reply: ACCOUNT })
  accountPage.current()?.onMessage({ data, url: `${LEAGUE}/accounts/sign-in` })
}

/**
 * Both have to run together: the sign-in ends only after the page has answered, so awaiting it
 * first would never finish.
 */
const signInAsRobin = () => Promise.all([signIn('home'), onSignInPage('account-signed-in')])

test('the user signs in once, which loads their record, profile and own token', async () => {
  // There is one message for two sign-ins, so both can end only if they share the page.
  await Promise.all([signIn('home'), signIn('settings'), onSignInPage('account-signed-in')])
  expect(isLoggedIn(user())).toBe(true)
  expect(getGigyaUID(user())).toBe('robin')
  expect(user().qor).toMatchObject({
    birthDay: 12,
    favoriteTeam: 'MRB',
    showScores: false,
    zip: '',
  })
  // Answered from the store, which is why the list of paths below has just one token request.
  expect(await QORAPIConfig.getAuthToken()).toMatchObject({ uid: 'robin' })

  await signIn('home')
  expect(accountPage.current()).toBeNull()
  // The account gives the signature, the signature gives the token, and then the user's record is
  // loaded. The last sign-in adds nothing, as the user is already signed in.
  expect(services.paths()).toEqual(['/accounts/getAccount', '/identity/v3/token', '/v2/user'])
})

// The cases break the sign-in at different steps: at the page, at the token request, at a token
// that names no user for want of a signature, and at the backend's record. The message tells which
// step failed.
test.each([
  ['the user closes the page', 'account-cancelled', '', [200, {}], 'Login failed'],
  [
    'the token can’t be loaded',
    'account-signed-in',
    '/identity/v3/token',
    new Error(NETWORK_FAILURE),
    NETWORK_FAILURE,
  ],
  [
    'the account has no signature',
    'account-signed-in',
    '/accounts/getAccount',
    [200, {}],
    'QOR token retrieval failed',
  ],
  [
    'the backend doesn’t know the user',
    'account-signed-in',
    '/v2/user',
    [200, {}],
    'Razedod user lookup failed',
  ],
] as const)('nobody is signed in when %s', async (_name, type, path, answer, message) => {
  services.answers[path] = () => answer
  // The sign-in is expected to reject, and Promise.all would reject with it instead of giving the
  // outcome.
  const [outcome] = await Promise.allSettled([signIn(), onSignInPage(type)])
  expect(outcome).toMatchObject({ status: 'rejected', reason: { message } })
  // The comparison is exact, so a user record or profile left over from the failed sign-in would
  // fail it.
  expect(user()).toEqual({ errors: expect.anything(), status: userActions.LOGIN_FAILURE })

  // New fakes replace the broken answer, so that a token can be had. That it has no uid shows that
  // the failed user is no longer asked for.
  jest.mocked(httpRequest).mockImplementation(createServices().httpRequest)
  expect(await QORAPIConfig.getAuthToken()).not.toHaveProperty('uid')
})

test.each([
  ['if all services answer', {}],
  ['even if no service can be reached', new Error(NETWORK_FAILURE)],
])('a sign-out removes the user’s leagues, preferences and token, %s', async (_name, answer) => {
  // Taken after the set-up's sign-out, so it already has the status that the later sign-out
  // leaves, and the whole state can be compared.
  const before = getState()
  await signInAsRobin()
  dispatch(setLeagueId('7'))
  dispatch({ type: userPreferenceActions.SAVE_PREFERENCE_SUCCESS, payload: { sort: 'rank' } })
  const leaguesResponse = sampleReply({ 102025: [sampleLeague('7')] }, { leagueIds: ['7'] })
  dispatch({ type: leagueActions.GET_USER_LEAGUES_SUCCESS, payload: { leaguesResponse } })
  // Makes sure that there is something to remove. Otherwise the comparison below could pass
  // without a purge.
  expect(getState().leagueState.leagues).toHaveProperty('7')

  // Only the two services that a sign-out informs are cut off. The token service still answers, as
  // the last check needs a new token.
  if (answer instanceof Error) {
    for (const path of ['/accounts/logout', '/v3/users/sessions']) {
      services.answers[path] = () => answer
    }
  }
  await dispatch(logout())
  expect(getState()).toEqual(before)
  expect(await QORAPIConfig.getAuthToken()).not.toHaveProperty('uid')
})

test('a sign-out stops televisions at once, without waiting for the services', async () => {
  await signInAsRobin()
  services.sent.length = 0
  const sentBefore: number[] = []
  // Notes how many requests had been sent at each change of user. A 0 in first place means that
  // the televisions were told before any request left.
  const end = casting.userChanges.subscribe(() => sentBefore.push(services.sent.length))
  await dispatch(logout())
  end()
  expect(sentBefore[0]).toBe(0)
  // The sign-out did send requests, so the 0 above is a matter of order.
  expect(services.sent).not.toEqual([])
})

test('a sign-out keeps the language and the TV provider', async () => {
  const mvpd = { authentication: { idp: 'cable' } }
  await signInAsRobin()
  dispatch(updateLanguage('es'))
  await dispatch(updateMvpd(mvpd))
  await dispatch(logout())
  // Nothing but these three may remain, so the comparison is exact.
  expect(user()).toEqual({ language: 'es', mvpd, status: userActions.LOGOUT_SUCCESS })
})

test('a sign-out clears everything of the user and their leagues', async () => {
  // The folder is read instead of a fixed list, so a new table of actions is covered without a
  // change here.
  const folder = join(__dirname, '../store/actionTypes')
  const tables = readdirSync(folder).flatMap((file): Record<string, string>[] =>
    file.includes('.test.') ? [] : Object.values(require(join(folder, file))),
  )
  // Records each action and still passes it on to the store, so the sign-out runs as usual.
  const sent = jest.fn(dispatch)
  await logout()(sent, getState, undefined)
  // A dispatched function has no `type` and gives false here, which matches no purge.
  const cleared = sent.mock.calls.map(([action]) => 'type' in action && action.type)
  // Collects the purges that the sign-out didn't send. Tables without one give an empty string,
  // which is filtered out below. A new table's purge therefore fails the test until it is either
  // sent or added to the list, in the folder's order.
  const kept = tables.flatMap(({ PURGE_ALL = '' }) =>
    cleared.includes(PURGE_ALL) ? [] : PURGE_ALL,
  )
  // Alerts disappear by themselves, the draft with its room. The others are the same for everybody.
  expect(kept.filter(Boolean)).toEqual([
    draftActions.PURGE_ALL,
    flowActions.PURGE_ALL,
    leaderboardActions.PURGE_ALL,
    qorActions.PURGE_ALL,
  ])
})

describe('a user who acts as another one', () => {
  const IMPERSONATION = 'X-QOR-Razedod-Impersonate-User'

  test('plays as the other user until the sign-out, but keeps their own account', async () => {
    await signInAsRobin()
    await dispatch(impersonateUser('9'))
    // Two ids are at play: the backend's changes to the other user's, while the account's stays
    // that of the person who signed in.
    expect([getUserId(user()), isImpersonatingUser(user())]).toEqual(['9', true])
    expect(getGigyaUID(user())).toBe('robin')
    await dispatch(logout())
    // This id is held by `VuzazadConfig`, so checking the user state alone wouldn't show whether
    // it was cleared.
    expect(VuzazadConfig.getImpersonateUserId()).toBe('')
  })

  test.each([
    ['the other user doesn’t exist', [200, { loginUser: {} }], 'User may not exist'],
    ['they aren’t an administrator', [403, { errors: [] }], undefined],
  ] as const)('keeps their own session if %s', async (_name, answer, username) => {
    await signInAsRobin()
    // Set only after the sign-in, which needs the normal answer to load the user's own record.
    // From then on, only requests with the header get the case's answer.
    services.answers['/v2/user'] = ({ headers }) => (headers[IMPERSONATION] ? answer : [200, {}])
    await dispatch(impersonateUser('9'))
    expect(user()).toMatchObject({
      errors: { username },
      status: userActions.IMPERSONATE_USER_FAILURE,
    })
    // The own record has to survive the failed attempt, so '1' is still the id from the sign-in
    // and not '9'.
    expect(getUserId(user())).toBe('1')
    expect(VuzazadConfig.getImpersonateUserId()).toBe('')
  })
})
