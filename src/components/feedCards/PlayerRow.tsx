import { View } from 'react-native'
import { pressArea, pressAreaButton } from '../button/pressArea'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Icon } from '../icons/Icon'
import { PlayerAvatar } from '../player/PlayerAvatar'
import { Text } from '../text/Text'
import { playerRowStyles as styles } from './feedCardStyles'
import { PLAYER_GLYPHS } from './playerGlyphs'
import type { FeedCardPlayer, PlayerRowsProps } from './types'

/** In these moves the player who comes stands apart from the one who makes room for him. */
const EXCHANGES = new Set(['add_drop', 'waiver'])

interface Props extends PlayerRowsProps {
  readonly managerAction: string
  readonly player: FeedCardPlayer
  /** Everybody whom the same event moved. */
  readonly players: readonly FeedCardPlayer[]
  /** Stands apart from the next one whatever the move. */
  readonly apart?: boolean | undefined
  /** Follows the player's name: what was paid for him. */
  readonly price?: string | undefined
}

/** What happened to a player; a tap on it opens him. */
export const PlayerRow = (props: Props) => {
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
