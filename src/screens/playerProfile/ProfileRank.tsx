/*
 * Draws a title and a rank, one above the other, in a bordered hexagon. Both texts come finished
 * from `getDisplayStats`, so a player without a rank shows a dash here.
 */
import { StyleSheet, View } from 'react-native'
import { HexagonWithBorder } from '@/components/hexagon/HexagonWithBorder'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import type { DisplayStat } from './displayStats'
import { HEXAGON_LENGTH } from './profileLayout'

/** The player's rank among players of the same position. */
export const ProfileRank = ({ stat, title }: DisplayStat) => (
  <View style={styles.place}>
    <HexagonWithBorder borderColor={COLORS.SILVER} color={COLORS.WHITE} size={HEXAGON_LENGTH}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={1} style={styles.rank}>
        {stat}
      </Text>
    </HexagonWithBorder>
  </View>
)

/**
 * The line heights are fixed and add up to 12 + 32 = 44, which has to fit into the hexagon. A
 * larger font needs a new sum, and `numberOfLines` cuts a long text instead of wrapping it.
 */
const styles = StyleSheet.create({
  place: { height: HEXAGON_LENGTH, width: HEXAGON_LENGTH },
  title: { ...LETTERING.finePrint, color: COLORS.SCORPION, lineHeight: 12 },
  rank: {
    color: COLORS.BLACK,
    fontFamily: FONTS.QUENTADISPLAYC_BOLD_ITALIC,
    fontSize: 28,
    lineHeight: 32,
  },
})
