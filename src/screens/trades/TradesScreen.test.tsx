import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { requests } from '@/api/vuzazad/actions/fakeBackend'
import { entry } from '@/domain/roster/sampleRoster'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { httpRequest } from '@/platform/network/http'
import { showDialog } from '@/platform/views/dialog'
import { answerWith, openTeamWeek, sampleWeek } from '@/screens/team/roster/sampleTeamWeek'
import { TradesScreen } from './TradesScreen'

jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))
jest.mock('@/platform/network/http')
jest.mock('@/platform/views/dialog')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)

let now = Date.now()

// Taps count as one with those just before, so the clock never goes back.
beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => {
  now = Date.now()
  jest.useRealTimers()
})

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))

/** Two players for one; the newest offer stands first. */
const offer = (tradeId: string, traderPlayerIds: string[], tradeePlayerId: string) => ({
  proposedTimestamp: `2025-10-0${tradeId}T12:00:00Z`,
  status: 'proposed',
  tradeeTeamId: '1',
  tradeId,
  tradeePlayerIds: [tradeePlayerId],
  traderPlayerIds,
  traderTeamId: '2',
})
const FIRST = {
  ...offer('2', ['10', '16'], '11'),
  traderDraftPicks: { 5: { id: '5', round: 3, season: '2026', teamId: '2' } },
}
const SECOND = offer('1', ['18', '19'], '12')

const benchOf = (...playerIds: string[]) => {
  const starters = [entry('1', '11'), entry('2', '12'), entry('5', '13')]
  const bench = playerIds.map((playerId) => entry('20', playerId))
  return { rosters: { 5: { O: [...starters, ...bench] } } }
}

/** The user's team has three places on its bench. */
const replyWith = (trades: object, team = benchOf('14', '15')) =>
  sampleWeek({ league: { trades }, settings: { tradeReviewType: 'qor' }, team })

const open = async (more: Parameters<typeof answerWith>[1]) => {
  const week = sampleWeek({ team: benchOf('14', '15') })
  const store = await openTeamWeek({ team: benchOf('14', '15') })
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

const press = async (name: string) => {
  fireEvent.press(screen.getAllByRole('button', { disabled: false, name })[0] ?? screen.root)
  await settle()
}

test('an accepted trade takes the room that the next offer would have had', async () => {
  await open({
    'league/team/accepttrade': { ...replyWith({ 1: SECOND }), results: { status: 'success' } },
    'league/team/gamecenter': replyWith({}, benchOf('14', '15', '16')),
  })
  await press('Accept Trade')
  expect(jest.mocked(showDialog).mock.lastCall?.[0].message).toContain(
    [
      'Team 1 receives Abel Free, Abel Holt, 2026 Draft Pick: Round 3 (Team 2)',
      'Team 2 receives Abel Quick',
    ].join('\n'),
  )
  act(() => {
    jest.mocked(showDialog).mock.lastCall?.[0].buttons?.[1]?.onPress?.()
  })
  await settle()
  await press('Accept Trade')
  expect(debouncedNavigate).toHaveBeenCalledWith(
    'accept-trade-navigator',
    expect.objectContaining({ params: { tradeId: '1' } }),
  )
})

test('a counter offer begins only with the rejection that was meant for it', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate')
  const refusal = { status: 400, body: { errors: [{ id: 'trade', message: 'Too late.' }] } }
  const replies = [refusal, { ...replyWith({}), results: { status: 'success' } }]
  const store = await open({
    'league/team/rejecttrade': () => replies.shift() ?? 500,
  })
  await press('Counter trade')
  expect(showDialog).toHaveBeenCalledWith({ message: 'Too late.', title: 'Reject Trade Failed' })
  // The offer that has gone meanwhile goes here too.
  expect(screen.getAllByRole('button', { name: 'Reject trade' })).toHaveLength(1)
  await press('Reject trade')
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Trade Rejected' }])
  expect(navigate).not.toHaveBeenCalled()
})

test('a double tap turns down one offer, although the next one slides under the finger', async () => {
  await open({
    'league/team/rejecttrade': { ...replyWith({ 1: SECOND }), results: { status: 'success' } },
  })
  const tap = () =>
    fireEvent.press(screen.getAllByRole('button', { name: 'Reject trade' })[0] ?? screen.root)
  tap()
  await act(() => jest.advanceTimersByTimeAsync(150))
  tap()
  await settle()
  expect(requests().filter((request) => request.includes('rejecttrade'))).toHaveLength(1)
})

test('after the deadline an offer can only be turned down, and nobody makes one', async () => {
  const over = { isTradeDeadlineOver: '1' }
  const week = sampleWeek({ settings: over })
  await open({ 'league/settings': week, 'league/team/gamecenter': week })
  expect(screen.getByText('The trade deadline is over.')).toBeOnTheScreen()
  expect(screen.getAllByRole('button', { name: 'Reject trade' })[0]).toBeEnabled()
  for (const name of ['Accept Trade', 'Counter trade']) {
    expect(screen.queryByRole('button', { disabled: false, name })).toBeNull()
  }
})

test('an offer is in view before anybody knows whether the team has room for it', async () => {
  const settings = { endWeek: '17', startWeek: '1' }
  const week = sampleWeek({ settings })
  const store = await openTeamWeek({ settings })
  answerWith(week, { 'league/team/proposedtrades': replyWith({ 1: SECOND }) })
  const answer = jest.mocked(httpRequest).getMockImplementation()
  let tellRosters = (): void => undefined
  const rosters = new Promise<void>((resolve) => {
    tellRosters = resolve
  })
  jest.mocked(httpRequest).mockImplementation(async (url, options) => {
    if (url.includes('gamecenter')) await rosters
    if (!answer) throw new Error('Nobody answers')
    return answer(url, options)
  })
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
