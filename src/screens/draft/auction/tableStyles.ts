import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'

/** Text styles of the tables for nominations, offers and sold players. */
export const tableStyles = StyleSheet.create({
  header: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
  name: { ...LETTERING.strongText, lineHeight: 18 },
  detail: { ...LETTERING.caption, color: COLORS.SCORPION },
  figure: LETTERING.text,
  strongFigure: LETTERING.strongText,
})
