/*
 * Renders the connected screen with a store and a fake backend, then reads the switches through
 * their accessibility labels. The answers are keyed by request path, and calling `backend` again
 * replaces them for the requests that follow. Each test therefore sets its answers and its
 * permission before `open`, which waits for the first loads. Changes made later need their own
 * `settle` before the reply counts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { registerDevice } from '@/auth/pushRegistration'
import { initConsent } from '@/config/consent/consent'
import { FeatureService } from '@/config/features/FeatureService'
import { CONSENT_CATEGORIES } from '@/platform/services/consentCategories'
import { consentSdk } from '@/platform/services/consentSdk'
import { notificationPermission } from '@/platform/system/notificationPermission'
import { showDialog } from '@/platform/views/dialog'
import { leagueActions } from '@/store/actionTypes/league'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { press, settle } from '@/testing/steps'
import { LeaguePushNotificationsScreen } from './LeaguePushNotificationsScreen'

jest.mock('@/auth/pushRegistration')
jest.mock('@/platform/system/notificationPermission')

/**
 * The order matters. The tests name alerts by index, so "Trades" is id 1, and the team that holds
 * 0 and 2 has "Injuries" and "Kickoffs" on. "Lineup swaps" has type 4, which the screen shows to
 * nobody.
 */
const ALERTS = ['Injuries', 'Trades', 'Kickoffs', 'New managers', 'Lineup swaps']

/** One alert of each type. Its index in `ALERTS` is its id and its type. */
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

/**
 * Builds a reply in which team 1 of league 7 has exactly these alerts switched on. An alert that
 * isn't in the list is off.
 */
const withAlerts = (ids: readonly string[]) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', { teams: { 1: { settings: { notifications: { 1000: ids } } } } }),
    ],
  })

/**
 * The usual replies: all five alerts exist, and the team has two of them on. Tests spread this
 * object and replace just the path they care about.
 */
const answers = { 'game/notifications': catalogue, 'league/team/settings': withAlerts(['0', '2']) }

/**
 * Opens the screen for league 7 and team 1. The default user, 1, is the league's commissioner,
 * while user 2 is an ordinary manager and sees one group fewer.
 */
const open = async (userId = '1') => {
  const store = openStore(userId)
  // The league goes into the store before the render because the screen works out the user's role
  // from it, and the role decides which groups are shown.
  const leaguesResponse = sampleReply({ [currentGameId]: [sampleLeague('7')] })
  store.dispatch({ type: leagueActions.GET_USER_LEAGUES_SUCCESS, payload: { leaguesResponse } })
  render(
    <Provider store={store}>
      <LeaguePushNotificationsScreen leagueId="7" teamId="1" />
    </Provider>,
  )
  await settle()
}

/** Includes disabled switches, which are hidden inside buttons. */
const positions = () =>
  screen
    .getAllByRole('switch', { includeHiddenElements: true })
    .map(({ props }) => / on$/.test(props.accessibilityLabel))

beforeAll(speakEnglish)

// The permission is set again for each test, since some of them change it to "denied" or
// "notDetermined".
beforeEach(() => {
  jest.mocked(registerDevice).mockResolvedValue()
  jest.mocked(notificationPermission).mockResolvedValue('authorized')
  backend(answers)
})

test.each([
  ['a commissioner', '1', ['COMMISSIONER', 'MY TEAM', 'LEAGUE ACTIVITY', 'GAME DAY']],
  ['another manager', '2', ['MY TEAM', 'LEAGUE ACTIVITY', 'GAME DAY']],
])('%s sees the right groups of notifications', async (_name, userId, sections) => {
  await open(userId)
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual(sections)
  expect(screen.queryByText('Lineup swaps')).toBeNull()
})

test('switching one alert keeps the team’s others', async () => {
  // User 2 has no commissioner group, which leaves three switches: ids 0, 1 and 2, in that order.
  await open('2')
  expect(positions()).toEqual([true, false, true])
  backend({ ...answers, 'league/team/editalerts': withAlerts(['0', '2', '1']) })
  fireEvent(screen.getByLabelText(/^Trades/), 'valueChange', true)
  // Checked before `settle`, so this proves that the switch moves without waiting for the
  // backend's reply.
  expect(positions()).toEqual([true, true, true])
  await settle()
  // The request carries the team's whole list and not just the change: 0 and 2 were on, and 1 is
  // added at the end.
  expect(requests().at(-1)).toContain('notificationIds=0,2,1')
})

test('switches appear only when the team’s alerts have loaded, and a failed load can be tried again', async () => {
  backend({ ...answers, 'league/team/settings': 500 })
  await open('2')
  expect(screen.queryAllByRole('switch')).toEqual([])
  // The good answers must be in place before the press, because the press starts the new request.
  backend(answers)
  fireEvent.press(screen.getByLabelText('Try again'))
  await settle()
  expect(positions()).toEqual([true, false, true])
})

test('if notifications are off for the whole app, the screen says why the switches are disabled', async () => {
  jest.mocked(notificationPermission).mockResolvedValue('denied')
  await open('2')
  // The button belongs to the notice above the list. The switches stay visible below it, but can't
  // be pressed.
  expect(screen.getByLabelText('Turn on notifications')).toBeOnTheScreen()
  expect(screen.getByLabelText(/^Trades/)).toBeDisabled()
})

test('without consent and permission the switches look off, and a press leads to the privacy settings', async () => {
  jest.mocked(notificationPermission).mockResolvedValue('notDetermined')
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)
  await initConsent({ appId: 'app', countryCode: 'US', domain: 'consent.test', feature: 'asks' })
  // Refuses every category, giving an object of the form `{ [id]: false }`.
  const choices = CONSENT_CATEGORIES.map(({ id }) => [id, false])
  await act(async () => consentSdk.decide(Object.fromEntries(choices)))
  await open('2')
  // The team still has 0 and 2 on, so these values come from the missing permission and not from
  // the team's alerts.
  expect(positions()).toEqual([false, false, false])

  await press(/^Injuries/)
  // A test without any dialog yields an undefined `dialog`, and then the check of its title fails
  // with a clear message.
  const [dialog] = jest.mocked(showDialog).mock.lastCall ?? []
  expect(dialog?.title).toBe('Notifications are off in your privacy settings')
  // The last button of the dialog is the one that opens the privacy settings.
  dialog?.buttons?.at(-1)?.onPress?.()
  expect(consentSdk.view()).toBe('preferences')
})
