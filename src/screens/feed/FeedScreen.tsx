/*
 * Holds the state that the two tabs and the post field share: the open tab, and a `Visit` with the
 * league, the filter and the post. `LeagueFeed` changes the visit through `filter` and `write`,
 * while `PostInput` gets the post and reports back through `onHide` and `onPosted`. Focus flows
 * downwards: a tab counts as focused when the screen is focused and the tab is the one shown.
 */
import { type ComponentProps, useCallback, useState } from 'react'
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

const connector = connect(({ configState, selectedState }: RootState) => ({
  firstTab: getBootstrapByKey({ configState, key: 'league.feed.default.tab' }),
  leagueId: getSelectedLeagueId(selectedState),
}))

type Props = ConnectedProps<typeof connector> & FocusProps

interface TrackerProps extends ComponentProps<typeof TabTracker> {
  /**
   * While this is true, the tracker is told that the tab is out of focus. It applies to both tabs,
   * since the status is read without regard to the one shown.
   */
  readonly isFeedPending: boolean
}

// A component of its own, so that loading a page doesn't redraw the whole screen.
const FeedTracker = connect(({ feedState }: RootState) => ({
  isFeedPending: feedState.status === feedActions.GET_FEED_PENDING,
}))(({ isFeedPending, isFocused, pageAnalytics }: TrackerProps) => (
  <TabTracker isFocused={isFocused && !isFeedPending} pageAnalytics={pageAnalytics} />
))

const { feed, feedVuzazadNews } = trackingValues.view
const { ALL, DISCUSSIONS } = FEED_TYPES

/**
 * The order gives the indexes that `TabView` uses. The news must stay at index 1, because the
 * first tab is chosen by comparing with `TABS[1].key`. The titles are translation keys.
 */
const TABS = [
  { key: 'league-feed', title: 'navigation.leagueFeed', view: feed },
  { key: 'vuzazad-news', title: 'navigation.vuzazadNews', view: feedVuzazadNews },
] as const

/** The user's choices in a league's feed. */
interface Visit {
  readonly feedType: FeedType
  /**
   * Kept with the choices so that a change of league can be noticed while drawing.
   */
  readonly leagueId: string
  /** The post that is being written. */
  readonly post: Post | null
}

const beginIn = (leagueId: string): Visit => ({ feedType: ALL.value, leagueId, post: null })

/** If the sent post's field is still open, closes it and selects a filter that shows the post. */
const afterPosting = (visit: Visit, sent: Post | null): Visit => {
  // Compares by identity, which works because each press of a write or reply button makes a new
  // object. If the user has begun another post while this one was being sent, that post stays open
  // and the filter stays as it is.
  if (visit.post !== sent) return visit
  // The discussions filter is kept. From any other one the feed goes to `ALL`, since that filter
  // might hide the new post.
  const feedType = visit.feedType === DISCUSSIONS.value ? DISCUSSIONS.value : ALL.value
  return { ...visit, feedType, post: null }
}

/** Two tabs: the league's feed and the news. */
export const BaseFeedScreen = ({ firstTab, isFocused, leagueId }: Props) => {
  // Runs at the first render alone, so a later change in the configuration doesn't move the user
  // to another tab. Any value but the key of the news, even a missing one, opens the feed.
  const [tabIndex, setTabIndex] = useState(() => (firstTab === TABS[1].key ? 1 : 0))
  // Setting the state during a render makes React repeat it before drawing the children, so none
  // of them sees the new league with the old filter. The repeat finds equal ids and stops there.
  const [visit, setVisit] = useState(() => beginIn(leagueId))
  // Another league's feed starts without a filter.
  if (visit.leagueId !== leagueId) setVisit(beginIn(leagueId))

  // Memoised, since new functions would redraw every card.
  const write = useCallback((post: Post | null) => setVisit((now) => ({ ...now, post })), [])
  // Building on `now` instead of `visit` is what allows the empty list of dependencies.
  const filter = useCallback((feedType: FeedType) => setVisit((now) => ({ ...now, feedType })), [])

  const routes = TABS.map(({ key, title }) => ({ key, title: i18nService.t(title) }))
  // An index without a tab falls back to the feed. `shownTab` is also the tracker's key, so
  // switching tabs mounts a new tracker.
  const { key: shownTab, view } = TABS[tabIndex] ?? TABS[0]
  return (
    <ScreenContainer avoidKeyboard>
      <PostInput
        leagueId={leagueId}
        onHide={() => write(null)}
        onPosted={(sent) => setVisit((now) => afterPosting(now, sent))}
        post={isFocused ? visit.post : null}
      >
        <TabView
          lazy
          navigationState={{ index: tabIndex, routes }}
          onIndexChange={setTabIndex}
          renderScene={({ route: { key } }) =>
            key === 'vuzazad-news' ? (
              <NewsTab isFocused={isFocused && key === shownTab} />
            ) : (
              <LeagueFeed
                feedType={visit.feedType}
                isFocused={isFocused && key === shownTab}
                key={leagueId}
                leagueId={leagueId}
                onFilterTypeChange={filter}
                onWrite={write}
              />
            )
          }
          renderTabBar={renderTabBar}
          swipeEnabled={false}
        />
      </PostInput>
      <FeedTracker isFocused={isFocused} key={shownTab} pageAnalytics={view} />
    </ScreenContainer>
  )
}

export const FeedScreen = withNavigationFocus(connector(BaseFeedScreen))
