/*
 * Lays out one team's part of a trade summary: a header with the team and what it does, then the
 * players, then a block for each draft pick. It only arranges what it is given; the caller decides
 * which side's players and picks belong here.
 */
import { StyleSheet, View } from 'react-native'
import { TeamHeader } from '@/components/feedCards/TeamHeader'
import type { RosterRow } from '@/domain/roster/rosterRows'
import type { PickRow } from '../tradeTeams'
import { DraftPickBlock } from './DraftPickBlock'
import { TradedPlayers } from './TradedPlayers'

interface Props {
  readonly avatarImageUrl: string
  /**
   * Left out for a team that drops players, and then treated as an empty list.
   */
  readonly draftPicks?: readonly PickRow[]
  readonly hidePlayerRank: boolean
  /** Shown after the team's name. */
  readonly managerAction: 'receives' | 'dropping'
  readonly managerName: string
  readonly players: readonly RosterRow[]
  readonly teamName: string
}

/** The players and picks that a team gets, or the players that it drops. */
export const SummarySection = ({ draftPicks = [], hidePlayerRank, players, ...team }: Props) => (
  <View style={styles.section}>
    <TeamHeader {...team} />
    <View style={styles.traded}>
      <TradedPlayers hidePlayerRank={hidePlayerRank} players={players} />
      {draftPicks.map((pick) => (
        <DraftPickBlock {...pick} key={pick.id} />
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({
  section: { paddingBottom: 8 },
  traded: { paddingTop: 8 },
})
