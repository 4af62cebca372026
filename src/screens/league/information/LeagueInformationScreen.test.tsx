/*
 * Tests the league information screen with a real store and a fake backend, from the first load to
 * what a press brings about. `open` sets the backend's answers, renders the screen, waits for the
 * loads and returns the store. Its `read` option picks the route: `leagueToJoin` for visitors,
 * `ownLeague` for members. Some tests replace the answers after opening, to see how the screen
 * copes with later replies.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { showDialog } from '@/platform/views/dialog'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { pass, press, settle } from '@/testing/steps'
import { MINUTE } from '@/util/durations'
import { leagueToJoin, ownLeague } from './informationRoutes'
import { LeagueInformationScreen } from './LeagueInformationScreen'

// Stands for a user who has an account, so that joining goes on without a question.
jest.mock('@/auth/askForAccount', () => ({ askForAccount: async () => true }))
// `debouncedNavigate` then records its calls, and the tests compare the route and its parameters.
jest.mock('@/navigation/navigationFunctions')

beforeAll(speakEnglish)
afterEach(() => {
  // Keeps one test's calls from counting in the next. The stubbed return value stays, and
  // `navigate`, declared below, is set by the time this runs.
  navigate.mockClear()
})

/**
 * Opening the joined team goes through the service itself, not through `debouncedNavigate`, so it
 * needs its own stub.
 */
const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()

/**
 * `numTeams` of 1 is what appears as "1 of 10 Teams". The second team has no user.
 */
const leagueOf = (publishType: string) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', {
        numTeams: '1',
        settings: { publishNote: 'Bring snacks', publishType },
        teams: { 1: sampleTeam('1', '1'), 2: sampleTeam('2', '') },
      }),
    ],
  })

const season = sampleReply(
  { [currentGameId]: [] },
  { positionCategories: {}, rosterSlots: {}, stats: {} },
)

/**
 * The `id` decides how the screen reacts, and the `message` is the text that it shows.
 */
const refusal = (id: string, message: string) => ({
  status: 400,
  body: { errors: [{ id, message }] },
})

/**
 * `answers` come last in the backend's table, so a test can replace a single path: `{
 * 'league/settings': 500 }` makes that request fail and leaves the others.
 */
const open = async (
  answers: Parameters<typeof backend>[0] = {},
  { publishType = 'open', read = leagueToJoin as typeof ownLeague } = {},
) => {
  const reply = leagueOf(publishType)
  // Has to be in place before the screen is rendered, because rendering starts the loads.
  backend({
    'game/rosterslots': season,
    'game/settings': sampleReply({ [currentGameId]: [] }, { settings: {} }),
    'game/stats': season,
    'league/settings': reply,
    'league/teams': reply,
    ...answers,
  })
  // The test on applications files its reply under this same user id.
  const store = openStore('5')
  render(
    <Provider store={store}>
      <LeagueInformationScreen {...read({ leagueId: '7' })} />
    </Provider>,
  )
  // Without this, the tests would look at the screen before the replies have arrived.
  await settle()
  return store
}

test('the league is shown, and joining it opens the new team', async () => {
  // The reply to joining carries the league too, and its id as a number.
  const joined = { ...leagueOf('open'), results: { data: { leagueId: 7 } } }
  const store = await open({ 'registration/joinleague': joined })
  for (const text of ['League 7', 'Bring snacks', 'League Commissioner', '1 of 10 Teams', 'Open']) {
    expect(screen.getByText(text)).toBeOnTheScreen()
  }
  await press('Join league')
  expect(requests()).toContain('registration/joinleague?leagueId=7')
  // The id came as the number 7 and is kept as text, like the other ids.
  expect(store.getState().selectedState.leagueId).toBe('7')
  expect(navigate).toHaveBeenCalledWith('app-navigator', { screen: 'team-navigator' })
})

// Each row has a name, the backend's answer and the message expected in a dialog. Null means no
// dialog: a full league is reported on the page alone.
test.each([
  ['a full league', refusal('LEAGUE_FULL', 'It is full.'), null],
  [
    'too many teams',
    refusal('USER_OVER_MAX_TEAMS', 'No more.'),
    'You are over the max teams allowed.',
  ],
  [
    'a lost connection',
    new Error('Network request failed'),
    'Please check your connection and try again.',
  ],
])('a join that fails because of %s can be tried again', async (_name, answer, message) => {
  // The rows share one mock, and the list of its calls is compared as a whole below, so calls from
  // the row before have to go.
  jest.mocked(showDialog).mockClear()
  await open({ 'registration/joinleague': answer })
  await press('Join league')
  // A lost connection brings no message from the server, so there is none to look for on the page.
  if (!(answer instanceof Error)) {
    expect(screen.getByText(answer.body.errors[0]?.message ?? '')).toBeOnTheScreen()
  }
  // Compares all calls, so a second dialog would fail the test as well.
  expect(jest.mocked(showDialog).mock.calls).toEqual(message ? [[{ title: 'Error', message }]] : [])
  // Checks that the screen leaves its joining state after a failure.
  expect(screen.getByRole('button', { name: 'Join league' })).toBeEnabled()
})

test('the league is loaded again after the store has dropped it', async () => {
  // This reply lists no leagues for the current game, which makes the store drop league 7 while
  // its page is open.
  const { dispatch } = await open({ 'user/leagues': sampleReply({ [currentGameId]: [] }) })
  await act(() => dispatch(getUserLeagues({})))
  // Gives the screen time to notice the loss and load the league again.
  await settle()
  expect(screen.getByText('Bring snacks')).toBeOnTheScreen()
})

test('if the league is full, the list of teams is updated', async () => {
  // The first load still says one team. The number 10 is in this reply alone, so seeing it proves
  // that the standings were requested after the refusal.
  const full = sampleReply({
    [currentGameId]: [sampleLeague('7', { numTeams: '10', teams: { 1: sampleTeam('1', '1') } })],
  })
  await open({
    'league/standings': full,
    'registration/joinleague': refusal('LEAGUE_FULL', 'It is full.'),
  })
  await press('Join league')
  expect(screen.getByText('10 of 10 Teams')).toBeOnTheScreen()
  // The update must not wipe out the reason for the refusal.
  expect(screen.getByText('It is full.')).toBeOnTheScreen()
})

// With the type `private`, the same place offers an application, and pressing it opens the form
// with the league's id.
test('a league whose commissioner chooses the members has a button for applications', async () => {
  await open({}, { publishType: 'private' })
  await press('Apply to league')
  expect(debouncedNavigate).toHaveBeenCalledWith('fan-leagues-apply', { leagueId: '7' })
})

test('nobody can apply again before the commissioner has answered', async () => {
  // An `answer` of null is an application that is still open.
  const applications = [{ answer: null, leagueId: '7', leagueName: 'League 7' }]
  const users = { 5: { userId: '5', games: { [currentGameId]: { applications } } } }
  const leagues = { ...sampleReply({ [currentGameId]: [] }), users }
  const { dispatch } = await open({ 'user/leagues': leagues }, { publishType: 'private' })
  // Applications arrive with the user's leagues, not with the league itself, so they have to be
  // fetched after opening.
  await act(() => dispatch(getUserLeagues({})))
  await settle()
  expect(screen.getByText(/^You’ve applied/)).toBeOnTheScreen()
  expect(screen.queryByLabelText('Apply to league')).toBeNull()
})

// Covers two things at once: the new rules come in without a press, and a request that fails along
// the way doesn't disturb the page.
test('new rules appear while the screen stays in view', async () => {
  await open({}, { read: ownLeague })
  // Makes sure that the text found at the end comes from the second set of answers.
  expect(screen.queryByText('Bring cake')).toBeNull()
  const changed = sampleReply({
    [currentGameId]: [
      sampleLeague('7', { settings: { publishNote: 'Bring cake', publishType: 'open' } }),
    ],
  })
  // Replaces the answers under the open screen. One request fails here on purpose, while those
  // with the new rules succeed.
  backend({
    'game/rosterslots': season,
    'game/settings': 500,
    'game/stats': season,
    'league/settings': changed,
    'league/teams': changed,
  })
  // Long enough for the screen to ask for the rules again.
  await pass(6 * MINUTE)
  expect(screen.getByText('Bring cake')).toBeOnTheScreen()
  // A failed refresh must not offer a retry while there is something to show.
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull()
})

// The settings are text: '2' keepers show the link, and '0' hides it.
test.each([
  ['keeps', '2', true],
  ['doesn’t keep', '0', false],
])(
  'a league that %s players: link to the page for keepers',
  async (_name, numKeeperPlayers, isShown) => {
    const reply = sampleReply({
      [currentGameId]: [sampleLeague('7', { settings: { numKeeperPlayers } })],
    })
    const store = await open(
      { 'league/settings': reply, 'league/teams': reply },
      { read: ownLeague },
    )
    // The link's button looks at the selected league, not at the one in the route, so league 7 has
    // to be selected as well. `void` drops the result of `dispatch`, which keeps this `act`
    // synchronous.
    act(() => void store.dispatch(setLeagueId('7')))
    const link = screen.queryByRole('button', { name: 'Choose Your Keepers' })
    expect(link !== null).toBe(isShown)
    // The row without keepers is done here, since there is nothing to press.
    if (!link) return
    await press('Choose Your Keepers')
    // Looks at the last call, because this file doesn't clear the calls that earlier tests made to
    // this mock.
    expect(debouncedNavigate).toHaveBeenLastCalledWith('web-view', {
      TITLE: 'Choose Your Keepers',
      URI: expect.stringMatching(/\/keepers$/),
    })
  },
)

test('members see no teams or join button, and a failed load can be tried again', async () => {
  await open({ 'league/settings': 500 }, { read: ownLeague })
  // Set after the failure, so that the retry gets the replies that the first load missed.
  backend({ 'league/settings': leagueOf('open'), 'league/teams': leagueOf('open') })
  await press('Try again')
  expect(screen.getByText('Scoring Rules')).toBeOnTheScreen()
  // The reply has the same teams as for a visitor; it is the `ownLeague` route that leaves them
  // out.
  expect(screen.queryByText('1 of 10 Teams')).toBeNull()
  expect(screen.queryByRole('button', { name: 'Join league' })).toBeNull()
})
