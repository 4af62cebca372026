import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'

export const BAR_SHADOW = 6

/** Styles of `PickBar` and `TeamBar`. */
export const barStyles = StyleSheet.create({
  // `zIndex` draws the bar's shadow over the content below.
  bar: { backgroundColor: COLORS.WHITE, zIndex: 1 },
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    minWidth: '100%',
    paddingHorizontal: 2,
  },
})
