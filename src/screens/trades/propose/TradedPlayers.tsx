/*
 * Renders a trade's players as a plain run of cards that can be pressed but not ticked. Each row's
 * `card` is spread first, so the props after it win over the row's own values, which is how the
 * roster slot gets removed. A press passes on the whole list with the pressed id. An empty list
 * renders nothing.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { SelectablePlayerCard } from '@/components/playerCard/SelectablePlayerCard'
import { openRosterPlayer } from '@/components/rosterPicker/openRosterPlayer'
import type { RosterRow } from '@/domain/roster/rosterRows'
import { tradesPage } from '../tradeAnalytics'

interface Props extends Pick<ComponentProps<typeof SelectablePlayerCard>, 'adConfig'> {
  readonly hidePlayerRank: boolean
  readonly players: readonly RosterRow[]
}

/** Players of a trade. A press opens their profiles in a carousel. */
export const TradedPlayers = ({ adConfig, hidePlayerRank, players }: Props) =>
  players.map(({ card, playerId }) => (
    <View key={playerId} style={styles.card}>
      <SelectablePlayerCard
        {...card}
        adConfig={adConfig}
        analytics={tradesPage}
        hidePlayerRank={hidePlayerRank}
        onPress={() => openRosterPlayer(playerId, players, tradesPage)}
        rosterSlotAbbr={undefined}
        selectable={false}
      />
    </View>
  ))

const styles = StyleSheet.create({ card: { paddingBottom: 8 } })
