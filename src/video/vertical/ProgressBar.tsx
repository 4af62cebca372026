import { memo, useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { swing } from '@/platform/views/glide'
import { clamp } from '@/util/values'

interface Props {
  readonly filledColor?: string | undefined
  readonly height?: number | undefined
  /** Played share, from 0 to 1. */
  readonly progress: number
  readonly unfilledColor?: string | undefined
}

const FILLED = rgba(COLORS.WHITE, 0.56)
const UNFILLED = rgba(COLORS.BLACK, 0.4)
const HEIGHT = 2

/** A progress bar that moves smoothly, although the time of a video changes in steps. */
export const ProgressBar = memo((props: Props) => {
  const { filledColor = FILLED, height = HEIGHT, progress, unfilledColor = UNFILLED } = props
  const [width, setWidth] = useState(0)
  const share = clamp(progress, { min: 0, max: 1 })
  const [shown] = useState(() => new Animated.Value(share))
  useEffect(() => {
    swing(shown, { stiffness: 30, toValue: share }).start()
  }, [share, shown])

  // The native driver can't change a width, so the bar is scaled about its middle and moved left by
  // half of the missing length.
  const between = (empty: number, full: number) =>
    shown.interpolate({ extrapolate: 'clamp', inputRange: [0, 1], outputRange: [empty, full] })
  const transform = [{ translateX: between(-width / 2, 0) }, { scaleX: between(0.0001, 1) }]

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, { backgroundColor: unfilledColor }]}
      testID="progress-bar"
    >
      <Animated.View style={{ backgroundColor: filledColor, height, transform }} />
    </View>
  )
})

/** A progress bar without animation. */
export const PlainBar = ({ progress }: Pick<Props, 'progress'>) => (
  <View style={styles.plain} testID="playlist-indicator">
    <View style={[styles.filled, { width: `${clamp(progress, { max: 1, min: 0 }) * 100}%` }]} />
  </View>
)

const styles = StyleSheet.create({
  filled: { backgroundColor: FILLED, height: HEIGHT },
  plain: { backgroundColor: UNFILLED, flex: 1, height: HEIGHT },
  track: { borderRadius: 4, flex: 1, margin: 1, overflow: 'hidden' },
})
