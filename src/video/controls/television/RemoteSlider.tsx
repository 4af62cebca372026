/*
 * Turns presses of a remote control's keys into one seek. A press moves a wanted position, which
 * `onSlide` reports at once; when no further press follows within `PAUSE`, `onSlideEnd` gets the
 * final position. The wanted position and its timer live inside the effect that listens for keys,
 * so renders between presses don't reset them.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { clamp } from '@/util/values'
import { momentToFormatted } from '../info/timeToFormatted'
import { Line, type LineProps } from '../scrubber/Line'
import { FOCUS_IDS } from './neighbours'
import { perfectSize } from './perfectSize'
import { QORTouchableHighlight } from './QORTouchableHighlight'
import { useRemoteControl } from './RemoteControl'

/** In ms. After the last press, the video waits this long before it seeks. */
const PAUSE = 1000

const SIZES = {
  focused: { thumb: perfectSize(25), track: perfectSize(15) },
  rest: { thumb: perfectSize(16), track: perfectSize(10) },
}

/**
 * The sign of the step for each key. A key that isn't listed, such as `playPause`, gives
 * undefined, and the listener ignores it.
 */
const STEPS = new Map([
  ['fastForward', 1],
  ['left', -1],
  ['rewind', -1],
  ['right', 1],
])

interface Props extends LineProps {
  readonly disabled?: boolean | undefined
  readonly onSlide: (value: number) => void
  readonly onSlideEnd: (value: number) => void
  /** Seconds per press. */
  readonly step: number
}

/** The scrubber for remote controls: presses in a row add up. */
export const RemoteSlider = (props: Props) => {
  const { disabled, max, value } = props
  const remote = useRemoteControl()
  const [length, setLength] = useState(0)
  const hasFocus = useRef(false)
  // The key listener stays registered across renders, so it reads the props from here. Props
  // captured by the effect would be out of date after the next render.
  const latest = useRef(props)
  useLayoutEffect(() => {
    latest.current = props
  })

  useEffect(() => {
    if (disabled) return
    let wait: ReturnType<typeof setTimeout> | undefined
    // Undefined while no seek is pending; the next press then counts from the current `value`.
    let wanted: number | undefined
    const go = () => {
      if (wanted !== undefined) latest.current.onSlideEnd(wanted)
      wanted = undefined
    }
    const end = remote.onKey((key) => {
      const direction = STEPS.get(key)
      const isArrow = key === 'left' || key === 'right'
      // Arrow keys also move the focus between buttons, so they slide only while the scrubber has
      // it. `rewind` and `fastForward` work without it.
      if (!direction || (isArrow && !hasFocus.current)) return
      const { max, onSlide, step, value } = latest.current
      // Counts on from the pending position, as the video hasn't moved yet. From 50 with a step of
      // 10, three quick presses to the right give 60, 70 and 80, and then a single
      // `onSlideEnd(80)`. With a `max` of 75 the last two would both give 75.
      wanted = clamp((wanted ?? value) + direction * step, { max, min: 0 })
      onSlide(wanted)
      clearTimeout(wait)
      wait = setTimeout(go, PAUSE)
    })
    return () => {
      // A pending seek is dropped when the slider is disabled or removed: `onSlideEnd` isn't
      // called for it.
      clearTimeout(wait)
      end()
    }
  }, [disabled, remote])

  return (
    <QORTouchableHighlight
      accessibilityLabel="Scrubber"
      aria-valuemax={Math.round(max)}
      aria-valuemin={0}
      aria-valuenow={Math.round(value)}
      aria-valuetext={`${momentToFormatted(value)} of ${momentToFormatted(max)}`}
      disabled={disabled}
      nativeID={FOCUS_IDS.SCRUBBER}
      onBlur={() => {
        hasFocus.current = false
      }}
      onFocus={() => {
        hasFocus.current = true
      }}
      role="slider"
      style={styles.area}
      testID={FOCUS_IDS.SCRUBBER}
    >
      {({ isFocused }) => (
        <View
          onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
          style={styles.line}
        >
          <Line {...props} length={length} size={SIZES[isFocused ? 'focused' : 'rest']} />
        </View>
      )}
    </QORTouchableHighlight>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  line: { height: perfectSize(54), justifyContent: 'center' },
})
