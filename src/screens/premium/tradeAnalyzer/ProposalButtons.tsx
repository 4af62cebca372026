/*
 * Offers the two ways on from an analyzed trade: back to the previous screen, or to the last step
 * of a proposal. The analysis decides the second button's label and whether it can be pressed, so
 * a trade that is already proposed or lacks a player goes no further.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { TradeAnalysis } from './tradeAnalysis'

interface Props {
  readonly analysis: TradeAnalysis
}

const REVIEW = {
  linkModule: 'Velora Section Actions',
  linkName: 'Review Proposal',
  linkType: 'Trade Machine',
}

const cancel = () => NavigationService.goBack()

/**
 * The route takes a list for each side. A player with id "12" gives `['12']`; a missing player or
 * id gives an empty list.
 */
const idsOf = (player: TradeAnalysis['ourPlayer']) => (player?.playerId ? [player.playerId] : [])

/** Opens the last step of a proposal, with the two players filled in. */
const review = ({ ourPlayer, theirPlayer, trade }: TradeAnalysis) => {
  Analytics.shared.trackAction(REVIEW)
  // The user's team is the trader and the other team the tradee. Swapping the lists would offer
  // the wrong player.
  debouncedNavigate(NAVIGATORS.PROPOSE_TRADE, {
    screen: SCREENS.PROPOSE_TRADE_CONFIRM.KEY,
    params: {
      tradeePlayerIds: idsOf(theirPlayer),
      tradeeTeamId: trade.theirTeamId,
      traderPlayerIds: idsOf(ourPlayer),
    },
  })
}

export const ProposalButtons = ({ analysis }: Props) => {
  const { isProposed, ourPlayer, theirPlayer } = analysis
  // Serves as the visible text and as the accessibility label, so the two can't drift apart.
  const name = isProposed ? 'Proposed' : 'Review Proposal'
  return (
    <View style={styles.row}>
      <View style={styles.button}>
        <Button accessibilityLabel="Cancel" onPress={cancel} semigray small>
          Cancel
        </Button>
      </View>
      <View style={styles.button}>
        <Button
          accessibilityLabel={name}
          cta
          disabled={isProposed || !(ourPlayer && theirPlayer)}
          onPress={() => review(analysis)}
        >
          {name}
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 4 },
  button: { flex: 1 },
})
