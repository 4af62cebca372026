/*
 * Tests the matchup screen with a fake backend and a store that is filled through the app's own
 * actions. `open` prepares backend, store and screen for a week; the tests then change the week,
 * swipe or let time pass. They check the drawn teams and page dots, the requests that were sent,
 * or the arguments of a navigation. The season is in week 6, so weeks 4 and 5 are past.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Provider } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { COLORS } from '@/components/theme/colors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { pass, settle } from '@/testing/steps'
import { MINUTE } from '@/util/durations'
import { MatchupScreen } from './MatchupScreen'

// No navigator is rendered; a press is checked by the arguments of this mock.
jest.mock('@/navigation/navigationFunctions', () => ({ debouncedNavigate: jest.fn() }))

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

/** The user's team is the home team, but is shown on the left. It doesn't play in week 4. */
const leagueIn = (week: string, ownMatchupId = '52') => {
  const others = { awayTeam: { teamId: '3' }, homeTeam: { teamId: '4' }, week }
  const own = { awayTeam: { teamId: '2' }, homeTeam: { teamId: '1' }, week }
  // Number-like keys are listed in ascending order, so 51 comes before 52 and the others' matchup
  // precedes the user's in the data. The screen has to move the user's to the front. A different
  // `ownMatchupId` replaces the user's matchup while week and teams stay the same.
  const matchups = week === '4' ? { 41: others } : { 51: others, [ownMatchupId]: own }
  const settings = { endWeek: '17', startWeek: '1' }
  const league = sampleLeague('7', { matchups, season: '2025', settings, teams })
  return sampleReply(
    { [currentGameId]: [league] },
    { leagueIds: ['7'], players: {}, state, ...rules },
  )
}

/**
 * Returns without waiting for the screen's own loads. Tests call `settle` themselves, or select
 * another week first.
 */
const open = async (week: number) => {
  // Week 5's reply answers the other league requests, too. Just the matchups depend on the week
  // asked for.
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
  // Takes the league state as an argument, so `getState` has to be finished before this line reads
  // it.
  await store.dispatch(getUserLeaguesAndSettings(store.getState().leagueState))
  // League and week are selected before the screen is rendered, so that its first load already
  // asks for this week.
  store.dispatch(setLeagueId('7'))
  store.dispatch(setWeek(week))
  render(
    <Provider store={store}>
      <MatchupScreen />
    </Provider>,
  )
  return store
}

/**
 * Lists the requests to one endpoint as team ID and week. A query of `teamId=1&week=5` becomes "1
 * 5"; without a team, trimming leaves "5".
 */
const asked = (endpoint: string) =>
  requests().flatMap((request) => {
    const [path, query] = request.split('?')
    const { teamId = '', week } = Object.fromEntries(new URLSearchParams(query))
    return path === endpoint ? [`${teamId} ${week}`.trim()] : []
  })

const teamNames = () => screen.getAllByText(/^Team \d$/).map(({ props }) => props.children)

test('the user’s matchup comes first, and only the user’s team opens in the team tab', async () => {
  await open(5)
  await settle()
  expect(teamNames()).toEqual(['Team 1', 'Team 2', 'Team 3', 'Team 4'])
  fireEvent.press(screen.getByText('Team 1'))
  await settle()
  fireEvent.press(screen.getByText('Team 3'))
  expect(jest.mocked(debouncedNavigate).mock.calls).toEqual([
    ['team-navigator', { pop: true, screen: 'team' }],
    ['team-roster-opponent', { leagueId: '7', teamId: '3', teamName: 'Team 3' }],
  ])
})

test('a selected week is shown, even if another one was still loading', async () => {
  const { dispatch } = await open(5)
  // There is no `settle` before this, so week 5 is still loading. Its late reply must not replace
  // week 4, which has just the matchup of teams 3 and 4.
  act(() => void dispatch(setWeek(4)))
  await settle()
  expect(asked('league/matchups')).toEqual(['5', '4'])
  expect(screen.getByRole('button', { name: 'Week 4' })).toBeOnTheScreen()
  expect(teamNames()).toEqual(['Team 3', 'Team 4'])
})

/**
 * The current page's dot is recognised by its colour. The result counts from 0 and is -1 if no dot
 * has that colour.
 */
const shownPage = () =>
  screen
    .getByTestId('pageDots')
    .children.findIndex(
      (dot) =>
        typeof dot !== 'string' &&
        StyleSheet.flatten(dot.props.style).backgroundColor === COLORS.CERULEAN,
    )

const turnPage = () => {
  // An offset of 400 in a carousel 400 wide is page 1, the second one.
  const contentOffset = { x: 400, y: 0 }
  const nativeEvent = { contentOffset, layoutMeasurement: { height: 300, width: 400 } }
  fireEvent(screen.getByTestId('carousel'), 'momentumScrollEnd', { nativeEvent })
  // Makes sure the swipe had an effect; otherwise a later 0 wouldn't prove that the page was
  // reset.
  expect(shownPage()).toBe(1)
}

test('a user who gets another matchup in the same week sees it', async () => {
  await open(5)
  await settle()
  turnPage()
  // The user's matchup now has the ID 53 instead of 52, while the week stays the same. The next
  // load therefore has to bring the first page back.
  backend({ 'league/matchups': leagueIn('5', '53') })
  await pass(5 * MINUTE)
  expect(shownPage()).toBe(0)
})

test('a week that is selected again starts with the first matchup', async () => {
  const { dispatch } = await open(5)
  await settle()
  turnPage()
  for (const week of [4, 5]) {
    act(() => void dispatch(setWeek(week)))
    await settle()
  }
  expect(shownPage()).toBe(0)
})

// The last column holds the expected recap requests. In week 4 the first matchup has team 3 as its
// away team, hence "3 4".
test.each([
  ['a past week loads the recap of the user’s matchup', 5, ['1 5']],
  ['if the user had no matchup, a past week loads the recap of another one', 4, ['3 4']],
  ['the current week loads no recap', 6, []],
])('%s', async (_name, week, recaps) => {
  await open(week)
  await settle()
  expect(asked('league/team/matchuprecap')).toEqual(recaps)
})

test('the current week is updated during games, a past one isn’t', async () => {
  const { dispatch } = await open(6)
  await settle()
  // Opening the screen sends requests of its own, so just the ones after this point are counted.
  const before = asked('players/weekstats').length
  await pass(30_000)
  expect(asked('players/weekstats')).toHaveLength(before + 1)
  act(() => void dispatch(setWeek(5)))
  await pass(60_000)
  // Skips the requests for week 6. One request for week 5 remains, although twice the time has
  // passed that brought an update before.
  expect(asked('players/weekstats').slice(before + 1)).toEqual(['5'])
})
