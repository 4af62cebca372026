import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { dragHandleStyle } from '@/platform/views/touches'
import { CONTROLS_SCRUBBER } from '../../framework/testIds'
import { momentToFormatted } from '../info/timeToFormatted'
import { Line, type LineProps } from './Line'
import { slideSteps } from './slideSteps'
import { useSlide } from './useSlide'

/** Dragging selects times in steps of this many seconds. */
const STEP = 0.5

const SIZES = {
  compact: { rest: { thumb: 8, track: 2 }, touched: { thumb: 16, track: 7 } },
  normal: { rest: { thumb: 16, track: 2 }, touched: { thumb: 32, track: 2 } },
} as const

export interface SliderProps extends LineProps {
  readonly disabled?: boolean | undefined
  readonly isCompact: boolean | undefined
  readonly onSlide: (value: number) => void
  readonly onSlideEnd: (value: number) => void
  /** Called with -1 or 1 by a key or the screen reader. */
  readonly onStep: (direction: number) => void
}

/** The scrubber for fingers and mice. */
export const Slider = (props: SliderProps) => {
  const { disabled, isCompact, isTouched, max, onSlide, onSlideEnd, onStep, value } = props
  const [length, setLength] = useState(0)
  const touches = useSlide({ length, max, onSlide, onSlideEnd, step: STEP })
  const size = SIZES[isCompact ? 'compact' : 'normal'][isTouched ? 'touched' : 'rest']
  return (
    <View
      {...(!disabled && { ...slideSteps(onStep), ...touches })}
      accessibilityLabel="Scrubber"
      accessible
      aria-disabled={disabled}
      aria-valuemax={Math.round(max)}
      aria-valuemin={0}
      aria-valuenow={Math.round(value)}
      aria-valuetext={`${momentToFormatted(value)} of ${momentToFormatted(max)}`}
      onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
      role="slider"
      style={[styles.area, isCompact && styles.compact, dragHandleStyle]}
      tabIndex={disabled ? -1 : 0}
      testID={CONTROLS_SCRUBBER}
    >
      <Line {...props} length={length} size={size} />
    </View>
  )
}

/** The touch area above and below the compact line, in points. Buttons may cover its lower part. */
const REACH = 20

const styles = StyleSheet.create({
  // Without `userSelect`, dragging selects the text around the slider in browsers.
  area: { flex: 1, height: 50, justifyContent: 'center', userSelect: 'none' },
  compact: { height: 16 + 2 * REACH, marginVertical: -REACH },
})
