/*
 * A padded, colored box for one part of a card. `getRoundedStyles` turns the flags for its
 * position into corner styles, which are applied unless `rounded` is `false`.
 */
import type { PropsWithChildren } from 'react'
import { View, type ViewStyle } from 'react-native'
import { COLORS } from '../theme/colors'
import { cardItemStyles } from './styles'

export interface CardItemProps {
  readonly header?: boolean | undefined
  readonly body?: boolean | undefined
  readonly footer?: boolean | undefined
  readonly divider?: boolean | undefined
  readonly rounded?: boolean | undefined
  readonly borderRadius?: number | undefined
  readonly flexDirection?: ViewStyle['flexDirection']
  readonly padding?: number | undefined
  readonly backgroundColor?: string | undefined
  readonly accessibilityLabel?: string | undefined
  readonly testID?: string | undefined
}

/**
 * The order of the checks matters when several flags are set: an item with both `header` and
 * `footer` gets round corners only at the bottom.
 */
export const getRoundedStyles = (
  { body, divider, footer, header }: CardItemProps,
  borderRadius: number,
): ViewStyle => {
  // These sit between other sections, so their corners stay square even with `header` or `footer`.
  if (body || divider) return {}
  if (footer) return { borderBottomLeftRadius: borderRadius, borderBottomRightRadius: borderRadius }
  if (header) return { borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius }
  // Without a position flag, the item counts as the whole card and gets four round corners.
  return { borderRadius }
}

/** A section of a card. Its corners are round where it touches the card's edge. */
export const CardItem = ({ children, ...props }: PropsWithChildren<CardItemProps>) => {
  // `props` stays whole because `getRoundedStyles` reads the position flags from it.
  const { backgroundColor = COLORS.WHITE, borderRadius = 8, padding = 8 } = props
  const { accessibilityLabel, divider, flexDirection = 'column', rounded = true, testID } = props
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      style={[
        { flexDirection, padding },
        backgroundColor ? { backgroundColor } : null,
        divider && cardItemStyles.divider,
        rounded && getRoundedStyles(props, borderRadius),
      ]}
      testID={testID}
    >
      {children}
    </View>
  )
}
