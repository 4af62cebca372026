import { type ReactNode, useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { rgba } from '@/components/theme/rgba'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { dragHandleStyle } from '@/platform/views/touches'
import { clamp } from '@/util/values'
import { CONTROLS_SCRUBBER } from '../../framework/testIds'
import { timeToFormatted } from '../info/timeToFormatted'
import { AboveThumb } from './AboveThumb'

/** Seconds between two places that a finger finds. */
const STEP = 0.5

/** Diameter and thickness, at rest and under a finger. */
const SIZES = {
  compact: { rest: { thumb: 8, track: 2 }, touched: { thumb: 16, track: 7 } },
  normal: { rest: { thumb: 16, track: 2 }, touched: { thumb: 32, track: 2 } },
} as const

interface KeyEvent {
  readonly nativeEvent: {
    readonly altKey: boolean
    readonly code: string
    readonly ctrlKey: boolean
    readonly metaKey: boolean
  }
  readonly preventDefault: () => void
}

/** The other keys are the player's. */
const KEYS = new Map([
  ['ArrowLeft', -1],
  ['ArrowRight', 1],
])
const ACTIONS = [{ name: 'decrement' }, { name: 'increment' }] as const

interface Props {
  readonly aboveThumb: ReactNode
  /** What lies on the track: it fills it. */
  readonly children: ReactNode
  readonly isCompact: boolean | undefined
  readonly isTouched: boolean
  /** In seconds, as every value. */
  readonly max: number
  readonly value: number
  readonly onSlide: (value: number) => void
  readonly onSlideEnd: (value: number) => void
  /** A key or the screen reader leads back, or ahead. */
  readonly onStep: (direction: number) => void
}

/** The way through a video; a finger finds any place on it. */
export const Slider = (props: Props) => {
  const { isCompact, isTouched, max, onSlide, onSlideEnd, onStep, value } = props
  const [length, setLength] = useState(0)
  // A quick finger is gone before its last move is drawn.
  const slide = useRef({ origin: 0, value: 0 })
  const { thumb, track } = SIZES[isCompact ? 'compact' : 'normal'][isTouched ? 'touched' : 'rest']
  const at = max ? clamp(value / max, { max: 1, min: 0 }) * length : 0

  const slideTo = (place: number) => {
    const seconds = Math.round(((place / length) * max) / STEP) * STEP
    slide.current.value = clamp(seconds, { max, min: 0 })
    onSlide(slide.current.value)
  }
  const grasp = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    slide.current.origin = pageX - locationX
    slideTo(locationX)
    // Keeps Android from scrolling the page instead.
    return true
  }
  const release = () => onSlideEnd(slide.current.value)
  const keys: object = {
    onKeyDown: (event: KeyEvent) => {
      const { altKey, code, ctrlKey, metaKey } = event.nativeEvent
      const direction = KEYS.get(code)
      if (!direction || altKey || ctrlKey || metaKey) return
      event.preventDefault()
      onStep(direction)
    },
  }

  return (
    <View
      {...keys}
      accessibilityActions={ACTIONS}
      accessibilityLabel="Scrubber"
      accessible
      aria-valuemax={Math.round(max)}
      aria-valuemin={0}
      aria-valuenow={Math.round(value)}
      aria-valuetext={`${timeToFormatted(value)} of ${timeToFormatted(max)}`}
      onAccessibilityAction={({ nativeEvent }) =>
        onStep(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
      onResponderGrant={grasp}
      onResponderMove={({ nativeEvent }) => slideTo(nativeEvent.pageX - slide.current.origin)}
      onResponderRelease={release}
      onResponderTerminate={release}
      onResponderTerminationRequest={() => false}
      onStartShouldSetResponder={() => max > 0}
      role="slider"
      style={[styles.area, isCompact && styles.compact, dragHandleStyle]}
      tabIndex={0}
      testID={CONTROLS_SCRUBBER}
    >
      <View pointerEvents="none" style={[styles.track, { height: track }]}>
        <View style={[styles.played, { width: at }]} />
        {props.children}
      </View>
      <View
        pointerEvents="none"
        style={[
          styles.thumb,
          { borderRadius: thumb / 2, height: thumb, left: at - thumb / 2, width: thumb },
        ]}
      />
      {isTouched ? (
        <AboveThumb at={at} length={length}>
          {props.aboveThumb}
        </AboveThumb>
      ) : null}
    </View>
  )
}

/** How far above the line a finger still finds it; below it there may be buttons. */
const REACH = 20

const styles = StyleSheet.create({
  // A browser would mark the texts around it while it is dragged.
  area: { flex: 1, height: 50, justifyContent: 'center', userSelect: 'none' },
  compact: { height: 16 + 2 * REACH, marginVertical: -REACH },
  played: { backgroundColor: THEME_COLORS.BLUE_QOR_DIGITAL, height: '100%' },
  thumb: {
    backgroundColor: THEME_COLORS.WHITE,
    boxShadow: `0 0 2px ${rgba(THEME_COLORS.BLACK, 0.5)}`,
    position: 'absolute',
  },
  track: { backgroundColor: THEME_COLORS.GREY_BACKGROUND },
})
