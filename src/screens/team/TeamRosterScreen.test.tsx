import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getQorSchedule } from '@/api/realLeague/actions'
import { requests } from '@/api/vuzazad/actions/fakeBackend'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { openAlerts } from '@/components/alertModal/openAlerts'
import { FeatureService } from '@/config/features/FeatureService'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { teamActions } from '@/store/actionTypes/team'
import { networkError, resetLastError } from '@/store/errorSlice'
import { setWeek } from '@/store/selectedSlice'
import { MINUTE } from '@/util/durations'
import { MyTeamPlayerCardBody } from './playerCards/MyTeamPlayerCardBody'
import { answerWith, openTeamWeek, sampleWeek } from './roster/sampleTeamWeek'
import { TeamRosterScreen } from './TeamRosterScreen'

jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))
jest.mock('./playerCards/MyTeamPlayerCardBody', () => {
  const body = jest.requireActual('./playerCards/MyTeamPlayerCardBody')
  return { MyTeamPlayerCardBody: jest.fn(body.MyTeamPlayerCardBody) }
})

const opened = jest.mocked(debouncedNavigate)
const setParams = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)
beforeEach(() => {
  jest.useFakeTimers()
  opened.mockClear()
})
afterEach(() => jest.useRealTimers())

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))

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

test('live points draw anew the player who has made them, and nobody else', async () => {
  const { dispatch } = await open()
  jest.mocked(MyTeamPlayerCardBody).mockClear()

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

test('a lineup that the store holds is in view at once, whatever the league answers', async () => {
  const store = await openTeamWeek()
  await store.dispatch(getQorSchedule('2025', 5))
  jest.advanceTimersByTime(MINUTE)
  answerWith(sampleWeek(), { 'league/team/gamecenter': 503 })
  render(
    <Provider store={store}>
      <TeamRosterScreen />
    </Provider>,
  )
  expect(screen.getByText('STARTERS')).toBeOnTheScreen()
  await settle()
  expect(screen.getByText('STARTERS')).toBeOnTheScreen()
  expect(screen.getByText('Error loading roster')).toBeOnTheScreen()
  expect(store.getState().errorState.lastError).toBeNull()
})

test('a link to the best lineup is followed once, when the week has loaded', async () => {
  await open({ optimizeNow: true })
  expect(opened.mock.calls).toEqual([
    ['optimize-lineup', { points: undefined, request: expect.any(String), week: 5 }],
  ])
  expect(setParams).toHaveBeenCalledWith('team', { optimizeNow: false })
})

test.each([
  ['waits for it', { draftStatus: 'predraft', draftType: 'auto' }, 'Auto Draft', 'BYE'],
  ['and nobody to play against has a bye', {}, 'BYE', 'Live Draft'],
])('a team with a draft that %s', async (_name, league, told, untold) => {
  await open({}, { league: { draftDateTime: '2025-10-05T17:00:00Z', ...league } })
  expect(screen.getByText(told)).toBeOnTheScreen()
  expect(screen.queryByText(untold)).toBeNull()
})

const changeLineup = () => {
  const swap = { nativeEvent: { actionName: 'swap' } }
  fireEvent(screen.getByLabelText(/A\. Quick /), 'accessibilityAction', swap)
}

test('a lineup that sets itself asks before it is changed by hand', async () => {
  const { dispatch, getState } = await open()
  changeLineup()
  expect(opened).toHaveBeenCalledTimes(1)

  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockImplementation((key) => key === 'lynrix')
  const response = { data: { attributes: { lynrix: 'auto_optimize_lineup' } } }
  const params = { leagueId: '7', teamId: '1' }
  const type = teamActions.GET_LEAGUE_TEAM_SETTINGS_V3_SUCCESS
  act(() => void dispatch({ type, payload: { params, response } }))
  await settle()
  changeLineup()
  expect(opened).toHaveBeenCalledTimes(1)

  const [turnOff] = openAlerts.all()[0]?.buttons ?? []
  turnOff?.onPress?.()
  expect(opened).toHaveBeenCalledTimes(2)
  await settle()
  expect(requests()).toContain('leagues/7/teams/1/settings?')
  // The league has refused it, and would set the lineup again.
  expect(getState().flowState.alerts).toMatchObject([{ type: 'warning' }])
})

test('a lineup that the league doesn’t tell isn’t shown as an empty one', async () => {
  const { dispatch } = await open()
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
  ['forgotten with it', resetLastError, undefined],
  ['kept while an error view hides it', networkError, 6],
])('the week in which another team was looked at is %s', async (_name, change, kept) => {
  const { dispatch, getState } = await open({ leagueId: '7', teamId: '2' })
  act(() => void dispatch(setWeek(6)))
  await settle()
  act(() => void dispatch(change()))
  screen.unmount()
  expect(getState().selectedState.week).toBe(kept)
})
