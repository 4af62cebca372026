import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { getState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/domain/league/sampleReply'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { MatchupScreen } from './MatchupScreen'

jest.mock('@/platform/network/http')
jest.mock('@/navigation/navigationFunctions', () => ({ debouncedNavigate: jest.fn() }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Past what counts as one double tap. */
const letPass = () => act(() => jest.advanceTimersByTimeAsync(1000))

const teams = Object.fromEntries(['1', '2', '3', '4'].map((id) => [id, sampleTeam(id, id)]))
const state = {
  season: '2025',
  week: 6,
  isLiveGames: true,
  isSeasonStarted: true,
  isWeekGamesCompleted: false,
  isWeekGamesStarted: true,
}
const rules = { positionCategories: {}, rosterSlots: {}, stats: {} }

/** The user plays at home, and in week 4 not at all. */
const leagueIn = (week: string) => {
  const others = { awayTeam: { teamId: '3' }, homeTeam: { teamId: '4' }, week }
  const own = { awayTeam: { teamId: '2' }, homeTeam: { teamId: '1' }, week }
  const matchups = week === '4' ? { 41: others } : { 51: others, 52: own }
  const settings = { endWeek: '17', startWeek: '1' }
  const league = sampleLeague('7', { matchups, season: '2025', settings, teams })
  return sampleReply(
    { [currentGameId]: [league] },
    { leagueIds: ['7'], players: {}, state, ...rules },
  )
}

const open = async (week: number) => {
  const league = leagueIn('5')
  backend({
    'game/rosterslots': league,
    'game/state': league,
    'game/stats': league,
    'league/matchups': (query) => leagueIn(query.get('week') ?? ''),
    'league/settings': league,
    'league/team/matchuprecap': { paragraphs: [{ text: 'A close one.' }] },
    'players/weekprojectedstats': league,
    'players/weekstats': league,
    'user/leagues': league,
  })
  const store = openStore()
  await store.dispatch(getState())
  await store.dispatch(getUserLeaguesAndSettings(store.getState().leagueState))
  store.dispatch(setLeagueId('7'))
  store.dispatch(setWeek(week))
  render(
    <Provider store={store}>
      <MatchupScreen />
    </Provider>,
  )
  return store
}

const asked = (endpoint: string) =>
  requests().flatMap((request) => {
    const [path, query] = request.split('?')
    const { teamId = '', week } = Object.fromEntries(new URLSearchParams(query))
    return path === endpoint ? [`${teamId} ${week}`.trim()] : []
  })

const teamNames = () => screen.getAllByText(/^Team \d$/).map(({ props }) => props.children)

test('the user’s own matchup comes first; his team opens in its tab, the others here', async () => {
  await open(5)
  await letPass()
  expect(teamNames()).toEqual(['Team 1', 'Team 2', 'Team 3', 'Team 4'])
  fireEvent.press(screen.getByText('Team 1'))
  await letPass()
  fireEvent.press(screen.getByText('Team 3'))
  expect(jest.mocked(debouncedNavigate).mock.calls).toEqual([
    ['team-navigator', { pop: true, screen: 'team' }],
    ['team-roster-opponent', { leagueId: '7', teamId: '3', teamName: 'Team 3' }],
  ])
})

test('a week chosen in the middle of a load is the one that shows', async () => {
  const { dispatch } = await open(5)
  act(() => void dispatch(setWeek(4)))
  await letPass()
  expect(asked('league/matchups')).toEqual(['5', '4'])
  expect(screen.getByRole('button', { name: 'Week 4' })).toBeOnTheScreen()
  expect(teamNames()).toEqual(['Team 3', 'Team 4'])
})

test.each([
  ['the user’s own matchup', 5, ['1 5']],
  ['another one when the user has none', 4, ['3 4']],
  ['none while the week is on', 6, []],
])('a recap is asked for of %s', async (_name, week, recaps) => {
  await open(week)
  await letPass()
  expect(asked('league/team/matchuprecap')).toEqual(recaps)
})

test('the games of the present week are followed, those of a past one aren’t', async () => {
  const { dispatch } = await open(6)
  await letPass()
  const before = asked('players/weekstats').length
  await act(() => jest.advanceTimersByTimeAsync(30_000))
  expect(asked('players/weekstats')).toHaveLength(before + 1)
  act(() => void dispatch(setWeek(5)))
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(asked('players/weekstats').slice(before + 1)).toEqual(['5'])
})
