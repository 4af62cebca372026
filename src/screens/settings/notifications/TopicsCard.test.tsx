/*
 * Renders the card with stored tags and checks how they, the default and a press decide the
 * switch. Tags are strings, so the cases include one that is neither "true" nor "false".
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { PushNotifications } from '@/config/push/PushNotifications'
import { userPreferenceActions } from '@/store/actionTypes/userPreference'
import { createVuzazadStore } from '@/store/getStore'
import { TopicsCard } from './TopicsCard'

/**
 * `as const` keeps "authorized" a literal type, as the prop needs. `isAllowed` stays true
 * throughout, so the last test depends on the consent alone.
 */
const permission = {
  hasConsent: true,
  isAllowed: true,
  permission: 'authorized',
  request: jest.fn(),
} as const

/**
 * The tags are stored before the render, as if they had been loaded. An empty object means that
 * the user has never chosen.
 */
const open = (payload: Readonly<Record<string, string>>, hasConsent = true) => {
  const store = createVuzazadStore()
  store.dispatch({ type: userPreferenceActions.GET_PUSH_NOTIFICATION_TAGS_SUCCESS, payload })
  render(
    <Provider store={store}>
      <TopicsCard permission={{ ...permission, hasConsent }} />
    </Provider>,
  )
}

const isOn = () => / on$/.test(screen.getByRole('switch').props.accessibilityLabel)

test.each([
  ['is on by default', {}, true],
  ['that was switched off stays off', { vuzazadUpdates: 'false' }, false],
  ['that was switched on stays on', { vuzazadUpdates: 'true' }, true],
  ['with an unknown value is off', { vuzazadUpdates: 'yes' }, false],
])('a topic %s', (_name, tags, shown) => {
  open(tags)
  expect(isOn()).toBe(shown)
})

test('a topic can be switched off', () => {
  // The push service is replaced and confirms nothing, so the switch must move by the card's own
  // state.
  const set = jest.spyOn(PushNotifications, 'setNotification').mockReturnValue()
  open({})
  fireEvent(screen.getByRole('switch'), 'valueChange', false)
  expect(isOn()).toBe(false)
  expect(set).toHaveBeenCalledWith({ tag: 'vuzazadUpdates', value: false })
})

test('without consent a topic is off, and a press asks for it', () => {
  open({}, false)
  expect(screen.queryByRole('switch')).toBeNull()
  fireEvent.press(screen.getByRole('button'))
  expect(permission.request).toHaveBeenCalledTimes(1)
})
