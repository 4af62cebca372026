import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { PageBanner } from '@/components/ads/PageBanner'
import { Button } from '@/components/button/Button'
import { Carousel } from '@/components/carousel/Carousel'
import { CarouselPagination } from '@/components/carousel/CarouselPagination'
import { CustomDropdown } from '@/components/dropdown/CustomDropdown'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { SCREENS } from '@/navigation/screens'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { PinnedCard } from '@/platform/views/pinnedCard'
import { trackingValues } from '@/tracking/trackingValues'
import { MatchupRoster, type MatchupRosterProps } from '../cards/MatchupRoster'
import { BrivioPlayersPromo } from './BrivioPlayersPromo'
import { useCardMotion } from './cardMotion'
import { MatchupCard } from './MatchupCard'
import { MatchupHighlights } from './MatchupHighlights'
import type { MatchupView } from './matchupView'

/** Height of a playoff matchup's title, which scrolls away. */
const TITLE_HEIGHT = 48

const openProfile: MatchupRosterProps['onPlayerTap'] = (tapped) =>
  openPlayerProfile({ ...tapped, fromAnalytics: trackingValues.view.gameCenterMatchup })

const openScoreboard = () => debouncedNavigate(SCREENS.SCOREBOARD.KEY)

const keyOf = ({ matchupId }: VuzazadMatchup) => matchupId

interface Props extends FocusProps, MatchupView {
  /** Shown instead of missing or loading matchups. */
  readonly instead: ReactNode
  /** True until the highlights have loaded or failed. The matchups may be shown earlier. */
  readonly isLoading: boolean
  readonly isMatchupOnly: boolean
  readonly isRefreshing: boolean
  readonly onRefresh: () => void
  readonly onWeekChange: (week: number) => void
}

export const MatchupPage = (props: Props) => {
  const { adConfig, id, instead, isFocused, isInPlayoffs, isMatchupOnly, matchups } = props
  const { categoryId } = adConfig
  // The first matchup is the user's own. Another one can take its place when the playoffs begin.
  const first = `${id.week} ${matchups[0]?.matchupId}`
  const [turned, setTurned] = useState({ first, index: 0 })
  const [areWeeksOpen, setWeeksOpen] = useState(false)
  if (turned.first !== first) setTurned({ first, index: 0 })
  const shown = matchups[turned.index] ?? matchups[0]

  const head = isInPlayoffs ? TITLE_HEIGHT : 0
  const motion = useCardMotion(shown?.matchupId ?? '', head)

  const ad = { adUnitId: '/matchup', customTargeting: { categoryId, title: 'landing' } }
  return (
    <ScreenContainer
      column
      noPadding
      onRefresh={props.onRefresh}
      onScroll={motion.onScroll}
      refreshing={props.isRefreshing}
      scroll
      scrollAnimated
    >
      <View onLayout={motion.measureAbove}>
        <View style={styles.sponsor}>
          <Bling {...ad} spon viewportTracking />
        </View>
        <BrivioPlayersPromo id={id} isFocused={isFocused} />
        {shown ? (
          <MatchupHighlights
            categoryId={categoryId}
            isFocused={isFocused}
            isLoading={props.isLoading}
            matchup={shown}
            ownTeamId={id.teamId}
          />
        ) : null}
        {isMatchupOnly ? null : (
          <View style={styles.choices}>
            <View style={styles.choice}>
              <Button accessibilityLabel="Scoreboard" onPress={openScoreboard} tertiary>
                {i18nService.t('matchupScreen.scoreboard')}
              </Button>
            </View>
            <View style={[styles.choice, styles.week]}>
              <CustomDropdown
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
        <PinnedCard head={head} path={motion.path} shift={motion.shift}>
          <Carousel
            accessibilityLabel="Matchups"
            data={matchups}
            key={first}
            keyExtractor={keyOf}
            onSwipe={({ index }) => setTurned({ first, index })}
            renderItem={({ index, item }) => {
              const card = (
                <MatchupCard
                  adCategoryId={categoryId}
                  collapseAnimation={motion.collapsed}
                  expandAnimation={motion.expanded}
                  id={id}
                  matchup={item}
                  matchupRecap={props.hasRecaps}
                  onCollapseDistanceChange={motion.noteDistance}
                  onToggleWeekResults={setWeeksOpen}
                  progress={props.hasProgress}
                  weekResultsOpen={areWeeksOpen}
                />
              )
              return index === 0 ? card : <BelowFirstView>{card}</BelowFirstView>
            }}
            scrollEnabled={!isMatchupOnly}
          />
        </PinnedCard>
      ) : (
        (instead ?? <Text style={styles.empty}>There are no matchups this week.</Text>)
      )}
      <View style={styles.dots}>
        <CarouselPagination currentPage={turned.index} totalPages={matchups.length} />
      </View>
      <PageBanner {...ad} refreshKey={shown?.matchupId ?? ''} viewportTracking />
      <MatchupRoster
        adConfig={adConfig}
        analytics={props.pageView}
        gameConfig={props.gameConfig}
        isFocused={isFocused}
        leagueSettings={props.leagueSettings}
        matchup={shown}
        onPlayerTap={openProfile}
        predraft={props.predraft}
        scoringConfig={props.scoringConfig}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  sponsor: { alignItems: 'center', height: 46, justifyContent: 'center' },
  choices: { flexDirection: 'row', gap: 8, padding: 8 },
  choice: { flex: 1 },
  // Wide enough for "Week 12 - Current" on small phones.
  week: { minWidth: 188 },
  empty: { ...LETTERING.lead, color: COLORS.SCORPION, padding: 24, textAlign: 'center' },
  dots: { paddingBottom: 8 },
})
