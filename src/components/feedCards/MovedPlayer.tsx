import { View } from 'react-native'
import { pressArea, pressAreaButton } from '../button/pressArea'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Icon } from '../icons/Icon'
import { PlayerAvatar } from '../player/PlayerAvatar'
import { Text } from '../text/Text'
import { playerRowStyles as styles } from './feedCardStyles'
import { PLAYER_GLYPHS } from './playerGlyphs'
import type { FeedCardPlayer, PlayerRowsProps } from './types'

/** Moves with a gap between the added and the dropped player. */
const EXCHANGES = new Set(['add_drop', 'waiver'])

interface Props extends PlayerRowsProps {
  readonly managerAction: string
  readonly player: FeedCardPlayer
  /** The player and others of the same event, for `onPress`. */
  readonly players: readonly FeedCardPlayer[]
  /** Leaves a gap below. Default: depends on the move. */
  readonly apart?: boolean | undefined
  /** The winning bid, shown after the player's name. */
  readonly price?: string | undefined
}

/** A player who is added, dropped or traded. */
export const MovedPlayer = (props: Props) => {
  const { managerAction, onPress, player, players, price = '' } = props
  const { name, playerId, teamAndPosition, type } = player
  const { apart = EXCHANGES.has(managerAction) && type === 'add' } = props
  const glyph = PLAYER_GLYPHS.get(type)
  const press = onPress?.({ playerId, players })
  return (
    <TouchableDebounce
      {...pressArea}
      activeOpacity={1}
      disabled={!press}
      onPress={press}
      style={[styles.row, apart && styles.apart]}
    >
      {glyph ? <Icon color={glyph.color} name={glyph.name} size={24} /> : null}
      <PlayerAvatar
        adConfig={props.adConfig}
        analytics={props.analytics}
        hideRank={props.hidePlayerRank}
        playerId={player.qorGlobalEntityId}
        rank={player.rank}
      />
      <View
        {...pressAreaButton(press)}
        accessibilityLabel={`${glyph?.label ?? ''} ${name}${price}, ${teamAndPosition}`.trim()}
        style={styles.texts}
      >
        <Text style={styles.name}>
          {name}
          {price ? <Text style={styles.price}>{price}</Text> : null}
        </Text>
        <Text style={styles.teamAndPosition}>{teamAndPosition}</Text>
      </View>
    </TouchableDebounce>
  )
}
