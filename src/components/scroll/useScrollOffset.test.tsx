/*
 * Tests `scrollUpTo` on a page whose tabs follow the scroll offset. The native side is played by
 * hand: `scrollTo` answers requests for the current value and emits the events that tell React
 * about an offset.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Animated, DeviceEventEmitter, NativeModules } from 'react-native'
import { scrollUpTo, useScrollOffset } from './useScrollOffset'

// Uses real animations, since the mocked ones never run on the native side.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
)

/** Scrolls as Android does: React hears of each offset, but draws it only after an animation. */
const scrollTo = ({ animated = true, y = 0 }) => {
  // The latest listener's tag identifies the animated value, and events with another tag would not
  // reach it.
  const { getValue, startListeningToAnimatedNodeValue } = NativeModules.NativeAnimatedModule
  const [tag] = startListeningToAnimatedNodeValue.mock.lastCall
  // `stopAnimation` asks the native side for the value, so `scrollUpTo` compares its `y` with what
  // is set here.
  getValue.mockImplementation((_tag: number, use: (value: number) => void) => use(y))
  DeviceEventEmitter.emit('onAnimatedValueUpdate', { offset: 0, tag, value: y })
  // Without this event, the tabs would keep their old place in React's tree.
  if (animated) DeviceEventEmitter.emit('onUserDrivenAnimationEnded', { tags: [tag] })
}

/**
 * `Page` replaces this when it renders, so that the test can hand the page's own value to
 * `scrollUpTo`.
 */
let scrollOffset = new Animated.Value(0)

const Page = () => {
  const page = useScrollOffset()
  scrollOffset = page.scrollOffset
  return (
    <Animated.ScrollView onScroll={page.onScroll}>
      <Animated.View style={{ transform: [{ translateY: scrollOffset }] }} testID="tabs" />
    </Animated.ScrollView>
  )
}

test('`scrollUpTo` only scrolls up, and React then knows where the moving views are', () => {
  render(<Page />)
  const scrollUp = (y: number) => act(() => scrollUpTo({ current: { scrollTo } }, scrollOffset, y))
  const expectTabsAt = (translateY: number) =>
    expect(screen.getByTestId('tabs')).toHaveStyle({ transform: [{ translateY }] })
  act(() => scrollTo({ y: 900 }))
  expectTabsAt(900)
  scrollUp(200)
  expectTabsAt(200)
  // The page is at 200 and 200 > 300 is false, so nothing scrolls.
  scrollUp(300)
  expectTabsAt(200)
})
