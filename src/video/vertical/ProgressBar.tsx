import { memo, useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { hasNativeDriver } from '@/platform/views/nativeDriver'
import { clamp } from '@/util/values'

interface Props {
  /** The share that has been played, from 0 to 1. */
  readonly progress: number
}

/** A bar that glides to its length, although the time of a video comes in steps. */
export const ProgressBar = memo(({ progress }: Props) => {
  const [width, setWidth] = useState(0)
  const share = clamp(progress, { min: 0, max: 1 })
  const [shown] = useState(() => new Animated.Value(share))
  useEffect(() => {
    Animated.spring(shown, {
      stiffness: 30,
      toValue: share,
      useNativeDriver: hasNativeDriver,
    }).start()
  }, [share, shown])

  // The native driver moves and scales, but lays nothing out: scaled about its middle, the bar
  // moves left by half of what it lacks.
  const between = (empty: number, full: number) =>
    shown.interpolate({ extrapolate: 'clamp', inputRange: [0, 1], outputRange: [empty, full] })
  const transform = [{ translateX: between(-width / 2, 0) }, { scaleX: between(0.0001, 1) }]

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.track}
      testID="progress-bar"
    >
      <Animated.View style={[styles.filled, { transform }]} />
    </View>
  )
})

const styles = StyleSheet.create({
  track: {
    backgroundColor: rgba(COLORS.BLACK, 0.4),
    borderRadius: 4,
    flex: 1,
    margin: 1,
    overflow: 'hidden',
  },
  filled: { backgroundColor: rgba(COLORS.WHITE, 0.56), height: 2 },
})
