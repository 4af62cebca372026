/*
 * Draws one week of a league from the store and keeps it up to date while the screen has focus.
 * The connector shapes the state into a view, useLoad fetches the week when the league, season or
 * week changes, and useRepeatedLoad goes on updating it while the week is under way. The actions
 * write to the store, so fresh data reaches the sections through the view and not as a result of
 * the calls. The selected position of the top players is held here as local state.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Bling } from '@/components/ads/Bling'
import { areGamesOffered } from '@/components/freeToPlay/games'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_FREE_TO_PLAY_GAMES } from '@/config/features/features'
import { useLoad } from '@/loading/useLoad'
import { useRepeatedLoad } from '@/loading/useRepeatedLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { MINUTE } from '@/util/durations'
import { FreeToPlayPromo } from './FreeToPlayPromo'
import { LeagueMatchups } from './LeagueMatchups'
import { QorGames } from './QorGames'
import { followScoreboard, loadScoreboard } from './scoreboardLoads'
import { createScoreboardView, type ScoreboardView } from './scoreboardView'
import { TopPlayers } from './TopPlayers'

/**
 * The outer function runs once for each mounted screen, so each one has its own getView with its
 * own memory of the last view. Creating it in the inner function would lose that memory at each
 * change of the store.
 */
const connector = connect(
  () => {
    const getView = createScoreboardView()
    return (state: RootState) => ({
      environment: state.debugState.environment,
      marketingCloudId: state.userPreferenceState.adobeTracking.marketingCloudId ?? '',
      userId: state.userState.qor?.gigyaUID ?? '',
      view: getView(state),
    })
  },
  { followScoreboard, loadScoreboard },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/**
 * Names the part to mention in the failure text. Matchups come first, so with both lists empty the
 * result is 'matchups'. Null means that both lists have entries.
 */
const missingPart = ({ games, matchups }: Pick<ScoreboardView, 'games' | 'matchups'>) => {
  if (!matchups.length) return 'matchups'
  return games.length ? null : 'games'
}

/** A week of the selected league: the best players, the real games and all matchups. */
export const BaseScoreboardScreen = (props: Props) => {
  const { environment, isFocused, marketingCloudId, userId, view } = props
  // currentWeek comes from the game state, while id.week is the week on show; they differ when the
  // user looks at another week.
  const { adConfig, currentWeek, games, id, matchups } = view
  const { leagueId, season, week } = id
  // Lives above the container that is keyed by league, so the choice outlasts a switch to another
  // league although the sections are mounted anew.
  const [position, setPosition] = useState('QB')

  const { hasEnded, isRefreshing, refresh, reload, status } = useLoad(
    isFocused,
    (manner) => props.loadScoreboard(id, manner),
    [leagueId, season, week],
    { isKnown: view.isKnown, maxAge: MINUTE },
  )

  // Also updates after a failure, since some of the requests may have worked.
  const isLive = isFocused && hasEnded && view.isUnderWay
  // followScoreboard resolves with 30000 while games run and with null otherwise. areGamesRunning
  // is in the list so that a kickoff after such a null counts as a change.
  useRepeatedLoad(isLive, () => props.followScoreboard(id), [leagueId, week, view.areGamesRunning])

  // Stays below the hooks, which React needs in the same order at each render. A failed load gets
  // past this line, so the parts that did arrive are still drawn.
  if (status === 'loading') return <ScreenContainer loading />
  const { categoryId, title } = adConfig
  // Matters only after a failed load: with 5 matchups and no games the text is "Couldn’t load
  // games". An empty list after a successful load shows no failure.
  const missing = missingPart(view)
  return (
    <ScreenContainer
      key={leagueId}
      onRefresh={refresh}
      refreshing={isRefreshing}
      scroll
      testID="scoreboard"
    >
      <View style={styles.top}>
        <Bling adUnitId="/scoreboard" customTargeting={{ categoryId, title }} dark spon />
        <Text accessibilityRole="header" style={styles.week}>
          Week {week}
        </Text>
      </View>
      <View style={styles.column}>
        {view.isPregame ? null : (
          <TopPlayers
            adConfig={adConfig}
            onPositionChange={setPosition}
            pageView={view.pageView}
            position={position}
            topPlayers={view.topPlayers}
          />
        )}
        <QorGames games={games} isLoading={!hasEnded} marketingCloudId={marketingCloudId} />
        {FeatureService.shared.isKeyEnabled(FEATURE_FREE_TO_PLAY_GAMES) &&
        areGamesOffered(environment) ? (
          <FreeToPlayPromo
            campaign="num-edi-cpr-vuzazad_scoreboard_banner"
            environment={environment}
            game="sundaypicks"
            userId={userId}
          />
        ) : null}
        <LeagueMatchups
          adConfig={adConfig}
          currentWeek={currentWeek}
          id={id}
          leagueName={view.leagueName}
          matchups={matchups}
        />
        {status === 'failed' && missing ? (
          <LoadFailure onPress={reload} text={`Couldn’t load ${missing}`} />
        ) : null}
      </View>
      <TabTracker
        isFocused={isFocused}
        key={`${leagueId} ${season} ${week}`}
        pageAnalytics={view.pageView}
      />
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost, so isFocused passes through connect as an own prop of the base
 * screen.
 */
export const ScoreboardScreen = withNavigationFocus(connector(BaseScoreboardScreen))

const styles = StyleSheet.create({
  // Continues the dark header, so that the week's number is readable.
  top: { alignItems: 'center', backgroundColor: COLORS.MIDNIGHT, paddingTop: 8 },
  week: {
    alignSelf: 'stretch',
    color: COLORS.WHITE,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 40,
    lineHeight: 64,
    textAlign: 'center',
    textShadowColor: rgba(COLORS.BLACK, 0.16),
    textShadowOffset: { height: 2, width: 0 },
    textShadowRadius: 2,
  },
  column: { ...columnWidth, alignSelf: 'center', gap: 8, paddingBottom: 16 },
})
