import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

/** A pill that counts what is new. */
export const notificationBadgeStyles = StyleSheet.create({
  container: {
    alignItems: 'center',
    backgroundColor: COLORS.CORN,
    borderRadius: 10,
    height: 20,
    justifyContent: 'center',
    minWidth: 20,
    paddingHorizontal: 6,
  },
  text: {
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 12,
    letterSpacing: 0.17,
    lineHeight: 16,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
})
