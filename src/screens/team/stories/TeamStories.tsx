/*
 * Shows the row of player stories with the content that belongs below it. While the stories are
 * still on their way, a placeholder of fixed height takes the place of both, for as long as the
 * short wait allows. After that the groups are read from the store and handed to the row, and the
 * children follow it. The row is memoised, so its constant props are made once, outside the
 * components.
 */
import { memo, type PropsWithChildren, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingPlace } from '@/components/list/LoadingPlace'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import { StoryRow } from '@/components/player/StoryRow'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { useKeptPlace, useShortWait } from '@/loading/lateSections'
import { useMinute } from '@/loading/useMinute'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { playerStoriesStyles } from '@/screens/feed/topicalStories/storyRowStyles'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { getPlayerStoryGroups, type PlayerStoryGroup, type StoryFilter } from './playerStoryGroups'
import { StoryGroupTile } from './StoryGroupTile'

interface RowProps extends FocusProps, Pick<StoryPlayerProps, 'adConfig' | 'analytics'> {
  readonly stories: readonly PlayerStoryGroup[]
  readonly title?: string | undefined
}

interface Props extends Omit<RowProps, 'stories'>, Pick<StoryFilter, 'includeShowNames'> {
  readonly isLoading: boolean
}

/**
 * Height of the placeholder. It should agree with the height of the drawn row, or the content
 * below would still jump.
 */
const HEIGHT = 148

const keyOf = ({ id }: PlayerStoryGroup) => id

/**
 * The same empty list each time, so that the memoised row isn't drawn again for a new one.
 */
const NONE: RowProps['stories'] = []

const drawTile = (group: PlayerStoryGroup, play: () => void) => (
  <StoryGroupTile group={group} onPress={play} />
)

/** Memoised, since the screen is often drawn for other reasons. */
const Stories = memo(StoryRow<PlayerStoryGroup>)

/**
 * A component of its own, because it has a hook that must not follow the early return in its
 * parent. It is mounted once the wait is over.
 */
const Row = (props: RowProps) => {
  const { adConfig, analytics, isFocused, stories, title = 'LATEST STORIES' } = props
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

/**
 * Stories of the last 24 hours about the user's players, grouped by the players in them. The
 * children below wait a moment for them, so that they needn't move.
 */
export const PlayerStories = ({
  children,
  includeShowNames,
  isLoading,
  ...row
}: PropsWithChildren<Props>) => {
  const now = useMinute(row.isFocused)
  // Made once per mounted component, as the initializer runs on the first draw alone. A view made
  // at each draw could keep nothing.
  const [getStories] = useState(() => keptView(getPlayerStoryGroups))
  // Without the setting for other players, stories about nobody on the user's team are left out.
  const stories = useSelector((state: RootState) => getStories(state, { includeShowNames }, now))
  // An empty list counts as known too, so a user without stories isn't kept waiting for them.
  const isKnown = useSelector(({ playerVideosState }: RootState) =>
    Boolean(playerVideosState.storyVideos),
  )
  // Affects the wait alone: with the feature off, the row and the children are drawn at once.
  const isOn = FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)
  // The hook runs at each draw, before any return, so the order of hooks stays the same.
  if (useShortWait(isLoading && !isKnown && isOn)) return <LoadingPlace height={HEIGHT} />
  return (
    <>
      <Row {...row} stories={stories} />
      {children}
    </>
  )
}

const styles = StyleSheet.create({
  container: { gap: 8, paddingVertical: 8 },
  tiles: { gap: 12, paddingTop: 4 },
  title: playerStoriesStyles.heading,
})
