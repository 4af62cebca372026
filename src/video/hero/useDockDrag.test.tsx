import { act, render, screen } from '@testing-library/react-native'
import { Animated, NativeModules } from 'react-native'
import { glide } from '@/platform/views/glide'
import { useDockDrag } from './useDockDrag'

// Uses real animations, since the mocked ones never run on the native side.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
)

type OnEnd = (result: object) => void

/** Ends each animation at once. Like Android, tells React the final value only then. */
const animate = (_id: number, _tag: number, { toValue }: { toValue: number }, onEnd: OnEnd) =>
  onEnd({ finished: true, offset: 0, value: toValue })

const opacity = new Animated.Value(0)

const Dock = () => {
  const { lift, panHandlers } = useDockDrag({ isDocked: true, room: 300 })
  return (
    <Animated.View
      {...panHandlers}
      style={{ opacity, transform: [{ translateY: lift }] }}
      testID="dock"
    />
  )
}

/** The event of a finger that has moved up by `distance`. */
const movedUp = (distance: number) => {
  const finger = {
    currentPageX: 0,
    currentPageY: -distance,
    currentTimeStamp: 1,
    previousPageX: 0,
    previousPageY: 0,
    touchActive: true,
  }
  return {
    touchHistory: {
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: 1,
      numberActiveTouches: 1,
      touchBank: [finger],
    },
  }
}

test('React knows where the docked player is after the user has moved it up', () => {
  NativeModules.NativeAnimatedModule.startAnimatingNode.mockImplementation(animate)
  render(<Dock />)
  // From now on, the native side moves the view.
  act(() => glide(opacity, { duration: 0, toValue: 1 }).start())
  const { props } = screen.getByTestId('dock')
  act(() => {
    props.onResponderGrant(movedUp(0))
    props.onResponderMove(movedUp(120))
    props.onResponderRelease(movedUp(120))
  })
  expect(screen.getByTestId('dock')).toHaveStyle({ transform: [{ translateY: -120 }] })
})
