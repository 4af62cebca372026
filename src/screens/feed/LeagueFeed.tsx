/*
 * Loads the league's feed page by page and draws it as rows below a header. Requests go through
 * `usePaging` and `loadInLeague`, the results arrive from the store in `sources`, and
 * `itemsOfType` and `shapeFeedItems` turn them into the displayed items. Hooks start the loads:
 * first the feed, then the names on its cards, then the checks for new items. If the loaded items
 * stop within a waiver run, further pages load without scrolling until the run is whole.
 */
import { memo, useMemo, useRef } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getFeedNews, getLeagueFeed } from '@/api/vuzazad/actions/feed'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { PagedList } from '@/components/pagedList/PagedList'
import { usePaging } from '@/components/pagedList/usePaging'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { COUNT_PER_FETCH, type FeedType } from '@/domain/feed/feedTypes'
import { useNews } from '@/loading/useRepeatedLoad'
import { useSeasonMoments } from '@/loading/useSeasonMoments'
import { useShown } from '@/loading/useShown'
import { stillOutOfView } from '@/navigation/stillOutOfView'
import { WhileInView } from '@/navigation/WhileInView'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { loadInLeague } from '@/screens/league/leaveLeague'
import type { RootState } from '@/store/types'
import { getFeedSources } from './cardProps'
import { EmptyFeed } from './EmptyFeed'
import { FeedHeader } from './FeedHeader'
import { FeedRow } from './FeedRow'
import { type DisplayedItem, endsInRun, itemsOfType, shapeFeedItems } from './feedItems'
import type { Post } from './PostInput'

const connector = connect((state: RootState) => ({ sources: getFeedSources(state) }), {
  getLeagueStandings,
  getStoryVideos,
  loadInLeague,
})

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  readonly feedType: FeedType
  readonly leagueId: string
  readonly onFilterTypeChange: (feedType: FeedType) => void
  readonly onWrite: (post: Post) => void
}

interface Page {
  readonly count: number
  readonly offset: number
}

const keyOf = ({ feedItemId }: DisplayedItem) => feedItemId

/** The feed of the selected league, newest first. */
export const BaseLeagueFeed = (props: Props) => {
  const { feedType, isFocused, leagueId, onFilterTypeChange, onWrite, sources } = props
  const { complete, feedItems } = sources.feed ?? {}
  // True while the loaded items stop within a waiver run that the next page may continue.
  const isRunOpen = endsInRun(sources.feed ?? {})
  // Memoised so that the rows keep their `item` objects between renders. With new ones, the `memo`
  // of `FeedRow` would save nothing.
  const items = useMemo(
    () => shapeFeedItems(itemsOfType(feedType, feedItems), isRunOpen),
    [feedItems, feedType, isRunOpen],
  )
  // Without a `page`, the action gets neither a count nor an offset and loads an ordinary first
  // page.
  const { loadFirst, loadNext, paging } = usePaging((page?: Page) =>
    props.loadInLeague(leagueId, getLeagueFeed({ ...page, feedType, leagueId })),
  )

  /** Loads the teams, managers and stories that the cards show. */
  const loadNames = () => {
    props.getLeagueStandings({ leagueId }, { quietly: true })
    if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)) props.getStoryVideos()
  }
  /** The list shown last. Returning to it reloads all its items, to keep the scroll position. */
  const lastShown = useRef('')
  const load = () => {
    const list = `${feedType} ${leagueId}`
    // Back on the same list with 21 items loaded, this gives 21 and all of them load in one
    // request. After a change of filter it gives 0, and so a plain first page.
    const count = lastShown.current === list ? (feedItems?.length ?? 0) : 0
    // Has to follow the comparison above, or every list would pass for the one shown last.
    lastShown.current = list
    loadFirst(count > COUNT_PER_FETCH ? { count, offset: 0 } : undefined)
  }
  const onEndReached = () => {
    // Before the first page has arrived, there is no length from which to go on.
    if (complete || !feedItems) return
    // The offset counts the loaded items, not the displayed ones, which are fewer when a filter
    // hides some or a run joins several in one card.
    loadNext({ count: COUNT_PER_FETCH, offset: feedItems.length })
  }
  // A failure counts as not resting. Otherwise an open run would request its failed page again
  // without the user's doing.
  const isResting = !paging.loading && !paging.failed
  useShown(isFocused, load, [feedType, leagueId])
  // Names load after the feed: browsers limit simultaneous requests, and most names are known.
  useShown(isFocused && feedItems !== undefined, loadNames, [leagueId])
  const loadNews = () => {
    // New items need a first page to join, so a failed one stops the check. The failure of a later
    // page doesn't.
    if (paging.loading || paging.failed === 'first') return
    props.loadInLeague(leagueId, getFeedNews({ feedType, leagueId }))
  }
  useNews(isFocused, loadNews, [feedType, leagueId])
  // If the first page has failed, a check for news would do nothing, so the whole load is tried
  // again.
  useSeasonMoments(isFocused, () => (paging.failed === 'first' ? load() : loadNews()))
  // The length is a dependency so that each page that arrives can start the next: in a run of
  // forty, at 15 and again at 30 items.
  useShown(isFocused && isResting && isRunOpen, onEndReached, [feedItems?.length])

  // Starts again from a plain first page, however many items were loaded.
  const onRefresh = () => {
    loadFirst()
    loadNames()
  }
  // An open run isn't shown yet, so a list without cards doesn't prove that the feed is empty. Nor
  // does one that is still loading or has failed.
  const isEmpty = feedItems && isResting && !isRunOpen
  return (
    <WhileInView isFocused={isFocused}>
      <PagedList
        data={items}
        extraData={sources}
        failureText="Couldn’t load the feed"
        header={
          <FeedHeader
            feedType={feedType}
            onFilterTypeChange={onFilterTypeChange}
            onWrite={onWrite}
          />
        }
        keyExtractor={keyOf}
        ListEmptyComponent={isEmpty ? <EmptyFeed feedType={feedType} /> : null}
        onEndReached={onEndReached}
        onRefresh={onRefresh}
        paging={paging}
        renderItem={({ index, item }) => (
          <FeedRow index={index} item={item} onWrite={onWrite} sources={sources} />
        )}
        testID="leagueFeed"
      />
    </WhileInView>
  )
}

/**
 * `memo` sits inside the connector, so `stillOutOfView` compares the props from the store as well
 * as those from the parent.
 */
export const LeagueFeed = connector(memo(BaseLeagueFeed, stillOutOfView))
