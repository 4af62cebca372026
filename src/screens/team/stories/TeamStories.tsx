import { useContext, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { setWatchedStoryVideo } from '@/api/vuzazad/actions/playerStories'
import {
  StoryPlayerContext,
  type StoryPlayerProps,
  type StoryPosition,
} from '@/components/player/StoryPlayerContext'
import { Text } from '@/components/text/Text'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { playerStoriesStyles } from '@/screens/feed/topicalStories/storyRowStyles'
import type { RootState } from '@/store/types'
import { keepUnchanged } from '@/util/deepMerge'
import {
  getPlayerStoryGroups,
  getPlaylists,
  type PlayerStoryGroup,
  type StoryFilter,
} from './playerStoryGroups'
import { StoryGroupTile } from './StoryGroupTile'

const connector = connect(
  () => {
    let stories: readonly PlayerStoryGroup[] = []
    return (state: RootState, filter: StoryFilter) => {
      stories = keepUnchanged(stories, getPlayerStoryGroups(state, filter, Date.now()))
      return { stories }
    }
  },
  { setWatchedStoryVideo },
)

type Props = ConnectedProps<typeof connector> &
  StoryFilter &
  Pick<StoryPlayerProps, 'adConfig' | 'analytics'> & { readonly title?: string }

const keyOf = ({ id }: PlayerStoryGroup) => id

/** The stories of the last day about the user's players, by whom they are about. */
export const BasePlayerStories = ({
  adConfig,
  analytics,
  setWatchedStoryVideo,
  stories,
  title = 'LATEST STORIES',
}: Props) => {
  const [isEnabled] = useState(() => FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES))
  // Whoever watches keeps his list, though what he has watched moves back in the row.
  const [playing, setPlaying] = useState<ReturnType<typeof getPlaylists> | null>(null)
  const storyPlayer = useContext(StoryPlayerContext)
  if (!isEnabled || !storyPlayer) return null

  const markWatched = ({ index, playlistIndex = 0 }: StoryPosition) => {
    const story = playing?.playlist[playlistIndex]?.[index]
    if (story) setWatchedStoryVideo(story.id)
  }
  const { VerticalVideo } = storyPlayer
  return (
    <>
      {stories.length ? (
        <View style={styles.container}>
          <Text accessibilityRole="header" style={playerStoriesStyles.heading}>
            {title}
          </Text>
          <FlatList
            contentContainerStyle={styles.row}
            data={stories}
            horizontal
            keyExtractor={keyOf}
            renderItem={({ index, item }) => (
              <StoryGroupTile
                group={item}
                onPress={() => setPlaying(getPlaylists(stories, index))}
              />
            )}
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

export const PlayerStories = connector(BasePlayerStories)

const styles = StyleSheet.create({
  container: { gap: 8, paddingVertical: 8 },
  row: { gap: 12, paddingTop: 4 },
})
