import { useContext, useState } from 'react'
import { FlatList, View } from 'react-native'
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
import type { RootState } from '@/store/types'
import { ShowTile } from './ShowTile'
import { topicalStoriesStyles as styles } from './storyRowStyles'
import { getPlaylists, getStoryShows, type StoryShow } from './storyShows'

const connector = connect(
  ({ playerVideosState }: RootState) => ({ shows: getStoryShows(playerVideosState, Date.now()) }),
  { setWatchedStoryVideo },
)

type Props = ConnectedProps<typeof connector> & Pick<StoryPlayerProps, 'adConfig' | 'analytics'>

const keyOf = ({ showName }: StoryShow) => showName

/** The shows of the last day, each on a tile that plays its stories. */
export const BaseTopicalStories = ({ adConfig, analytics, setWatchedStoryVideo, shows }: Props) => {
  const [isEnabled] = useState(() => FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES))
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
      {shows.length ? (
        <View style={styles.container}>
          <Text accessibilityRole="header" style={styles.title}>
            TOPICAL STORIES
          </Text>
          <FlatList
            contentContainerStyle={styles.tiles}
            data={shows}
            horizontal
            keyExtractor={keyOf}
            renderItem={({ index, item }) => (
              <ShowTile onPress={() => setPlaying(getPlaylists(shows, index))} show={item} />
            )}
            showsHorizontalScrollIndicator={false}
          />
        </View>
      ) : null}
      {/* The last show may grow old while it plays. */}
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

export const TopicalStories = connector(BaseTopicalStories)
