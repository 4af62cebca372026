/*
 * Draws a track with a coloured fill whose width is the value's share of the maximum. `reverse`
 * only moves the fill to the other end; the share stays the same.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { clamp } from '@/util/values'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

interface Props {
  readonly value: number
  readonly max: number
  readonly color: string
  readonly dark?: boolean | undefined
  /** Fills the bar from the right. */
  readonly reverse?: boolean | undefined
}

/**
 * 30 of 40 gives 0.75, so "75%"; 50 of 40 is held at 1 and a negative value at 0. A `max` of 0
 * would divide to NaN or infinity, so it counts as empty.
 */
const shareOf = (value: number, max: number) =>
  max > 0 ? clamp(value / max, { min: 0, max: 1 }) : 0

export const ProgressBar = memo(({ color, dark = false, max, reverse = false, value }: Props) => (
  <View style={[styles.track, dark && styles.dark, reverse && styles.reverse]}>
    <View
      style={[styles.fill, { backgroundColor: color, width: `${shareOf(value, max) * 100}%` }]}
      testID="progressBarFill"
    />
  </View>
))

const HEIGHT = 6

const styles = StyleSheet.create({
  track: {
    alignItems: 'flex-start',
    backgroundColor: COLORS.CARARRA,
    borderRadius: HEIGHT / 2,
    height: HEIGHT,
    overflow: 'hidden',
  },
  dark: { backgroundColor: rgba(COLORS.WHITE, 0.16) },
  reverse: { alignItems: 'flex-end' },
  fill: { height: HEIGHT },
})
