import { type ConnectedProps, connect } from 'react-redux'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { ContentCard } from '@/components/contentCards/ContentCard'
import { PagedList } from '@/components/pagedList/PagedList'
import { getArticleUrl } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import type { ContentItem } from '@/domain/content/contentSlice'
import { getVideoPlaylist } from '@/domain/content/videoPlaylist'
import { i18nService } from '@/i18n/i18nService'
import { FocusedScreen } from '@/navigation/FocusedScreen'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { memoize } from '@/util/memoize'
import { createPaging, NOTHING_LOADS, type Paging } from '@/util/paging'
import { Video } from '@/video/Video'
import { VIDEO_AD } from './feedAds'
import { loadNewsPage, NEWS, shapeNewsItems } from './newsItems'
import { SponsorAd } from './SponsorAd'
import { TopicalStories } from './topicalStories/TopicalStories'

const getNewsItems = memoize(shapeNewsItems)

const connector = connect(
  ({ configState, contentState, debugState, userPreferenceState, userState }: RootState) => ({
    configState,
    hasCaptions: Boolean(userState.closedCaptioning),
    isOffline: userPreferenceState.connectionType === 'none',
    isStaging: debugState.environment === 'staging',
    items: getNewsItems(contentState.mixed, i18nService.language()),
    news: contentState.mixed[NEWS],
  }),
  { getStoryVideos, loadNewsPage },
)

type Props = ConnectedProps<typeof connector> & FocusProps

const NO_VIDEO = { playlist: null, playlistVideoIndex: 0 }

interface State {
  readonly paging: Paging
  readonly playlist: ReturnType<typeof getVideoPlaylist>['playlist'] | null
  readonly playlistVideoIndex: number
}

const VIDEO_PAGE = { pageDetail: 'landing', siteSection: 'feed', siteSubsection: 'feed' }

const keyOf = ({ id }: ContentItem) => id

/** What the game's editors write, film and offer. */
export class BaseNewsTab extends FocusedScreen<Props, State> {
  override state: State = { ...NO_VIDEO, paging: NOTHING_LOADS }

  private readonly pages = createPaging((paging) => this.setState({ paging }))

  override componentDidMount() {
    if (this.props.isFocused) this.onNewsRefresh()
  }

  override componentDidUpdate(before: Props) {
    if (this.hasComeBack(before)) this.onNewsRefresh()
  }

  onNewsRefresh = () => {
    this.pages.loadFirst(() => this.props.loadNewsPage())
    if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)) this.props.getStoryVideos()
  }

  onNewsEndReached = () => {
    const { news } = this.props
    if (news && !news.complete) {
      this.pages.loadNext(() => this.props.loadNewsPage(news.data.length))
    }
  }

  onArticleCardPress = ({ title = '', url }: ContentItem) => {
    if (!url) return
    const { configState } = this.props
    debouncedNavigate(SCREENS.ARTICLE.KEY, {
      siteSubsection: 'vuzazad news',
      title,
      url: getArticleUrl({ configState, url }),
    })
  }

  onPromoCardPress = ({ ctaLink, title = '' }: ContentItem) => {
    if (ctaLink) debouncedNavigate(SCREENS.WEB_VIEW.KEY, { TITLE: title, URI: ctaLink })
  }

  onVideoCardPress = ({ id }: ContentItem) => {
    const { isOffline, items } = this.props
    if (!isOffline) this.setState(getVideoPlaylist(items, id))
  }

  onDismissVideo = () => this.setState(NO_VIDEO)

  renderNewsItem = ({ item }: { readonly item: ContentItem }) => (
    <ContentCard
      item={item}
      onArticleCardPress={this.onArticleCardPress}
      onPromoCardPress={this.onPromoCardPress}
      onVideoCardPress={this.onVideoCardPress}
    />
  )

  override render() {
    const { hasCaptions, isStaging, items } = this.props
    const { paging, playlist, playlistVideoIndex } = this.state
    return (
      <>
        <PagedList
          data={items}
          failureText="Error loading news"
          header={
            <>
              <TopicalStories adConfig={VIDEO_AD} analytics={trackingValues.view.feedVuzazadNews} />
              <SponsorAd />
            </>
          }
          keyExtractor={keyOf}
          onEndReached={this.onNewsEndReached}
          onRefresh={this.onNewsRefresh}
          paging={paging}
          renderItem={this.renderNewsItem}
          testID="vuzazadNews"
        />
        {playlist?.length ? (
          <Video
            adConfig={VIDEO_AD}
            analytics={VIDEO_PAGE}
            defaultClosedCaptionEnabled={hasCaptions}
            loop
            onDismiss={this.onDismissVideo}
            playlist={playlist}
            playlistVideoIndex={playlistVideoIndex}
            staging={isStaging}
          />
        ) : null}
      </>
    )
  }
}

export const NewsTab = connector(BaseNewsTab)
