/*
 * Renders the whole screen against a fake backend and checks what the user sees, which requests go
 * out and where navigation leads. Each test starts with `open`, which sets the replies by
 * endpoint, makes a store and waits for the first loads; `choose` and `press` then act as the
 * user. The directory's reply is built from the query, so a league's id tells which format and day
 * were requested.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { askForAccount } from '@/auth/askForAccount'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { press, settle } from '@/testing/steps'
import { JoinLeagueScreen } from './JoinLeagueScreen'

jest.mock('@/auth/askForAccount')

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()

beforeAll(speakEnglish)
beforeEach(() => {
  // An automatic mock returns undefined until told otherwise. Resolving with true lets the tests
  // get past the account check at the start of `getMyTeam`.
  jest.mocked(askForAccount).mockResolvedValue(true)
})
// Forgets the recorded calls but keeps the stubbed results, so navigation stays stubbed and
// `not.toHaveBeenCalled` looks at the current test alone.
afterEach(() => jest.clearAllMocks())

/**
 * The formats share only September 2, so a chosen day can either survive a change of format or be
 * dropped by it.
 */
const DAYS: Readonly<Record<string, readonly string[]>> = {
  standard: ['2026-09-01', '2026-09-02'],
  auction: ['2026-09-02', '2026-09-03'],
}

const draftDays = (query: URLSearchParams) => ({
  systemConfig: { currentGameId },
  games: { [currentGameId]: { publishedLeaguesDraftDates: DAYS[query.get('draftFormat') ?? ''] } },
})

/** Replies with one league, whose id is made of the requested format and day. */
const directory = (query: URLSearchParams) => {
  // Day and format are also repeated in `params`, because `searchDrafts` discards a result whose
  // search differs from its own request.
  const [day, format] = [query.get('filterDraftDate'), query.get('filterDraftFormat')]
  const leagueId = `${format}-${day}`
  const league = { leagueId, draftDateTime: `${day}T17:00:00Z`, draftFormat: format }
  const found = {
    params: { filterDraftDate: day, filterDraftFormat: format, offset: 0, count: 20 },
    publishedLeagueIds: [leagueId],
    totalPublishLeagueCount: 1,
  }
  return {
    systemConfig: { currentGameId },
    games: {
      [currentGameId]: {
        publishedLeagues: { [leagueId]: league },
        searchResults: { registrationLeagueDirectory: found },
      },
    },
  }
}

const joined = {
  ...sampleReply({ [currentGameId]: [sampleLeague('7', { leagueType: 'public' })] }),
  results: { data: { leagueId: '7' } },
}

/**
 * `answers` is spread last, so a test can replace the usual reply of an endpoint.
 */
const open = async (answers: Parameters<typeof backend>[0] = {}) => {
  backend({
    'league/settings': sampleReply({ [currentGameId]: [sampleLeague('7', { settings: {} })] }),
    'registration/joinleague': joined,
    'registration/leaguedirectory': directory,
    'registration/leaguedirectorydraftdates': draftDays,
    ...answers,
  })
  const store = openStore()
  render(
    <Provider store={store}>
      <JoinLeagueScreen />
    </Provider>,
  )
  await settle()
  return store
}

/**
 * The labels come in screen order: urgency, day, time. Index 1 is therefore the day and index 2
 * the time.
 */
const shown = () =>
  screen.getAllByTestId('selectedOptionLabel').map(({ props }) => String(props.children))
const choose = async (list: string, value: string) => {
  fireEvent(screen.getByLabelText(list), 'valueChange', value, 1)
  await settle()
}
/**
 * Matches by prefix. The "?" in `registration/leaguedirectory?` keeps out requests for the draft
 * dates, whose endpoint begins with the same words.
 */
const asked = (endpoint: string) => requests().filter((request) => request.startsWith(endpoint))

test('the user joins the league of the chosen draft time, and the new team opens', async () => {
  const store = await open()
  // Nothing has been picked yet: the day falls back to the first one on offer, while the time has
  // to be chosen.
  expect(shown()).toEqual(['Draft Later', 'Tuesday, Sep 1, 2026', 'Choose Draft Time'])
  await choose('Draft date dropdown', '2026-09-02')
  await choose('Draft time dropdown', 'standard-2026-09-02')
  await press('get my team')
  expect(asked('registration/joinleague')).toEqual([
    'registration/joinleague?leagueId=standard-2026-09-02',
  ])
  // The id comes from the reply to the join, not from the request, which asked for
  // `standard-2026-09-02`.
  expect(store.getState().selectedState.leagueId).toBe('7')
  expect(navigate).toHaveBeenCalledWith('app-navigator', { screen: 'team-navigator' })
})

test('each draft format has its own days, and a day’s leagues load only once', async () => {
  await open()
  await choose('Draft date dropdown', '2026-09-02')
  await press('Salary Cap')
  // September 2 was chosen for the standard format and is kept, since this format offers it too.
  expect(shown()[1]).toBe('Wednesday, Sep 2, 2026')
  await choose('Draft date dropdown', '2026-09-03')
  await press('Standard')
  expect(shown()).toEqual(['Draft Later', 'Tuesday, Sep 1, 2026', 'Choose Draft Time'])
  // Standard for September 1 and 2, then salary cap for September 2 and 3. Going back to standard
  // falls back to September 1, whose leagues are still held, so there is no fifth request.
  expect(asked('registration/leaguedirectory?')).toHaveLength(4)
})

test('if the chosen league is full, the day’s leagues are loaded again', async () => {
  const errors = [{ id: 'LEAGUE_FULL', message: 'This league is full.' }]
  await open({ 'registration/joinleague': { status: 400, body: { errors } } })
  await choose('Draft time dropdown', 'standard-2026-09-01')
  await press('get my team')
  expect(screen.getByText('This league is full.')).toBeOnTheScreen()
  expect(shown()[2]).toBe('Choose Draft Time')
  // The leagues are loaded again after the refusal is shown.
  await settle()
  // One load on opening, and one after the refusal made the screen forget the day's leagues.
  expect(asked('registration/leaguedirectory?')).toHaveLength(2)
})

test('joining an automatic draft closes the flow, and having too many teams shows an error', async () => {
  const autopick = { ...joined, results: { data: { autopickId: 'a1' } } }
  const errors = [{ id: 'USER_OVER_MAX_TEAMS', message: 'Leave a league first.' }]
  // Used up in order: the first press is refused, the second gets a team, and a further request
  // would fail with 500.
  const answers = [{ status: 400, body: { errors } }, autopick]
  await open({ 'registration/createautopick': () => answers.shift() ?? 500 })
  await press('Autodraft')
  await press('get my team')
  // This error gets a dialog even though the user is still on the screen, with a fixed text
  // instead of the server's message.
  expect(showDialog).toHaveBeenCalledWith({
    title: 'Error',
    message: 'You are over the max teams allowed.',
  })
  expect(goBack).not.toHaveBeenCalled()
  await press('get my team')
  expect(goBack).toHaveBeenCalledWith('join-league-navigator')
})

test('a failed load of the drafts can be tried again', async () => {
  const answers = [500]
  await open({ 'registration/leaguedirectory': (query) => answers.shift() ?? directory(query) })
  // Only the leagues failed to load, not the days, so the retry repeats the directory request,
  // which now gets the usual reply.
  await press('Try again')
  expect(shown()[2]).toBe('Choose Draft Time')
})
