/*
 * Draws the button for one group of stories. A group with two or more players gets overlapping
 * pictures on a ring-coloured background, and a single player gets one larger picture with a ring.
 * The names below and the spoken label come from the same list of short names, though the label
 * isn't cut short. It keeps no state, so whether the group is watched comes from the group alone.
 */
import { View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { AvatarWithRing, getRingColor } from '@/components/player/AvatarWithRing'
import { Text } from '@/components/text/Text'
import { playerStoriesStyles as styles } from '@/screens/feed/topicalStories/storyRowStyles'
import type { PlayerStoryGroup } from './playerStoryGroups'

interface Props {
  readonly group: PlayerStoryGroup
  readonly onPress: () => void
}

/** Number of players whose pictures are shown. */
const FACES = 2

/** The players of a group of stories. The ring is bright until all stories are watched. */
export const StoryGroupTile = ({ group: { players, watched }, onPress }: Props) => {
  const ring = watched ? 'inactive' : 'active'
  // Whether there is a second player chooses the layout. With four players, two faces are drawn,
  // the others number two, and the tile shows “+2” and ends its names with “…”.
  const [first, second, ...others] = players
  // Players without a short name are left out, which avoids stray commas.
  const names = players.map(({ shortName }) => shortName).filter(Boolean)
  return (
    <TouchableDebounce
      accessibilityLabel={`Stories of ${names.join(', ')}${watched ? ', watched' : ''}`}
      onPress={onPress}
      style={{ alignItems: 'center' }}
    >
      {second ? (
        <View style={[styles.group, { backgroundColor: getRingColor(ring) }]}>
          {players.slice(0, FACES).map(({ imageUrl, name, playerId }, place) => (
            <View key={playerId} style={[styles.avatar, place > 0 && styles.overlappingAvatar]}>
              <Avatar accessibilityLabel={name ?? ''} size={64} source={imageUrl ?? ''} />
            </View>
          ))}
          {others.length ? <Text style={styles.count}>{`+${others.length}`}</Text> : null}
        </View>
      ) : (
        <AvatarWithRing
          accessibilityLabel={first?.name ?? ''}
          layered
          size={72}
          source={first?.imageUrl ?? ''}
          type={ring}
        />
      )}
      <Text numberOfLines={1} style={styles.name}>
        {[...names.slice(0, FACES), ...(others.length ? ['…'] : [])].join(', ')}
      </Text>
    </TouchableDebounce>
  )
}
