import { useEffect, useRef, useState } from 'react'
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native'
import { type Point, SeekBubble, type Size } from './SeekBubble'

/** In ms. Two taps on the same half within this time are a double tap. */
const DOUBLE_TAP_DELAY = 200
const BUBBLE = 5 * DOUBLE_TAP_DELAY

interface Props {
  /** Makes the panel one button with this label for screen readers. */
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

const HALVES = [
  { direction: -1, name: 'left' },
  { direction: 1, name: 'right' },
] as const

type Half = (typeof HALVES)[number]

/** Covers the picture and tells single taps from double taps, which seek back or ahead. */
export const TouchPanel = (props: Props) => {
  const { accessibilityLabel, enableDoubleTap, isPlain, onDoubleTap, onTap } = props
  const { seekDistance, unitSize } = props
  const [half, setHalf] = useState<Size>({ height: 0, width: 0 })
  const [leap, setLeap] = useState<Leap>()
  const [lastTaps] = useState(
    () => new Map<string, { readonly time: number; readonly wait: Timer }>(),
  )
  const finger = useRef<Point>({ x: 0, y: 0 })
  const touched = useRef<Half>(HALVES[0])
  const bubble = useRef<Timer>(undefined)

  useEffect(
    () => () => {
      clearTimeout(bubble.current)
      for (const { wait } of lastTaps.values()) clearTimeout(wait)
    },
    [lastTaps],
  )

  const addToBubble = (seconds: number) => {
    const from = finger.current
    clearTimeout(bubble.current)
    bubble.current = setTimeout(() => setLeap(undefined), BUBBLE)
    setLeap((shown) => {
      if (!shown) return { from, seconds }
      const sum = shown.seconds + seconds
      return sum ? { ...shown, seconds: sum } : undefined
    })
  }

  const tap = ({ direction, name }: Half) => {
    if (isPlain) return onTap()
    const time = performance.now()
    const last = lastTaps.get(name)
    if (enableDoubleTap && last && time - last.time < DOUBLE_TAP_DELAY) {
      clearTimeout(last.wait)
      lastTaps.set(name, { ...last, time })
      onDoubleTap(direction * seekDistance)
      addToBubble(direction * seekDistance)
    } else {
      lastTaps.set(name, { time, wait: setTimeout(onTap, DOUBLE_TAP_DELAY + 1) })
    }
  }

  const touch = ({ nativeEvent }: GestureResponderEvent) => {
    finger.current = { x: nativeEvent.locationX, y: nativeEvent.locationY }
  }

  const touchButton = ({ nativeEvent }: GestureResponderEvent) => {
    const { locationX, locationY } = nativeEvent
    const isRight = locationX >= half.width
    touched.current = HALVES[isRight ? 1 : 0]
    finger.current = { x: isRight ? locationX - half.width : locationX, y: locationY }
  }

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setHalf({ height: layout.height, width: layout.width / 2 })
      }
      style={styles.panel}
      testID="touch-panel"
    >
      {HALVES.map((side) => (
        <Pressable
          accessibilityRole="none"
          accessible={false}
          aria-hidden
          key={side.name}
          onPress={() => tap(side)}
          onPressIn={touch}
          style={styles.half}
          tabIndex={-1}
          testID={`touch-panel-${side.name}`}
        >
          {leap && Math.sign(leap.seconds) === side.direction ? (
            <SeekBubble area={half} {...leap} unitSize={unitSize} />
          ) : null}
        </Pressable>
      ))}
      {accessibilityLabel ? (
        <Pressable
          accessibilityLabel={accessibilityLabel}
          accessibilityRole="button"
          onPress={() => tap(touched.current)}
          onPressIn={touchButton}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  half: { flex: 1 },
  panel: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
})
