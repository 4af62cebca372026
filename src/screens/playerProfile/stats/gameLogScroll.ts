import { Animated } from 'react-native'
import { hasNativeDriver } from '@/platform/views/nativeDriver'

/** The width that the first column loses before it stays in view. */
export const FIXED_COLUMN_DELTA = 69
/** The opponent's details are gone by the time that the table has scrolled so far. */
const FADED_AT = 10

/** What follows the table as it scrolls sideways, without any of the app's code. */
export const followTable = () => {
  const x = new Animated.Value(0)
  return {
    columnOffset: Animated.subtract(x, FIXED_COLUMN_DELTA),
    detailFader: x.interpolate({
      extrapolate: 'clamp',
      inputRange: [0, FADED_AT],
      outputRange: [1, 0],
    }),
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { x } } }], {
      useNativeDriver: hasNativeDriver,
    }),
  }
}

export type TableScroll = ReturnType<typeof followTable>
