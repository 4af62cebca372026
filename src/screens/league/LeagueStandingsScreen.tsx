/*
 * Draws one league's page: the draft setup card before the draft, afterwards a card with the
 * standings or one week of playoff brackets. The store's view feeds two loads, the standings and
 * then the brackets, and the results come back through that view. The pressed tab and the picked
 * week are stored as raw choices and checked against the current view on every render, so a choice
 * that is no longer on offer simply stops counting. Focus gates both loads and is also handed to
 * the page tracker.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { useScrollOffset } from '@/components/scroll/useScrollOffset'
import { TabTracker } from '@/components/tabs/TabTracker'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYOFFS_DISPLAY } from '@/config/features/features'
import { useLoad } from '@/loading/useLoad'
import { WhileInView } from '@/navigation/WhileInView'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { MINUTE } from '@/util/durations'
import { getOpenTab, tabsOffered } from './getOpenTab'
import { LeagueHeading } from './LeagueHeading'
import { StandingsCard } from './StandingsCard'
import { StandingsLegends } from './StandingsLegends'
import { LeagueSetupCard } from './setup/LeagueSetupCard'
import { FilterButtonValues, type StandingsTab } from './standings/standingsTabs'
import { loadPlayoffWeek, loadStandings, openTeam } from './standingsActions'
import { createStandingsView } from './standingsView'
import { useBeforeDraft } from './useBeforeDraft'

/**
 * The outer function runs once per mounted screen, so each screen has its own selector from
 * `createStandingsView`. Creating the selector inside the inner function would make a new one for
 * every state change, and it could never reuse an earlier result.
 */
const connector = connect(
  () => {
    const getView = createStandingsView()
    return (state: RootState) => ({ view: getView(state) })
  },
  { loadPlayoffWeek, loadStandings, openTeam },
)

type Props = ConnectedProps<typeof connector> & FocusProps

const { leagueSetup, leagueStandings } = trackingValues.view

/** A league's standings and playoffs. Before the draft: its draft date and its teams. */
export const BaseLeagueStandingsScreen = ({ isFocused, view, ...props }: Props) => {
  const { leagueId, leagueSettings, phase } = view
  const isPreDraft = useBeforeDraft(view.draft)
  // Stays null until the user presses a tab, which lets `getOpenTab` follow the league's phase.
  const [pressedTab, setPressedTab] = useState<StandingsTab | null>(null)
  // While this is null no offered week matches it, so `view.playoffWeek` is shown.
  const [pickedWeek, setPickedWeek] = useState<number | null>(null)
  const { onScroll, scrollOffset } = useScrollOffset()

  // Derived on each render, not stored. With playoffs under way and nothing pressed it is the
  // playoff tab; an earlier press on "Overall" keeps winning if the league has divisions.
  const tab = getOpenTab(phase, pressedTab)
  // The playoffs may have moved to other weeks since the user picked one.
  const week = view.playoffWeeks.find((offered) => offered === pickedWeek) ?? view.playoffWeek
  const standings = useLoad(
    isFocused,
    (manner) => props.loadStandings(leagueId, manner),
    [leagueId],
    { isKnown: view.isKnown, maxAge: MINUTE },
  )

  // New playoff settings change the brackets, even if the weeks stay the same.
  const { playoffs, playoffSegmentSize } = leagueSettings ?? {}
  // Without a week there is nothing to ask for, so brackets are neither loaded nor refreshed.
  const hasBrackets = !isPreDraft && week !== undefined
  // Resolves at once when there is no week, so the action only ever gets a number.
  const loadBrackets = async () => week === undefined || props.loadPlayoffWeek({ leagueId, week })
  // Needs the draft check because `getOpenTab` knows nothing of the draft; the legends rely on
  // this too.
  const isPlayoffTab = !isPreDraft && tab === FilterButtonValues.playoffs
  // On another tab the brackets wait until the standings load has ended. On the playoff tab they
  // need not wait if the standings are already known.
  const brackets = useLoad(
    isFocused && hasBrackets && (standings.hasEnded || (isPlayoffTab && view.isKnown)),
    loadBrackets,
    [leagueId, week, playoffs, playoffSegmentSize],
    { maxAge: MINUTE },
  )

  // Both loads are refreshed together, since the container's `refreshing` flag covers both.
  const refresh = () => {
    standings.refresh()
    if (hasBrackets) brackets.refresh()
  }
  // Brackets that are still loading or have failed are left alone here; the press then only
  // switches the tab.
  const changeTab = (pressed: StandingsTab) => {
    setPressedTab(pressed)
    // The points may have changed since the brackets were last shown.
    if (pressed === FilterButtonValues.playoffs && brackets.status === 'loaded') brackets.update()
  }

  // Has to stay below the hooks, as React needs the same hook calls on every render. Only the
  // standings can blank the whole page; brackets report their loading inside the card.
  if (standings.status === 'loading') return <ScreenContainer loading />
  return (
    <>
      <WhileInView isFocused={isFocused}>
        <ScreenContainer
          onRefresh={refresh}
          onScroll={onScroll}
          refreshing={standings.isRefreshing || brackets.isRefreshing}
          scrollAnimated
          testID="LEAGUE_STANDINGS_SCREEN"
        >
          <LeagueHeading {...view.heading} />
          {standings.status === 'failed' ? (
            <LoadFailure onPress={standings.reload} text="Couldn’t load standings" />
          ) : null}
          {isPreDraft ? (
            <View style={styles.setup}>
              <LeagueSetupCard onTeamRowPress={props.openTeam} />
            </View>
          ) : (
            <StandingsCard
              brackets={{
                hasFailed: brackets.status === 'failed',
                isLoading: brackets.status === 'loading',
                onRetry: brackets.reload,
                onWeekChange: setPickedWeek,
                week,
              }}
              onTabPress={changeTab}
              onTeamRowPress={props.openTeam}
              scrollOffset={scrollOffset}
              tab={tab}
              tabs={tabsOffered(
                phase,
                FeatureService.shared.isKeyEnabled(FEATURE_PLAYOFFS_DISPLAY),
              )}
              view={view}
            />
          )}
          <BelowFirstView>
            <View style={styles.legends}>
              <StandingsLegends isPlayoffTab={isPlayoffTab} view={view} />
            </View>
          </BelowFirstView>
        </ScreenContainer>
      </WhileInView>
      <TabTracker
        isFocused={isFocused}
        key={isPreDraft ? 'setup' : tab}
        pageAnalytics={
          isPreDraft ? leagueSetup : { ...leagueStandings, siteSubsection: tab.toLowerCase() }
        }
      />
    </>
  )
}

/** Resets the tab, the week and the scroll position when another league is selected. */
const ScreenOfLeague = (props: Props) => (
  <BaseLeagueStandingsScreen {...props} key={props.view.leagueId} />
)

/**
 * The order of wrapping matters: `ScreenOfLeague` takes its key from `view.leagueId`, so it must
 * sit inside the connector that supplies `view`.
 */
export const LeagueStandingsScreen = withNavigationFocus(connector(ScreenOfLeague))

/**
 * `as const` keeps `'center'` a literal type. Outside `StyleSheet.create` it would widen to
 * `string` and no longer fit the style types.
 */
const column = { ...columnWidth, alignSelf: 'center', paddingHorizontal: 8 } as const

const styles = StyleSheet.create({
  setup: column,
  legends: { ...column, paddingVertical: 8 },
})
