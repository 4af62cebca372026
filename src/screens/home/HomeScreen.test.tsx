/*
 * Tests home as a whole with a store and a fake backend. Each test sets the backend's answers
 * before it calls openHome, which renders the screen, lets it settle and returns the store and a
 * function that moves the focus away and back. The checks then look at texts, requested endpoints
 * or the state. Parts that load on demand draw nothing here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import type { LeagueCardData } from '@/domain/league/leagueCards'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { currentConnection } from '@/platform/network/connectivity'
import { httpRequest } from '@/platform/network/http'
import { errorActions } from '@/store/actionTypes/error'
import { homeActions } from '@/store/actionTypes/home'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import type { LastLeagues } from '@/store/homeSlice'
import { askedEndpoints, backend } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { pass, settle } from '@/testing/steps'
import { HOUR, MINUTE } from '@/util/durations'
import { HomeHeader } from './HomeHeader'
import { HomeScreen } from './HomeScreen'

// Turns debouncedNavigate into a mock, whose arguments the sign-in test checks.
jest.mock('@/navigation/navigationFunctions')
// The rest of the module stays real. The test of a lost connection overrides this answer.
jest.mock('@/platform/network/connectivity', () => ({
  ...jest.requireActual('@/platform/network/connectivity'),
  currentConnection: jest.fn(async () => ({ isConnected: true, type: 'wifi' })),
}))
// Both resolve at once, so that work which waits for drawing or idleness isn't held up.
jest.mock('@/platform/system/idle', () => ({
  whenDrawn: async () => undefined,
  whenIdle: async () => undefined,
}))
// The mock calls the real component, so the header is still drawn while a test can count its
// calls.
jest.mock('./HomeHeader', () => ({
  HomeHeader: jest.fn(jest.requireActual('./HomeHeader').HomeHeader),
}))
// Sections below the first view are tested in a browser.
jest.mock('@/components/onDemand/onDemand', () => ({
  // The outer function ignores the loader and the placeholder; the inner one is the component,
  // which draws nothing.
  onDemand: () => () => null,
  readAhead: async () => undefined,
}))

/**
 * STATE lists this game under the same id that systemConfig names as the current one; the two must
 * agree.
 */
const GAME = { gameId: currentGameId, season: '2025', state: { week: 7 } }
const STATE = { systemConfig: { currentGameId }, games: { [currentGameId]: GAME } }

/**
 * A reply with league 7 in the current game. The argument adds fields to the league, such as its
 * settings.
 */
const leagueReply = (more: object = {}) =>
  sampleReply({ [currentGameId]: [sampleLeague('7', { ...more })] }, { leagueIds: ['7'] })

/**
 * Keep the keys in alphabetical order: the last test compares them with a sorted list of the
 * requested endpoints.
 */
const ANSWERS = {
  'game/state': STATE,
  'league/settings': leagueReply({ settings: { leagueName: 'League 7' } }),
  'leagues/7/teams/1/settings': { data: {} },
  'user/leagues': leagueReply(),
}

/**
 * Dispatches the success action directly, without a request. The user id '1' is also the one in
 * the stored leagues of a later test.
 */
const signIn = (store: ReturnType<typeof createVuzazadStore>) => {
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
  store.dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
}

interface Start {
  readonly isSignedIn?: boolean
  /** The leagues that the device has stored. */
  readonly lastLeagues?: LastLeagues
}

const NoCallToAction = () => null

/**
 * The sign-in and the stored leagues go into the store before the first render, because the check
 * for the loading view looks at exactly that render.
 */
const openHome = async ({ isSignedIn = true, lastLeagues }: Start = {}) => {
  const store = createVuzazadStore()
  if (isSignedIn) signIn(store)
  if (lastLeagues) store.dispatch({ type: homeActions.KEEP_LEAGUES, payload: lastLeagues })
  const home = (isFocused: boolean) => (
    <Provider store={store}>
      <HomeScreen isFocused={isFocused} WatchCallToAction={NoCallToAction} />
    </Provider>
  )
  const { rerender } = render(home(true))
  // Nothing has settled yet: stored leagues must be on show at once, so there is no loading view;
  // without them there is exactly one.
  expect(screen.queryAllByLabelText('Loading')).toHaveLength(lastLeagues ? 0 : 1)
  await settle()
  return {
    // Renders the same tree again with another focus, so home stays mounted and keeps its state.
    show: async (isFocused: boolean) => {
      rerender(home(isFocused))
      await settle()
    },
    store,
  }
}

beforeAll(speakEnglish)

test('a signed-out user can join or create a league, even if nothing loads', async () => {
  backend({})
  await openHome({ isSignedIn: false })
  expect(screen.getByLabelText(/Join a free league$/)).toBeOnTheScreen()
  expect(screen.getByLabelText('Create a league')).toBeOnTheScreen()
})

test('if the leagues fail to load, a message says so and they can be loaded again', async () => {
  // The game state has an answer but the user's leagues don't, so the failure concerns the
  // leagues.
  backend({ 'game/state': STATE })
  await openHome()
  expect(screen.getByText('Couldn’t load leagues')).toBeOnTheScreen()
  backend(ANSWERS)
  fireEvent.press(screen.getByLabelText('Try again'))
  expect(await screen.findByText('Matchup')).toBeOnTheScreen()
  expect(screen.queryByText('Couldn’t load leagues')).toBeNull()
})

test('a league that was deleted leaves home with the next regular update', async () => {
  backend(ANSWERS)
  await openHome()
  expect(screen.getByText('Matchup')).toBeOnTheScreen()
  // Set before the time passes, so that the regular update five minutes later is the one that
  // finds the league gone.
  backend({ ...ANSWERS, 'user/leagues': sampleReply({ [currentGameId]: [] }) })
  await pass(5 * MINUTE)
  await settle()
  expect(screen.queryByText('Matchup')).toBeNull()
})

test('if the service fails, the leagues stay; a lost connection shows an error view', async () => {
  backend(ANSWERS)
  const { show, store } = await openHome()
  // Resets the last error first, so that the checks see only what this return causes. The answer
  // is either a status such as 503 or an Error for a request without a response.
  const comeBackTo = async (answer: number | Error) => {
    store.dispatch({ type: errorActions.RESET })
    backend({ 'game/state': answer, 'user/leagues': answer })
    await show(false)
    await show(true)
  }
  await comeBackTo(503)
  expect(screen.getByText('Matchup')).toBeOnTheScreen()
  expect(screen.getByText('Couldn’t load leagues')).toBeOnTheScreen()
  // A 503 is told on home itself, beside the card that stays; the store's error must remain empty.
  expect(store.getState().errorState.lastError).toBeNull()

  jest.mocked(currentConnection).mockResolvedValue({ isConnected: false, type: 'none' })
  await comeBackTo(new Error('Network request failed'))
  expect(store.getState().errorState.lastError).toBe(errorActions.NETWORK_ERROR)
})

test('if a league’s settings don’t load, home keeps the league’s stored card', async () => {
  // The footer's text is the mark by which the test recognizes the stored card.
  const champion: LeagueCardData = {
    footer: { kind: 'trophy', icon: 'first', text: 'LEAGUE CHAMPION' },
    isLastSeason: false,
    isSeasonOver: true,
    leagueId: '7',
    leagueName: 'League 7',
    logoImageUrl: '',
    opens: 'team',
    rank: 1,
    tag: null,
    teamImageUrl: '',
    teamName: 'Team 1',
  }
  const lastLeagues: LastLeagues = {
    cards: { autopicks: [], leagueCount: 1, leagues: [champion] },
    draftsHoldUntil: {},
    holdUntil: Date.now() + HOUR,
    ranksHoldUntil: Date.now() + HOUR,
    registration: 'closed',
    userId: '1',
  }
  // The list of leagues still loads; only the settings fail, so the league is known but its card
  // can't be renewed.
  backend({ ...ANSWERS, 'league/settings': 503 })
  const { store } = await openHome({ lastLeagues })
  expect(screen.getByText('LEAGUE CHAMPION')).toBeOnTheScreen()
  expect(screen.getByText('Couldn’t load leagues')).toBeOnTheScreen()
  // Compares by identity: the very object from the start must still be there, so incomplete cards
  // haven't replaced it.
  expect(store.getState().homeState.lastLeagues).toBe(lastLeagues)
})

test('signing in loads the leagues, and a card’s button opens the matchup', async () => {
  backend(ANSWERS)
  const { store } = await openHome({ isSignedIn: false })
  // Signed out, home asks for the game state alone; the leagues wait for the sign-in below.
  expect(askedEndpoints()).toEqual(['game/state'])

  await act(async () => signIn(store))
  fireEvent.press(await screen.findByText('Matchup'))
  // The route below carries no league id, so the press must also select the league in the store.
  expect(store.getState().selectedState.leagueId).toBe('7')
  expect(debouncedNavigate).toHaveBeenCalledWith('app-navigator', {
    screen: 'game-center-navigator',
    params: { screen: 'matchup' },
  })
})

test('after a sign-in on another screen, home shows that the leagues are loading', async () => {
  backend({})
  const { show, store } = await openHome({ isSignedIn: false })
  await show(false)
  await act(async () => signIn(store))
  // A promise that never settles keeps the leagues loading, so the loading view is still there
  // after show has settled.
  jest.mocked(httpRequest).mockReturnValue(new Promise(() => undefined))
  await show(true)
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
})

test('when the user returns and nothing has changed, the leagues aren’t drawn again', async () => {
  backend(ANSWERS)
  const { show } = await openHome()
  // Lets late renders finish before the count starts.
  await settle()
  // Forgets the earlier calls but keeps the implementation, so the header would still be drawn.
  jest.mocked(HomeHeader).mockClear()
  await show(false)
  await show(true)
  await settle()
  // Proves that home did ask again. Without this, the next check would also pass if the return
  // loaded nothing.
  expect(askedEndpoints()).toContain('user/leagues')
  expect(HomeHeader).not.toHaveBeenCalled()
})

// After one minute two endpoints are asked again, after ten minutes all four.
test.each([
  ['a minute', 1, ['game/state', 'user/leagues']],
  ['ten minutes', 10, Object.keys(ANSWERS)],
])(
  'when the user returns after %s, home loads only what may have changed',
  async (_name, minutes, asked) => {
    backend(ANSWERS)
    const { show } = await openHome()
    await show(false)
    // Drops the requests from opening home, so that only those after the return are compared.
    jest.mocked(httpRequest).mockClear()
    // Only the clock jumps, by 1 or 10 minutes. No timers run for it, so the regular update can't
    // add requests.
    const then = Date.now() + minutes * MINUTE
    jest.spyOn(Date, 'now').mockReturnValue(then)
    await show(true)
    expect(askedEndpoints().sort()).toEqual(asked)
  },
)
