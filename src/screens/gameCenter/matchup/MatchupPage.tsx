/*
 * Lays out the matchup page, with highlights and week choice above the swipeable cards, and page
 * dots, banner and roster below them. MatchupPage holds the scrolling container and passes its
 * offset down to Content. Content remembers which page the user has turned to and derives one
 * shown matchup from it. A swipe comes back as an index, so that highlights, banner and roster all
 * move to the new matchup together.
 */
import { memo, type ReactNode, useContext, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { PageBanner } from '@/components/ads/PageBanner'
import { Button } from '@/components/button/Button'
import { CarouselPagination } from '@/components/carousel/CarouselPagination'
import { CustomDropdown } from '@/components/dropdown/CustomDropdown'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { useScrollOffset } from '@/components/scroll/useScrollOffset'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'
import { MatchupRoster, type MatchupRosterProps } from '../cards/MatchupRoster'
import { BrivioPlayersPromo } from './BrivioPlayersPromo'
import { MatchupCards } from './MatchupCards'
import { MatchupHighlights } from './MatchupHighlights'
import type { MatchupView } from './matchupView'

/**
 * Adds the page's tracking name to the tapped player. It is defined outside the component, so the
 * roster gets the same function on each render.
 */
const openProfile: MatchupRosterProps['onPlayerTap'] = (tapped) =>
  openPlayerProfile({ ...tapped, fromAnalytics: trackingValues.view.gameCenterMatchup })

const openScoreboard = () => debouncedNavigate(SCREENS.SCOREBOARD.KEY)

interface Props extends MatchupView {
  /** Shown instead of missing or loading matchups. */
  readonly instead: ReactNode
  /** True until the highlights have loaded or failed. The matchups may be shown earlier. */
  readonly isLoading: boolean
  /**
   * Leaves out the scoreboard button and the week choice, and turns off swiping between the cards.
   */
  readonly isMatchupOnly: boolean
  readonly onWeekChange: (week: number) => void
}

interface PageProps extends Props {
  readonly isRefreshing: boolean
  readonly onRefresh: () => void
}

/**
 * `isRefreshing` and `onRefresh` are taken out here, so a change of `isRefreshing` alone gives the
 * memoised Content no new prop and doesn't redraw it.
 */
export const MatchupPage = ({ isRefreshing, onRefresh, ...content }: PageProps) => {
  const { onScroll, scrollOffset } = useScrollOffset()
  return (
    <ScreenContainer
      column
      noPadding
      onRefresh={onRefresh}
      onScroll={onScroll}
      refreshing={isRefreshing}
      scroll
      scrollAnimated
    >
      <Content {...content} scrollOffset={scrollOffset} />
    </ScreenContainer>
  )
}

interface ContentProps extends Props {
  readonly scrollOffset: Animated.Value
}

// Memoised, so that it isn't drawn again when the screen comes back unchanged.
const Content = memo((props: ContentProps) => {
  // The button's text comes from `i18nService` and not from a prop. Content is memoised, so a
  // change of language has to reach it through this hook.
  useLanguage()
  const { ad, adConfig, id, isMatchupOnly, matchups } = props
  // The first matchup is the user's own. Another one can take its place when the playoffs begin.
  const first = `${id.week} ${matchups[0]?.matchupId}`
  // The index is stored with the `first` it was chosen for. If `first` goes from "5 52" to "5 53",
  // the index is known to be outdated. An empty list gives "5 undefined", so the arrival of
  // matchups starts at the first page as well.
  const [turned, setTurned] = useState({ first, index: 0 })
  // Kept here and not in a card, so that the week results are open or closed for all cards alike
  // and stay so after a swipe.
  const [areWeeksOpen, setWeeksOpen] = useState(false)
  // Setting state while drawing makes React draw again at once, before the children. The second
  // pass finds both values equal, so it ends there. Without this, the old index would remain while
  // the carousel, whose key is `first`, starts over at its first page.
  if (turned.first !== first) setTurned({ first, index: 0 })
  // If an update shortens the list, the index can lie past its end, and the first matchup takes
  // its place. With an empty list `shown` is undefined, so the highlights are left out and
  // `instead` or the text about no matchups replaces the cards.
  const shown = matchups[turned.index] ?? matchups[0]
  const { narrowWidth } = useContext(LayoutContext).formFactor
  // The initializer runs once, so the cards keep the same animated value. The layout handler below
  // writes to it, and content that grows, such as arriving highlights, changes the cards' motion
  // without drawing them again.
  const [heightAbove] = useState(() => new Animated.Value(0))
  return (
    <>
      <View onLayout={({ nativeEvent }) => heightAbove.setValue(nativeEvent.layout.height)}>
        <View style={styles.sponsor}>
          <Bling {...ad} spon viewportTracking />
        </View>
        <BrivioPlayersPromo id={id} />
        {shown ? (
          <MatchupHighlights
            categoryId={adConfig.categoryId}
            isLoading={props.isLoading}
            matchup={shown}
            ownTeamId={id.teamId}
          />
        ) : null}
        {isMatchupOnly ? null : (
          <View style={[styles.choices, !narrowWidth && styles.besideEachOther]}>
            <View style={!narrowWidth && styles.choice}>
              <Button accessibilityLabel="Scoreboard" onPress={openScoreboard} tertiary>
                {i18nService.t('matchupScreen.scoreboard')}
              </Button>
            </View>
            <View style={!narrowWidth && [styles.choice, styles.week]}>
              <CustomDropdown
                accessibilityHint="Select a week to view matchup of that week"
                accessibilityLabel={`Week ${id.week}`}
                onChange={props.onWeekChange}
                options={props.weekOptions}
                tertiary
                value={id.week}
              />
            </View>
          </View>
        )}
      </View>
      {shown ? (
        <MatchupCards
          {...props}
          heightAbove={heightAbove}
          first={first}
          onToggleWeekResults={setWeeksOpen}
          onTurn={(index) => setTurned({ first, index })}
          shownId={shown.matchupId}
          weekResultsOpen={areWeeksOpen}
        />
      ) : (
        (props.instead ?? <Text style={styles.empty}>There are no matchups this week.</Text>)
      )}
      <View style={styles.dots}>
        <CarouselPagination currentPage={turned.index} totalPages={matchups.length} />
      </View>
      <PageBanner {...ad} refreshKey={shown?.matchupId ?? ''} viewportTracking />
      <MatchupRoster
        adConfig={adConfig}
        analytics={props.pageView}
        gameConfig={props.gameConfig}
        leagueSettings={props.leagueSettings}
        matchup={shown}
        onPlayerTap={openProfile}
        predraft={props.predraft}
        scoringConfig={props.scoringConfig}
      />
    </>
  )
})

/**
 * `choice` splits the row evenly, unless that leaves `week` less than its minimum. In a row 360
 * wide, padding and gap take 24, and half of the rest is 168. The week choice then gets 188 and
 * the scoreboard button the remaining 148.
 */
const styles = StyleSheet.create({
  sponsor: { alignItems: 'center', height: 46, justifyContent: 'center' },
  choices: { gap: 8, padding: 8 },
  besideEachOther: { flexDirection: 'row' },
  choice: { flex: 1 },
  // Wide enough for "Week 12 - Current" on small phones.
  week: { minWidth: 188 },
  empty: { ...LETTERING.lead, color: COLORS.SCORPION, padding: 24, textAlign: 'center' },
  dots: { paddingBottom: 8 },
})
