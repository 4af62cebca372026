/*
 * Draws a horizontal volume slider that can be dragged or moved in steps. The parent owns the
 * volume: drags report new values through `onSetVolume`, and the thumb moves only when `value`
 * comes back changed. The measured width is the one state kept here, needed to turn places into
 * volumes and back.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { rgba } from '@/components/theme/rgba'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { dragHandleStyle } from '@/platform/views/touches'
import { CONTROLS_VOLUME_SLIDER } from '../../framework/testIds'
import { slideSteps } from '../scrubber/slideSteps'
import { useSlide } from '../scrubber/useSlide'

export const VOLUME_STEP = 0.1
/**
 * Half of it is also the side margin of the area, which leaves room for the thumb to stick out at
 * 0 and at 1.
 */
const THUMB = 16

interface Props {
  readonly onSetVolume: (volume: number) => void
  readonly onSlidingComplete: () => void
  readonly onSlidingStart: () => void
  /** One step down (-1) or up (1); while muted, from the volume before muting. */
  readonly onStep: (direction: number) => void
  /** The audible volume, from 0 to 1: 0 while muted. */
  readonly value: number
}

export const VolumeSlider = (props: Props) => {
  const { onSetVolume, onSlidingComplete, onSlidingStart, onStep, value } = props
  // Zero until the first layout, so the thumb and the filled part start at the left edge.
  const [length, setLength] = useState(0)
  // `onResponderGrant` is taken out of the handlers because it needs a wrapper below; the others
  // are spread unchanged.
  const { onResponderGrant, ...touches } = useSlide({
    length,
    max: 1,
    onSlide: onSetVolume,
    onSlideEnd: onSlidingComplete,
    step: VOLUME_STEP,
  })
  // With value 0.5 and length 64, the filled part is 32 wide and the thumb starts at 24, which
  // puts its centre at 32.
  return (
    <View
      {...slideSteps(onStep)}
      {...touches}
      accessibilityLabel="Volume Slider"
      accessible
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(value * 100)}
      onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
      onResponderGrant={(event) => {
        // Comes first, so that the parent can unmute before the slide handles the touch.
        onSlidingStart()
        return onResponderGrant?.(event)
      }}
      role="slider"
      style={[styles.area, dragHandleStyle]}
      tabIndex={0}
      testID={CONTROLS_VOLUME_SLIDER}
    >
      <View pointerEvents="none" style={styles.track}>
        <View style={[styles.filled, { width: value * length }]} />
      </View>
      <View pointerEvents="none" style={[styles.thumb, { left: value * length - THUMB / 2 }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  area: {
    height: 22,
    justifyContent: 'center',
    marginHorizontal: THUMB / 2,
    userSelect: 'none',
    width: 64,
  },
  filled: { backgroundColor: THEME_COLORS.WHITE, height: '100%' },
  thumb: {
    backgroundColor: THEME_COLORS.WHITE,
    borderRadius: THUMB / 2,
    height: THUMB,
    position: 'absolute',
    width: THUMB,
  },
  track: { backgroundColor: rgba(THEME_COLORS.WHITE, 0.5), height: 2 },
})
