/*
 * Shows the position in a video and lets the user pick another, converting between two scales:
 * stream times include the ads, display times don't. The player's time is converted on the way in,
 * and a chosen time is converted back just before `onScrubbingComplete`. During a drag
 * `scrubbingValue` replaces the player's time in all that is drawn, and `dispatch` passes it on.
 * `RemoteSlider` or `Slider` draws the line and reports through `slide` and then `endSlide`.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import {
  displayTimeToCurrentTime,
  type MidrollSlot,
  toDisplayCurrentTime,
} from '../../framework/displayTime'
import type { PreviewMatrices } from '../../framework/previewThumbnails'
import { CONTROLS_CURRENT_TIME, CONTROLS_DURATION } from '../../framework/testIds'
import type { PreviewReader } from '../controlsProps'
import { momentToFormatted } from '../info/timeToFormatted'
import type { ScrubbingAction } from '../styles/scrubTime'
import { perfectSize } from '../television/perfectSize'
import { RemoteSlider } from '../television/RemoteSlider'
import { AdMarks } from './AdMarks'
import { getDisplayDuration } from './displayBar'
import { Preview } from './Preview'
import { Slider } from './Slider'

interface Props {
  readonly bifParser?: PreviewReader | undefined
  /** In seconds of the stream including ads, like `duration`. */
  readonly currentTime?: number | undefined
  /**
   * Removes only the ad marks; the times still leave out the ads.
   */
  readonly disableAds?: boolean | undefined
  /** The scrubber only shows the time. */
  readonly disabled?: boolean | undefined
  /** Receives the time under the thumb, and null when the drag ends. */
  readonly dispatch?: ((action: ScrubbingAction) => void) | undefined
  readonly duration?: number | undefined
  readonly hideTime?: boolean | undefined
  /** The scrubber is used by remote control. */
  readonly isForTelevision?: boolean | undefined
  readonly isSmallContainer?: boolean | undefined
  readonly midrollSlots?: readonly MidrollSlot[] | undefined
  /** Receives the chosen time in the stream, including ads. */
  readonly onScrubbingComplete?: ((seconds: number) => void) | undefined
  /**
   * Called once per drag, before the first `dispatch`. Steps by key in `Slider` don't call it.
   */
  readonly onScrubbingStart?: (() => void) | undefined
  readonly previewMatrices?: PreviewMatrices | undefined
  /** Seconds per press of a key. */
  readonly seekDistance?: number | undefined
  /** The compact look, for the bar at the lower edge. */
  readonly useNewStyles?: boolean | undefined
}

/** Seeks in a video, with a preview while dragging. The times that it shows leave out the ads. */
export const Scrubber = (props: Props) => {
  const { currentTime = 0, dispatch, duration = 0, midrollSlots, useNewStyles } = props
  const { isForTelevision, onScrubbingComplete, seekDistance = 10 } = props
  // A display time, set only during a drag. Since 0 is a valid choice, compare it with undefined
  // and don't test whether it is truthy.
  const [scrubbingValue, setScrubbingValue] = useState<number>()
  const displayDuration = getDisplayDuration(duration, midrollSlots)
  // Never below 0. With ads of 30 seconds at 0 and 300, a `currentTime` of 400 gives 340.
  const displayTime = Math.max(0, toDisplayCurrentTime({ currentTime, midrollSlots }))
  const time = scrubbingValue ?? displayTime

  // The scrubber can disappear during a drag.
  useEffect(() => () => dispatch?.({ payload: null, type: 'scrubbing' }), [dispatch])

  // Takes a display time. With the same two ads, 300 becomes 360 in the stream.
  const seek = (wanted: number) =>
    onScrubbingComplete?.(displayTimeToCurrentTime({ displayTime: wanted, midrollSlots }))

  const slide = (value: number) => {
    // Still undefined at the first value of a drag, so the start is announced once and not at each
    // move.
    if (scrubbingValue === undefined) props.onScrubbingStart?.()
    setScrubbingValue(value)
    dispatch?.({ payload: value, type: 'scrubbing' })
  }
  // Once the value is cleared, `time` follows the player again, and the null tells the receiver of
  // `dispatch` that the drag is over.
  const endSlide = (value: number) => {
    seek(value)
    setScrubbingValue(undefined)
    dispatch?.({ payload: null, type: 'scrubbing' })
  }

  // Shared by both sliders. The preview, the marks and the thumb all use `time`, so they move
  // together during a drag.
  const line = {
    aboveThumb: (
      <Preview
        bifParser={props.bifParser}
        duration={displayDuration}
        isForTelevision={isForTelevision}
        previewMatrices={props.previewMatrices}
        previewTime={time}
      />
    ),
    children: props.disableAds ? null : (
      <AdMarks displayDuration={displayDuration} displayTime={time} midrollSlots={midrollSlots} />
    ),
    disabled: props.disabled,
    isTouched: scrubbingValue !== undefined,
    max: displayDuration,
    onSlide: slide,
    onSlideEnd: endSlide,
    value: time,
  }
  const timeStyle = isForTelevision ? styles.televisionTime : styles.time

  // A step in `Slider` seeks at once from `displayTime`, without a drag: at 340 with a distance of
  // 10, direction 1 asks for 350. `RemoteSlider` gets the distance itself as `step`.
  return (
    <View
      style={[
        styles.row,
        useNewStyles ? styles.compact : styles.normal,
        props.isSmallContainer && styles.small,
        isForTelevision && styles.television,
      ]}
    >
      {props.hideTime ? null : (
        <Text style={timeStyle} testID={CONTROLS_CURRENT_TIME}>
          {momentToFormatted(time)}
        </Text>
      )}
      {isForTelevision ? (
        <RemoteSlider {...line} step={seekDistance} />
      ) : (
        <Slider
          {...line}
          isCompact={useNewStyles}
          onStep={(direction) => seek(displayTime + direction * seekDistance)}
        />
      )}
      {props.hideTime ? null : (
        <Text style={timeStyle} testID={CONTROLS_DURATION}>
          {momentToFormatted(displayDuration)}
        </Text>
      )}
    </View>
  )
}

/**
 * Kept outside `StyleSheet.create` so that `televisionTime` can spread it and replace only the
 * font and sizes.
 */
const time = {
  color: THEME_COLORS.WHITE,
  fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
  fontSize: 14,
  fontVariant: ['tabular-nums' as const],
}

/**
 * The row combines several of these and later ones win: `small` narrows the gap of `row`, and
 * `television` replaces the height of `normal` or `compact`.
 */
const styles = StyleSheet.create({
  compact: { height: 16 },
  normal: { flex: 1, height: 50 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  small: { gap: 8 },
  television: { height: perfectSize(54), marginBottom: perfectSize(30) },
  televisionTime: {
    ...time,
    fontFamily: THEME_FONTS.QUENTASANS_BOLD,
    fontSize: perfectSize(24),
    lineHeight: perfectSize(32),
  },
  time,
})
