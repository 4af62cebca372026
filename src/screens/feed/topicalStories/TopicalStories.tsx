/*
 * Connects the story shows in the store to a row of tiles. The outer component passes the current
 * time down as a prop, the connector uses it to choose the shows, and the row gives each tile a
 * `play` function for its tap.
 */
import { useIsFocused } from '@react-navigation/native'
import { type ConnectedProps, connect } from 'react-redux'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import { StoryRow } from '@/components/player/StoryRow'
import { useMinute } from '@/loading/useMinute'
import type { RootState } from '@/store/types'
import { ShowTile } from './ShowTile'
import { topicalStoriesStyles as styles } from './storyRowStyles'
import { getStoryShows, type StoryShow } from './storyShows'

/**
 * As `now` is a prop, the shows are chosen again when it changes, even if the store stays the
 * same.
 */
const connector = connect(
  ({ playerVideosState }: RootState, { now }: { readonly now: number }) => ({
    shows: getStoryShows(playerVideosState, now),
  }),
  {},
)

type OwnProps = Pick<StoryPlayerProps, 'adConfig' | 'analytics'>

/**
 * Names are unique here, since the shows are grouped by name.
 */
const keyOf = ({ showName }: StoryShow) => showName

export const BaseTopicalStories = ({
  adConfig,
  analytics,
  shows,
}: ConnectedProps<typeof connector> & OwnProps) => (
  <StoryRow
    adConfig={adConfig}
    analytics={analytics}
    groups={shows}
    keyOf={keyOf}
    renderTile={(show, play) => <ShowTile onPress={play} show={show} />}
    styles={styles}
    title="TOPICAL STORIES"
  />
)

const ConnectedTopicalStories = connector(BaseTopicalStories)

/** A tile for each show that has stories of the last 24 hours. A tap plays them. */
export const TopicalStories = (props: OwnProps) => (
  <ConnectedTopicalStories {...props} now={useMinute(useIsFocused())} />
)
