import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { requests } from '@/api/vuzazad/actions/fakeBackend'
import { Analytics } from '@/config/analytics/Analytics'
import { PushNotifications } from '@/config/push/PushNotifications'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { answerWith, openTeamWeek, sampleWeek } from '@/screens/team/roster/sampleTeamWeek'
import { LynrixNotificationsScreen } from './LynrixNotificationsScreen'

jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const permission = jest.spyOn(PushNotifications, 'checkNotificationStatus')
const prompt = jest.spyOn(PushNotifications, 'tryPromptForPushNotifications')
const trackAction = jest.spyOn(Analytics.shared, 'trackAction').mockReturnValue()

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))

const withAlerts = (ids: readonly string[]) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', { teams: { 1: { settings: { notifications: { 1000: ids } } } } }),
    ],
  })

const catalogue = sampleReply(
  { [currentGameId]: [] },
  {
    notifications: {
      applications: { 1000: { notificationIds: ['3', '7', '12'] } },
      notifications: {
        3: { displayName: 'Injuries', notificationId: '3', type: 0 },
        7: { displayName: 'A backup steps in', notificationId: '7', type: 4 },
        12: { displayName: 'Your best lineup was set', notificationId: '12', type: 4 },
      },
    },
  },
)

test('once the user lets the app notify, a switch adds its alert to those of the team', async () => {
  const store = await openTeamWeek()
  answerWith(sampleWeek(), {
    'game/notifications': catalogue,
    'league/team/editalerts': (query: URLSearchParams) =>
      withAlerts((query.get('notificationIds') ?? '').split(',')),
    'league/team/settings': withAlerts(['3', '12']),
  })
  permission.mockResolvedValue('notDetermined')
  prompt.mockImplementation(async () => {
    permission.mockResolvedValue('authorized')
    return true
  })
  render(
    <Provider store={store}>
      <LynrixNotificationsScreen />
    </Provider>,
  )
  await settle()
  expect(screen.queryByText('Injuries')).toBeNull()

  fireEvent.press(screen.getByRole('button', { name: 'A backup steps in' }))
  await settle()
  expect(screen.getByLabelText('Your best lineup was set on')).toBeEnabled()
  fireEvent(screen.getByLabelText('A backup steps in off'), 'valueChange', true)
  expect(screen.getByLabelText('A backup steps in on')).toBeOnTheScreen()
  await settle()
  const sent = requests().filter((request) => request.startsWith('league/team/editalerts'))
  expect(sent).toEqual([expect.stringContaining('notificationIds=3,12,7')])
  expect(trackAction).toHaveBeenCalledWith({
    linkModule: '',
    linkName: 'A backup steps in Notifications',
    linkType: 'On',
  })
})
