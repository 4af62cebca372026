import { Component } from 'react'
import type { Route } from 'react-native-tab-view'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { TabView } from '@/components/tabs/TabView'
import { renderTabBar } from '@/components/tabs/TopTabBar'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { FEED_TYPES, type FeedType } from '@/domain/feed/feedTypes'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { i18nService } from '@/i18n/i18nService'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { feedActions } from '@/store/actionTypes/feed'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { LeagueFeed } from './LeagueFeed'
import { NewsTab } from './NewsTab'
import { type Post, PostInput } from './PostInput'

const connector = connect(({ configState, feedState, selectedState }: RootState) => ({
  firstTab: getBootstrapByKey({ configState, key: 'league.feed.default.tab' }),
  isFeedPending: feedState.status === feedActions.GET_FEED_PENDING,
  leagueId: getSelectedLeagueId(selectedState),
}))

type Props = ConnectedProps<typeof connector> & FocusProps

const { feed, feedVuzazadNews } = trackingValues.view
const { ALL, DISCUSSIONS } = FEED_TYPES

const TABS = [
  { key: 'league-feed', title: 'navigation.leagueFeed', view: feed },
  { key: 'vuzazad-news', title: 'navigation.vuzazadNews', view: feedVuzazadNews },
]

interface State {
  readonly feedType: FeedType
  readonly leagueId: string
  readonly post: Post | null
  readonly tabIndex: number
}

/** The league's own life, and beside it the news of the game. */
export class BaseFeedScreen extends Component<Props, State> {
  /** Another league's feed begins with all that has happened there. */
  static getDerivedStateFromProps({ leagueId }: Props, state: State): Partial<State> | null {
    return leagueId === state.leagueId ? null : { feedType: ALL.value, leagueId, post: null }
  }

  override state: State = {
    feedType: ALL.value,
    leagueId: this.props.leagueId,
    post: null,
    tabIndex: Math.max(
      0,
      TABS.findIndex(({ key }) => key === this.props.firstTab),
    ),
  }

  onIndexChange = (tabIndex: number) => this.setState({ tabIndex })

  onFilterTypeChange = (feedType: FeedType) => this.setState({ feedType })

  onShowInput = (parentFeedItemId?: string) => this.setState({ post: { parentFeedItemId } })

  onHideInput = () => this.setState({ post: null })

  /** Whoever has written wants to see it. */
  private readonly onPosted = () => {
    this.onHideInput()
    const { feedType } = this.state
    if (feedType !== DISCUSSIONS.value) this.onFilterTypeChange(ALL.value)
  }

  private readonly renderScene = ({ route }: { readonly route: Route }) => {
    const { isFocused, leagueId } = this.props
    const isShown = isFocused && route.key === TABS[this.state.tabIndex]?.key
    if (route.key === 'vuzazad-news') return <NewsTab isFocused={isShown} />
    return (
      <LeagueFeed
        feedType={this.state.feedType}
        isFocused={isShown}
        leagueId={leagueId}
        onFilterTypeChange={this.onFilterTypeChange}
        onShowInput={this.onShowInput}
      />
    )
  }

  override render() {
    const { isFeedPending, isFocused, leagueId } = this.props
    const { post, tabIndex } = this.state
    const routes = TABS.map(({ key, title }) => ({ key, title: i18nService.t(title) }))
    const { key, view } = TABS[tabIndex] ?? {}
    return (
      <ScreenContainer avoidKeyboard>
        <PostInput
          leagueId={leagueId}
          onHide={this.onHideInput}
          onPosted={this.onPosted}
          post={post}
        >
          <TabView
            lazy
            navigationState={{ index: tabIndex, routes }}
            onIndexChange={this.onIndexChange}
            renderScene={this.renderScene}
            renderTabBar={renderTabBar}
            swipeEnabled={false}
          />
        </PostInput>
        {view ? (
          <TabTracker
            isFocused={isFocused && !isFeedPending && leagueId !== ''}
            key={key}
            pageAnalytics={view}
          />
        ) : null}
      </ScreenContainer>
    )
  }
}

export const FeedScreen = connector(withNavigationFocus(BaseFeedScreen))
