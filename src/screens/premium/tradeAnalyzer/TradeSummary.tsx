/*
 * Lays out the top of the analysis: both player cards, the fairness gauge between the sides, and
 * the avatars of the teams. The user's side is on the left throughout, so the left card is the
 * player that the user gets and the left avatar is the user's team. That matches the gauge, whose
 * left end stands for value to the user.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { isolateName } from '@/util/isolateName'
import { FeatureDescription } from '../FeatureDescription'
import { PlayerCard } from './PlayerCard'
import { TeamAvatar } from './TeamAvatar'
import { TradeFairness } from './TradeFairness'
import type { TradeAnalysis } from './tradeAnalysis'

interface Props {
  readonly analysis: TradeAnalysis
  readonly ourTeamId: string
}

const FAIRNESS =
  'We calculate the difference in trade value between both teams. The closest they are to each other the most neutral.'

/** The two players, the fairness of the trade, and the two teams. */
export const TradeSummary = ({ analysis, ourTeamId }: Props) => {
  // `theirPlayer` can be undefined while `trade` is there. The cards need only the ids in the
  // trade, and the sentence about fairness falls back to "Their player", also for an empty name.
  const { theirPlayer, trade } = analysis
  return (
    <>
      <View style={styles.pair}>
        <View style={styles.player}>
          <Text h2 style={styles.title}>
            You receive
          </Text>
          <PlayerCard playerId={trade.theirPlayerId} />
        </View>
        <View style={styles.player}>
          <Text h2 style={styles.title}>
            They receive
          </Text>
          <PlayerCard playerId={trade.ourPlayerId} />
        </View>
      </View>
      <TradeFairness
        playerName={theirPlayer?.name ? isolateName(theirPlayer.name) : 'Their player'}
        value={trade.fairness}
      />
      <View style={[styles.pair, styles.teams]}>
        {[ourTeamId, trade.theirTeamId].map((teamId) => (
          <View key={teamId} style={styles.team}>
            <TeamAvatar teamId={teamId} />
          </View>
        ))}
      </View>
      <FeatureDescription id="trade-analyzer-fairness" title="Fairness and Neutrality">
        {FAIRNESS}
      </FeatureDescription>
    </>
  )
}

/**
 * Two cards with their margins take 2 × (160 + 18) = 356, and two avatars take 2 × (140 + 18) =
 * 316. Below those widths `flexShrink` makes them narrower instead of letting them overflow.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', justifyContent: 'center' },
  // The cards shrink on narrow phones.
  player: { flexShrink: 1, marginHorizontal: 9, width: 160 },
  title: { textAlign: 'center' },
  teams: { marginBottom: 24 },
  team: { flexShrink: 1, marginHorizontal: 9, width: 140 },
})
