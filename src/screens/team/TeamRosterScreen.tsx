import { useCallback, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/pagedList/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { useLoad } from '@/navigation/useLoad'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { useRepeatedLoad } from '@/navigation/useRepeatedLoad'
import { useShown } from '@/navigation/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { setWeek } from '@/store/selectedSlice'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { MINUTE } from '@/util/durations'
import { requestOptimization } from './lineup/lineupRoutes'
import { forgetPickedWeek } from './roster/forgetPickedWeek'
import { LineupSection } from './roster/LineupSection'
import { openLineupEditor } from './roster/openLineupEditor'
import { RosterBanner } from './roster/RosterAds'
import { RosterHeader } from './roster/RosterHeader'
import { rosterColumn, shadedPanel } from './roster/rosterLook'
import { TopFreeAgents } from './roster/TopFreeAgents'
import { followTeamWeek, loadTeamWeek } from './roster/teamWeekLoads'
import { PlayerStories } from './stories/TeamStories'
import { createTeamRosterView, type TeamOfRoute } from './teamRosterView'

interface OfRoute extends TeamOfRoute {
  /** Of a link that asks for the best lineup. */
  readonly optimizeNow?: boolean | undefined
}

const connector = connect(
  () => {
    const getView = createTeamRosterView()
    return (state: RootState, own: OfRoute & FocusProps) => {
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
  { followTeamWeek, forgetPickedWeek, loadTeamWeek, openLineupEditor, setWeek },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OfRoute

const STORY_AD = { iuSection: 'video/team', title: 'landing' }

/** A team in a week: its matchup, its lineup with live points, and whom it could add. */
export const BaseTeamRosterScreen = (props: Props) => {
  const { isFocused, setWeek, view } = props
  const { analytics, opponentView, selectedId, teamRosterPlayers } = view
  const { bench, reserve, starters } = teamRosterPlayers
  const { leagueId, teamId, week } = selectedId
  const isOfRoute = Boolean(props.teamId)
  useOpenedLeague(isFocused && isOfRoute, props.selectedLeagueId)

  // Who has no team in the league has nothing to load.
  const hasTeam = teamId !== ''
  const { isRefreshing, refresh, reload, status } = useLoad(
    isFocused && hasTeam,
    (manner, isAnew) => props.loadTeamWeek({ id: selectedId, isAnew, manner, opponentView }),
    [leagueId, teamId, week],
    { changes: [props.changedAt, view.lynrix], maxAge: MINUTE },
  )
  const isLoading = hasTeam && status === 'loading'
  useRepeatedLoad(
    isFocused && !isLoading && view.isWeekUnderWay,
    () => props.followTeamWeek(selectedId),
    [leagueId, teamId, week, view.hasWeekGamesRunning],
  )

  const points = view.optimizePointsFormatted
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
    // The link is followed once, and may come again.
    NavigationService.navigate(SCREENS.TEAM.KEY, { optimizeNow: false })
    optimize()
  })

  const forgetWeek = useEffectEvent(() => {
    if (opponentView && !view.isCurrentWeek) props.forgetPickedWeek()
  })
  useEffect(() => () => forgetWeek(), [])

  const changeWeek = useCallback(
    (picked: number) => {
      if (picked !== week) setWeek(picked)
    },
    [setWeek, week],
  )

  if (isLoading) return <ScreenContainer loading />
  const ofCards = {
    adCategoryId: view.adCategoryId,
    analytics,
    hidePlayerRank: view.hidePlayerRank,
    playerIds: view.playerIds,
  }
  const ofLineup = {
    ...ofCards,
    onChange: props.openLineupEditor,
    opponentView,
    players: view.teamRosterCarouselPlayers,
    selectedId,
  }
  return (
    <ScreenContainer
      onRefresh={refresh}
      refreshing={isRefreshing || props.isRosterEditPending}
      scroll
      testID="TEAM_ROSTER_SCREEN"
    >
      <RosterHeader
        onOptimize={optimize}
        onWeekChange={changeWeek}
        optimizeButtonAnimated={props.optimizeButtonAnimated}
        showAutoOptimizePromo={props.showAutoOptimizePromo}
        view={view}
      />
      <View style={styles.column}>
        <PlayerStories
          adConfig={STORY_AD}
          analytics={trackingValues.view.teamRosterLanding}
          includeShowNames={view.playerStoryShows}
          title="PLAYER UPDATES"
        />
        {status === 'failed' ? <LoadFailure onPress={reload} text="Error loading roster" /> : null}
        {view.hasRoster ? (
          <>
            <LineupSection
              {...ofLineup}
              places={starters}
              title={i18nService.t('rosterScreen.starters')}
            />
            <RosterBanner categoryId={view.adCategoryId} />
            {bench.length || reserve.length ? (
              <View style={styles.spares}>
                <LineupSection
                  {...ofLineup}
                  places={bench}
                  title={i18nService.t('rosterScreen.bench')}
                />
                <LineupSection
                  {...ofLineup}
                  places={reserve}
                  title={i18nService.t('rosterScreen.reserve')}
                />
              </View>
            ) : null}
          </>
        ) : null}
        {view.showTopFreeAgents ? (
          <TopFreeAgents
            {...ofCards}
            onRetry={reload}
            topFreeAgentsCarouselPlayers={view.topFreeAgentsCarouselPlayers}
            topFreeAgentsPlayers={view.topFreeAgentsPlayers}
          />
        ) : null}
      </View>
      <TabTracker isFocused={isFocused} pageAnalytics={analytics} />
    </ScreenContainer>
  )
}

export const TeamRosterScreen = withNavigationFocus(connector(BaseTeamRosterScreen))

const styles = StyleSheet.create({
  column: { ...rosterColumn, padding: 8 },
  spares: { ...shadedPanel, paddingBottom: 8, paddingHorizontal: 8 },
})
