import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'

/** How the overview's cards write. */
export const newsStyles = StyleSheet.create({
  title: LETTERING.strongText,
  text: { ...LETTERING.text, color: COLORS.SCORPION },
  detail: { ...LETTERING.caption, color: COLORS.SCORPION },
  /** One text below the other. */
  texts: { gap: 8, padding: 16 },
})
