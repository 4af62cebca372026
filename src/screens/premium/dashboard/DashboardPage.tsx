/*
 * Lays out the waivers, trades and lineup sections below a header that can hold the draft
 * promotion and a notice. On phones useSectionPlaces collects the measured places, SectionTabs
 * uses them with the scroll offset to mark a tab, and a pressed tab calls goTo. On tablets there
 * are no tabs and the sections stand in two columns. The data comes in through view, while the
 * suggestions and dismissals are handed on to the waivers section.
 */
import { type ReactNode, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Column } from '@/components/columns/Column'
import { Columns } from '@/components/columns/Columns'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { useScrollOffset } from '@/components/scroll/useScrollOffset'
import { VirtualizedScrollView } from '@/components/scroll/VirtualizedScrollView'
import { COLORS } from '@/components/theme/colors'
import { RESPONSIVE_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_DRAFT_ALLOW_MOCK } from '@/config/features/features'
import { BeforeDraft } from './BeforeDraft'
import type { Suggestions } from './dashboardLoads'
import type { DashboardView } from './dashboardView'
import { LineupSection } from './LineupSection'
import { SectionTabs } from './SectionTabs'
import type { Section } from './sections'
import { TradesSection } from './TradesSection'
import { useSectionPlaces } from './useSectionPlaces'
import { WaiversSection } from './WaiversSection'

interface Props {
  readonly dismissed: readonly string[]
  /** Shown above the sections. */
  readonly notice: ReactNode
  readonly suggestions: Suggestions
  /** The section that a link opens; empty for none. */
  readonly tab: string
  readonly view: DashboardView
  readonly onDismiss: (cardId: string) => void
  /**
   * Handed to useSectionPlaces together with the tab; the page doesn't call it itself.
   */
  readonly onTabShown: () => void
}

/** The dashboard's sections, in one column on phones and in two on tablets. */
export const DashboardPage = ({ notice, onTabShown, tab, view, ...ofSlots }: Props) => {
  const { isTablet, window } = useContext(LayoutContext)
  // One offset links the scroll view, which reports to onScroll, with the tabs, which read
  // scrollOffset.
  const { onScroll, scrollOffset } = useScrollOffset()
  const { goTo, measure, measureHeader, page, places } = useSectionPlaces(tab, onTabShown)

  // On tablets this adds no onLayout, as there are no tabs to use the places. The header is
  // measured in both layouts.
  const measured = (section: Section) => (isTablet ? {} : { onLayout: measure(section) })
  const { leagueId, teamId } = view.id
  // The rest props are dismissed, suggestions and onDismiss. A prop added to the page also ends up
  // here unless it is taken out in the parameter list.
  const waivers = (
    <WaiversSection
      {...ofSlots}
      {...measured('Waivers')}
      leagueId={leagueId}
      slots={view.slots}
      teamId={teamId}
    />
  )
  const trades = <TradesSection {...measured('Trades')} injuredPlayers={view.injuredPlayers} />
  // The three elements are made once and placed by layout: waivers, trades, lineup on phones;
  // lineup above trades, with waivers in the second column, on tablets.
  const lineup = <LineupSection {...measured('Lineup')} lynrix={view.lynrix} />
  // Both conditions must hold: the league has yet to draft and mock drafts are switched on.
  const isDraftAhead =
    view.isPreDraft && FeatureService.shared.isKeyEnabled(FEATURE_DRAFT_ALLOW_MOCK)
  // The tabs stand outside the scroll view, so they stay in place while the page moves. The space
  // after the last section grows with the window: 800 high gives 560.
  return (
    <ScreenContainer noPadding style={styles.screen}>
      {isTablet ? null : <SectionTabs onPress={goTo} places={places} scrollOffset={scrollOffset} />}
      <VirtualizedScrollView
        animated
        backgroundColor={COLORS.WILD_SAND}
        onScroll={onScroll}
        ref={page}
        scrollEventThrottle={16}
      >
        <View onLayout={measureHeader}>
          {isDraftAhead ? (
            <View style={styles.header}>
              <View style={styles.headerContent}>
                <BeforeDraft isLobbyOpen={view.isMockDraftLobbyOpen} />
              </View>
            </View>
          ) : null}
          {notice}
        </View>
        <View style={styles.sections}>
          {isTablet ? (
            <Columns mode="mainDetail">
              <Column>
                {lineup}
                {trades}
              </Column>
              <Column>{waivers}</Column>
            </Columns>
          ) : (
            <>
              {waivers}
              {trades}
              {lineup}
              <View style={{ height: ROOM_BELOW * window.height }} />
            </>
          )}
        </View>
      </VirtualizedScrollView>
    </ScreenContainer>
  )
}

/**
 * Height of the empty space below the last section, as a share of the window's height. Lets that
 * section scroll to the top.
 */
const ROOM_BELOW = 0.7

/**
 * Shared by the header content and the sections, so both keep the same width and line up. The
 * const assertion keeps 'center' a literal type, which the style types need; as a plain string it
 * would not compile.
 */
const centred = {
  alignSelf: 'center',
  maxWidth: RESPONSIVE_CONTAINER_MAX_WIDTH,
  width: '100%',
} as const

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WILD_SAND },
  header: { backgroundColor: COLORS.MIDNIGHT_DARK, padding: 10 },
  headerContent: { ...centred, padding: 16 },
  sections: centred,
})
