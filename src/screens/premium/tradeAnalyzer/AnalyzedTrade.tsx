/*
 * Lays out a trade as one scrolling page: the summary with the effects, the tabs for the two
 * teams, and the roster sections of the chosen team. The side picked in the tabs is local state
 * and selects the entry of `analysis.teams` whose sections are listed. The scroll offset and the
 * measured height of the summary go to a comparison header outside the scroll view, and the
 * proposal buttons sit in the container's footer.
 */
import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { PlayerComparisonHeader } from '@/components/comparison/PlayerComparisonHeader'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { useSpaceAtEnd } from '@/components/scroll/spaceAtEnd'
import { useScrollOffset } from '@/components/scroll/useScrollOffset'
import { COLORS } from '@/components/theme/colors'
import { DEFAULT_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import type { SelectedId } from '@/domain/selected/selectors'
import { ProposalButtons } from './ProposalButtons'
import { RosterComparison } from './RosterComparison'
import type { TradeSide } from './rosterSections'
import { TeamTabs } from './TeamTabs'
import { TradeEffects } from './TradeEffects'
import { TradeSummary } from './TradeSummary'
import type { TradeAnalysis } from './tradeAnalysis'

interface Props {
  readonly analysis: TradeAnalysis
  readonly id: SelectedId
}

/** How far the page scrolls until the two players are out of view. */
const PLAYERS_PASSED = 200

/** The trade, followed by its effect on each roster. */
export const AnalyzedTrade = ({ analysis, id }: Props) => {
  const { onScroll, scrollOffset } = useScrollOffset()
  const content = useSpaceAtEnd()
  // Stays 0 until the first layout, then follows the summary's height, which depends on how its
  // texts wrap. The header takes it as the end of its scroll range.
  const [summaryHeight, setSummaryHeight] = useState(0)
  const [shownSide, showSide] = useState<TradeSide>('ours')
  // `stickyHeaderIndices` counts the direct children of the scroll view: 0 is the summary, 1 the
  // tabs, 2 the rosters. Another child placed before the tabs would make the wrong one stick.
  return (
    <ScreenContainer footer={<ProposalButtons analysis={analysis} />} style={styles.page}>
      <Animated.ScrollView
        contentContainerStyle={content}
        onScroll={onScroll}
        scrollEventThrottle={1}
        stickyHeaderIndices={[1]}
        testID="TRADE_ANALYZER"
      >
        <View
          onLayout={({ nativeEvent }) => setSummaryHeight(nativeEvent.layout.height)}
          style={[styles.column, styles.summary]}
        >
          <TradeSummary analysis={analysis} ourTeamId={id.teamId} />
          <TradeEffects analysis={analysis} />
        </View>
        <View style={[styles.column, styles.tabs]}>
          <TeamTabs onSelect={showSide} selected={shownSide} teams={analysis.teams} />
        </View>
        <View style={[styles.column, styles.rosters]}>
          <RosterComparison season={id.season} sections={analysis.teams[shownSide].sections} />
        </View>
      </Animated.ScrollView>
      <PlayerComparisonHeader
        leftPlayer={analysis.theirPlayer}
        rightPlayer={analysis.ourPlayer}
        scrollEnd={summaryHeight}
        scrollOffset={scrollOffset}
        scrollStart={PLAYERS_PASSED}
        wide
      />
    </ScreenContainer>
  )
}

/**
 * `column` is set on each child of the scroll view. A wrapper around all three would be the only
 * child, and the tabs could no longer stick by their index.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.WHITE },
  column: {
    alignSelf: 'center',
    maxWidth: DEFAULT_CONTAINER_MAX_WIDTH,
    paddingHorizontal: 24,
    width: '100%',
  },
  summary: { paddingBottom: 8, paddingTop: 10 },
  // Also covers the padding beside the tabs, where the players' rank badges would show as they
  // scroll by.
  tabs: { backgroundColor: COLORS.WHITE },
  rosters: { paddingBottom: 24 },
})
