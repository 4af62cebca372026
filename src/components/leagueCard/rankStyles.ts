/*
 * Places the rank 8 to the left of its parent's edge; `champion` must follow `text` in a style
 * array to override its size, spacing and offset.
 */
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

export const rankStyles = StyleSheet.create({
  container: { height: 24, left: -8, position: 'absolute', top: 0, width: 24 },
  text: {
    color: COLORS.WHITE,
    fontFamily: FONTS.EXO2_BLACK_ITALIC,
    fontSize: 12,
    letterSpacing: 0.25,
    lineHeight: 20,
    textAlign: 'center',
    top: -1,
  },
  champion: { fontSize: 18, letterSpacing: 0, lineHeight: 24, top: -2 },
})
