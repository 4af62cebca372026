import { FlatList, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Error as ErrorView } from '@/components/errorView/ErrorView'
import { failureView } from '@/components/errorView/failureView'
import { Label } from '@/components/label/Label'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { onDemand } from '@/components/onDemand/onDemand'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { COLORS } from '@/components/theme/colors'
import { ViewportProvider } from '@/components/viewport/ViewportProvider'
import { Analytics } from '@/config/analytics/Analytics'
import { loadInitialStorageData } from '@/config/preferences/actions'
import type { ContentItem } from '@/domain/content/contentSlice'
import { getVideoPlaylist } from '@/domain/content/videoPlaylist'
import { FocusedScreen } from '@/navigation/FocusedScreen'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { casting } from '@/platform/services/casting'
import { resetLastError } from '@/store/errorSlice'
import { trackingValues } from '@/tracking/trackingValues'
import { pause } from '@/util/coordination'
import { loadLeagueCards, loadNextStories, loadTheRest } from './firstLoads'
import { getHome } from './getHome'
import { HomeHeader } from './HomeHeader'
import { getContentItemKey, onArticleCardPress, onPromoCardPress } from './homeContent'
import { QORVuzazadVizbeeSignInDelegate } from './QORVuzazadVizbeeSignInDelegate'
import { startAssurance } from './startAssurance'

const connector = connect(getHome, {
  loadInitialStorageData,
  loadLeagueCards,
  loadNextStories,
  loadTheRest,
  onArticleCardPress,
  resetLastError,
})

interface LinkProps {
  /** Of the link by which a developer watches this device's analytics. */
  readonly griffonSessionId?: string
}

type Props = ConnectedProps<typeof connector> & FocusProps & LinkProps

/** Listed at first, and each time the user comes to their end. */
const STORIES = 10

const NO_VIDEO = { playlist: null, playlistVideoIndex: 0 }

interface State {
  /** Until the league cards are there; the rest comes as it may. */
  readonly isLoading: boolean
  readonly refreshing: boolean
  /**
   * How many of the stories are listed: below so tall a header the list would draw them all. None
   * are, nor what else lies below the first view, until that has been drawn.
   */
  readonly storyCount: number
  readonly playlist: ReturnType<typeof getVideoPlaylist>['playlist'] | null
  readonly playlistVideoIndex: number
  readonly visit: number
}

const ContentCard = onDemand(
  () => import('./belowFirstView').then((module) => module.ContentCard),
  () => <View style={styles.waitingCard} />,
)

const HomeVideo = onDemand(
  () => import('./belowFirstView').then((module) => module.HomeVideo),
  () => null,
)

/** Time to draw the league cards before anything else is read, in milliseconds. */
const FIRST_LOOK = 150

export class BaseHomeScreen extends FocusedScreen<Props, State> {
  override state: State = {
    ...NO_VIDEO,
    isLoading: true,
    refreshing: false,
    storyCount: 0,
    visit: 0,
  }

  private readonly signInDelegate = new QORVuzazadVizbeeSignInDelegate()
  private latestLoad = 0

  override componentDidMount() {
    this.props.loadInitialStorageData()
    Analytics.shared.trackView(trackingValues.view.home)
    this.signInDelegate.setUserState(this.props.userState)
    casting.setSignInDelegate(this.signInDelegate)
    this.loadScreenData()
  }

  /** The leagues are up to date when the user comes back. */
  override shouldComponentUpdate(next: Props, state: State) {
    const { userLeaguesCacheBuster } = this.props
    return (
      super.shouldComponentUpdate(next, state) ||
      next.userLeaguesCacheBuster !== userLeaguesCacheBuster
    )
  }

  override componentDidUpdate(before: Props) {
    const { griffonSessionId, isSignedIn, userState } = this.props
    this.signInDelegate.setUserState(userState)
    if (griffonSessionId && griffonSessionId !== before.griffonSessionId) {
      startAssurance(griffonSessionId)
    }
    const isOtherUser = isSignedIn !== before.isSignedIn
    if (!isOtherUser && !this.hasComeBack(before)) return
    this.setState(({ visit }) => ({ visit: visit + 1 }))
    if (isOtherUser || !this.state.refreshing) this.onRefresh()
  }

  override componentWillUnmount() {
    this.latestLoad += 1
  }

  loadScreenData = async () => {
    const load = ++this.latestLoad
    // An older load may have been for whoever was signed in before.
    const isLatest = () => load === this.latestLoad
    await this.props.loadLeagueCards()
    if (!isLatest()) return
    this.setState({ isLoading: false })
    if (!this.state.storyCount) {
      await pause(FIRST_LOOK)
      if (!isLatest()) return
      this.setState({ storyCount: STORIES })
    }
    await this.props.loadTheRest()
    if (isLatest()) this.setState({ refreshing: false })
  }

  onRefresh = () => {
    this.setState({ refreshing: true })
    this.loadScreenData()
  }

  private readonly tryAgain = () => {
    this.props.resetLastError()
    this.loadScreenData()
  }

  onScrollToEnd = () => {
    const { storyCount } = this.state
    const held = this.props.contentItems.length
    // Beyond those held, so that the next page's first stories are listed as soon as they come.
    this.setState({ storyCount: Math.min(storyCount, held) + STORIES })
    if (storyCount >= held) this.props.loadNextStories()
  }

  onVideoCardPress = ({ id }: ContentItem) => {
    const { connectionType, contentItems } = this.props
    if (connectionType !== 'none') this.setState(getVideoPlaylist(contentItems, id))
  }

  onDismissVideo = () => this.setState(NO_VIDEO)

  renderContentCard = ({ item }: { readonly item: ContentItem }) => (
    <ContentCard
      item={item}
      onArticleCardPress={this.props.onArticleCardPress}
      onPromoCardPress={onPromoCardPress}
      onVideoCardPress={this.onVideoCardPress}
    />
  )

  override render() {
    const { contentItems, environment, leagueLoad, userState } = this.props
    const { isLoading, playlist, playlistVideoIndex, refreshing, storyCount, visit } = this.state
    if (isLoading || leagueLoad === 'running') return <ScreenLoading />
    // A reply that can't be read tells nothing about the user's leagues.
    if (leagueLoad === 'failed') {
      return <ErrorView {...failureView(false)} onPress={this.tryAgain} />
    }
    const isWhole = storyCount > 0
    return (
      <View style={styles.container}>
        <ViewportProvider>
          <FlatList
            data={contentItems.slice(0, storyCount)}
            initialNumToRender={2}
            keyExtractor={getContentItemKey}
            ListFooterComponent={<LoadingFooter loading={this.props.isContentPending} />}
            ListHeaderComponent={<HomeHeader home={this.props} isWhole={isWhole} visit={visit} />}
            onEndReached={isWhole ? this.onScrollToEnd : null}
            onRefresh={this.onRefresh}
            refreshing={refreshing}
            renderItem={this.renderContentCard}
            testID="home"
            windowSize={10}
          />
        </ViewportProvider>
        {environment === 'production' ? null : (
          <View pointerEvents="none" style={styles.environment}>
            <Label danger>{environment}</Label>
          </View>
        )}
        {playlist?.length ? (
          <HomeVideo
            environment={environment}
            onDismiss={this.onDismissVideo}
            playlist={playlist}
            playlistVideoIndex={playlistVideoIndex}
            userState={userState}
          />
        ) : null}
      </View>
    )
  }
}

export const HomeScreen = connector(withNavigationFocus(BaseHomeScreen))

const styles = StyleSheet.create({
  container: { backgroundColor: COLORS.WESTAR, flex: 1 },
  environment: { alignItems: 'center', left: 0, position: 'absolute', right: 0, top: 8 },
  // About as high as a card, so that the list doesn't take its end to be near.
  waitingCard: { height: 320 },
})
