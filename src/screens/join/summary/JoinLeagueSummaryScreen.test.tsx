/*
 * Opens the summary of an invited league against a fake backend and checks where the user ends up:
 * in the team, back at the invitation, or still on the form. `open` prepares replies, store and
 * screen, and `joinAs` fills in and sends the form. Navigation and sign-in are replaced, so the
 * tests read the calls to navigation, the selected league in the store and the texts on screen.
 * The later tests cover invitations that no longer work, the draft rules and a failed load.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { NavigationService } from '@/navigation/NavigationService'
import { paramsOf } from '@/navigation/withRouteParams'
import { showDialog } from '@/platform/views/dialog'
import { userActions } from '@/store/actionTypes/user'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { JoinLeagueSummaryScreen } from './JoinLeagueSummaryScreen'

// Every request for an account succeeds at once, so joining goes straight on to the server's
// answer.
jest.mock('@/auth/askForAccount', () => ({ askForAccount: async () => true }))
// Logging out is a thunk that does nothing, which is enough to get through a change of account.
jest.mock('@/auth/session', () => ({ logout: () => async () => undefined }))

beforeAll(speakEnglish)
// Several tests compare the complete list of calls, so calls from an earlier test would break
// them. Clearing forgets the calls but keeps the replaced return values.
afterEach(() => jest.clearAllMocks())

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
/**
 * Going back to the invitation uses `popTo` and is recorded apart from opening a screen.
 */
const goBackTo = jest.spyOn(NavigationService, 'popTo').mockReturnValue()

const league = sampleReply({
  [currentGameId]: [sampleLeague('7', { name: 'NYC Dads FFL', settings: {} })],
})
/**
 * One reply serves both roster slots and stats, with empty tables, as no test here looks at those.
 */
const season = sampleReply(
  { [currentGameId]: [] },
  { positionCategories: {}, rosterSlots: {}, stats: {} },
)

type Answers = Parameters<typeof backend>[0]

/**
 * `answers` come last and replace the usual replies, so a test names only what differs, such as
 * `'league/settings': 500`. The backend has to be ready before rendering, because the screen
 * starts loading when it opens.
 */
const open = async (answers: Answers, params: object = {}) => {
  backend({
    'game/rosterslots': season,
    'game/stats': season,
    'league/settings': league,
    ...answers,
  })
  const store = openStore()
  render(
    <Provider store={store}>
      <JoinLeagueSummaryScreen {...paramsOf('join-league-summary', { leagueId: '7', ...params })} />
    </Provider>,
  )
  await settle()
  return store
}

/**
 * Needs the team name field, so it works only where the user isn't a co-manager.
 */
const joinAs = async (teamName: string) => {
  fireEvent.changeText(screen.getByLabelText('Team Name text field'), teamName)
  fireEvent.press(screen.getByLabelText('Join free league'))
  await settle()
}

/**
 * The message repeats the id, so a test can tell which error is on screen: 'teamName' shows as
 * 'Says teamName'.
 */
const refusal = (...ids: string[]) => ({
  status: 400,
  body: { errors: ids.map((id) => ({ id, message: `Says ${id}` })) },
})

test('joining by invitation opens the new team', async () => {
  // The server answers with the number 7, while the store is expected to hold the text '7'.
  const reply = { ...league, results: { data: { leagueId: 7 } } }
  const store = await open(
    { 'registration/joinleague': reply },
    { inviteCode: 'abc', leaguePassword: 'blue42' },
  )
  fireEvent(screen.getByLabelText(/email toggle/), 'valueChange', false)
  await joinAs('Owls')
  // Takes the parameters from the address of the recorded request. If no join was sent, the list
  // is empty and the comparison below fails.
  const sent = new URLSearchParams(
    requests()
      .find((one) => one.includes('joinleague'))
      ?.split('?')[1],
  )
  // Compared as a whole, so a parameter too many fails as well. The toggle that was switched off
  // arrives as '0'.
  expect(Object.fromEntries(sent)).toEqual({
    emailEvents: '0',
    inviteCode: 'abc',
    leagueId: '7',
    leaguePassword: 'blue42',
    teamName: 'Owls',
  })
  expect(store.getState().selectedState.leagueId).toBe('7')
  expect(navigate).toHaveBeenCalledWith('app-navigator', { screen: 'team-navigator' })
})

test('a user who has joined in another tab since gets to their team', async () => {
  // The refusal says that the user is already a member, so their leagues are loaded and the league
  // is opened instead of showing an error.
  const store = await open({
    'registration/joinleague': refusal('alreadyJoined'),
    'user/leagues': league,
  })
  await joinAs('Owls')
  expect(store.getState().selectedState.leagueId).toBe('7')
  // The complete list of calls shows that the team is opened just once.
  expect(navigate.mock.calls).toEqual([['app-navigator', { screen: 'team-navigator' }]])
})

test('another account can join a league that no invitation is kept for', async () => {
  const store = await open({})
  const qorUser = { emailAddress: 'robin@league.test' }
  const loginUser = { isUserLoggedIn: true, qorUser, vuzazadUser: { userId: '1' } }
  const payload = { qor: {}, vuzazad: { loginUser } }
  // The button to change accounts appears only with a known email address, so a login is put into
  // the store directly. `void` keeps `act` from receiving the dispatched action as a result.
  act(() => void store.dispatch({ type: userActions.LOGIN_SUCCESS, payload }))
  fireEvent.changeText(screen.getByLabelText('Team Name text field'), 'Owls')
  fireEvent.press(screen.getByText('Use Another Account'))
  await settle()
  // Neither password nor invite code was given, so the new route has just the league and the typed
  // name.
  const params = { leagueId: '7', teamName: 'Owls' }
  expect(navigate.mock.calls).toEqual([
    ['join-league-navigator', { screen: 'join-league-summary', params }],
  ])
})

// Name, ids of the refusal, titles of the dialogs, and calls to `popTo`. Only the wrong password
// leads back, with the typed team name but without the refused password.
test.each([
  [
    'a wrong password, which is asked for again',
    ['leaguePassword'],
    [],
    [['received-invite', { leagueId: '7', teamName: 'Owls' }]],
  ],
  ['a full league', ['LEAGUE_FULL'], ['League is Full.'], []],
  ['a user with too many teams', ['USER_OVER_MAX_TEAMS'], ['Error'], []],
  ['an invalid team name', ['teamName'], [], []],
])('the form can be sent again after a refusal: %s', async (_name, ids, dialogs, opened) => {
  await open({ 'registration/joinleague': refusal(...ids) }, { leaguePassword: 'red' })
  await joinAs('Owls')
  expect(jest.mocked(showDialog).mock.calls.map(([{ title }]) => title)).toEqual(dialogs)
  expect(goBackTo.mock.calls).toEqual(opened)
  // The message stands on the form in every case, with or without a dialog. For the password it
  // can be read here because `popTo` doesn't really leave the screen.
  expect(screen.getByText(`Says ${ids[0]}`)).toBeOnTheScreen()
  expect(screen.getByLabelText('Team Name text field')).toHaveProp('value', 'Owls')
  // An enabled button shows that the submission has ended and that the name still counts.
  expect(screen.getByLabelText('Join free league')).toBeEnabled()
})

/**
 * The empty second argument stands for a team without a manager, which leaves a place to take.
 */
const NOBODYS = { 2: sampleTeam('2', '') }

// A drafted league is closed unless a team has no manager, and a full one is closed to newcomers.
// A co-manager takes no place: with team '1' in the invitation, the form opens although the league
// is full.
test.each([
  ['a league that has drafted', 'postdraft', {}, {}, /already drafted/],
  ['a drafted league with a team nobody manages', 'postdraft', NOBODYS, {}, /Name your team/],
  ['a full league', 'predraft', {}, {}, /is full/],
  ['a full league, for a co-manager', 'predraft', {}, { inviteCode: 'abc', teamId: '1' }, /Help/],
])('an invitation says if it still works: %s', async (_name, draftStatus, more, params, text) => {
  const teams = { 1: sampleTeam('1', '5'), ...more }
  const settings = sampleLeague('7', { draftStatus, settings: {}, teams })
  await open({ 'league/settings': sampleReply({ [currentGameId]: [settings] }) }, params)
  expect(screen.getByText(text)).toBeOnTheScreen()
})

test('an invitation to a league that is gone offers to join another one', async () => {
  await open({ 'league/settings': refusal('leagueId') })
  expect(screen.getByText('This league no longer exists.')).toBeOnTheScreen()
  // A single button means that neither the form nor a retry is offered for a league that is gone.
  expect(screen.getAllByRole('button')).toHaveLength(1)
  fireEvent.press(screen.getByRole('button', { name: 'Join Another League' }))
  expect(navigate).toHaveBeenCalledWith('join-league')
})

test('an invitation opens the user’s team if they are already a member', async () => {
  // Doesn't use `open`, because the league has to be in the store before the screen first renders.
  // That is the only difference from the tests above, where the same league leads to the form.
  backend({ 'league/settings': league })
  const store = openStore()
  await store.dispatch(getLeagueSettings({ leagueId: '7' }))
  render(
    <Provider store={store}>
      <JoinLeagueSummaryScreen {...paramsOf('join-league-summary', { leagueId: '7' })} />
    </Provider>,
  )
  await settle()
  expect(store.getState().selectedState.leagueId).toBe('7')
  expect(navigate).toHaveBeenCalledWith('app-navigator', { screen: 'team-navigator' })
})

// All four drafts have a pick time of 90, so a missing row comes from the type or format of the
// draft and not from a missing value. The salary-cap draft is live too, and still has none.
test.each([
  ['a live draft', { draftType: 'live' }, true],
  ['an offline draft', { draftType: 'offline' }, false],
  ['an automatic draft', { draftType: 'auto' }, false],
  ['a salary-cap draft', { draftFormat: 'auction', draftType: 'live' }, false],
])(
  'the league’s rules have a time per pick only for drafts with one: %s',
  async (_name, ofDraft, has) => {
    const settings = { draftFormat: 'standard', draftPickTime: '90', ...ofDraft }
    await open({
      'league/settings': sampleReply({ [currentGameId]: [sampleLeague('7', { settings })] }),
    })
    // Proves that the rules are on screen at all; otherwise the missing time per pick would prove
    // nothing.
    expect(screen.getByText('Draft Format')).toBeOnTheScreen()
    expect(screen.queryByText('Time Per Pick') !== null).toBe(has)
  },
)

test('a failed load of the league can be tried again', async () => {
  await open({ 'league/settings': 500 })
  expect(screen.queryByText('LEAGUE SETTINGS')).toBeNull()
  // Replaces the replies for the same open screen, so the second attempt has to recover without
  // being mounted again.
  backend({ 'game/rosterslots': season, 'game/stats': season, 'league/settings': league })
  fireEvent.press(screen.getByText('Try Again'))
  await settle()
  expect(screen.getByText('NYC Dads FFL')).toBeOnTheScreen()
  expect(screen.getByText('Standings Tiebreaker')).toBeOnTheScreen()
})
