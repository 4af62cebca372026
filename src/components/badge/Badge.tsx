/*
 * Draws a short text in a rounded box whose look is put together from boolean flags. Each box flag
 * that is set lays the style entry of the same name over the base, while `bold` and `small` also
 * change the lettering.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { rgba } from '../theme/rgba'

// If several flags are set, the styles of the later ones win.
const BOX_FLAGS = [
  'alert',
  'semiblack',
  'small',
  'bottom',
  'warning',
  'success',
  'topRight',
  'error',
] as const

/**
 * `bold` is kept out of `BOX_FLAGS` because it changes only the text and has no entry in `boxes`.
 * A name added to the list becomes a prop here, and needs a box style of the same name.
 */
type Flag = (typeof BOX_FLAGS)[number] | 'bold'

type Props = { readonly [Name in Flag]?: boolean | undefined } & {
  readonly accessibilityLabel?: string | undefined
  readonly children: string
}

/** A small label such as "LIVE". */
export const Badge = memo(({ accessibilityLabel, children, ...flags }: Props) => (
  <View
    accessibilityLabel={accessibilityLabel}
    style={[boxes.base, BOX_FLAGS.map((flag) => flags[flag] && boxes[flag])]}
  >
    <Text
      accessibilityRole="text"
      detail
      style={[texts.base, flags.bold && texts.bold, flags.small && texts.small]}
    >
      {children}
    </Text>
  </View>
))

/**
 * The radius is half the height, 12 of 24 and 8 of 16, which makes the ends round. A new height
 * needs its own radius.
 */
const boxes = StyleSheet.create({
  base: {
    backgroundColor: COLORS.WILD_SAND,
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 8,
    zIndex: 1,
  },
  alert: { backgroundColor: COLORS.VERMILION },
  semiblack: { backgroundColor: rgba(COLORS.BLACK, 0.08) },
  small: { borderRadius: 8, height: 16, paddingHorizontal: 6 },
  bottom: { bottom: -4, position: 'absolute' },
  warning: { backgroundColor: COLORS.CORN },
  success: { backgroundColor: COLORS.SPRING_GREEN },
  topRight: { position: 'absolute', right: -8, top: -7 },
  error: { backgroundColor: COLORS.VERMILION },
})

/**
 * The small line height of 14 fits into the small box of 16.
 */
const texts = StyleSheet.create({
  base: {
    backgroundColor: COLORS.TRANSPARENT,
    // White would be too pale on `VERMILION`.
    color: COLORS.BLACK,
    marginVertical: -1,
    overflow: 'hidden',
    textAlign: 'center',
  },
  bold: { fontFamily: FONTS.QUENTA_BOLD },
  small: { fontSize: 10, lineHeight: 14 },
})
