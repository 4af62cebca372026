/*
 * Draws a short text in a rounded box whose colours and measurements follow from flags. Box and
 * text each start from a base style, and each flag that is set lays its own styles over both.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { READABLE } from '../theme/readable'
import { rgba } from '../theme/rgba'

interface Props {
  readonly children: string
  readonly danger?: boolean | undefined
  /**
   * Wins over `danger` but loses to `success`, because later styles in the list replace earlier
   * ones. `danger` with `dark` gives a `DUNE` box with `SILVER` text.
   */
  readonly dark?: boolean | undefined
  /**
   * Changes measurements but no colours, so it combines with the other flags.
   */
  readonly small?: boolean | undefined
  readonly success?: boolean | undefined
}

/** A small badge with text. */
export const Label = ({ children, danger, dark, small, success }: Props) => (
  <View
    style={[
      styles.box,
      danger && styles.dangerBox,
      dark && styles.darkBox,
      small && styles.smallBox,
      success && styles.successBox,
    ]}
  >
    <Text
      style={[
        styles.text,
        danger && styles.textOnBright,
        dark && styles.darkText,
        small && styles.smallText,
        success && styles.textOnBright,
      ]}
    >
      {children}
    </Text>
  </View>
)

/**
 * The base height of 16 leaves room for a line of 15. `smallBox` lifts the fixed height, so that
 * the line of 13 decides it.
 */
const styles = StyleSheet.create({
  box: {
    backgroundColor: rgba(COLORS.BLACK, 0.03),
    borderRadius: 8,
    height: 16,
    minWidth: 52,
    overflow: 'hidden',
    paddingHorizontal: 8,
  },
  dangerBox: { backgroundColor: COLORS.TRINIDAD },
  darkBox: { backgroundColor: COLORS.DUNE },
  smallBox: { borderRadius: 2, height: 'auto', minWidth: 0, paddingHorizontal: 2 },
  successBox: { backgroundColor: COLORS.JADE },
  text: {
    color: COLORS.TUNDORA,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 11,
    letterSpacing: 0.3,
    lineHeight: 15,
    textAlign: 'center',
  },
  darkText: { color: COLORS.SILVER },
  smallText: { lineHeight: 13 },
  textOnBright: { color: READABLE.ON_BRIGHT },
})
