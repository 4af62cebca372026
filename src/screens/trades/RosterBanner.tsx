import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { TradeRoom } from '@/domain/trade/tradeRoom'
import { isTablet } from '@/platform/system/device'

/** Says above a roster what its players are chosen for. */
export const RosterBanner = ({ text }: { readonly text: string }) => (
  <View style={styles.banner}>
    <Text style={styles.text}>{text}</Text>
  </View>
)

type Begin = Pick<TradeRoom, 'isReviewed' | 'isTooLate' | 'week'>

/** A trade begins later than it is made where somebody in it has played, or others may stop it. */
export const countsFrom = ({ isReviewed, isTooLate, week }: Begin) => {
  if (isTooLate) return 'The season ends before this trade could count.'
  return isReviewed
    ? `The trade counts after its review, from Week ${week} at the earliest.`
    : `The trade counts from Week ${week}.`
}

/** For a trade that brings more players than the team has room for. */
export const dropsText = ({ dropCount, ...begin }: Begin & Pick<TradeRoom, 'dropCount'>) => {
  if (!dropCount) return 'Your roster has room for this trade'
  const players = `${dropCount} player${dropCount === 1 ? '' : 's'}`
  return [
    'This move will put you over the roster limit',
    `Select ${players} to drop`,
    countsFrom(begin),
  ].join('\n')
}

const styles = StyleSheet.create({
  // From edge to edge on a phone, and on a tablet as wide as the rows below.
  banner: {
    backgroundColor: COLORS.CARARRA,
    marginBottom: 8,
    marginHorizontal: isTablet() ? 0 : -8,
    marginTop: -8,
    padding: 16,
  },
  text: { ...LETTERING.strongLead, color: COLORS.MINE_SHAFT, textAlign: 'center' },
})
