import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'

/** How lists and cards write of a player. */
export const cardTexts = StyleSheet.create({
  name: LETTERING.strongLead,
  club: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
  /** How his game stands. */
  game: { fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 10, lineHeight: 14 },
  /** A projection or an average. */
  figure: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.EXO2_SEMI_BOLD_ITALIC,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'right',
  },
})
