import { memo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import { StoryRow } from '@/components/player/StoryRow'
import { useKeptPlace } from '@/loading/lateSections'
import { useMinute } from '@/loading/useMinute'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { playerStoriesStyles } from '@/screens/feed/topicalStories/storyRowStyles'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { getPlayerStoryGroups, type PlayerStoryGroup, type StoryFilter } from './playerStoryGroups'
import { StoryGroupTile } from './StoryGroupTile'

interface Props
  extends FocusProps,
    Pick<StoryFilter, 'includeShowNames'>,
    Pick<StoryPlayerProps, 'adConfig' | 'analytics'> {
  readonly title?: string | undefined
}

const keyOf = ({ id }: PlayerStoryGroup) => id

const NONE: readonly PlayerStoryGroup[] = []

const drawTile = (group: PlayerStoryGroup, play: () => void) => (
  <StoryGroupTile group={group} onPress={play} />
)

/** Memoised, since the screen is often drawn for other reasons. */
const Stories = memo(StoryRow<PlayerStoryGroup>)

/** Stories of the last 24 hours about the user's players, grouped by the players in them. */
export const PlayerStories = (props: Props) => {
  const { adConfig, analytics, includeShowNames, isFocused, title = 'LATEST STORIES' } = props
  const now = useMinute(isFocused)
  const [getStories] = useState(() => keptView(getPlayerStoryGroups))
  const stories = useSelector((state: RootState) => getStories(state, { includeShowNames }, now))
  const hasPlace = useKeptPlace(isFocused, stories.length > 0)
  return (
    <Stories
      adConfig={adConfig}
      analytics={analytics}
      groups={hasPlace ? stories : NONE}
      keyOf={keyOf}
      renderTile={drawTile}
      styles={styles}
      title={title}
    />
  )
}

const styles = StyleSheet.create({
  container: { gap: 8, paddingVertical: 8 },
  tiles: { gap: 12, paddingTop: 4 },
  title: playerStoriesStyles.heading,
})
