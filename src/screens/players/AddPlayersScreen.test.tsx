/*
 * Drives the screen for adding players against a fake backend and checks what it requests and
 * shows. Most tests open the screen through one helper, act on it, let time pass and then read the
 * last search request or the props of the table. The backend serves sixty players in pages of 25,
 * so that paging, filters and searches can be followed by their query parameters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { StatsTable } from '@/components/statsTable/StatsTable'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_MOST_ADDED_PLAYERS } from '@/config/features/features'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { setLeagueId } from '@/store/selectedSlice'
import { requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { pass } from '@/testing/steps'
import { range } from '@/util/values'
import { AddPlayersScreen } from './AddPlayersScreen'
import { loadFirstPlayers } from './leagueLoads'
import { filtersOfRoute } from './playerFilters'

jest.mock('@/platform/views/textWidths', () => ({ getTextWidths: async () => [] }))
// The other navigation functions stay real. This one is replaced so that tests can read the route
// it was given.
jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))

const LISTED = range(101, 160).map(String)
const TAKEN = '103'

const YARDS = '5'
/**
 * The same statistic has a different number in each period, so a figure taken from the wrong one
 * shows up in the test.
 */
const figures = {
  researchStats: {
    season: { 2025: { transactionNumAdds: '1,204' } },
    week: { 2025: { 5: { percentRostered: '61' } } },
  },
  stats: { season: { 2025: { [YARDS]: '2400' } }, week: { 2025: { 3: { [YARDS]: '301' } } } },
  twoWeekStats: { season: { 2025: { [YARDS]: '550' } } },
}

/** A page of the sixty players. Another team has one of them. */
const pageAt = (query: URLSearchParams) => {
  const offset = Number(query.get('offset'))
  // Offsets 0 and 25 give full pages, and offset 50 gives the last 10 players.
  const playerIds = LISTED.slice(offset, offset + 25)
  const recordsBy = (record: (playerId: string) => object) =>
    Object.fromEntries(playerIds.map((playerId) => [playerId, record(playerId)]))
  const league = sampleLeague('7', {
    players: recordsBy((playerId) => ({ ownerTeamId: playerId === TAKEN ? '2' : null })),
    searchResults: {
      leaguePlayers: { params: { offset }, playerIds, totalPlayerCount: LISTED.length },
    },
  })
  const players = recordsBy((playerId) => ({ ...figures, name: `Player ${playerId}`, playerId }))
  return sampleReply({ [currentGameId]: [league] }, { players })
}

const answers = { 'league/players': pageAt }

const openLeague = async (more: object = {}) => {
  const settings = { positionIds: ['1', '2'] }
  const store = await openTeamWeek({ settings })
  // Set after the store is ready. The answers in more are spread last, so a test can replace the
  // player list or add another reply.
  answerWith(sampleWeek({ settings }), { ...answers, ...more })
  return store
}

const open = async (filters: object = {}, more: object = {}) => {
  const store = await openLeague(more)
  const screenWith = (initialFilters: object) => (
    <Provider store={store}>
      <AddPlayersScreen {...filtersOfRoute({ initialFilters })} />
    </Provider>
  )
  const { rerender } = render(screenWith(filters))
  await pass(1000)
  // Nothing is laid out in a test, so the table has to be told its size.
  fireEvent(screen.getByTestId('statsTable'), 'layout', {
    nativeEvent: { layout: { height: 600, width: 400 } },
  })
  // lead gives the mounted screen new route filters, as when another screen leads to it while it
  // is still open.
  return { lead: (to: object) => rerender(screenWith(to)), store }
}

const searches = () =>
  requests()
    .filter((request) => request.startsWith('league/players?'))
    .map((request) => new URLSearchParams(request.slice('league/players?'.length)))
/**
 * Empty if nothing has been searched yet, so that a comparison fails with a readable difference.
 */
const lastSearch = () => Object.fromEntries(searches().at(-1) ?? [])
const table = () => screen.UNSAFE_getByType(StatsTable).props
const reachEnd = async () => {
  act(() => table().onEndReached?.())
  await pass(100)
}

test('a pause in typing searches all players by name, until "Cancel" is pressed', async () => {
  await open()
  expect(lastSearch()).toMatchObject({ playerStatus: 'available' })
  const field = screen.getByLabelText('Search for players by name')
  fireEvent(field, 'focus')
  for (const text of ['r', 'ro', 'row']) {
    fireEvent.changeText(field, text)
    await pass(100)
  }
  // The one search is that of the opening list. The three changes came 100 ms apart, too close
  // together for a search of their own.
  expect(searches()).toHaveLength(1)
  await pass(1000)
  expect(searches()).toHaveLength(2)
  // The search starts again at the first page and includes players who are taken, although the
  // list before it had only available ones.
  expect(lastSearch()).toMatchObject({ offset: '0', playerStatus: 'all', query: 'row' })

  fireEvent.press(screen.getByLabelText('Cancel'))
  await pass(1000)
  expect(lastSearch()).toMatchObject({ playerStatus: 'available' })
  expect(lastSearch()).not.toHaveProperty('query')
})

test('the list that was loaded in advance shows at once, and never replaces a search', async () => {
  const store = await openLeague()
  await act(() => store.dispatch(loadFirstPlayers()))
  render(
    <Provider store={store}>
      <AddPlayersScreen {...filtersOfRoute({ initialFilters: undefined })} />
    </Provider>,
  )
  // No time has passed since the render, so these players can only come from the store.
  expect(table()).toMatchObject({ isLoading: false, playerIds: LISTED.slice(0, 25) })

  fireEvent.press(screen.getByLabelText('RB'))
  await pass(1000)
  expect(lastSearch()).toMatchObject({ position: '2' })
  // Loading the first list again must leave the choice of RB alone: the last search still asks for
  // position 2.
  await act(() => store.dispatch(loadFirstPlayers()))
  expect(lastSearch()).toMatchObject({ position: '2' })
})

test('each page continues the list, even after one that failed', async () => {
  await open()
  // The second page fails, and the 25 players of the first one have to stay.
  answerWith(sampleWeek(), { 'league/players': 500 })
  await reachEnd()
  expect(table().playerIds).toHaveLength(25)
  answerWith(sampleWeek(), answers)
  fireEvent.press(screen.getByLabelText('Try again'))
  await pass(100)
  for (let page = 3; page < 6; page++) await reachEnd()
  // The offsets are those of the first page, the failed second one, its repeat and the third. The
  // loop reaches the end three times, but after its first round all 60 players are there, so the
  // other two request nothing.
  expect(searches().map((search) => search.get('offset'))).toEqual(['0', '25', '25', '50'])
  expect(table().playerIds).toEqual(LISTED)
})

test('a player’s owner is the current one, even in the list of an earlier week', async () => {
  await open({ statsType: 'stats', timeType: 'week-3' })
  // getByLabelText fails on more than one match, so this also checks that no other row offers a
  // trade. Player 103 is the one with an owner.
  fireEvent.press(screen.getByLabelText('Trade'))
  expect(debouncedNavigate).toHaveBeenCalledWith(
    'propose-trade-navigator',
    expect.objectContaining({
      params: expect.objectContaining({ tradeePlayerIds: [TAKEN], tradeeTeamId: '2' }),
    }),
  )
})

test.each([
  ['a week', 'stats', 'week-3', { [YARDS]: '301' }],
  ['the season', 'stats', 'season-2025', { [YARDS]: '2400' }],
  ['two weeks', 'stats', 'twoWeekStats', { [YARDS]: '550' }],
  [
    'the trends',
    'researchStats',
    'week-5',
    { percentRostered: '61.0', transactionNumAdds: '1,204' },
  ],
])('the table has the figures of %s', async (_name, statsType, timeType, expected) => {
  await open({ statsType, timeType })
  expect(table().getPlayerData('101').stats).toMatchObject(expected)
})

test('the most added players are sorted by their adds, and a press opens a profile', async () => {
  const isOn = (key: string) => key === FEATURE_MOST_ADDED_PLAYERS
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockImplementation(isOn)
  // The adds are texts with commas and have to be compared as numbers: as texts, "980" would come
  // before "1,204,300". The player without adds counts as 0 and comes last.
  const adds = { 11: '980', 12: '1,204,300', 13: undefined, 14: '96,100' }
  const playerIds = Object.keys(adds)
  const league = sampleLeague('7', {
    positions: {
      QB: { playerIds, players: Object.fromEntries(playerIds.map((id) => [id, { playerId: id }])) },
    },
  })
  const players = Object.entries(adds).map(([playerId, transactionNumAdds]) => [
    playerId,
    { playerId, researchStats: { season: { 2025: { transactionNumAdds } } } },
  ])
  const topPlayers = sampleReply(
    { [currentGameId]: [league] },
    { players: Object.fromEntries(players) },
  )
  await open({}, { 'league/topplayers': topPlayers })
  // The pattern finds texts of at least three digits or commas, and a lone 0, in the order of the
  // rows.
  expect(screen.getAllByText(/^[\d,]{3,}$|^0$/).map(({ props }) => props.children)).toEqual([
    '1,204,300',
    '96,100',
    '980',
    '0',
  ])

  fireEvent.press(screen.getByLabelText(/1,204,300 times/))
  const [, route] = jest.mocked(debouncedNavigate).mock.lastCall ?? []
  expect(route).toMatchObject({ params: { focusedPlayer: '12' } })
  // Puts the real feature check back for the tests that follow.
  jest.restoreAllMocks()
})

test('another screen can open the watch list repeatedly', async () => {
  const { lead } = await open()
  // The second round leads to the same filters as the first, and must open the watch list again
  // although the status it asks for hasn't changed.
  for (const position of ['QB', 'RB']) {
    lead({ playerStatus: 'watchlist' })
    await pass(1000)
    expect(lastSearch()).toMatchObject({ playerStatus: 'watchlist' })
    fireEvent(screen.getByLabelText('Search for players by name'), 'focus')
    fireEvent.press(screen.getByLabelText(position))
    await pass(1000)
    // Picking a position while the search field has the focus leaves the watch list and searches
    // all players.
    expect(lastSearch()).toMatchObject({ playerStatus: 'all' })
  }
})

test('the watch list replaces a search, and closes when another league is selected', async () => {
  const { lead, store } = await open()
  const field = screen.getByLabelText('Search for players by name')
  fireEvent(field, 'focus')
  fireEvent.changeText(field, 'row')
  await pass(1000)
  lead({ playerStatus: 'watchlist' })
  await pass(1000)
  expect(lastSearch()).toMatchObject({ playerStatus: 'watchlist' })
  expect(lastSearch()).not.toHaveProperty('query')

  // Going to league 8 and back shows that the watch list isn't restored: league 7 starts with its
  // available players again.
  act(() => {
    store.dispatch(setLeagueId('8'))
  })
  await pass(1000)
  act(() => {
    store.dispatch(setLeagueId('7'))
  })
  await pass(1000)
  expect(lastSearch()).toMatchObject({ leagueId: '7', playerStatus: 'available' })
})
