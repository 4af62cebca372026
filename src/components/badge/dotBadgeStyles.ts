import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'

/** A dot for something unread; whoever draws it says where. */
export const dotBadgeStyles = StyleSheet.create({
  container: {
    backgroundColor: COLORS.TRINIDAD,
    borderRadius: 12,
    height: 12,
    position: 'absolute',
    width: 12,
  },
})
