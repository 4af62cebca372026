/*
 * Shows a team's claims in two tabs, fed by one view object that is selected from the Redux store.
 * `useLoad` runs `loadWaivers` for the selected league and team, and the loaded claims come back
 * through the store as a new `view`, not as a return value. Until the store holds claims for that
 * team, a loading state or a failure with a retry takes the place of the tabs.
 */
import { useState } from 'react'
import { RefreshControl } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { TabView } from '@/components/tabs/TabView'
import { renderTabBar } from '@/components/tabs/TopTabBar'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useLoad } from '@/loading/useLoad'
import { WEB_VIEWS } from '@/navigation/webViews'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { PendingWaivers } from './PendingWaivers'
import { WaiverReport } from './WaiverReport'
import { loadWaivers } from './waiverLoads'
import { createWaiversView } from './waiversView'

const connector = connect(
  () => {
    // `connect` calls this outer function once for each mounted screen, so the view's memory lasts
    // as long as the screen. If the view were created in the inner function, each store change
    // would start without a previous result.
    const getView = createWaiversView()
    const key = WEB_VIEWS.ADDING_DROPPING_TRADING_PLAYERS.CONFIG_KEY
    return (state: RootState) => ({
      learnMoreUrl: getBootstrapByKey({ configState: state.configState, key }),
      view: getView(state),
    })
  },
  { loadWaivers },
)

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  /** 1 opens the report. */
  readonly initialTabIndex?: number
  /** Changes each time the user opens the screen, which then returns to the initial tab. */
  readonly visit?: unknown
}

const { waiversPending, waiversWaiverReport } = trackingValues.view

const TABS = [
  { key: 'pending', title: 'waiversScreen.pending', view: waiversPending },
  { key: 'waiver_report', title: 'waiversScreen.waiverReport', view: waiversWaiverReport },
] as const

/** Two tabs: the team's pending claims, and a report of the decided ones. */
export const BaseWaiversScreen = (props: Props) => {
  const { initialTabIndex = 0, isFocused, view, visit } = props
  const [index, setIndex] = useState(initialTabIndex)
  const [lastVisit, setLastVisit] = useState(visit)
  // Setting state while rendering makes React render again before it draws the children, so the
  // old tab doesn't flash up. `lastVisit` must change in the same branch, or the condition would
  // stay true and the renders would loop. With an unchanged `visit`, the tab that the user chose
  // stays: a user on tab 1 goes back to tab 0 only when a new visit brings that as its initial
  // tab.
  if (visit !== lastVisit) {
    setLastVisit(visit)
    setIndex(initialTabIndex)
  }
  const { hasClaims, hidePlayerRank, id, report } = view
  const { leagueId, teamId } = id
  // The tab index is among the dependencies, so switching tabs also loads the claims again.
  const { isRefreshing, refresh, reload, status } = useLoad(
    isFocused,
    () => props.loadWaivers(id),
    [leagueId, teamId, index],
  )

  // A team with no claims still gets the tabs, because this is about loading and not about the
  // number of claims. Once there are tabs, a failed reload leaves them in place.
  if (!hasClaims) {
    return (
      <ScreenContainer loading={status !== 'failed'}>
        <LoadFailure onPress={reload} text="Couldn’t load waivers" />
      </ScreenContainer>
    )
  }
  // TABS is built once on import, so it holds only text keys, which are translated at each render.
  const routes = TABS.map(({ key, title }) => ({ key, title: i18nService.t(title) }))
  // The tab's key is also the key of the tracker below, so a change of tab mounts a new tracker
  // with that tab's page.
  const tab = TABS[index] ?? TABS[0]
  const refreshControl = <RefreshControl onRefresh={refresh} refreshing={isRefreshing} />
  return (
    <ScreenContainer avoidKeyboard>
      <TabView
        lazy
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route: { key } }) =>
          key === 'pending' ? (
            // A new key clears typed bids when another league is selected.
            <PendingWaivers
              isFocused={isFocused}
              key={leagueId}
              learnMoreUrl={props.learnMoreUrl}
              refreshControl={refreshControl}
              view={view}
            />
          ) : (
            <WaiverReport
              hidePlayerRank={hidePlayerRank}
              refreshControl={refreshControl}
              report={report}
            />
          )
        }
        renderTabBar={renderTabBar}
        swipeEnabled={false}
      />
      <TabTracker isFocused={isFocused} key={tab.key} pageAnalytics={tab.view} />
    </ScreenContainer>
  )
}

export const WaiversScreen = withNavigationFocus(connector(BaseWaiversScreen))
