/*
 * Holds the two tabs of the waiver tool and the state that they share. `useClaimix` is called once
 * here, so both pages work with the same filters, lists and load status. The connector supplies
 * the view of the league and the load action, and a failed load comes back through `onFailure` as
 * an alert. Without a team, `NoTeam` takes the screen's place.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { TabView } from '@/components/tabs/TabView'
import { TopTabBar } from '@/components/tabs/TopTabBar'
import { COLORS } from '@/components/theme/colors'
import { i18nService } from '@/i18n/i18nService'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { showAlert } from '@/store/flowSlice'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'
import { NoTeam } from '../dashboard/NoTeam'
import { ClaimixPage } from './ClaimixPage'
import { type ClaimixRoute, getSelectedWeek } from './claimixFilters'
import { createClaimixView } from './claimixView'
import { loadClaimix } from './loadClaimix'
import { useClaimix } from './useClaimix'

const connector = connect(
  () => {
    // Made once for each mounted screen, so the selector isn't shared between screens.
    const getView = createClaimixView()
    return (state: RootState) => ({ view: getView(state) })
  },
  { loadClaimix, showAlert },
)

type Props = ClaimixRoute & ConnectedProps<typeof connector> & FocusProps

const { claimixBestAvailable, claimixLineup } = trackingValues.view

/**
 * The order matters, because `index` points into this list. The keys double as the `tab` of
 * `ClaimixPage`, and `as const` keeps them literal for that type.
 */
const TABS = [
  { key: 'best-available', title: 'velora.claimix.bestAvailable', view: claimixBestAvailable },
  { key: 'lineup', title: 'velora.claimix.lineup', view: claimixLineup },
] as const

/** The server's reason for a failed load, or a general text. */
const failureText = (error: unknown) => {
  // `error` can have any shape, so each step is checked. { data: { errors: [{ title: 'The league
  // is closed' }] } } gives that title, while a missing or empty list leads to the general text.
  const errors = valueAt(error, 'data', 'errors')
  const [first]: unknown[] = Array.isArray(errors) ? errors : []
  return textOrEmpty(valueAt(first, 'title')) || i18nService.t('velora.notLoaded.players')
}

/** The waiver tool: players that the user's team should add, and the best lineup with them. */
export const BaseClaimixScreen = ({ isFocused, view, ...props }: Props) => {
  const [index, setIndex] = useState(0)
  const tool = useClaimix({
    changeCount: view.changeCount,
    id: view.id,
    initialPositionId: props.initialPositionId,
    initialSort: props.initialSort,
    isShown: isFocused,
    load: props.loadClaimix,
    onFailure: (error) => props.showAlert({ message: failureText(error), type: 'warning' }),
  })
  const show = (chosen: number) => {
    setIndex(chosen)
    // The lineup is for a single week. If the chosen duration names none, it becomes the current
    // week as text, so week 5 gives '5'. A week that is already selected stays, and going back to
    // the first tab doesn't restore the longer period.
    const needsWeek = TABS[chosen]?.key === 'lineup' && !getSelectedWeek(tool.filters.duration)
    if (needsWeek) tool.change({ duration: String(view.id.week) })
  }
  // The fallback satisfies the type of an indexed access. Below, `key` mounts a new `TabTracker`
  // for each tab.
  const tab = TABS[index] ?? TABS[0]
  return (
    <ScreenContainer style={styles.screen}>
      <TabView
        lazy
        navigationState={{
          index,
          routes: TABS.map(({ key, title }) => ({ key, title: i18nService.t(title) })),
        }}
        onIndexChange={show}
        renderScene={({ route }) => <ClaimixPage tab={route.key} tool={tool} view={view} />}
        renderTabBar={(bar) => <TopTabBar {...bar} premium />}
      />
      <TabTracker isFocused={isFocused} key={tab.key} pageAnalytics={tab.view} />
    </ScreenContainer>
  )
}

/** The screen for the selected league. `key` resets it when another league is selected. */
const ScreenOfLeague = (props: Props) => {
  const { leagueId, teamId } = props.view.id
  return teamId ? <BaseClaimixScreen {...props} key={leagueId} /> : <NoTeam />
}

/**
 * The connector is inside, so `isFocused` passes through it to the screen.
 */
export const ClaimixScreen = withNavigationFocus(connector(ScreenOfLeague))

const styles = StyleSheet.create({ screen: { backgroundColor: COLORS.WILD_SAND } })
