import { useIsFocused } from '@react-navigation/native'
import { memo } from 'react'
import { useSelector } from 'react-redux'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import { StoryRow } from '@/components/player/StoryRow'
import { useMinute } from '@/loading/useMinute'
import type { RootState } from '@/store/types'
import { ShowTile } from './ShowTile'
import { topicalStoriesStyles as styles } from './storyRowStyles'
import { getStoryShows, type StoryShow } from './storyShows'

type OwnProps = Pick<StoryPlayerProps, 'adConfig' | 'analytics'>

interface Props extends OwnProps {
  readonly shows: readonly StoryShow[]
}

const keyOf = ({ showName }: StoryShow) => showName

const Shows = memo(({ adConfig, analytics, shows }: Props) => (
  <StoryRow
    adConfig={adConfig}
    analytics={analytics}
    groups={shows}
    keyOf={keyOf}
    renderTile={(show, play) => <ShowTile onPress={play} show={show} />}
    styles={styles}
    title="TOPICAL STORIES"
  />
))

/** A tile for each show that has stories of the last 24 hours. A tap plays them. */
export const TopicalStories = (props: OwnProps) => {
  const now = useMinute(useIsFocused())
  const shows = useSelector(({ playerVideosState }: RootState) =>
    getStoryShows(playerVideosState, now),
  )
  return <Shows {...props} shows={shows} />
}
