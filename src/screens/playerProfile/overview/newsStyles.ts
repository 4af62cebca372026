import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'

/** Text styles of the overview's cards. */
export const newsStyles = StyleSheet.create({
  title: LETTERING.strongText,
  text: { ...LETTERING.text, color: COLORS.SCORPION },
  detail: { ...LETTERING.caption, color: COLORS.SCORPION },
  /** A column of texts. */
  texts: { gap: 8, padding: 16 },
})
