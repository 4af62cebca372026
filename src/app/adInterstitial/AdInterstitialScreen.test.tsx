/*
 * Tests the ad screen with simulated answers of the ad and controlled time. `open` draws the base
 * component, already focused, and `answer` plays the ad's load or failure.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { createVuzazadStore } from '@/store/getStore'
import { pass } from '@/testing/steps'
import { BaseAdInterstitialScreen } from './AdInterstitialScreen'

const store = createVuzazadStore()
const goBack = jest.spyOn(NavigationService, 'goBack').mockImplementation()

const open = async () => {
  const ad = { adUnitId: '/draft', closeDelaySeconds: 5, customTargeting: {} }
  const opened = render(
    <Provider store={store}>
      <BaseAdInterstitialScreen isFocused {...ad} />
    </Provider>,
  )
  await pass(250)
  return opened
}

const answer = (event: 'error' | 'load') => fireEvent(screen.getByLabelText('Advertisement'), event)

beforeEach(() => {
  goBack.mockClear()
  // Reports a window position and a size of 320 by 480 to whoever measures a view.
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(0, 0, 320, 480))
})

test('the ad can be closed after some seconds', async () => {
  await open()
  // Longer than the delay of 5 seconds, yet there is no button afterwards: the delay counts from
  // the loading of the ad, not from the opening.
  await pass(6000)
  answer('load')
  await pass(0)
  // 4.9 seconds are just too short; the next 0.2 pass the limit.
  await pass(4900)
  expect(screen.queryByLabelText('Close')).toBeNull()
  await pass(200)
  fireEvent.press(screen.getByLabelText('Close'))
  expect(goBack).toHaveBeenCalledTimes(1)
})

test.each([
  ['closes by itself', false, 1],
  ['doesn’t close the next screen if the user has left', true, 0],
])('without an ad the screen %s', async (_name, hasGone, times) => {
  const { unmount } = await open()
  answer('error')
  if (hasGone) unmount()
  await pass(100)
  expect(goBack).toHaveBeenCalledTimes(times)
})
