/*
 * Draws the row of player stories from the store. The outer component adds the current minute, the
 * connector turns state, filter and minute into groups, and the base component decides whether the
 * row may show them. The row is memoised, so what is passed to it should keep its identity between
 * draws.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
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

/**
 * The outer function runs once for each mounted row, which gives each its own kept view. Two rows
 * with different filters therefore don't displace each other's result.
 */
const connector = connect(() => {
  const getStories = keptView(getPlayerStoryGroups)
  // The rest holds all other own props too, such as the title. The selector reads just the two
  // filter fields from it.
  return (state: RootState, { now, ...filter }: StoryFilter & { readonly now: number }) => ({
    stories: getStories(state, filter, now),
  })
}, {})

interface OwnProps
  extends FocusProps,
    StoryFilter,
    Pick<StoryPlayerProps, 'adConfig' | 'analytics'> {
  readonly title?: string | undefined
}

type Props = ConnectedProps<typeof connector> & OwnProps

const keyOf = ({ id }: PlayerStoryGroup) => id

/**
 * One shared empty list. A new one at each draw would defeat the memoised row.
 */
const NONE: readonly PlayerStoryGroup[] = []

/**
 * Stands outside the component for the same reason: its identity never changes.
 */
const drawTile = (group: PlayerStoryGroup, play: () => void) => (
  <StoryGroupTile group={group} onPress={play} />
)

/** Memoised, since the screen is often drawn for other reasons. */
const Stories = memo(StoryRow<PlayerStoryGroup>)

export const BasePlayerStories = (props: Props) => {
  const { adConfig, analytics, isFocused, stories, title = 'LATEST STORIES' } = props
  // The hook hears whether there are stories, but its answer decides. Until it agrees, the row
  // gets the empty list even if stories have arrived.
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

const ConnectedPlayerStories = connector(BasePlayerStories)

/** Stories of the last 24 hours about the user's players, grouped by the players in them. */
export const PlayerStories = (props: OwnProps) => (
  <ConnectedPlayerStories {...props} now={useMinute(props.isFocused)} />
)

const styles = StyleSheet.create({
  container: { gap: 8, paddingVertical: 8 },
  tiles: { gap: 12, paddingTop: 4 },
  title: playerStoriesStyles.heading,
})
