import { type ConnectedProps, connect } from 'react-redux'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import { StoryRow } from '@/components/player/StoryRow'
import type { RootState } from '@/store/types'
import { leagueNow } from '@/util/leagueTime'
import { ShowTile } from './ShowTile'
import { topicalStoriesStyles as styles } from './storyRowStyles'
import { getStoryShows, type StoryShow } from './storyShows'

const connector = connect(
  ({ playerVideosState }: RootState) => ({ shows: getStoryShows(playerVideosState, leagueNow()) }),
  {},
)

type Props = ConnectedProps<typeof connector> & Pick<StoryPlayerProps, 'adConfig' | 'analytics'>

const keyOf = ({ showName }: StoryShow) => showName

/** A tile for each show that has stories of the last 24 hours. A tap plays them. */
export const BaseTopicalStories = ({ adConfig, analytics, shows }: Props) => (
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

export const TopicalStories = connector(BaseTopicalStories)
