import { type ComponentProps, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { connect } from 'react-redux'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getPlayerByQorGlobalEntityId } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import type { RootState } from '@/store/types'
import { doesExist, withSign } from '@/util/values'

interface Own extends Omit<ComponentProps<typeof PlayerAvatar>, 'playerId'> {
  /** The `qorGlobalEntityId`. */
  readonly playerId: string
  /** The points that the player's new team would gain. */
  readonly value?: number | null | undefined
}

interface Props extends Own {
  readonly player: VuzazadPlayer | null | undefined
}

const clubAndPosition = ({ position = '', qorTeamAbbr }: VuzazadPlayer) =>
  qorTeamAbbr ? `${qorTeamAbbr} - ${position}` : position

/** A player of a suggested trade, with their value. */
export const BasePlayerDatapoint = memo(({ player, playerId, value, ...avatar }: Props) => (
  <View style={styles.column}>
    <PlayerAvatar {...avatar} hideRank playerId={playerId} />
    {/* Long names need a second line, since two players share the card's width. */}
    <Text numberOfLines={2} style={styles.name}>
      {player?.name}
    </Text>
    <Text style={styles.club}>{player ? clubAndPosition(player) : ''}</Text>
    {doesExist(value) ? <Text style={styles.value}>{withSign(value)}</Text> : null}
  </View>
))

export const PlayerDatapoint = connect(({ playerState }: RootState, { playerId }: Own) => ({
  player: getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId: playerId }),
}))(BasePlayerDatapoint)

const styles = StyleSheet.create({
  // Keeps the values of a trade's two players at the same height, however long the names are.
  column: { alignItems: 'center', flexGrow: 1 },
  name: { ...LETTERING.lead, color: COLORS.BLACK, textAlign: 'center' },
  club: { ...LETTERING.caption, color: COLORS.BLACK },
  value: { ...LETTERING.heading, color: COLORS.BLACK, marginTop: 'auto', paddingTop: 6 },
})
