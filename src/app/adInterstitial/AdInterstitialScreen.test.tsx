import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { createVuzazadStore } from '@/store/getStore'
import { BaseAdInterstitialScreen } from './AdInterstitialScreen'

const store = createVuzazadStore()
const goBack = jest.spyOn(NavigationService, 'goBack').mockImplementation()

const open = () => {
  const ad = { adUnitId: '/draft', closeDelaySeconds: 5, customTargeting: {} }
  const opened = render(
    <Provider store={store}>
      <BaseAdInterstitialScreen isFocused {...ad} />
    </Provider>,
  )
  wait(250)
  return opened
}

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
const answer = (event: 'error' | 'load') => fireEvent(screen.getByLabelText('Advertisement'), event)

beforeEach(() => {
  jest.useFakeTimers()
  goBack.mockClear()
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(0, 0, 320, 480))
})

test('the ad can be closed some seconds after it has come', () => {
  open()
  wait(6000)
  answer('load')
  wait(0)
  wait(4900)
  expect(screen.queryByLabelText('Close')).toBeNull()
  wait(200)
  fireEvent.press(screen.getByLabelText('Close'))
  expect(goBack).toHaveBeenCalledTimes(1)
})

test.each([
  ['leaves by itself', false, 1],
  ['leaves the next screen alone once the user has gone', true, 0],
])('without an ad the screen %s', (_name, hasGone, times) => {
  const { unmount } = open()
  answer('error')
  if (hasGone) unmount()
  wait(100)
  expect(goBack).toHaveBeenCalledTimes(times)
})
