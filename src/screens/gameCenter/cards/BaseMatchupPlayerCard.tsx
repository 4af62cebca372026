import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { type CardState, getCardColor } from './matchupCardLook'

interface Props extends CardState {
  /** Draws a shadow below the card. */
  readonly raised?: boolean | undefined
}

/** The background of a player's card in a matchup. Its colour depends on the card's state. */
export const BaseMatchupPlayerCard = ({ children, raised, ...card }: PropsWithChildren<Props>) => (
  <>
    {raised ? <View style={styles.shadow} /> : null}
    <View style={[styles.card, { backgroundColor: getCardColor(card) }]}>{children}</View>
  </>
)

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  shadow: {
    ...StyleSheet.absoluteFill,
    backgroundColor: rgba(COLORS.BLACK, 0.16),
    borderRadius: 8,
    bottom: -2,
    top: 2,
  },
})

/** Styles for the content of a player's card. */
export const playerCardStyles = StyleSheet.create({
  nameRow: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 4,
    marginBottom: 4,
    marginHorizontal: 4,
  },
  gameRow: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 4,
    height: 28,
    justifyContent: 'space-between',
    paddingHorizontal: 8,
  },
  // Without room for both texts, the second one goes below the first.
  narrowGameRow: { alignContent: 'center', flexWrap: 'wrap', height: 36, rowGap: 0 },
})
