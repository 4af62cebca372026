/*
 * Renders the recap screen with a store and a fake backend, and checks the expandable summary and
 * the two ways of ending up without a recap. `open` answers the recap request with the value a
 * test passes, loads the game state and the leagues, selects a league and week, and then renders.
 * It returns the store, so a test can look at the recorded error as well.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { errorActions } from '@/store/actionTypes/error'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { MatchupRecapScreen } from './MatchupRecapScreen'

/**
 * One reply serves the endpoints other than the recap's. The game is in week 6 while the matchup
 * belongs to week 5, so the tests open a week that has passed.
 */
const league = sampleReply(
  {
    [currentGameId]: [
      sampleLeague('7', {
        matchups: { 51: { awayTeam: { teamId: '1' }, homeTeam: { teamId: '2' }, week: '5' } },
        season: '2025',
        settings: { endWeek: '17', startWeek: '1' },
        teams: { 1: sampleTeam('1', '1'), 2: sampleTeam('2', '2') },
      }),
    ],
  },
  {
    leagueIds: ['7'],
    players: {},
    positionCategories: {},
    rosterSlots: {},
    state: { season: '2025', week: 6, isSeasonStarted: true },
    stats: {},
  },
)

/**
 * As the tests use it, an object is the recap itself, 404 stands for a missing one and an `Error`
 * for a failed request.
 */
const open = async (recap: Error | number | object) => {
  backend({
    'game/rosterslots': league,
    'game/state': league,
    'game/stats': league,
    'league/matchups': league,
    'league/settings': league,
    'league/team/matchuprecap': recap,
    'players/weekprojectedstats': league,
    'players/weekstats': league,
    'user/leagues': league,
  })
  const store = openStore()
  await store.dispatch(getState())
  // The argument is read after the first load has finished, so it is the league state as of then.
  await store.dispatch(getUserLeaguesAndSettings(store.getState().leagueState))
  store.dispatch(setLeagueId('7'))
  store.dispatch(setWeek(5))
  render(
    <Provider store={store}>
      <MatchupRecapScreen teamId="2" />
    </Provider>,
  )
  // Lets promises that are already waiting settle inside `act`, so the state updates they cause
  // are applied before a test looks at the screen.
  await act(async () => undefined)
  return store
}

test('a recap shows its summary, which can be expanded', async () => {
  await open({ paragraphs: [{ text: 'A close one.' }, { text: 'To the end.' }], title: 'Level' })
  expect(await screen.findByText('Level')).toBeOnTheScreen()
  const summary = () => screen.getByText('A close one.\n\nTo the end.')
  expect(summary()).toHaveProp('numberOfLines', 4)
  fireEvent.press(screen.getByRole('button', { name: 'Keep Reading' }))
  expect(summary()).not.toHaveProp('numberOfLines')
  expect(screen.queryByRole('button', { name: 'Keep Reading' })).not.toBeOnTheScreen()
})

// Both cases show the same message, so the last error in the store is what tells them apart.
test.each([
  ['a missing recap isn’t reported as an error', 404, null],
  ['a network error is reported', new Error('Network request failed'), errorActions.NETWORK_ERROR],
])('%s', async (_name, answer, error) => {
  const { getState: now } = await open(answer)
  expect(await screen.findByText('Nothing to Report')).toBeOnTheScreen()
  expect(now().errorState.lastError).toBe(error)
})
