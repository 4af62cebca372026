/*
 * Takes the notifications screen from an undecided permission to a saved alert, with a real store
 * and a fake backend. The first press only asks for permission. After that the rows are switches,
 * and changing one sends the team's whole list of alerts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { Analytics } from '@/config/analytics/Analytics'
import { PushNotifications } from '@/config/push/PushNotifications'
import { requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { settle } from '@/testing/steps'
import { LynrixNotificationsScreen } from './LynrixNotificationsScreen'

/**
 * The test replaces the results of both, so the system is never asked.
 */
const permission = jest.spyOn(PushNotifications, 'checkNotificationStatus')
const prompt = jest.spyOn(PushNotifications, 'tryPromptForPushNotifications')
const trackAction = jest.spyOn(Analytics.shared, 'trackAction').mockReturnValue()

/**
 * A reply in which team 1 of league 7 has just these alerts. It serves both for the loaded
 * settings and for the answer to an edit.
 */
const withAlerts = (ids: readonly string[]) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', { teams: { 1: { settings: { notifications: { 1000: ids } } } } }),
    ],
  })

/**
 * The types decide what the screen shows: the two alerts of type 4 get a row, and Injuries, with
 * type 0, doesn't.
 */
const catalogue = sampleReply(
  { [currentGameId]: [] },
  {
    notifications: {
      applications: { 1000: { notificationIds: ['3', '7', '12'] } },
      notifications: {
        3: { displayName: 'Injuries', notificationId: '3', type: 0 },
        7: { displayName: 'A backup replaces a starter', notificationId: '7', type: 4 },
        12: { displayName: 'We set your best lineup', notificationId: '12', type: 4 },
      },
    },
  },
)

test('once notifications are allowed, a switch adds its alert to the team’s alerts', async () => {
  const store = await openTeamWeek()
  // An edit is answered with the ids from its own query, so the store ends up with what was sent.
  // The team starts with alerts 3 and 12.
  answerWith(sampleWeek(), {
    'game/notifications': catalogue,
    'league/team/editalerts': (query: URLSearchParams) =>
      withAlerts((query.get('notificationIds') ?? '').split(',')),
    'league/team/settings': withAlerts(['3', '12']),
  })
  // The prompt itself changes what later checks report. Without that, the screen would still find
  // the permission undecided after the user has agreed.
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

  // Until notifications are allowed, a row is found as a button under its plain name. Afterwards
  // its label ends in "on" or "off".
  fireEvent.press(screen.getByRole('button', { name: 'A backup replaces a starter' }))
  await settle()
  expect(screen.getByLabelText('We set your best lineup on')).toBeEnabled()
  fireEvent(screen.getByLabelText('A backup replaces a starter off'), 'valueChange', true)
  // Checked before `settle`, since the switch has to move at once and not only when the server has
  // answered.
  expect(screen.getByLabelText('A backup replaces a starter on')).toBeOnTheScreen()
  await settle()
  const sent = requests().filter((request) => request.startsWith('league/team/editalerts'))
  // Alert 7 is appended to 3 and 12. Alert 3 has no row here, but has to be sent too, as the
  // request carries the full list.
  expect(sent).toEqual([expect.stringContaining('notificationIds=3,12,7')])
  expect(trackAction).toHaveBeenCalledWith({
    linkModule: '',
    linkName: 'A backup replaces a starter Notifications',
    linkType: 'On',
  })
})
