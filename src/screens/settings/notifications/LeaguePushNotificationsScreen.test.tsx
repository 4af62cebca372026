import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { registerDevice } from '@/auth/pushRegistration'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { notificationPermission } from '@/platform/system/notificationPermission'
import { leagueActions } from '@/store/actionTypes/league'
import { LeaguePushNotificationsScreen } from './LeaguePushNotificationsScreen'

jest.mock('@/auth/pushRegistration')
jest.mock('@/platform/network/http')
jest.mock('@/platform/system/notificationPermission')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const ALERTS = ['Injuries', 'Trades', 'Kickoffs', 'New managers', 'Lineup swaps']

/** One alert of each group, in the catalogue's own order. */
const catalogue = sampleReply(
  { [currentGameId]: [] },
  {
    notifications: {
      applications: { 1000: { notificationIds: ALERTS.map((_name, type) => `${type}`) } },
      notifications: Object.fromEntries(
        ALERTS.map((displayName, type) => [type, { displayName, notificationId: `${type}`, type }]),
      ),
    },
  },
)

const withAlerts = (ids: readonly string[]) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', { teams: { 1: { settings: { notifications: { 1000: ids } } } } }),
    ],
  })

const answers = { 'game/notifications': catalogue, 'league/team/settings': withAlerts(['0', '2']) }

const settle = () => act(() => new Promise(setImmediate))

const open = async (userId = '1') => {
  const store = openStore(userId)
  const leaguesResponse = sampleReply({ [currentGameId]: [sampleLeague('7')] })
  store.dispatch({ type: leagueActions.GET_USER_LEAGUES_SUCCESS, payload: { leaguesResponse } })
  render(
    <Provider store={store}>
      <LeaguePushNotificationsScreen leagueId="7" teamId="1" />
    </Provider>,
  )
  await settle()
}

const positions = () =>
  screen.getAllByRole('switch').map(({ props }) => / on$/.test(props.accessibilityLabel))

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)

beforeEach(() => {
  jest.mocked(registerDevice).mockResolvedValue()
  jest.mocked(notificationPermission).mockResolvedValue('authorized')
  backend(answers)
})

test.each([
  ['a commissioner', '1', ['COMMISSIONER', 'MY TEAM', 'LEAGUE ACTIVITY', 'GAME DAY']],
  ['anybody else', '2', ['MY TEAM', 'LEAGUE ACTIVITY', 'GAME DAY']],
])('what %s can hear of', async (_name, userId, sections) => {
  await open(userId)
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual(sections)
  expect(screen.queryByText('Lineup swaps')).toBeNull()
})

test('an alert is switched among those that the league has told', async () => {
  await open('2')
  expect(positions()).toEqual([true, false, true])
  backend({ ...answers, 'league/team/editalerts': withAlerts(['0', '2', '1']) })
  fireEvent(screen.getByLabelText(/^Trades/), 'valueChange', true)
  expect(positions()).toEqual([true, true, true])
  await settle()
  expect(requests().at(-1)).toContain('notificationIds=0,2,1')
})

test('nothing can be switched before the team’s alerts are known, which can be tried again', async () => {
  backend({ ...answers, 'league/team/settings': 500 })
  await open('2')
  expect(screen.queryAllByRole('switch')).toEqual([])
  backend(answers)
  fireEvent.press(screen.getByLabelText('Try again'))
  await settle()
  expect(positions()).toEqual([true, false, true])
})

test('who has turned notifications off for the whole app learns why nothing can be switched', async () => {
  jest.mocked(notificationPermission).mockResolvedValue('denied')
  await open('2')
  expect(screen.getByLabelText('Turn on notifications')).toBeOnTheScreen()
  expect(screen.getByLabelText(/^Trades/)).toBeDisabled()
})
