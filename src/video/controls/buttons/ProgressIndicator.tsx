/*
 * Draws a bar whose width is the share of `value` in `max`, as a percentage of the track.
 */
import { StyleSheet, View } from 'react-native'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { clamp } from '@/util/values'

interface Props {
  readonly color?: string | undefined
  readonly max?: number | undefined
  readonly value?: number | undefined
}

/** A thin bar that shows how much of the video has played. */
export const ProgressIndicator = (props: Props) => {
  const { color = THEME_COLORS.BLUE_QOR_DIGITAL, max = 0, value = 0 } = props
  // Without a `max`, the division would give `NaN` or `Infinity`, so the bar stays empty. 30 of
  // 120 gives 0.25; 200 of 120 is cut to 1.
  const share = max ? clamp(value / max, { max: 1, min: 0 }) : 0
  return (
    <View style={styles.track}>
      <View
        style={[styles.bar, { backgroundColor: color, width: `${share * 100}%` }]}
        testID="progress-indicator-bar"
      />
    </View>
  )
}

const styles = StyleSheet.create({ track: { flex: 1 }, bar: { height: '100%' } })
