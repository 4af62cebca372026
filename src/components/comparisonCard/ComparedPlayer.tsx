import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { FREE_AGENT } from '@/domain/constants'
import type { PlayerDetail } from '@/domain/player/selectors'
import { PlayerAvatar } from '../player/PlayerAvatar'
import { Text } from '../text/Text'

interface Props {
  readonly player: Pick<PlayerDetail, 'name' | 'position' | 'qorGlobalEntityId' | 'qorTeamAbbr'>
  readonly value: string
  readonly valueColor: string
}

/** One side of the card: the player, what he is worth, and a button as the child. */
export const ComparedPlayer = ({
  children,
  player: { name, position, qorGlobalEntityId, qorTeamAbbr },
  value,
  valueColor,
}: PropsWithChildren<Props>) => (
  <View style={styles.player}>
    <PlayerAvatar playerId={qorGlobalEntityId} size={68} />
    <Text h3 numberOfLines={1} style={styles.centred}>
      {name}
    </Text>
    <Text detail>{`${qorTeamAbbr || FREE_AGENT} - ${position}`}</Text>
    <Text h2 style={[styles.centred, styles.value, { color: valueColor }]}>
      {value}
    </Text>
    <View style={styles.button}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  player: { alignItems: 'center', flex: 1 },
  centred: { textAlign: 'center' },
  value: { lineHeight: 24 },
  button: { marginTop: 20, width: '100%' },
})
