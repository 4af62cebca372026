/*
 * Loads and draws a team's week. The connector turns the store and the route into one `view`,
 * whose `selectedId` names the league, team and week that the loads are keyed by. The lineup loads
 * first; after it come the tabs ahead, for the user's own team, and the repeated live loads while
 * the week is under way. Results reach the screen through the store, so a lineup that is already
 * known can be drawn while a newer one loads.
 */
import { useCallback, useEffect, useEffectEvent } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadingPlace } from '@/components/list/LoadingPlace'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useLoad } from '@/loading/useLoad'
import { useRepeatedLoad } from '@/loading/useRepeatedLoad'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { setWeek } from '@/store/selectedSlice'
import type { RootState } from '@/store/types'
import { MINUTE } from '@/util/durations'
import { requestOptimization } from './lineup/lineupRoutes'
import { forgetPickedWeek } from './roster/forgetPickedWeek'
import { loadTabsAhead } from './roster/loadTabsAhead'
import { openLineupEditor } from './roster/openLineupEditor'
import { RosterHeader } from './roster/RosterHeader'
import { TeamWeek } from './roster/TeamWeek'
import { followTeamWeek, loadTeamWeek } from './roster/teamWeekLoads'
import { createTeamRosterView, type TeamOfRoute } from './teamRosterView'

interface OfRoute extends TeamOfRoute {
  /** Set by links that ask for the best lineup. */
  readonly optimizeNow?: boolean | undefined
}

/**
 * The outer function runs once for each mounted screen, so each gets a view selector of its own
 * and two open rosters don't share one.
 */
const connector = connect(
  () => {
    const getView = createTeamRosterView()
    return (state: RootState, own: OfRoute) => {
      const { flowState, selectedState, teamRosterState, userPreferenceState } = state
      const { tradesUpdatedTimestamp = 0, waiversUpdatedTimestamp = 0 } = flowState
      return {
        changedAt: Math.max(tradesUpdatedTimestamp, waiversUpdatedTimestamp),
        isRosterEditPending: teamRosterState.status === teamRosterActions.EDIT_TEAM_ROSTER_PENDING,
        optimizeButtonAnimated: Boolean(
          userPreferenceState.preferences?.optimizeLineupDontShowAgain,
        ),
        selectedLeagueId: getSelectedLeagueId(selectedState),
        showAutoOptimizePromo: teamRosterState.status === teamRosterActions.OPTIMIZE_LINEUP_SUCCESS,
        view: getView(state, own),
      }
    }
  },
  { followTeamWeek, forgetPickedWeek, loadTabsAhead, loadTeamWeek, openLineupEditor, setWeek },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OfRoute

/** Height of the spinner's place while the lineup loads. */
const LINEUP_PLACE = 240

/** A team's week: the matchup, the lineup with live points, and the top free agents. */
export const BaseTeamRosterScreen = (props: Props) => {
  const { isFocused, setWeek, view } = props
  const { header, selectedId } = view
  const { opponentView } = header
  const { leagueId, teamId, week } = selectedId
  // Only a route that names a team makes the screen report an opened league.
  const isOfRoute = Boolean(props.teamId)
  useOpenedLeague(isFocused && isOfRoute, props.selectedLeagueId)

  // A user without a team in the league has nothing to load.
  const mayHaveTeam = teamId !== '' || view.isLeagueMissing
  // Another league, team or week is another load. A later trade or waiver time, or a changed
  // Lynrix setting, is passed as a change to the same lineup instead.
  const { hasEnded, isRefreshing, refresh, reload, status } = useLoad(
    isFocused && mayHaveTeam,
    (manner) => props.loadTeamWeek({ id: selectedId, opponentView }, manner),
    [leagueId, teamId, week],
    {
      changes: [props.changedAt, header.lynrix],
      // A link to the optimizer waits for the first load: the lineup in the store may be old.
      isKnown: view.isKnown && !props.optimizeNow,
      maxAge: MINUTE,
    },
  )
  // `status` can be "loaded" because of a lineup from the store while the request still runs, so
  // `hasEnded` is checked as well. The tabs then don't compete with the lineup for the network.
  const isOwnReady = isFocused && teamId !== '' && hasEnded && status === 'loaded' && !opponentView
  useShown(isOwnReady, () => props.loadTabsAhead(selectedId), [leagueId, teamId])
  const isLoading = mayHaveTeam && status === 'loading'
  // Starts after the main load has ended. `hasWeekGamesRunning` is among the keys, so the loads
  // also start over when games begin or finish.
  useRepeatedLoad(
    isFocused && hasEnded && view.isWeekUnderWay,
    () => props.followTeamWeek(selectedId),
    [leagueId, teamId, week, view.hasWeekGamesRunning],
  )

  const points = header.optimizePointsFormatted
  // `requestOptimization` is called inside the callback, so each press makes a request of its own.
  // The callback stays the same object until the points or the week change.
  const optimize = useCallback(
    () =>
      debouncedNavigate(SCREENS.OPTIMIZE_LINEUP.KEY, {
        points,
        request: requestOptimization(),
        week,
      }),
    [points, week],
  )
  useShown(isFocused && !isLoading && Boolean(props.optimizeNow), () => {
    // Resets the parameter, so that the same link works again.
    NavigationService.navigate(SCREENS.TEAM.KEY, { optimizeNow: false })
    // Comes after the reset, because navigating to the team route last would lead away from the
    // optimizer.
    optimize()
  })

  // An effect event sees the props of the latest render. The cleanup below can thus have no
  // dependencies and still judge the week that was shown last.
  const forgetWeek = useEffectEvent(() => {
    if (opponentView && !view.isCurrentWeek) props.forgetPickedWeek()
  })
  // Runs only on unmount. With dependencies, the cleanup would also run at each change and drop a
  // week that is still in use.
  useEffect(() => () => forgetWeek(), [])

  const changeWeek = useCallback(
    (picked: number) => {
      // Picking the week that is already shown changes nothing in the store.
      if (picked !== week) setWeek(picked)
    },
    [setWeek, week],
  )

  // The full-screen spinner is for a team that isn't known yet. For a known team the header stays,
  // and only the lineup's place shows a spinner.
  if (isLoading && !view.isTeamKnown) return <ScreenContainer loading />
  return (
    <ScreenContainer
      key={leagueId}
      onRefresh={refresh}
      refreshing={isRefreshing || props.isRosterEditPending}
      scroll
      testID="TEAM_ROSTER_SCREEN"
    >
      <RosterHeader
        isLoading={isLoading}
        onOptimize={optimize}
        onWeekChange={changeWeek}
        optimizeButtonAnimated={props.optimizeButtonAnimated}
        showAutoOptimizePromo={props.showAutoOptimizePromo}
        view={header}
      />
      {isLoading ? (
        <LoadingPlace height={LINEUP_PLACE} />
      ) : (
        <>
          <TeamWeek
            hasFailed={status === 'failed'}
            isFocused={isFocused}
            isLoading={!hasEnded}
            onChange={props.openLineupEditor}
            onRetry={reload}
            view={view}
          />
          <TabTracker isFocused={isFocused} pageAnalytics={view.analytics} />
        </>
      )}
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` passes through the connector to the screen like
 * any other prop.
 */
export const TeamRosterScreen = withNavigationFocus(connector(BaseTeamRosterScreen))
