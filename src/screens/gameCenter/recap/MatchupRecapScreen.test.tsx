import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore } from '@/api/vuzazad/actions/fakeBackend'
import { getState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/domain/league/sampleReply'
import { errorActions } from '@/store/actionTypes/error'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { MatchupRecapScreen } from './MatchupRecapScreen'

jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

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
  await store.dispatch(getUserLeaguesAndSettings(store.getState().leagueState))
  store.dispatch(setLeagueId('7'))
  store.dispatch(setWeek(5))
  render(
    <Provider store={store}>
      <MatchupRecapScreen teamId="2" />
    </Provider>,
  )
  await act(async () => undefined)
  return store
}

test('a recap shows its summary, which can be read to its end', async () => {
  await open({ paragraphs: [{ text: 'A close one.' }, { text: 'To the end.' }], title: 'Level' })
  expect(await screen.findByText('Level')).toBeOnTheScreen()
  const summary = () => screen.getByText('A close one.\n\nTo the end.')
  expect(summary()).toHaveProp('numberOfLines', 4)
  fireEvent.press(screen.getByRole('button', { name: 'Keep Reading' }))
  expect(summary()).not.toHaveProp('numberOfLines')
  expect(screen.queryByRole('button', { name: 'Keep Reading' })).not.toBeOnTheScreen()
})

test.each([
  ['no recap is out', 404, null],
  ['the connection is gone', new Error('Network request failed'), errorActions.NETWORK_ERROR],
])('when %s, the user learns just that', async (_name, answer, error) => {
  const { getState: now } = await open(answer)
  expect(await screen.findByText('Nothing to Report')).toBeOnTheScreen()
  expect(now().errorState.lastError).toBe(error)
})
