/*
 * Draws the red-rimmed LIVE badge, a dot and a word in one row. The component holds no state and
 * doesn't check whether the video is live: whoever renders it decides that. Its props only choose
 * the place and the size.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { perfectSize } from '../television/perfectSize'

interface Props {
  readonly isForTelevision?: boolean | undefined
  /** Puts the badge into a row of controls instead of the corner of the picture. */
  readonly useNewStyles?: boolean | undefined
}

/**
 * The corner position is used only when both flags are off. On a television the badge stays in the
 * layout's flow, even without `useNewStyles`.
 */
export const Live = ({ isForTelevision, useNewStyles }: Props) => (
  <View style={!useNewStyles && !isForTelevision && styles.corner}>
    <View style={[styles.badge, isForTelevision && television.badge]}>
      <View style={[styles.dot, isForTelevision && television.dot]} />
      <Text style={[styles.text, isForTelevision && television.text]}>LIVE</Text>
    </View>
  </View>
)

/**
 * Width, height and twice the corner radius, which makes the dot a circle.
 */
const DOT = 6

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: THEME_COLORS.BLACK_BACKGROUND,
    borderColor: THEME_COLORS.RED_QOR_COMMON,
    borderRadius: 14,
    borderWidth: 1,
    flexDirection: 'row',
    height: 20,
    paddingRight: 8,
  },
  corner: { bottom: 16, left: 16, position: 'absolute' },
  dot: {
    backgroundColor: THEME_COLORS.RED_QOR_COMMON,
    borderRadius: DOT / 2,
    height: DOT,
    marginLeft: 6,
    width: DOT,
  },
  text: {
    color: THEME_COLORS.WHITE,
    fontFamily: THEME_FONTS.QUENTASANS_BOLD,
    fontSize: 10,
    letterSpacing: 0.3,
    paddingLeft: 4,
  },
})

/**
 * Laid over the base styles, so what isn't named here, such as the row direction, stays. The zero
 * margin cancels the 6 at the left of the base dot.
 */
const television = StyleSheet.create({
  badge: {
    backgroundColor: THEME_COLORS.WOODSMOKE,
    borderRadius: perfectSize(20),
    borderWidth: perfectSize(2),
    height: perfectSize(36),
    marginBottom: perfectSize(39),
    paddingHorizontal: perfectSize(12),
  },
  dot: {
    borderRadius: perfectSize(4),
    height: perfectSize(8),
    marginLeft: 0,
    width: perfectSize(8),
  },
  text: {
    fontSize: perfectSize(20),
    lineHeight: perfectSize(28),
    paddingLeft: perfectSize(4),
  },
})
