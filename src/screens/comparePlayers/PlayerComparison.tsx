/*
 * Shows the comparison of two players as a scrolling list of sections with ads in between. The
 * sections are built as elements and take their data from one `comparison` object. Scrolling
 * drives a shared offset, which tells the compact header when to take over from the large cards.
 * The display choices of the two statistics sections belong to the parent: they come in as `views`
 * and go back whole through `onViewsChange`.
 */
import type { ReactElement } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { PlayerComparisonHeader } from '@/components/comparison/PlayerComparisonHeader'
import { useSpaceAtEnd } from '@/components/scroll/spaceAtEnd'
import { useScrollOffset } from '@/components/scroll/useScrollOffset'
import { trackingValues } from '@/tracking/trackingValues'
import { COMPARE_AD, COMPARE_AD_CONFIG } from './compareAds'
import { COMPARE_PLAYER_COLORS } from './comparePlayerColors'
import { compareStyles } from './compareStyles'
import {
  COMPARE_SEASON_STAT_IDS,
  COMPARE_USAGE_STAT_IDS,
  getComparedStatIds,
} from './sections/compareStats'
import type { Comparison } from './sections/comparison'
import { SeasonPerformance } from './sections/SeasonPerformance'
import { StatisticsSection, type StatisticsView } from './sections/StatisticsSection'
import { StrengthOfSchedule } from './sections/StrengthOfSchedule'
import { WeekProjections } from './sections/WeekProjections'

/** The user's choices in the two sections of statistics. */
interface StatisticsViews {
  readonly season: StatisticsView
  readonly usage: StatisticsView
}

/**
 * Both sections start with the graph. Exported because the parent holds this state.
 */
export const FIRST_VIEWS: StatisticsViews = {
  season: { isGraph: true, statId: '' },
  usage: { isGraph: true, statId: '' },
}

interface Props {
  readonly comparison: Comparison
  readonly header: ReactElement
  /**
   * Receives the choices of both sections, even if only one has changed.
   */
  readonly onViewsChange: (views: StatisticsViews) => void
  readonly views: StatisticsViews
}

/** Scroll offset at which the header with both players has replaced their cards. */
const CARDS_PASSED = 168

/** Compares two players, section by section. */
export const PlayerComparison = ({ comparison, header, onViewsChange, views }: Props) => {
  // The list writes this offset and the compact header reads it, so both have to use the same one.
  const { onScroll, scrollOffset } = useScrollOffset()
  const content = useSpaceAtEnd(compareStyles.sectionListContentContainer)
  const [leftPlayer, rightPlayer] = comparison.players
  // Colours and players are matched by position: the first colour belongs to the left player, as
  // on the cards above.
  const [leftPlayerColor, rightPlayerColor] = COMPARE_PLAYER_COLORS
  // The list uses each element's `key` as its item key, so the keys must be unique, which is why
  // the second banner has its own. Each section's change handler copies `views` first: switching
  // the season graph off replaces `season` and leaves `usage` as it was. 'pts' is put in front of
  // the season statistics whatever `getComparedStatIds` returns.
  const sections = [
    <SeasonPerformance {...comparison} key="season-performance" />,
    <View key="bling-banner" style={styles.banner}>
      <Bling {...COMPARE_AD} banner height={50} width={320} />
    </View>,
    <WeekProjections {...comparison} key="week-projections" />,
    <StatisticsSection
      {...comparison}
      key="season-stats"
      onViewChange={(season) => onViewsChange({ ...views, season })}
      statIds={['pts', ...getComparedStatIds(comparison, COMPARE_SEASON_STAT_IDS)]}
      title="Season Stats"
      toggleLabels={['Show stats graph', 'Show standings graph']}
      view={views.season}
    />,
    <View key="bling-banner2" style={styles.banner}>
      <Bling {...COMPARE_AD} banner2 />
    </View>,
    <StatisticsSection
      {...comparison}
      key="season-usage"
      onViewChange={(usage) => onViewsChange({ ...views, usage })}
      statIds={getComparedStatIds(comparison, COMPARE_USAGE_STAT_IDS)}
      title="Season Usage"
      toggleLabels={['Show Stats Graph', 'Show Standings Graph']}
      view={views.usage}
    />,
    <StrengthOfSchedule {...comparison} key="strength-of-schedule" />,
  ]
  // The items are finished elements, so `renderItem` just returns them. At first only two are
  // drawn, the season performance and the first banner, which keeps opening quick. The compact
  // header is a sibling of the list and not part of it, so it doesn't scroll away, and it comes
  // second so that it is drawn on top.
  return (
    <>
      <Animated.FlatList
        contentContainerStyle={content}
        data={sections}
        initialNumToRender={2}
        ListHeaderComponent={header}
        onScroll={onScroll}
        renderItem={({ item }) => item}
        scrollEventThrottle={1}
        style={compareStyles.sectionList}
      />
      <PlayerComparisonHeader
        adConfig={COMPARE_AD_CONFIG}
        analytics={trackingValues.view.comparePlayers}
        leftPlayer={leftPlayer}
        leftPlayerColor={leftPlayerColor}
        rightPlayer={rightPlayer}
        rightPlayerColor={rightPlayerColor}
        scrollOffset={scrollOffset}
        scrollStart={CARDS_PASSED}
      />
    </>
  )
}

const styles = StyleSheet.create({ banner: { alignItems: 'center', marginBottom: 8 } })
