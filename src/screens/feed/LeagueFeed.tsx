import { type ConnectedProps, connect } from 'react-redux'
import { getLeagueFeed } from '@/api/vuzazad/actions/feed'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { PagedList } from '@/components/pagedList/PagedList'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { COUNT_PER_FETCH, type FeedType } from '@/domain/feed/feedTypes'
import type { FeedItem } from '@/domain/feed/types'
import { FocusedScreen } from '@/navigation/FocusedScreen'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'
import { createPaging, NOTHING_LOADS, type Paging } from '@/util/paging'
import { getFeedSources } from './cardProps'
import { EmptyFeed } from './EmptyFeed'
import { FeedHeader } from './FeedHeader'
import { FeedRow } from './FeedRow'
import { type DisplayedItem, itemsOfType, shapeFeedItems } from './feedItems'

const connector = connect((state: RootState) => ({ sources: getFeedSources(state) }), {
  getLeagueStandings,
  getStoryVideos,
  getLeagueFeed,
})

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  readonly feedType: FeedType
  readonly leagueId: string
  readonly onFilterTypeChange: (feedType: FeedType) => void
  /** Opens the field for a new discussion, or for a reply to the one of an item. */
  readonly onShowInput: (feedItemId?: string) => void
}

const keyOf = ({ feedItemId }: DisplayedItem) => feedItemId

/** What has happened in the selected league, the newest first. */
export class BaseLeagueFeed extends FocusedScreen<Props, { readonly paging: Paging }> {
  override state = { paging: NOTHING_LOADS }

  private readonly pages = createPaging((paging) => this.setState({ paging }))

  private readonly displayedItems = memoize(
    (feedType: FeedType, feedItems: readonly FeedItem[] | undefined) =>
      shapeFeedItems(itemsOfType(feedType, feedItems)),
  )

  override componentDidMount() {
    if (this.props.isFocused) this.loadFeedData()
  }

  override componentDidUpdate(before: Props) {
    const { feedType, leagueId } = this.props
    if (leagueId !== before.leagueId || this.hasComeBack(before)) this.loadFeedData()
    else if (feedType !== before.feedType) this.loadFeedData(true)
  }

  loadFeedData = (skipStandings = false) => {
    const { feedType, leagueId } = this.props
    if (!leagueId) return
    this.pages.loadFirst(() => this.props.getLeagueFeed({ feedType, leagueId }))
    // The cards name the league's teams and managers.
    if (!skipStandings) this.props.getLeagueStandings({ leagueId })
    if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)) this.props.getStoryVideos()
  }

  onFeedRefresh = () => this.loadFeedData()

  onFeedEndReached = () => {
    const { feedType, leagueId, sources } = this.props
    const { complete, feedItems } = sources.feed ?? {}
    if (complete || !feedItems) return
    const page = { count: COUNT_PER_FETCH, feedType, leagueId, offset: feedItems.length }
    this.pages.loadNext(() => this.props.getLeagueFeed(page))
  }

  renderFeedItem = ({ index, item }: { readonly index: number; readonly item: DisplayedItem }) => (
    <FeedRow
      index={index}
      item={item}
      onReply={this.props.onShowInput}
      sources={this.props.sources}
    />
  )

  override render() {
    const { feedType, onFilterTypeChange, onShowInput, sources } = this.props
    const { paging } = this.state
    const feedItems = sources.feed?.feedItems
    const items = this.displayedItems(feedType, feedItems)
    const isEmpty = feedItems && !paging.loading && !paging.failed
    return (
      <PagedList
        data={items}
        extraData={sources}
        failureText="Error loading feed"
        header={
          <FeedHeader
            feedType={feedType}
            onFilterTypeChange={onFilterTypeChange}
            onNewPost={() => onShowInput()}
          />
        }
        keyExtractor={keyOf}
        ListEmptyComponent={isEmpty ? <EmptyFeed feedType={feedType} /> : null}
        onEndReached={this.onFeedEndReached}
        onRefresh={this.onFeedRefresh}
        paging={paging}
        renderItem={this.renderFeedItem}
        testID="leagueFeed"
      />
    )
  }
}

export const LeagueFeed = connector(BaseLeagueFeed)
