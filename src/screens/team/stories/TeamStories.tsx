import { memo, type PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadingPlace } from '@/components/list/LoadingPlace'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import { StoryRow } from '@/components/player/StoryRow'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { useKeptPlace, useShortWait } from '@/loading/lateSections'
import type { FocusProps } from '@/navigation/withNavigationFocus'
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

interface RowProps
  extends FocusProps,
    Pick<ConnectedProps<typeof connector>, 'stories'>,
    Pick<StoryPlayerProps, 'adConfig' | 'analytics'> {
  readonly title?: string
}

interface Props extends ConnectedProps<typeof connector>, RowProps, StoryFilter {
  readonly isLoading?: boolean
}

const HEIGHT = 148

const keyOf = ({ id }: PlayerStoryGroup) => id

const NONE: RowProps['stories'] = []

const drawTile = (group: PlayerStoryGroup, play: () => void) => (
  <StoryGroupTile group={group} onPress={play} />
)

/** Memoised, since the screen is often drawn for other reasons. */
const Stories = memo(StoryRow<PlayerStoryGroup>)

const Row = ({ isFocused, stories, title = 'LATEST STORIES', ...ofPlayer }: RowProps) => {
  const hasPlace = useKeptPlace(isFocused, stories.length > 0)
  return (
    <Stories
      {...ofPlayer}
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
export const BasePlayerStories = ({
  children,
  isKnown,
  isLoading = false,
  ...row
}: PropsWithChildren<Props>) => {
  const isOn = FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)
  if (useShortWait(isLoading && !isKnown && isOn)) return <LoadingPlace height={HEIGHT} />
  return (
    <>
      <Row {...row} />
      {children}
    </>
  )
}

export const PlayerStories = connector(BasePlayerStories)

const styles = StyleSheet.create({
  container: { gap: 8, paddingVertical: 8 },
  tiles: { gap: 12, paddingTop: 4 },
  title: playerStoriesStyles.heading,
})
