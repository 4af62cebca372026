/*
 * Runs the carousel against a fake backend and a real store, and checks what it requests, shows
 * and cleans up. `open` prepares the store, sets the replies and renders the screen; the tests
 * then move time on with `pass` and change replies with `answerWith`. Replies have to be set
 * before the time passes in which a load would use them. Tests that swipe call `layOut` first,
 * since the list needs a size to draw further cards.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { updateConnectionType } from '@/config/preferences/actions'
import { seasonMoment } from '@/loading/seasonMoment'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { paramsOf } from '@/navigation/withRouteParams'
import { requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { pass } from '@/testing/steps'
import { PlayerProfileCarouselScreen } from './PlayerProfileCarouselScreen'
import { profileRouteOf } from './profileRoute'

// The other navigation functions stay real. This one becomes a mock, so that a press on Trade can
// be checked by its arguments.
jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))

/**
 * Player 12, the default `focusedPlayer`, is at index 1, so the carousel starts on the second
 * card.
 */
const players = ['11', '12', '13', '14', '15'].map((playerId) => ({ playerId }))
const week = sampleWeek({
  league: {
    players: Object.fromEntries(players.map(({ playerId }) => [playerId, { knq: {} }])),
  },
})

/**
 * `params` is spread last, so a test can replace the focused player.
 */
const routeTo = (params: object) =>
  profileRouteOf(paramsOf('player-card-carousel', { focusedPlayer: '12', ...params }))

const open = async (route: object = {}) => {
  const store = await openTeamWeek()
  answerWith(week, { 'league/playerdetails': week, 'player/details': week })
  const view = render(
    <Provider store={store}>
      <PlayerProfileCarouselScreen {...routeTo({ players, ...route })} />
    </Provider>,
  )
  return { ...view, store }
}

/**
 * Has to equal the card width that the screen works out, because the screen divides offsets by its
 * own width. `swipeTo(2)` sends 2 × 440 = 880, which must come out as index 2.
 */
const CARD_WIDTH = 440

/** Gives the list a size. Without a size it only draws one card. */
const layOut = () => {
  const list = screen.getByTestId('playerProfiles')
  // The list is wider than a card by the peek padding of 8 on both sides, hence the 16.
  const layout = { height: 800, width: CARD_WIDTH + 16, x: 0, y: 0 }
  fireEvent(list, 'layout', { nativeEvent: { layout } })
  fireEvent(list, 'contentSizeChange', players.length * CARD_WIDTH, 800)
}
/**
 * The `scroll` event tells the list which cards to draw; `momentumScrollEnd` is what makes the
 * screen change the active card. A swipe needs both.
 */
const swipeTo = (index: number) => {
  const nativeEvent = {
    contentOffset: { x: index * CARD_WIDTH, y: 0 },
    contentSize: { height: 800, width: players.length * CARD_WIDTH },
    layoutMeasurement: { height: 800, width: CARD_WIDTH },
  }
  fireEvent.scroll(screen.getByTestId('playerProfiles'), { nativeEvent })
  fireEvent(screen.getByTestId('playerProfiles'), 'momentumScrollEnd', { nativeEvent })
}
/**
 * Requests for anything else are dropped, while repeated ids are kept. A second load of the same
 * player would therefore show up in the result.
 */
const askedPlayers = () =>
  requests().flatMap((request) => /^player\/details\?playerId=(\d+)/.exec(request)?.[1] ?? [])

test('a player is loaded after half a second in view, and only once', async () => {
  await open()
  layOut()
  await pass(300)
  swipeTo(2)
  await pass(300)
  // 600 ms have passed, but players 12 and 13 have each been in view for just 300. The next 300
  // take player 13 past the half second.
  expect(askedPlayers()).toEqual([])
  await pass(300)
  expect(askedPlayers()).toEqual(['13'])
  swipeTo(1)
  await pass(1000)
  // Player 13 comes into view again for a full second, and the list of requests must not grow.
  swipeTo(2)
  await pass(1000)
  expect(askedPlayers()).toEqual(['13', '12'])
})

test('a player who failed to load offline is loaded when the connection is back', async () => {
  const { store } = await open()
  const connect = async (type: string) => {
    await act(async () => void store.dispatch(updateConnectionType(type)))
    await pass(1000)
  }
  // Takes away the replies for the details before half a second is over, so the first load of
  // player 12 already fails. The connection type is just a value in the store and doesn't stop
  // requests by itself.
  answerWith(week)
  await connect('none')
  expect(screen.getByText('Couldn’t load this player')).toBeOnTheScreen()
  answerWith(week, { 'league/playerdetails': week, 'player/details': week })
  await connect('wifi')
  expect(screen.queryByText('Couldn’t load this player')).toBeNull()
})

test('the details of a player are deleted when the player’s last open profile closes', async () => {
  const { store, unmount } = await open()
  // A second carousel on the same store, so player 12 has two open profiles. Closing one must
  // leave the details for the other.
  const above = render(
    <Provider store={store}>
      <PlayerProfileCarouselScreen {...routeTo({ players })} />
    </Provider>,
  )
  await pass(1000)
  // Tests whether the key exists, not its value: the details count as present even when there is
  // no news.
  const hasNews = () => 'news' in (store.getState().playerState.players?.[12] ?? {})
  expect(hasNews()).toBe(true)
  above.unmount()
  expect(hasNews()).toBe(true)
  unmount()
  expect(hasNews()).toBe(false)
})

test('a tab is drawn when it is first opened, and a failed tab can be loaded again', async () => {
  await open()
  await pass(1000)
  // Takes the second card, or the whole screen if fewer than two are drawn.
  const card = within(screen.getAllByTestId('playerProfile')[1] ?? screen.root)
  expect(card.queryByText('GAME LOGS')).toBeNull()
  fireEvent.press(card.getByRole('tab', { name: 'Stats' }))
  expect(card.getByText('GAME LOGS')).toBeOnTheScreen()
  fireEvent.press(card.getByRole('tab', { name: 'Film Room' }))
  await pass(1000)
  // The videos have no reply yet, so the load fails. The text for an empty film room would be a
  // false claim at this point.
  expect(card.queryByText('No Film Yet, Coach')).toBeNull()
  answerWith(week, { 'content/v1/videos': { items: [] } })
  fireEvent.press(card.getByRole('button', { name: 'Try again' }))
  await pass(1000)
  expect(card.getByText('No Film Yet, Coach')).toBeOnTheScreen()
  // The stats tab is hidden now but still mounted, which is why the query has to include hidden
  // elements.
  expect(card.getByText('GAME LOGS', { includeHiddenElements: true })).toBeTruthy()
})

test('pulling a profile down loads the videos that failed to load before', async () => {
  await open()
  await pass(1000)
  const card = within(screen.getAllByTestId('playerProfile')[1] ?? screen.root)
  fireEvent.press(card.getByRole('tab', { name: 'Film Room' }))
  await pass(1000)
  const film = { id: 'film', tags: [{ personId: 'person-12' }] }
  answerWith(week, {
    'content/v1/videos': (query) => ({ items: query.get('week') === '2' ? [film] : [] }),
    'league/playerdetails': week,
    'player/details': week,
  })
  // Calls the handler of the refresh control directly, in place of a pull gesture.
  act(() => card.getByTestId('profileScroll').props.refreshControl.props.onRefresh())
  await pass(1000)
  expect(card.getByText(/week 2 game film/i)).toBeOnTheScreen()
})

test('an open profile keeps the points and the player’s team up to date', async () => {
  await open()
  await pass(1000)
  const looks = () => requests().filter((request) => request.startsWith('players/weekstats')).length
  // Counted beforehand, so that the test measures just the requests of the next 30 seconds.
  const before = looks()
  await pass(30_000)
  expect(looks()).toBe(before + 1)

  expect(screen.queryByRole('button', { name: 'Trade' })).toBeNull()
  const traded = sampleWeek({ league: { players: { 12: { ownerTeamId: '2' } } } })
  answerWith(traded, { 'league/playerdetails': traded, 'player/details': traded })
  // A new season moment is what makes the open profile fetch the changed owner; new replies alone
  // would not be noticed.
  act(() => seasonMoment.set(seasonMoment.get() + 1))
  await pass(1000)
  expect(screen.getByRole('button', { name: 'Trade' })).toBeOnTheScreen()
})

test('a player of another team can be traded for', async () => {
  const owned = { ownerTeamId: '2' }
  const traded = sampleWeek({ league: { players: { 12: owned } } })
  await open()
  answerWith(traded, { 'league/playerdetails': traded, 'player/details': traded })
  await pass(1000)
  fireEvent.press(screen.getByRole('button', { name: 'Trade' }))
  expect(debouncedNavigate).toHaveBeenCalledWith('propose-trade-navigator', {
    params: { tradeePlayerIds: ['12'], tradeeTeamId: '2' },
    screen: 'propose-trade',
  })
})

test('the news waits for the details if only they have the `qorGlobalEntityId`', async () => {
  // Player 20 isn't among the players given to `week`, so the id has to come from the details.
  await open({ focusedPlayer: '20', players: [{ playerId: '20' }] })
  const named = sampleReply(
    { [currentGameId]: [sampleLeague('7', { players: { 20: {} } })] },
    { players: { 20: { playerId: '20', qorGlobalEntityId: 'person-20' } } },
  )
  answerWith(week, { 'league/playerdetails': named, 'player/details': named })
  await pass(1000)
  // Compares paths without their queries, in any order, and allows other requests besides these
  // two.
  expect(requests().map((request) => request.split('?')[0])).toEqual(
    expect.arrayContaining(['players/person-20/outlook', 'players/person-20/posts']),
  )
})
