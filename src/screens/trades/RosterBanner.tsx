import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { TradeEffect } from '@/domain/trade/tradeEffect'
import { isTablet } from '@/platform/system/device'

/** Instructions above a roster from which the user chooses players. */
export const RosterBanner = ({ text }: { readonly text: string }) => (
  <View style={styles.banner}>
    <Text style={styles.text}>{text}</Text>
  </View>
)

type Begin = Pick<TradeEffect, 'isReviewed' | 'isTooLate' | 'week'>

/** Says when a trade takes effect. A review or a player whose game has begun can delay it. */
export const countsFrom = ({ isReviewed, isTooLate, week }: Begin) => {
  if (isTooLate) return 'The season ends before this trade could take effect.'
  return isReviewed
    ? `After review, the trade takes effect in Week ${week} at the earliest.`
    : `The trade takes effect in Week ${week}.`
}

/** Says how many players the team has to drop for a trade. */
export const dropsText = ({ dropCount, ...begin }: Begin & Pick<TradeEffect, 'dropCount'>) => {
  if (!dropCount) return 'Your roster has room for this trade'
  const players = `${dropCount} player${dropCount === 1 ? '' : 's'}`
  return [
    'This move will put you over the roster limit',
    `Select ${players} to drop`,
    countsFrom(begin),
  ].join('\n')
}

const styles = StyleSheet.create({
  // As wide as the window on a phone, and as wide as the rows below on a tablet.
  banner: {
    backgroundColor: COLORS.CARARRA,
    marginBottom: 8,
    marginHorizontal: isTablet() ? 0 : -8,
    marginTop: -8,
    padding: 16,
  },
  text: { ...LETTERING.strongLead, color: COLORS.MINE_SHAFT, textAlign: 'center' },
})
