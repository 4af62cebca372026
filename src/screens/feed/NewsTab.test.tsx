/*
 * Checks that `NewsTab` loads again when the app returns to the front, but not when it leaves. The
 * app's state and the page loader are mocked, and `move` stands in for the system: it changes what
 * `isAppInFront` answers and calls each listener registered so far.
 */
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { isAppInFront, onForegroundChange } from '@/platform/system/appState'
import { openStore } from '@/testing/fakeBackend'
import { settle } from '@/testing/steps'
import { NewsTab } from './NewsTab'
import { loadNewsPage } from './newsItems'

jest.mock('@/platform/system/appState', () => ({
  ...jest.requireActual('@/platform/system/appState'),
  isAppInFront: jest.fn(() => true),
  onForegroundChange: jest.fn(() => () => undefined),
}))
jest.mock('./newsItems', () => ({
  ...jest.requireActual('./newsItems'),
  loadNewsPage: jest.fn(() => async () => true),
}))

/** Moves the app to the background or to the front. */
const move = async (isInFront: boolean) => {
  // Comes before the listeners run, as they may ask `isAppInFront` themselves.
  jest.mocked(isAppInFront).mockReturnValue(isInFront)
  act(() => {
    for (const [listener] of jest.mocked(onForegroundChange).mock.calls) listener(isInFront)
  })
  await settle()
}

test('the news loads again when the app comes back to the front', async () => {
  render(
    <Provider store={openStore()}>
      <NewsTab isFocused />
    </Provider>,
  )
  await settle()
  await move(false)
  expect(loadNewsPage).toHaveBeenCalledTimes(1)
  await move(true)
  expect(loadNewsPage).toHaveBeenCalledTimes(2)
})
