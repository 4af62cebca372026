/*
 * Puts a small disc before a player's details to show whether the player joins or leaves the team.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { COLORS } from '@/components/theme/colors'
import type { PlayerDetail } from '@/domain/player/selectors'
import { PlayerInfo } from './PlayerInfo'

interface Props {
  /** The player joins the team. Default: the player leaves it. */
  readonly add?: boolean
  readonly player: PlayerDetail
}

/**
 * The labels say the direction in words, since a screen reader can't convey the icon's shape or
 * the disc's colour.
 */
const JOINS = { accessibilityLabel: 'Gets', name: ICON_TYPES.VUZAZAD_ADD }
const LEAVES = { accessibilityLabel: 'Gives up', name: ICON_TYPES.VUZAZAD_REMOVE }

/**
 * `joins` comes after `disc` in the style list, so its background replaces the default one.
 * Without `add`, the disc keeps the colour and icon of a leaving player.
 */
export const PlayerRow = ({ add = false, player }: Props) => (
  <View style={styles.row}>
    <View style={[styles.disc, add && styles.joins]}>
      <Icon {...(add ? JOINS : LEAVES)} color={COLORS.WHITE} size={12} />
    </View>
    <PlayerInfo player={player} />
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  disc: {
    alignItems: 'center',
    backgroundColor: COLORS.OREGON,
    borderRadius: 8,
    height: 16,
    justifyContent: 'center',
    width: 16,
  },
  joins: { backgroundColor: COLORS.JADE },
})
