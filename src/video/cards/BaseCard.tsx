/*
 * Draws the surface that a card's content sits on, combining the current theme's styles with the
 * card's own colours, size and edges. With `onPress` the card is a button that fades while
 * pressed; without it, a plain view with the same frame.
 */
import { memo, type PropsWithChildren } from 'react'
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { useCurrentTheme } from '../theme/themes'
import { CARD_WIDTHS, type CardSize } from './cardLayouts'
import { cardStyles } from './cardStyles'

export interface BaseCardProps {
  /** Opacity while pressed. */
  readonly activeOpacity?: number | undefined
  readonly backgroundColor?: string | undefined
  /**
   * Matters only together with `onPress`; it stops presses but doesn't change the card's look.
   */
  readonly disabled?: boolean | undefined
  /** Draws a line in this colour along the lower edge. */
  readonly dividerColor?: string | undefined
  /**
   * Used as `flexGrow`, so the default of 0 keeps the card from growing.
   */
  readonly flex?: number | undefined
  readonly flexDirection?: ViewStyle['flexDirection']
  readonly height?: number | undefined
  readonly inverted?: boolean | undefined
  /** Makes the card a button. */
  readonly onPress?: (() => void) | undefined
  readonly raised?: boolean | undefined
  readonly rounded?: boolean | undefined
  readonly selected?: boolean | undefined
  /**
   * Without it, a selected card keeps its theme's background, because `backgroundColor` applies
   * only while the card isn't selected.
   */
  readonly selectedBackgroundColor?: string | undefined
  readonly size?: CardSize | undefined
  readonly testID?: string | undefined
}

const PRESSED = 0.6

/** A card's background, edges and width. */
export const BaseCard = memo((props: PropsWithChildren<BaseCardProps>) => {
  const { activeOpacity = PRESSED, children, disabled, onPress, testID } = props
  const { dividerColor, raised = true, rounded = true, selected, size = 'full' } = props
  const { backgroundColor, flex = 0, flexDirection = 'column', height } = props
  const themed = cardStyles[useCurrentTheme()]
  const ground = selected ? props.selectedBackgroundColor : backgroundColor
  // Later entries win: a colour given by the caller replaces the background of the theme's styles,
  // including those for inverted and selected cards. `height` is compared with `undefined` so that
  // 0 counts too.
  const frame = [
    { flexDirection, flexGrow: flex, width: CARD_WIDTHS[size] },
    height !== undefined && { height },
    raised && [themed.container, styles.raised],
    rounded && styles.rounded,
    props.inverted && themed.inverted,
    selected && themed.selected,
    ground ? { backgroundColor: ground } : null,
    dividerColor ? [styles.divided, { borderBottomColor: dividerColor }] : null,
  ]
  // A plain view has no `aria-current`, so here the selection shows only in the styles.
  if (!onPress) {
    return (
      <View style={frame} testID={testID}>
        {children}
      </View>
    )
  }
  return (
    <Pressable
      accessibilityRole="button"
      aria-current={selected}
      disabled={disabled}
      onPress={() => onPress()}
      style={({ pressed }) => [frame, pressed && { opacity: activeOpacity }]}
      testID={testID}
    >
      {children}
    </Pressable>
  )
})

/**
 * `overflow` belongs to `raised`, so a rounded card that isn't raised doesn't clip its content at
 * the corners.
 */
const styles = StyleSheet.create({
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
  raised: { boxShadow: `1px 2px 4px ${rgba(COLORS.BLACK, 0.16)}`, overflow: 'hidden' },
  rounded: { borderRadius: 4 },
})
