/*
 * Tests `Bling` from its props down to the address of the requested ad. The tests read that
 * address from the `source` of the element labelled "Advertisement", so no real ad is loaded. The
 * position of a banner comes from two faked `View` measurements, and fake timers let the code
 * notice a move. A changed address stands for a new ad, an equal one for an ad that was kept.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { View } from 'react-native'
import { Provider } from 'react-redux'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { createVuzazadStore } from '@/store/getStore'
import { NOTHING_SEEN, ViewportContext } from '../viewport/ViewportContext'
import { Bling } from './Bling'

jest.mock('@/config/consent/isSDKEnabled')

const askConsent = jest.mocked(isSDKEnabled)
/**
 * Shared with the faked `measureInWindow`, which reads it at each call. `beforeEach` puts it back
 * to 0.
 */
const place = { top: 0 }
const store = createVuzazadStore()

const ad = () => screen.queryByLabelText('Advertisement')
/**
 * Throws if no ad is drawn, because `undefined` isn't a valid URL. Each use therefore also checks
 * that there is an ad.
 */
const request = () => new URL(ad()?.props.source.uri)

/**
 * Changing `place` alone tells no component anything. The time that passes afterwards lets the
 * banner measure itself again.
 */
const moveTo = (top: number) => {
  place.top = top
  act(() => jest.advanceTimersByTime(250))
}

beforeEach(() => {
  jest.useFakeTimers()
  // Set before each test, as the test of refused consent changes the answer to false.
  askConsent.mockReturnValue(true)
  place.top = 0
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((tell) => tell(0, place.top, 320, 50))
  // Puts the banner 900 below the top of its list, with a height of 100, so it covers 900 to 1000.
  jest
    .spyOn(View.prototype, 'measureLayout')
    .mockImplementation((_container, tell) => tell(0, 900, 300, 100))
})

const show = (props: Partial<Parameters<typeof Bling>[0]>) => (
  <Provider store={store}>
    <Bling adUnitId="/matchup" {...props} />
  </Provider>
)

test('a banner loads its ad once in view, and keeps it until its `refreshKey` changes', () => {
  const onAdLoaded = jest.fn()
  const banner = { banner: true, customTargeting: { title: 'waivers-report' }, onAdLoaded }
  const { rerender } = render(show({ ...banner, refreshKey: 'one' }))
  moveTo(5000)
  expect(ad()).toBeNull()
  moveTo(10)
  const { pathname, searchParams } = request()
  // The hyphen of "waivers-report" is gone from the title, and the undefined `leagueSpon` is left
  // out. `request` is the only value that isn't fixed here.
  expect([pathname, Object.fromEntries(searchParams)]).toEqual([
    '/ads/banner',
    {
      background: 'light',
      deviceType: 'tablet',
      npa: '0',
      request: expect.any(String),
      size: 'BANNER',
      slot: 'banner1',
      test: 'off',
      title: 'waiversreport',
      unit: '/1000/qor.razedod.mobile/matchup',
    },
  ])
  fireEvent(screen.getByLabelText('Advertisement'), 'load')
  // After the load event `hasAd` is true, so leaving the view no longer removes the ad.
  moveTo(5000)
  expect(onAdLoaded).toHaveBeenCalledTimes(1)

  const first = request().href
  rerender(show({ ...banner, refreshKey: 'one' }))
  expect(request().href).toBe(first)
  rerender(show({ ...banner, refreshKey: 'two' }))
  expect(request().href).not.toBe(first)
})

test('a banner in a list disappears when scrolled away, and returns with another ad', () => {
  const container = createRef<View>()
  // Only supplies a mounted `View` for `viewportHandle`. The next `render` takes over `screen`.
  render(<View ref={container} />)
  const viewport = {
    ...NOTHING_SEEN,
    lastLayoutChange: 1,
    viewportHandle: container.current,
    viewportHeight: 800,
    viewportWidth: 400,
  }
  const list = (viewportOffsetY: number) => (
    <ViewportContext.Provider value={{ ...viewport, viewportOffsetY }}>
      {show({ banner2: true, viewportTracking: true })}
    </ViewportContext.Provider>
  )
  // At offset 0 the list shows 0 to 800, which ends above the banner at 900.
  const { rerender } = render(list(0))
  expect(ad()).toBeNull()
  // Now 200 to 1000 is in view, which holds the whole banner. Offset 2000 is far past it.
  rerender(list(200))
  const first = request().href
  rerender(list(2000))
  expect(ad()).toBeNull()
  rerender(list(200))
  expect(request().href).not.toBe(first)
})

test('a tab that comes back into view loads another ad', () => {
  const Tab = createBottomTabNavigator<ParamListBase>()
  const navigation = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer ref={navigation}>
      <Tab.Navigator>
        <Tab.Screen name="feed">{() => show({ renderImmediately: true, spon: true })}</Tab.Screen>
        <Tab.Screen name="team">{() => null}</Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
  )
  const first = request().href
  act(() => navigation.navigate('team'))
  expect(ad()).toBeNull()
  // The tabs keep the feed mounted, so the new address doesn't come from a newly mounted screen.
  act(() => navigation.navigate('feed'))
  expect(request().href).not.toBe(first)
})

// `viewportTracking` chooses between the two banner components, and both must pass on the refusal.
test.each([true, false])(
  'a user who refused personalised ads gets general ones (in a list: %s)',
  (viewportTracking) => {
    askConsent.mockReturnValue(false)
    render(show({ renderImmediately: true, spon: true, viewportTracking }))
    expect(request().searchParams.get('npa')).toBe('1')
  },
)

test('an ad that doesn’t load reports its failure once', () => {
  const onAdFailedToLoad = jest.fn()
  // With `isPolling` false the banner is drawn without waiting to be seen, so this test needs no
  // `moveTo`.
  render(show({ isPolling: false, onAdFailedToLoad, spon: true }))
  act(() => jest.advanceTimersByTime(11_000))
  fireEvent(screen.getByLabelText('Advertisement'), 'error')
  act(() => jest.advanceTimersByTime(100))
  // The count covers the wait, the error event and the last 100 ms. Reports from two of them would
  // fail the test.
  expect(onAdFailedToLoad).toHaveBeenCalledTimes(1)
})
