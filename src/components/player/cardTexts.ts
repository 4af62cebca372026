import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

/** How lists and cards write of a player. */
export const cardTexts = StyleSheet.create({
  name: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 16, lineHeight: 24 },
  club: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 12,
    lineHeight: 16,
  },
  /** A projection or an average. */
  figure: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.EXO2_SEMI_BOLD_ITALIC,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'right',
  },
})
