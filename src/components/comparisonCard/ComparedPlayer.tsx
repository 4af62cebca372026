/*
 * Stacks a player's avatar, name, club line and value in a centred column, with room for a button
 * below. It keeps no state: the caller supplies the value as finished text, its colour, and the
 * button.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PlayerDetail } from '@/domain/player/selectors'
import { fitted } from '@/platform/views/fitted'
import { PlayerAvatar } from '../player/PlayerAvatar'
import { getClubLine } from '../player/tablePlayerTexts'
import { Text } from '../text/Text'

interface Props {
  /**
   * No player id is needed here, as presses are handled by the child.
   */
  readonly player: Pick<PlayerDetail, 'name' | 'position' | 'qorGlobalEntityId' | 'qorTeamAbbr'>
  readonly value: string
  readonly valueColor: string
}

/** One side of `ComparisonCard`: the player, a value, and a button as the child. */
export const ComparedPlayer = ({
  children,
  player,
  value,
  valueColor,
}: PropsWithChildren<Props>) => (
  <View style={styles.player}>
    <PlayerAvatar playerId={player.qorGlobalEntityId} size={68} />
    <Text {...fitted} h3 key={player.name} numberOfLines={1} style={styles.centred}>
      {player.name}
    </Text>
    <Text detail>{getClubLine(player)}</Text>
    <Text h2 style={[styles.centred, styles.value, { color: valueColor }]}>
      {value}
    </Text>
    <View style={styles.button}>{children}</View>
  </View>
)

/**
 * `flex: 1` gives two neighbouring players equal widths. The button's container needs its full
 * width because `alignItems: 'center'` would otherwise shrink it to its content.
 */
const styles = StyleSheet.create({
  player: { alignItems: 'center', flex: 1 },
  centred: { textAlign: 'center' },
  value: { lineHeight: 24 },
  button: { marginTop: 20, width: '100%' },
})
