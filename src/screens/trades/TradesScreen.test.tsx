/*
 * Tests the trades screen against a fake backend, mostly through its buttons, its dialogs and the
 * alerts in the store. `open` renders the screen with two offers and lets a test replace single
 * replies, and `press` taps a button and waits for the results. Some replies are used up in turn,
 * so the order of loads matters. The clock is faked, so tests can step past pauses and deadlines
 * without real waiting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_MACHINE } from '@/config/features/features'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { showDialog } from '@/platform/views/dialog'
import { holdBack } from '@/testing/fakeBackend'
import { entry } from '@/testing/league/sampleRoster'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { suggest } from '@/testing/league/sampleTradeAdvice'
import { speakEnglish } from '@/testing/speakEnglish'
import { pass, settle } from '@/testing/steps'
import { dayEndsAt } from '@/util/dates'
import { MINUTE } from '@/util/durations'
import { TradesScreen } from './TradesScreen'
import { answerTrade } from './tradeAnswers'

// Only `debouncedNavigate` is replaced, so that a test can check the target without a navigator.
// The rest of the module stays real.
jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))

beforeAll(speakEnglish)

let now = Date.now()

// Each test's clock starts where the last one ended. Otherwise its first taps would be ignored as
// double taps.
beforeEach(() => jest.useFakeTimers({ now }))
// The fake clock is still in place here, so this stores the time that the test has reached,
// including the time it has skipped.
afterEach(() => {
  now = Date.now()
})

/** An offer to the user's team for one of its players. Offers with a higher id are newer. */
const offer = (tradeId: string, traderPlayerIds: string[], tradeePlayerId: string) => ({
  proposedTimestamp: `2025-10-0${tradeId}T12:00:00Z`,
  status: 'proposed',
  tradeeTeamId: '1',
  tradeId,
  tradeePlayerIds: [tradeePlayerId],
  traderPlayerIds,
  traderTeamId: '2',
})
/**
 * The user's team gives player 11 for 10 and 16 and a draft pick. That is one player more than
 * before, which fits into the one free place on the bench.
 */
const FIRST = {
  ...offer('2', ['10', '16'], '11'),
  traderDraftPicks: { 5: { id: '5', round: 3, season: '2026', teamId: '2' } },
}
/**
 * The user's team gives player 12 for 18 and 19, again a gain of one, so it needs a drop once the
 * bench is full. This is the older offer, and it is listed below `FIRST`.
 */
const SECOND = offer('1', ['18', '19'], '12')

/**
 * The three starters are fixed, so a test sets the free places just by the number of ids it
 * passes.
 */
const benchOf = (...playerIds: string[]) => {
  const starters = [entry('1', '11'), entry('2', '12'), entry('5', '13')]
  const bench = playerIds.map((playerId) => entry('20', playerId))
  return { rosters: { 5: { O: [...starters, ...bench] } } }
}

/** A reply with these trades. The bench has three places, two of which are taken by default. */
const replyWith = (trades: object, team = benchOf('14', '15')) =>
  sampleWeek({ league: { trades }, settings: { tradeReviewType: 'qor' }, team })

/**
 * The store gets its team first, then the replies are set, and only then is the screen rendered,
 * since its loads start at once. `more` is spread last and so replaces the default replies.
 */
const open = async (more: Parameters<typeof answerWith>[1]) => {
  const week = sampleWeek({ team: benchOf('14', '15') })
  const store = await openTeamWeek({ team: benchOf('14', '15') })
  // The first load of the offers returns both, the second only the older one, and later loads
  // none.
  const offers = [{ 1: SECOND, 2: FIRST }, { 1: SECOND }]
  answerWith(week, {
    'league/acceptedtrades': replyWith({}),
    'league/team/proposedtrades': () => replyWith(offers.shift() ?? {}),
    ...more,
  })
  render(
    <Provider store={store}>
      <TradesScreen />
    </Provider>,
  )
  await settle()
  return store
}

/**
 * Takes the topmost enabled button with this name. `getAllByRole` throws if there is none, so the
 * test fails here rather than going on without a press.
 */
const press = async (name: string) => {
  fireEvent.press(screen.getAllByRole('button', { disabled: false, name })[0] ?? screen.root)
  await settle()
}

test('after an accepted trade has filled the roster, the next one needs a drop', async () => {
  await open({
    'league/team/accepttrade': { ...replyWith({ 1: SECOND }), results: { status: 'success' } },
    'league/team/gamecenter': replyWith({}, benchOf('14', '15', '16')),
  })
  // This accepts the newer offer. Its extra player still has room, so a question appears and not
  // the screen for drops.
  await press('Accept Trade')
  expect(jest.mocked(showDialog).mock.lastCall?.[0].message).toContain(
    [
      'Team 1 receives Abel Free, Abel Holt, 2026 Draft Pick: Round 3 (Team 2)',
      'Team 2 receives Abel Quick',
    ].join('\n'),
  )
  // The first button of the dialog goes back, and the second confirms.
  act(() => {
    jest.mocked(showDialog).mock.lastCall?.[0].buttons?.[1]?.onPress?.()
  })
  // The buttons stay disabled for more than a second after an answer. By now the roster has been
  // loaded with three players on the bench, so the remaining offer lacks room.
  await pass(1500)
  await press('Accept Trade')
  expect(debouncedNavigate).toHaveBeenCalledWith(
    'accept-trade-navigator',
    expect.objectContaining({ params: { tradeId: '1' } }),
  )
})

test('a counter offer doesn’t open if the original offer couldn’t be rejected', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate')
  const refusal = { status: 400, body: { errors: [{ id: 'trade', message: 'Too late.' }] } }
  // The first rejection is refused and the second succeeds.
  const replies = [refusal, { ...replyWith({}), results: { status: 'success' } }]
  const store = await open({
    'league/team/rejecttrade': () => replies.shift() ?? 500,
  })
  await press('Counter trade')
  expect(showDialog).toHaveBeenCalledWith({ message: 'Too late.', title: 'Reject Trade Failed' })
  // The list has been loaded again, without the offer that is no longer open.
  expect(screen.getAllByRole('button', { name: 'Reject trade' })).toHaveLength(1)
  await settle()
  await press('Reject trade')
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Trade Rejected' }])
  // The counter offer was given up with the refusal, so the later rejection of another offer must
  // not open it either.
  expect(navigate).not.toHaveBeenCalled()
})

test('a press that is repeated within a second doesn’t reject the offer that has moved up', async () => {
  await open({
    'league/team/rejecttrade': { ...replyWith({ 1: SECOND }), results: { status: 'success' } },
  })
  const [first] = screen.getAllByRole('button', { name: 'Reject trade' })
  // Pressed directly, because `press` would settle first and the checks below depend on the time
  // since the tap.
  fireEvent.press(first ?? screen.root)
  // The checks fall 150 ms and 1100 ms after the press, and the last one at 1500 ms. By then the
  // button belongs to the offer that has moved up.
  for (const wait of [150, 950]) {
    await pass(wait)
    expect(screen.getByRole('button', { name: 'Reject trade' })).toBeDisabled()
  }
  await pass(400)
  expect(screen.getByRole('button', { name: 'Reject trade' })).toBeEnabled()
})

test.each([
  ['the vote that stops a trade shows a message, because the trade disappears', {}, 1],
  ['any other vote changes only its button', { 3: { status: 'accepted', tradeId: '3' } }, 0],
])('%s', async (_, trades, count) => {
  const store = await open({
    'league/team/voteagainsttrade': { ...replyWith(trades), results: { status: 'success' } },
  })
  // Sent straight to the store, since `open` loads no accepted trades and so no card has a vote
  // button.
  await store.dispatch(answerTrade('vote', { leagueId: '7', teamId: '1', tradeId: '3' }))
  expect(store.getState().flowState.alerts).toHaveLength(count)
})

test.each([
  ['before the settings load', { isTradeDeadlineOver: '1' }],
  ['while the app is open', { isTradeDeadlineOver: '0', tradeDeadlineDate: '2020-11-25' }],
])('if the deadline passes %s, offers can only be rejected', async (_name, settings) => {
  const week = sampleWeek({ settings })
  await open({ 'league/settings': week, 'league/team/gamecenter': week })
  expect(screen.getByText('The trade deadline has passed.')).toBeOnTheScreen()
  expect(screen.getAllByRole('button', { name: 'Reject trade' })[0]).toBeEnabled()
  // The buttons are still drawn, so the query asks for enabled ones and must find none.
  for (const name of ['Accept Trade', 'Counter trade']) {
    expect(screen.queryByRole('button', { disabled: false, name })).toBeNull()
  }
})

test('on a screen that stays open, trading ends with the deadline', async () => {
  // Starts one minute before the deadline's day ends, so the two minutes below lead one minute
  // past it.
  jest.setSystemTime(dayEndsAt('2126-11-25') - MINUTE)
  const settings = { isTradeDeadlineOver: '0', tradeDeadlineDate: '2126-11-25' }
  const week = sampleWeek({ settings })
  // The lists must carry the same settings, because the default replies of `open` come with their
  // own.
  const lists = { 'league/acceptedtrades': week, 'league/team/proposedtrades': week }
  await open({ 'league/settings': week, 'league/team/gamecenter': week, ...lists })
  expect(screen.queryByText('The trade deadline has passed.')).toBeNull()
  // `isTradeDeadlineOver` stays '0' in these replies, so the screen has to notice the end from the
  // clock.
  await pass(2 * MINUTE)
  expect(screen.getByText('The trade deadline has passed.')).toBeOnTheScreen()
})

test('an offer is shown before the roster has loaded, but can’t be accepted yet', async () => {
  const settings = { endWeek: '17', startWeek: '1' }
  const week = sampleWeek({ settings })
  const store = await openTeamWeek({ settings })
  answerWith(week, { 'league/team/proposedtrades': replyWith({ 1: SECOND }) })
  // Must come before the render. `open` can't be used here, because it renders and settles before
  // a reply could be held back.
  const tellRosters = holdBack('gamecenter')
  render(
    <Provider store={store}>
      <TradesScreen />
    </Provider>,
  )
  await settle()
  expect(screen.getByRole('button', { name: 'Reject trade' })).toBeEnabled()
  expect(screen.getByRole('button', { name: 'Accept Trade' })).toBeDisabled()
  tellRosters()
  await settle()
  expect(screen.getByRole('button', { name: 'Accept Trade' })).toBeEnabled()
})

test('an offer can’t be rejected again before a reply, even if another is cancelled', async () => {
  // Trader and tradee are swapped compared with `offer`, which makes this the user's own offer,
  // with a cancel button.
  const own = { ...offer('3', ['11'], '10'), tradeeTeamId: '2', traderTeamId: '1' }
  await open({
    'league/team/canceltrade': { ...replyWith({ 1: SECOND }), results: { status: 'success' } },
    'league/team/proposedtrades': replyWith({ 1: SECOND, 3: own }),
  })
  // With this reply held back, the cancellation ends first and brings a new list while the
  // rejection is still on its way.
  const answerRejection = holdBack('rejecttrade')
  await press('Reject trade')
  await press('Cancel pending trade')
  act(() => {
    jest.mocked(showDialog).mock.lastCall?.[0].buttons?.[1]?.onPress?.()
  })
  await settle()
  expect(screen.queryByRole('button', { name: 'Cancel pending trade' })).toBeNull()
  // The remaining offer's reject button is still loading, which changes its accessible name.
  expect(screen.getByRole('button', { name: 'Loading button' })).toBeDisabled()
  answerRejection()
  await settle()
  expect(screen.getByRole('button', { name: 'Reject trade' })).toBeEnabled()
})

test('a hidden suggestion stays hidden until the next week', async () => {
  const isOn = jest.spyOn(FeatureService.shared, 'isKeyEnabled')
  isOn.mockImplementation((feature) => feature === FEATURE_TRADE_MACHINE)
  const week = sampleWeek({ state: { week: '6' } })
  const store = await open({
    'game/state': week,
    'leagues/7/teams/1/tradecoach': suggest(['10', '12']),
  })
  await press('Hide this trade')
  expect(screen.queryByText('You receive')).toBeNull()
  // Loads the game state with week 6, so the week stored by the press no longer matches.
  await act(() => store.dispatch(getState()))
  await settle()
  expect(screen.getByText('You receive')).toBeOnTheScreen()
  isOn.mockRestore()
})
