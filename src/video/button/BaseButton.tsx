/*
 * Draws the frame of a button from the look that `getFrame` computes. A disabled button is a plain
 * view that takes no presses. An enabled one is a `Pressable`, which shows a press by a ripple
 * where the device has one, and otherwise by colour and opacity.
 */
import type { PropsWithChildren } from 'react'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { hasRipple } from '@/platform/views/ripple'
import { type FrameLook, getFrame } from './buttonLook'

export interface FrameProps extends FrameLook {
  readonly accessibilityLabel?: string | undefined
  /** Opacity while pressed, on devices without a ripple. */
  readonly activeOpacity?: number | undefined
  readonly onPress?: (() => void) | undefined
  readonly rippleColor?: string | undefined
  /** Override the button's own styles. */
  readonly styles?: StyleProp<ViewStyle>
  readonly testID?: string | undefined
  /** Background of a raised button while pressed, on devices without a ripple. */
  readonly underlayColor?: string | undefined
}

/** A button's frame, which changes while it is pressed. */
export const BaseButton = ({ children, ...props }: PropsWithChildren<FrameProps>) => {
  const { activeOpacity = 0.6, raised = true, selected, testID } = props
  // `underlayColor` falls back to `rippleColor`, which must therefore come first in the pattern.
  const { rippleColor = THEME_COLORS.GREY_DIVIDER, underlayColor = rippleColor } = props
  // The caller's styles come last, so they win over the computed look.
  const frame = [getFrame(props), props.styles]
  if (props.disabled) {
    return (
      <View aria-disabled role="group" style={frame} testID={testID}>
        {children}
      </View>
    )
  }
  // Without a ripple, a raised button changes its background here while its content fades in the
  // inner view; a flat one fades as a whole.
  const lookOf = ({ pressed }: { readonly pressed: boolean }): StyleProp<ViewStyle> => [
    frame,
    pressed &&
      !hasRipple &&
      (raised ? { backgroundColor: underlayColor } : { opacity: activeOpacity }),
  ]
  return (
    <Pressable
      accessibilityLabel={props.accessibilityLabel}
      accessibilityRole="button"
      android_ripple={{ color: rippleColor }}
      aria-pressed={selected}
      onPress={() => props.onPress?.()}
      style={lookOf}
      testID={testID}
    >
      {({ pressed }) => (
        <View style={pressed && !hasRipple && raised && { opacity: activeOpacity }}>
          {children}
        </View>
      )}
    </Pressable>
  )
}
