import { useEffect, useRef, useState } from 'react'
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native'
import { type Point, SeekBubble, type Size } from './SeekBubble'

/** In ms. Two taps on the same half within this time are a double tap. */
const DOUBLE_TAP_DELAY = 200
const BUBBLE = 5 * DOUBLE_TAP_DELAY

interface Props {
  /** The panel's name for screen readers. Without it, they skip the panel. */
  readonly accessibilityLabel?: string | undefined
  readonly enableDoubleTap: boolean
  /** Every tap counts at once: there are no double taps. */
  readonly isPlain: boolean
  readonly onDoubleTap: (distance: number) => void
  readonly onTap: () => void
  /** In seconds. */
  readonly seekDistance: number
  readonly unitSize: number
}

type Timer = ReturnType<typeof setTimeout>

interface Leap {
  readonly from: Point
  readonly seconds: number
}

/** Covers the picture and tells single taps from double taps, which seek back or ahead. */
export const TouchPanel = (props: Props) => {
  const { accessibilityLabel, enableDoubleTap, isPlain, onDoubleTap, onTap } = props
  const { seekDistance, unitSize } = props
  const [half, setHalf] = useState<Size>({ height: 0, width: 0 })
  const [leap, setLeap] = useState<Leap>()
  /** The last tap on each half, by `direction`. */
  const [lastTaps] = useState(
    () => new Map<number, { readonly time: number; readonly wait: Timer }>(),
  )
  /** `direction` is -1 on the left half and 1 on the right half; `from` is a point on that half. */
  const finger = useRef({ direction: -1, from: { x: 0, y: 0 } })
  const bubble = useRef<Timer>(undefined)

  useEffect(
    () => () => {
      clearTimeout(bubble.current)
      for (const { wait } of lastTaps.values()) clearTimeout(wait)
    },
    [lastTaps],
  )

  const addToBubble = (seconds: number) => {
    const { from } = finger.current
    clearTimeout(bubble.current)
    bubble.current = setTimeout(() => setLeap(undefined), BUBBLE)
    setLeap((shown) => {
      if (!shown) return { from, seconds }
      const sum = shown.seconds + seconds
      return sum ? { ...shown, seconds: sum } : undefined
    })
  }

  const tap = () => {
    if (isPlain) return onTap()
    const { direction } = finger.current
    const time = performance.now()
    const last = lastTaps.get(direction)
    if (enableDoubleTap && last && time - last.time < DOUBLE_TAP_DELAY) {
      clearTimeout(last.wait)
      lastTaps.set(direction, { ...last, time })
      onDoubleTap(direction * seekDistance)
      addToBubble(direction * seekDistance)
    } else {
      lastTaps.set(direction, { time, wait: setTimeout(onTap, DOUBLE_TAP_DELAY + 1) })
    }
  }

  const touch = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) => {
    const isRight = locationX >= half.width
    const from = { x: isRight ? locationX - half.width : locationX, y: locationY }
    finger.current = { direction: isRight ? 1 : -1, from }
  }

  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      // Browsers would replace the panel if its role changed between two taps.
      accessibilityRole="button"
      accessible={Boolean(accessibilityLabel)}
      aria-hidden={!accessibilityLabel}
      onLayout={({ nativeEvent: { layout } }) =>
        setHalf({ height: layout.height, width: layout.width / 2 })
      }
      onPress={tap}
      onPressIn={touch}
      style={StyleSheet.absoluteFill}
      tabIndex={-1}
      testID="touch-panel"
    >
      {leap ? (
        <View
          pointerEvents="none"
          style={[styles.half, half, leap.seconds > 0 && { left: half.width }]}
        >
          <SeekBubble area={half} {...leap} unitSize={unitSize} />
        </View>
      ) : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({ half: { position: 'absolute' } })
