/*
 * Runs the whole compare screen against a fake backend and a real store. Each test opens the
 * screen through `open`, acts as a user would and lets time pass so that delayed searches and
 * loads can finish. The checks then look at the screen, the requests sent or the store.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { debouncedPush } from '@/navigation/navigationFunctions'
import { paramsOf } from '@/navigation/withRouteParams'
import { requests } from '@/testing/fakeBackend'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { pass } from '@/testing/steps'
import { ComparePlayersScreen } from './ComparePlayersScreen'

// Only `debouncedPush` is replaced, so a test can read the route it was given while the module's
// other functions keep working.
jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedPush: jest.fn(),
}))

const settings = { positionIds: ['1', '2', '3', '5'] }
/**
 * Player 14 is the only search result, so finding that player shows that the search answer was
 * used.
 */
const week = sampleWeek({
  league: {
    players: { 12: {}, 13: {}, 14: {} },
    searchResults: { leaguePlayers: { params: { offset: 0 }, playerIds: ['14'] } },
  },
  settings,
})
const answers = { 'league/playerdetails': week, 'league/players': week, 'player/details': week }

/**
 * Opens the store first and then sets the answers that the screen's own requests will get. The
 * store is returned for tests that check its state afterwards.
 */
const open = async (params: object) => {
  const store = await openTeamWeek({ settings })
  answerWith(week, answers)
  render(
    <Provider store={store}>
      <ComparePlayersScreen {...paramsOf('compare-players', params)} />
    </Provider>,
  )
  await pass(1000)
  return store
}

const box = (name: string) => screen.getByRole('checkbox', { name })
const write = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Search all players'), text)
const searches = () => requests().filter((request) => request.startsWith('league/players?'))
/**
 * Gives the ids whose details were requested, in order and since the start of the test. Other
 * requests yield an empty array, which `flatMap` drops.
 */
const loadedPlayers = () =>
  requests().flatMap((request) => /^player\/details\?playerId=(\d+)/.exec(request)?.[1] ?? [])

test('a second player can be found by name and compared, and the first one replaced', async () => {
  const { getState } = await open({ playerId: '12' })
  // A. Quick's position can't be compared with that of player 12, so the row is shown but can't be
  // selected.
  expect(box('A. Quick')).toBeDisabled()
  expect(box('A. West')).toBeEnabled()

  // Types faster than the search delay. No request has gone out 100 after the last letter, and one
  // has by 400, carrying just the final text 'row'.
  for (const text of ['r', 'ro', 'row']) {
    write(text)
    await pass(100)
  }
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  expect(searches()).toEqual([])
  await pass(300)
  expect(searches()).toHaveLength(1)
  expect(searches()[0]).toMatch(/playerStatus=all&position=&query=row/)

  fireEvent.press(box('A. Rowe'))
  await pass(1000)
  expect(screen.getByText('Season Performance')).toBeOnTheScreen()
  // Player 12 was already in the store, so details are loaded only now that the pair is complete.
  expect(loadedPlayers()).toEqual(['12', '14'])

  // The first "Remove" belongs to the left card, player 12. The fallback merely satisfies the
  // type, because `getAllByLabelText` throws when it finds nothing.
  fireEvent.press(screen.getAllByLabelText('Remove')[0] ?? screen.root)
  expect(box('A. Rowe')).toBeChecked()
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }))
  expect(screen.getByText('RECENTLY COMPARED')).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('button', { name: 'MY TEAM' }))
  fireEvent.press(box('A. West'))
  await pass(1000)
  // Player 14 appears twice because a new pair loads the details of both its players.
  expect(loadedPlayers()).toEqual(['12', '14', '14', '13'])
  // The latest pair comes first, and player 14 is listed once despite being in both pairs.
  expect(getState().playerState.recentlyComparedPlayers).toEqual(['14', '13', '12'])
})

test('a failed search shows a message, and can be repeated', async () => {
  await open({})
  answerWith(week, { 'league/players': 500 })
  fireEvent.press(screen.getByLabelText('RB'))
  await pass(1000)
  expect(screen.getByText('Couldn’t load players')).toBeOnTheScreen()

  answerWith(week, answers)
  fireEvent.press(screen.getByLabelText('Try again'))
  await pass(1000)
  // The title still names RB, so the filter survived the failure and the retry.
  expect(screen.getByText('TOP AVAILABLE RB')).toBeOnTheScreen()
  expect(box('A. Rowe')).toBeOnTheScreen()
})

test('a player isn’t compared with themselves', async () => {
  await open({ playerId: '12', selectedPlayerId: '12' })
  // `getByText` throws on several matches, so this also proves that exactly one place is empty.
  expect(screen.getByText('Choose a player to compare')).toBeOnTheScreen()
})

test('a profile opens with the list’s other players, and offers no comparison', async () => {
  await open({})
  fireEvent.press(screen.getByText('A. West'))
  // The route is the second argument of `debouncedPush`. The first call is the right one because
  // no earlier test opens a profile.
  const [, route] = jest.mocked(debouncedPush).mock.calls[0] ?? []
  expect(route).toMatchObject({ params: { compareDisabled: true, focusedPlayer: '13' } })
  expect(route).toHaveProperty('params.players.length', 6)
})
