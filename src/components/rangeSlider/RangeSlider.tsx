import { useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { clamp } from '@/util/values'
import { COLORS } from '../theme/colors'
import { SliderThumb, THUMB } from './SliderThumb'

type Range = readonly [low: number, high: number]

interface Props {
  readonly disabled?: boolean | undefined
  readonly high: number
  /** Label of the upper thumb, such as "Most teams". */
  readonly highLabel: string
  readonly low: number
  readonly lowLabel: string
  readonly max: number
  readonly min: number
  readonly step?: number | undefined
  readonly onSlideEnd: (low: number, high: number) => void
}

/**
 * A range between two thumbs. `onSlideEnd` is called after a slide, and after each step by key or
 * screen reader. Taps on the track do nothing. The scale starts and ends half a `THUMB` inside the
 * slider.
 */
export const RangeSlider = (props: Props) => {
  const { disabled = false, high, highLabel, low, lowLabel, max, min, onSlideEnd, step = 1 } = props
  const [length, setLength] = useState(0)
  const [slidTo, setSlidTo] = useState<Range | null>(null)
  // A ref, because a quick slide can end before its last move is drawn.
  const slide = useRef<{ from: number; to: Range | null }>({ from: 0, to: null })
  const [shownLow, shownHigh] = slidTo ?? [low, high]
  const placeOf = (value: number) => ((value - min) / (max - min)) * length

  // One thumb can be dragged past the other. They then swap roles, so neither gets stuck.
  const rangeOf = (moved: number, other: number): Range => {
    const value = clamp(min + Math.round((moved - min) / step) * step, { max, min })
    return [Math.min(value, other), Math.max(value, other)]
  }

  const touchesOf = (value: number, other: number) => ({
    onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
      slide.current = { from: nativeEvent.pageX, to: null }
      // Keeps Android from scrolling the page.
      return true
    },
    onResponderMove: ({ nativeEvent }: GestureResponderEvent) => {
      const way = (nativeEvent.pageX - slide.current.from) / length
      slide.current.to = rangeOf(value + way * (max - min), other)
      setSlidTo(slide.current.to)
    },
    onResponderRelease: () => {
      const { to } = slide.current
      setSlidTo(null)
      if (to) onSlideEnd(...to)
    },
    onResponderTerminate: () => setSlidTo(null),
    onResponderTerminationRequest: () => false,
    onStartShouldSetResponder: () => !disabled,
  })

  const shared = { disabled, step }
  return (
    <View
      onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width - THUMB)}
      style={styles.area}
    >
      <View style={[styles.track, { left: THUMB / 2, width: length }]} />
      <View
        style={[
          styles.track,
          disabled ? styles.disabled : styles.range,
          { left: THUMB / 2 + placeOf(shownLow), width: placeOf(shownHigh) - placeOf(shownLow) },
        ]}
      />
      <SliderThumb
        {...shared}
        label={lowLabel}
        left={placeOf(shownLow)}
        max={shownHigh}
        min={min}
        onMove={(value) => onSlideEnd(...rangeOf(value, high))}
        touches={touchesOf(low, high)}
        value={shownLow}
      />
      <SliderThumb
        {...shared}
        label={highLabel}
        left={placeOf(shownHigh)}
        max={max}
        min={shownLow}
        onMove={(value) => onSlideEnd(...rangeOf(value, low))}
        touches={touchesOf(high, low)}
        value={shownHigh}
      />
    </View>
  )
}

const TRACK = 4

const styles = StyleSheet.create({
  area: { height: THUMB, justifyContent: 'center' },
  track: {
    backgroundColor: COLORS.MERCURY,
    borderRadius: TRACK / 2,
    height: TRACK,
    position: 'absolute',
  },
  range: { backgroundColor: COLORS.CERULEAN },
  disabled: { backgroundColor: COLORS.SILVER },
})
