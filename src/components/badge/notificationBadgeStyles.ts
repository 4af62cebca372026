import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'

/** A badge with a number, such as how many trades are pending. */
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
    ...LETTERING.strongCaption,
    color: COLORS.MINE_SHAFT,
    letterSpacing: 0.17,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
})
