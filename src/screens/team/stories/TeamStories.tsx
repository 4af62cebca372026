import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import { StoryRow } from '@/components/player/StoryRow'
import { playerStoriesStyles } from '@/screens/feed/topicalStories/storyRowStyles'
import type { RootState } from '@/store/types'
import { keepUnchanged } from '@/util/deepMerge'
import { getPlayerStoryGroups, type PlayerStoryGroup, type StoryFilter } from './playerStoryGroups'
import { StoryGroupTile } from './StoryGroupTile'

const connector = connect(() => {
  let stories: readonly PlayerStoryGroup[] = []
  return (state: RootState, filter: StoryFilter) => {
    stories = keepUnchanged(stories, getPlayerStoryGroups(state, filter, Date.now()))
    return { stories }
  }
}, {})

type Props = ConnectedProps<typeof connector> &
  StoryFilter &
  Pick<StoryPlayerProps, 'adConfig' | 'analytics'> & { readonly title?: string }

const keyOf = ({ id }: PlayerStoryGroup) => id

/** The stories of the last day about the user's players, by whom they are about. */
export const BasePlayerStories = ({
  adConfig,
  analytics,
  stories,
  title = 'LATEST STORIES',
}: Props) => (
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
