/*
 * Sums up what a trade means for one team, with its name above two columns: the players it gets on
 * the left and those it gives up on the right. Both lists are drawn in the order they come in, and
 * the direction shows in the `add` flag of each row.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import type { VuzazadTeam } from '@/domain/league/types'
import type { TradedPlayer } from './builderView'
import { PlayerRow } from './PlayerRow'

interface Props {
  /**
   * Both lists are seen from this team. If A gives p1 for p2, A's summary has p1 as offered and p2
   * as received, and B's summary needs the two swapped.
   */
  readonly offeredPlayers: readonly TradedPlayer[]
  readonly receivedPlayers: readonly TradedPlayer[]
  readonly team: VuzazadTeam
}

/** One team of a trade: the players that it gets, beside those that it gives up. */
export const TeamTradeSummary = ({ offeredPlayers, receivedPlayers, team }: Props) => (
  <View style={styles.summary}>
    <View style={styles.team}>
      {team.imageUrl ? <Avatar size={24} source={team.imageUrl} /> : null}
      <Text numberOfLines={1} style={styles.name}>
        {team.name}
      </Text>
    </View>
    <View style={styles.sides}>
      <View style={styles.side}>
        {receivedPlayers.map((player) => (
          <PlayerRow add key={player.playerId} player={player} />
        ))}
      </View>
      <View style={[styles.side, styles.given]}>
        {offeredPlayers.map((player) => (
          <PlayerRow key={player.playerId} player={player} />
        ))}
      </View>
    </View>
  </View>
)

/**
 * Translucent, and used for both the card and the team's line on top of it, so the line looks
 * darker: two layers of 4% black cover 1 − 0.96 × 0.96, about 7.8%.
 */
const TINT = rgba(COLORS.BLACK, 0.04)

/**
 * Both sides have `flex: 1`, so they stay equally wide, with the dividing line in the middle, even
 * if one list is empty or shorter.
 */
const styles = StyleSheet.create({
  summary: { backgroundColor: TINT, borderRadius: 8, overflow: 'hidden' },
  team: {
    alignItems: 'center',
    backgroundColor: TINT,
    flexDirection: 'row',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 8,
  },
  name: { ...LETTERING.strongCaption, flex: 1 },
  sides: { flexDirection: 'row' },
  side: { flex: 1, gap: 8, padding: 8 },
  given: { borderLeftColor: COLORS.SILVER, borderLeftWidth: 1 },
})
