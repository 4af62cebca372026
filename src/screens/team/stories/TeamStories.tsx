import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadingPlace } from '@/components/list/LoadingPlace'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import { StoryRow } from '@/components/player/StoryRow'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { playerStoriesStyles } from '@/screens/feed/topicalStories/storyRowStyles'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { leagueNow } from '@/util/leagueTime'
import { getPlayerStoryGroups, type PlayerStoryGroup, type StoryFilter } from './playerStoryGroups'
import { StoryGroupTile } from './StoryGroupTile'

const connector = connect(() => {
  const getStories = keptView(getPlayerStoryGroups)
  return (state: RootState, filter: StoryFilter) => ({
    isKnown: Boolean(state.playerVideosState.storyVideos),
    stories: getStories(state, filter, leagueNow()),
  })
}, {})

type Props = ConnectedProps<typeof connector> &
  StoryFilter &
  Pick<StoryPlayerProps, 'adConfig' | 'analytics'> & {
    readonly isLoading?: boolean
    readonly title?: string
  }

const HEIGHT = 148

const keyOf = ({ id }: PlayerStoryGroup) => id

/** Stories of the last 24 hours about the user's players, grouped by the players in them. */
export const BasePlayerStories = ({
  adConfig,
  analytics,
  isKnown,
  isLoading = false,
  stories,
  title = 'LATEST STORIES',
}: Props) =>
  isLoading && !isKnown && FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES) ? (
    <LoadingPlace height={HEIGHT} />
  ) : (
    <StoryRow
      adConfig={adConfig}
      analytics={analytics}
      groups={stories}
      keyOf={keyOf}
      renderTile={(group, play) => <StoryGroupTile group={group} onPress={play} />}
      styles={styles}
      title={title}
    />
  )

export const PlayerStories = connector(BasePlayerStories)

const styles = StyleSheet.create({
  container: { gap: 8, paddingVertical: 8 },
  tiles: { gap: 12, paddingTop: 4 },
  title: playerStoriesStyles.heading,
})
