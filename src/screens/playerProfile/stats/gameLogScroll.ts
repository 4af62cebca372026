import { Animated } from 'react-native'
import { hasNativeDriver } from '@/platform/views/nativeDriver'

/** The first column narrows by this much before it becomes fixed. */
export const FIXED_COLUMN_DELTA = 69
/** The opponent's details have faded out at this scroll offset. */
const FADED_AT = 10

/** Animated values that follow the table's sideways scrolling. */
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
