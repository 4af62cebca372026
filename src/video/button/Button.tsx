/*
 * Lays out an optional icon beside an optional label inside `BaseButton`, which draws the frame
 * and handles presses. The same props go to the frame and, through `getLabel`, to the label, so
 * both follow one state. Children come before the icon and the label.
 */
import type { PropsWithChildren } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { BaseButton, type FrameProps } from './BaseButton'
import { getLabel, type LabelLook } from './buttonLook'

interface Props extends FrameProps, LabelLook {
  readonly capitalize?: boolean | undefined
  readonly disabledIconColor?: string | undefined
  /** Shown only if `iconSize` is also set. */
  readonly icon?: string | undefined
  readonly iconColor?: string | undefined
  readonly iconPosition?: 'left' | 'right' | undefined
  readonly iconSize?: number | undefined
  readonly iconWidth?: number | undefined
  /**
   * Shows a spinner beside the label, so a button without text shows none. It doesn't block
   * presses; `disabled` does.
   */
  readonly isLoading?: boolean | undefined
  readonly text?: string | undefined
}

/** A button of the video player, with text, an icon or both. */
export const Button = ({ children, ...props }: PropsWithChildren<Props>) => {
  // `iconWidth` is the width of the box around the icon and defaults to `iconSize`, which must be
  // read before it.
  const { capitalize, icon, iconSize, iconWidth = iconSize, isLoading, text = '' } = props
  const { disabledIconColor = THEME_COLORS.GREY_DIVIDER, iconColor = THEME_COLORS.WHITE } = props
  // The label is also the accessible name, in capitals if `capitalize` is set; an empty one gives
  // way to `accessibilityLabel`.
  const label = capitalize ? text.toUpperCase() : text
  // The icon comes first in the tree in either position. For "right" the row is reversed, and the
  // gap of 5 moves to the icon's other side.
  const isAfter = props.iconPosition === 'right'
  return (
    <BaseButton {...props} accessibilityLabel={label || props.accessibilityLabel}>
      {children}
      <View style={[styles.content, isAfter && styles.reversed]}>
        {icon && iconSize ? (
          <View style={[isAfter ? styles.after : styles.before, { width: iconWidth }]}>
            <Icon
              color={props.disabled ? disabledIconColor : iconColor}
              name={icon}
              size={iconSize}
            />
          </View>
        ) : null}
        {label ? (
          <View style={isLoading && styles.loading}>
            <Text style={[styles.label, getLabel(props)]}>{label}</Text>
            {isLoading ? (
              <ActivityIndicator
                aria-hidden
                {...(props.textColor && { color: props.textColor })}
                size="small"
                style={styles.spinner}
              />
            ) : null}
          </View>
        ) : null}
      </View>
    </BaseButton>
  )
}

/**
 * The spinner is placed absolutely and takes up no room, so `loading` reserves 25 for it. Padding
 * both sides equally keeps the label centred.
 */
const styles = StyleSheet.create({
  after: { marginLeft: 5 },
  before: { marginRight: 5 },
  content: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  label: { fontFamily: THEME_FONTS.QUENTASANS_MEDIUM, textAlign: 'center' },
  loading: { justifyContent: 'center', paddingHorizontal: 25 },
  reversed: { flexDirection: 'row-reverse' },
  spinner: { position: 'absolute', right: 0 },
})
