/*
 * Draws a video's progress and turns touches, drags and accessibility actions into seeks. While a
 * finger is down, its place is kept here and shown in place of the player's time; the parent hears
 * of it once, on release. If the gesture is taken away, the place is dropped without a seek.
 */
import { useState } from 'react'
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  StyleSheet,
  View,
} from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { clockTime } from '@/util/clockTime'
import { clamp } from '@/util/values'

interface Props {
  readonly currentTime: number
  readonly duration: number
  readonly onSeek: (seconds: number) => void
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }] as const

/** Seconds that an arrow key or a screen reader's gesture skips. */
export const LEAP = 5

/** The line along which a video plays; a finger finds any place on it. */
export const SeekBar = ({ currentTime, duration, onSeek }: Props) => {
  const [width, setWidth] = useState(0)
  const [draggedTo, setDraggedTo] = useState<number | null>(null)
  const shown = draggedTo ?? currentTime
  // A duration of 0 would make the share NaN or infinite, and a time past the end would draw
  // beyond the track.
  const share = duration ? Math.min(shown / duration, 1) : 0

  const timeAt = ({ nativeEvent }: GestureResponderEvent) =>
    width ? clamp(nativeEvent.locationX / width, { min: 0, max: 1 }) * duration : 0
  const drag = (event: GestureResponderEvent) => setDraggedTo(timeAt(event))
  // The sum isn't limited here: a decrement at 3 seconds passes -2 to `onSeek`.
  const leap = ({ nativeEvent }: AccessibilityActionEvent) =>
    onSeek(currentTime + (nativeEvent.actionName === 'increment' ? LEAP : -LEAP))

  return (
    <View
      accessibilityActions={ACTIONS}
      accessibilityLabel="Seek"
      accessible
      aria-valuemax={Math.round(duration)}
      aria-valuemin={0}
      aria-valuenow={Math.round(shown)}
      aria-valuetext={`${clockTime(shown)} of ${clockTime(duration)}`}
      onAccessibilityAction={leap}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onResponderGrant={drag}
      onResponderMove={drag}
      onResponderRelease={(event) => {
        // Lets the knob follow `currentTime` again; otherwise it would stay where the finger left
        // it.
        setDraggedTo(null)
        onSeek(timeAt(event))
      }}
      onResponderTerminate={() => setDraggedTo(null)}
      onStartShouldSetResponder={() => duration > 0}
      role="slider"
      style={styles.area}
      tabIndex={0}
      testID="seekBar"
    >
      <View pointerEvents="none" style={styles.track}>
        <View style={[styles.played, { width: `${share * 100}%` }]} />
      </View>
      <View pointerEvents="none" style={[styles.knob, { left: share * (width - KNOB) }]} />
    </View>
  )
}

const KNOB = 16
const TRACK = 4

const styles = StyleSheet.create({
  area: { height: 40, justifyContent: 'center' },
  track: {
    backgroundColor: rgba(COLORS.WHITE, 0.32),
    borderRadius: TRACK / 2,
    height: TRACK,
    overflow: 'hidden',
  },
  played: { backgroundColor: COLORS.CERULEAN, height: TRACK },
  knob: {
    backgroundColor: COLORS.WHITE,
    borderRadius: KNOB / 2,
    height: KNOB,
    position: 'absolute',
    width: KNOB,
  },
})
