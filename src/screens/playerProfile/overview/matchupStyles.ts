import { StyleSheet } from 'react-native'
import { logoDisc } from '@/components/player/QORTeamLogo'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'

/** Styles that upcoming and started games share. */
export const matchupStyles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  rest: { flex: 1 },
  name: LETTERING.strongLead,
  detail: { ...LETTERING.caption, color: COLORS.SCORPION },
  points: { ...LETTERING.heading, textAlign: 'right' },
  band: { backgroundColor: rgba(COLORS.BLACK, 0.04) },
  /** A figure below its name. */
  figure: { alignItems: 'center', justifyContent: 'center' },
  figureTitle: { ...LETTERING.finePrint, color: COLORS.SCORPION },
  figureText: LETTERING.strongText,
  disc: { backgroundColor: logoDisc.backgroundColor, borderRadius: 24, height: 48, width: 48 },
})
