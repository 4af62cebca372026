import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'

export const BAR_SHADOW = 6

/** The bar of all picks and that of the teams look alike. */
export const barStyles = StyleSheet.create({
  // Its shadow lies on what comes after it.
  bar: { backgroundColor: COLORS.WHITE, zIndex: 1 },
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    minWidth: '100%',
    paddingHorizontal: 2,
  },
})
