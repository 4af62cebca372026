/*
 * Shows one draft pick of a trade as a small block, read-only: the round and the team name come in
 * as props and become a single line, such as "Round 3 - Eagles".
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { PickRow } from '../tradeTeams'

/**
 * Takes two fields of a row, so callers can spread a whole one.
 */
export const DraftPickBlock = ({ round, teamName }: Pick<PickRow, 'round' | 'teamName'>) => (
  <View style={styles.block}>
    <Text style={styles.header}>Draft Pick</Text>
    <Text style={styles.pick}>{`Round ${round} - ${teamName}`}</Text>
  </View>
)

const styles = StyleSheet.create({
  block: { backgroundColor: COLORS.CARARRA, borderRadius: 8, marginBottom: 8, padding: 16 },
  header: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
  pick: { ...LETTERING.text, color: COLORS.SCORPION },
})
