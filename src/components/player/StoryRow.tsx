/*
 * Shows a horizontal row of story groups, and the story player while a group plays. A tile's
 * `play` callback turns the groups and the tile's index into playlists and keeps them in state,
 * which mounts the player. A started story is looked up in those playlists and marked as watched,
 * and dismissing the player clears them. The caller supplies the tiles, keys and styles, so the
 * row fits different kinds of groups.
 */
import { type ReactElement, useContext, useState } from 'react'
import { FlatList, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { setWatchedStoryVideo } from '@/api/vuzazad/actions/playerStories'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import type { AppDispatch } from '@/store/types'
import { Text } from '../text/Text'
import { StoryPlayerContext, type StoryPlayerProps, type StoryPosition } from './StoryPlayerContext'
import { getPlaylists, type StoryGroup } from './storyGroups'

interface Props<Group> extends Pick<StoryPlayerProps, 'adConfig' | 'analytics'> {
  readonly groups: readonly Group[]
  readonly keyOf: (group: Group) => string
  /**
   * The tile has to call `play` itself when pressed, as the row puts no button around it.
   */
  readonly renderTile: (group: Group, play: () => void) => ReactElement
  readonly styles: {
    readonly container: StyleProp<ViewStyle>
    readonly tiles: StyleProp<ViewStyle>
    readonly title: StyleProp<TextStyle>
  }
  readonly title: string
}

/** A row of story groups. A tap plays a group, and then the later ones with the same `watched`. */
export const StoryRow = <Group extends StoryGroup>({
  adConfig,
  analytics,
  groups,
  keyOf,
  renderTile,
  styles,
  title,
}: Props<Group>) => {
  const dispatch = useDispatch<AppDispatch>()
  // The selector reads the feature service, not the state, so a switched feature shows only after
  // the store changes or the row renders again.
  const isEnabled = useSelector(() => FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES))
  // The playing stories stay the same when the row changes.
  const [playing, setPlaying] = useState<ReturnType<typeof getPlaylists> | null>(null)
  const storyPlayer = useContext(StoryPlayerContext)
  // Has to stay below the hooks, which React needs in the same order on every render. If the
  // feature goes off during a story, `playing` keeps the row and the player until the story is
  // dismissed.
  if (!storyPlayer || !(isEnabled || playing)) return null

  const markWatched = ({ index, playlistIndex = 0 }: StoryPosition) => {
    // The playlist is a list of lists here: { index: 0, playlistIndex: 1 } is the first story of
    // the second list. An unknown position marks nothing.
    const story = playing?.playlist[playlistIndex]?.[index]
    if (story) dispatch(setWatchedStoryVideo(story.id))
  }
  const { VerticalVideo } = storyPlayer
  return (
    <>
      {groups.length ? (
        <View style={styles.container}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <FlatList
            contentContainerStyle={styles.tiles}
            data={groups}
            horizontal
            keyExtractor={keyOf}
            renderItem={({ index, item }) =>
              renderTile(item, () => setPlaying(getPlaylists(groups, index)))
            }
            showsHorizontalScrollIndicator={false}
          />
        </View>
      ) : null}
      {playing ? (
        <VerticalVideo
          {...playing}
          adConfig={adConfig}
          adFrequency={3}
          analytics={analytics}
          onDismiss={() => setPlaying(null)}
          onVideoStart={markWatched}
        />
      ) : null}
    </>
  )
}
