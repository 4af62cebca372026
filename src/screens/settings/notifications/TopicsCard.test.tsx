import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { showPreferenceCenter } from '@/config/consent/consent'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { PushNotifications } from '@/config/push/PushNotifications'
import { userPreferenceActions } from '@/store/actionTypes/userPreference'
import { createVuzazadStore } from '@/store/getStore'
import { TopicsCard } from './TopicsCard'

jest.mock('@/config/consent/consent')
jest.mock('@/config/consent/isSDKEnabled')

const permission = { isAllowed: true, permission: 'authorized', request: jest.fn() } as const

const open = (payload: Readonly<Record<string, string>>) => {
  const store = createVuzazadStore()
  store.dispatch({ type: userPreferenceActions.GET_PUSH_NOTIFICATION_TAGS_SUCCESS, payload })
  render(
    <Provider store={store}>
      <TopicsCard permission={permission} />
    </Provider>,
  )
}

const isOn = () => / on$/.test(screen.getByRole('switch').props.accessibilityLabel)

beforeEach(() => jest.clearAllMocks())

test.each([
  ['is on by default', {}, true],
  ['that was switched off stays off', { vuzazadUpdates: 'false' }, false],
  ['that was switched on stays on', { vuzazadUpdates: 'true' }, true],
  ['with an unknown value is off', { vuzazadUpdates: 'yes' }, false],
])('a topic %s', (_name, tags, shown) => {
  open(tags)
  expect(isOn()).toBe(shown)
})

test.each([
  ['with consent, a topic can be switched off', true, false, 1, 0],
  ['without consent, a topic stays on and the consent choices open', false, true, 0, 1],
])('%s', (_name, hasConsent, shown, sent, asked) => {
  const set = jest.spyOn(PushNotifications, 'setNotification').mockReturnValue()
  jest.mocked(isSDKEnabled).mockReturnValue(hasConsent)
  open({})
  fireEvent(screen.getByRole('switch'), 'valueChange', false)
  expect(isOn()).toBe(shown)
  expect(set).toHaveBeenCalledTimes(sent)
  expect(showPreferenceCenter).toHaveBeenCalledTimes(asked)
})
