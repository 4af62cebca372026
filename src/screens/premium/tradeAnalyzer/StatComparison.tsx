/*
 * Draws one line with a stat's name in the middle, the other team's change at the left and the
 * user's at the right.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { withSign } from '@/util/values'

interface Props {
  readonly ours: number
  readonly stat: string
  readonly theirs: number
}

/** What the trade changes for either team. */
export const StatComparison = ({ ours, stat, theirs }: Props) => (
  <View style={styles.row}>
    <Text style={styles.figure}>{withSign(theirs)}</Text>
    <Text style={styles.stat}>{stat}</Text>
    <Text style={[styles.figure, styles.ours]}>{withSign(ours)}</Text>
  </View>
)

/**
 * Each figure takes a quarter of the width, so the name stays centered however long the figures
 * are: 75, 150 and 75 in a row 300 wide.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', marginBottom: 32 },
  figure: { ...LETTERING.heading, color: COLORS.BLACK, width: '25%' },
  ours: { textAlign: 'right' },
  stat: { ...LETTERING.caption, color: COLORS.BLACK, flex: 1, textAlign: 'center' },
})
