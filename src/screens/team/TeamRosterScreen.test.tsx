/*
 * Runs the roster screen on a sample team and a fake backend, through live points, failed loads,
 * links to the optimizer, lineup changes and picked weeks. `open` fills a store, renders the
 * screen and lets its loads settle. A test then sets new answers with `answerWith` before it
 * triggers the request that should get them. Navigation is mocked, so the tests look at what would
 * have been opened.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getQorSchedule } from '@/api/realLeague/actions'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { openAlerts } from '@/components/alertModal/openAlerts'
import { FeatureService } from '@/config/features/FeatureService'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { teamActions } from '@/store/actionTypes/team'
import { networkError, resetLastError } from '@/store/errorSlice'
import { setWeek } from '@/store/selectedSlice'
import { requests } from '@/testing/fakeBackend'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { MINUTE } from '@/util/durations'
import { MyTeamPlayerCardBody } from './playerCards/MyTeamPlayerCardBody'
import { TeamRosterScreen } from './TeamRosterScreen'

jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))
// The card body still draws as usual, but inside a mock that records which players are drawn.
jest.mock('./playerCards/MyTeamPlayerCardBody', () => {
  const body = jest.requireActual('./playerCards/MyTeamPlayerCardBody')
  return { MyTeamPlayerCardBody: jest.fn(body.MyTeamPlayerCardBody) }
})

const opened = jest.mocked(debouncedNavigate)
const setParams = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
beforeAll(speakEnglish)
beforeEach(() => {
  opened.mockClear()
})

const open = async (props = {}, different: Parameters<typeof openTeamWeek>[0] = {}) => {
  const store = await openTeamWeek(different)
  render(
    <Provider store={store}>
      <TeamRosterScreen {...props} />
    </Provider>,
  )
  await settle()
  return store
}

test('live points update the team’s total and redraw only the player who scored', async () => {
  const { dispatch } = await open()
  // Forgets the drawings of the first load, so that only those caused by the new points are
  // counted.
  jest.mocked(MyTeamPlayerCardBody).mockClear()

  // Player 12 gets the value 2 for stat 15 in week 5 of 2025, and the rest of the week stays as in
  // the sample. The team's label should then read 12.00 points, with one card drawn again.
  const week = sampleWeek({ state: { statUpdateId: 2 } })
  answerWith(week, {
    'players/weekstats': {
      ...week,
      games: {
        102025: {
          ...week.games['102025'],
          players: { 12: { playerId: '12', stats: { week: { 2025: { 5: { 15: '2' } } } } } },
        },
      },
    },
  })
  const ofWeek = { positionCategories: [], season: '2025', week: 5 }
  await act(() => dispatch(getPlayerWeekStats({ ...ofWeek, statUpdateId: 1 })))
  const drawn = jest.mocked(MyTeamPlayerCardBody).mock.calls.map(([{ player }]) => player.lastName)
  expect(drawn).toEqual(['Reed'])
  expect(screen.getByLabelText('Team 1 12.00 Points')).toBeOnTheScreen()
})

test('a lineup from the store is shown at once and stays after a failed load', async () => {
  // Doesn't use `open`, because the failing answer has to be in place before the first render.
  const store = await openTeamWeek()
  await store.dispatch(getQorSchedule('2025', 5))
  // One minute is the `maxAge` that the screen gives its load, so the stored lineup is due for
  // another request.
  jest.advanceTimersByTime(MINUTE)
  answerWith(sampleWeek(), { 'league/team/gamecenter': 503 })
  render(
    <Provider store={store}>
      <TeamRosterScreen />
    </Provider>,
  )
  // Checked before anything settles, so this lineup can only come from the store.
  expect(screen.getByText('STARTERS')).toBeOnTheScreen()
  await settle()
  expect(screen.getByText('STARTERS')).toBeOnTheScreen()
  expect(screen.getByText('Couldn’t load the roster')).toBeOnTheScreen()
  // The failure is told on the screen itself and must not also end up in the app-wide error state.
  expect(store.getState().errorState.lastError).toBeNull()
})

test('a link to the best lineup opens the optimizer once the week has loaded', async () => {
  await open({ optimizeNow: true })
  // `navigate` is stubbed, so `optimizeNow` stays true in the props here. The single call shows
  // that the screen still opens the optimizer only once.
  expect(opened.mock.calls).toEqual([
    ['optimize-lineup', { points: undefined, request: expect.any(String), week: 5 }],
  ])
  expect(setParams).toHaveBeenCalledWith('team', { optimizeNow: false })
})

test.each([
  [
    'the draft until it is over',
    { draftStatus: 'predraft', draftType: 'auto' },
    'Auto Draft',
    'BYE',
  ],
  ['a bye if there is no opponent', {}, 'BYE', 'Live Draft'],
])('the matchup card shows %s', async (_name, league, told, untold) => {
  // Both rows get the same draft date. The first adds a draft that hasn't taken place, which must
  // win over the bye; the second adds nothing, so the bye shows.
  await open({}, { league: { draftDateTime: '2025-10-05T17:00:00Z', ...league } })
  expect(screen.getByText(told)).toBeOnTheScreen()
  expect(screen.queryByText(untold)).toBeNull()
})

/**
 * Opens the editor through the card's accessibility action, for the player whose label contains
 * "A. Quick".
 */
const changeLineup = () => {
  const swap = { nativeEvent: { actionName: 'swap' } }
  fireEvent(screen.getByLabelText(/A\. Quick /), 'accessibilityAction', swap)
}

test('changing an automatic lineup asks first whether to turn Lynrix off', async () => {
  const { dispatch, getState } = await open()
  changeLineup()
  expect(opened).toHaveBeenCalledTimes(1)

  // Turns on the Lynrix feature alone; every other key counts as disabled.
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockImplementation((key) => key === 'lynrix')
  const response = { data: { attributes: { lynrix: 'auto_optimize_lineup' } } }
  const params = { leagueId: '7', teamId: '1' }
  const type = teamActions.GET_LEAGUE_TEAM_SETTINGS_V3_SUCCESS
  // Dispatches the success action directly, so no request is needed to make the lineup automatic.
  // `void` keeps the callback from returning a value, and `act` stays synchronous.
  act(() => void dispatch({ type, payload: { params, response } }))
  await settle()
  changeLineup()
  // Still the one call from before: the second change waits for the alert's answer.
  expect(opened).toHaveBeenCalledTimes(1)

  const [turnOff] = openAlerts.all()[0]?.buttons ?? []
  turnOff?.onPress?.()
  // Checked before the settings request settles, so the editor opens without waiting for its
  // outcome.
  expect(opened).toHaveBeenCalledTimes(2)
  await settle()
  expect(requests()).toContain('leagues/7/teams/1/settings?')
  // The fake server answers this request with 404, so the user gets a warning.
  expect(getState().flowState.alerts).toMatchObject([{ type: 'warning' }])
})

test('a lineup that couldn’t be loaded isn’t shown as an empty one', async () => {
  const { dispatch } = await open()
  // Only the sample week has been loaded so far. Week 6 therefore depends on this failing answer,
  // and the retry below on the good one.
  answerWith(sampleWeek(), { 'league/team/gamecenter': 404 })
  act(() => void dispatch(setWeek(6)))
  await settle()
  expect(screen.queryByText('STARTERS')).toBeNull()
  answerWith(sampleWeek())
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  await settle()
  expect(screen.getByText('STARTERS')).toBeOnTheScreen()
})

test.each([
  ['forgotten when the screen closes', resetLastError, undefined],
  ['kept when an error view hides the screen', networkError, 6],
])('the week picked for another team is %s', async (_name, change, kept) => {
  const { dispatch, getState } = await open({ leagueId: '7', teamId: '2' })
  act(() => void dispatch(setWeek(6)))
  await settle()
  // The error state has to be set before the unmount, since the week is forgotten or kept while
  // the screen closes.
  act(() => void dispatch(change()))
  screen.unmount()
  expect(getState().selectedState.week).toBe(kept)
})
