import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'

/** Says above a roster what its players are chosen for. */
export const RosterBanner = ({ text }: { readonly text: string }) => (
  <View style={styles.banner}>
    <Text style={styles.text}>{text}</Text>
  </View>
)

/** For a trade that brings more players than the team has room for. */
export const dropsText = (count: number) =>
  `This move will put you over the roster limit\nSelect ${count} player${count === 1 ? '' : 's'} to drop`

const styles = StyleSheet.create({
  // As wide as the list, whose rows stand 8 inside.
  banner: { backgroundColor: COLORS.CARARRA, margin: -8, marginBottom: 8, padding: 16 },
  text: { ...LETTERING.strongLead, color: COLORS.MINE_SHAFT, textAlign: 'center' },
})
