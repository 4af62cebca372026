import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'

/** Text styles for players in lists and on cards. */
export const cardTexts = StyleSheet.create({
  name: LETTERING.strongLead,
  club: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
  /** The score or time of the player's game. */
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
