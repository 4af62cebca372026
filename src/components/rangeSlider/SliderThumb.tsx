/*
 * Draws one draggable thumb and turns keys and screen reader actions into steps. Drags go to the
 * parent's `touches` handlers, while keys and actions end in `move`, which passes the clamped
 * value to `onMove`. The thumb holds no state, so it moves on screen only when the parent passes a
 * new `left` and `value`.
 */
import {
  type AccessibilityActionEvent,
  type GestureResponderHandlers,
  StyleSheet,
  View,
} from 'react-native'
import { announce } from '@/platform/system/screenReader'
import { sliderKeys } from '@/platform/system/sliderKeys'
import { dragHandleStyle } from '@/platform/views/touches'
import { clamp } from '@/util/values'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

/** Width of the touch area. */
export const THUMB = 40
/**
 * Diameter of the visible circle. Centred in the touch area, it leaves (40 - 24) / 2 = 8 on each
 * side.
 */
const KNOB = 24

interface Props {
  readonly disabled: boolean
  readonly label: string
  readonly left: number
  /**
   * For the lower thumb this is the upper thumb's value, so steps can't carry one thumb past the
   * other, unlike a drag.
   */
  readonly max: number
  readonly min: number
  readonly step: number
  readonly touches: GestureResponderHandlers
  readonly value: number
  /** Called when a key or a screen reader moves the thumb. */
  readonly onMove: (value: number) => void
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }] as const

export const SliderThumb = (props: Props) => {
  const { disabled, label, left, max, min, onMove, step, touches, value } = props
  // Returns the new value so that `moveAloud` can announce it without waiting for the next `value`
  // prop. With a value of 10, a `step` of 2 and a `max` of 12, a step up gives 12, and so does
  // another. When disabled, it returns the old value and reports nothing.
  const move = (steps: number) => {
    if (disabled) return value
    const moved = clamp(value + steps * step, { max, min })
    onMove(moved)
    return moved
  }
  // Android's screen reader doesn't say the new value by itself.
  const moveAloud = ({ nativeEvent }: AccessibilityActionEvent) =>
    announce(String(move(nativeEvent.actionName === 'increment' ? 1 : -1)))
  return (
    <View
      {...touches}
      {...sliderKeys(move)}
      accessibilityActions={ACTIONS}
      accessibilityLabel={label}
      accessible
      aria-disabled={disabled}
      aria-valuemax={max}
      aria-valuemin={min}
      aria-valuenow={value}
      onAccessibilityAction={moveAloud}
      role="slider"
      style={[styles.thumb, { left }, !disabled && dragHandleStyle]}
      tabIndex={disabled ? -1 : 0}
    >
      <View style={[styles.knob, disabled && styles.disabled]} />
    </View>
  )
}

const styles = StyleSheet.create({
  thumb: {
    alignItems: 'center',
    borderRadius: THUMB / 2,
    height: THUMB,
    justifyContent: 'center',
    position: 'absolute',
    // Browsers would select text during a slide, and then drag the text instead of the thumb.
    userSelect: 'none',
    width: THUMB,
  },
  knob: {
    backgroundColor: COLORS.WHITE,
    borderColor: COLORS.CERULEAN,
    borderRadius: KNOB / 2,
    borderWidth: 2,
    boxShadow: `0 1px 4px ${rgba(COLORS.BLACK, 0.24)}`,
    height: KNOB,
    width: KNOB,
  },
  disabled: { borderColor: COLORS.SILVER, boxShadow: 'none' },
})
