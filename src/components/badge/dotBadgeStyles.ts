import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'

/** A dot that marks something new, such as unread messages. */
export const dotBadgeStyles = StyleSheet.create({
  container: {
    backgroundColor: COLORS.TRINIDAD,
    borderRadius: 12,
    height: 12,
    position: 'absolute',
    width: 12,
  },
})
