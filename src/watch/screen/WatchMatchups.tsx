import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Carousel } from '@/components/carousel/Carousel'
import { CarouselPagination } from '@/components/carousel/CarouselPagination'
import { COLORS } from '@/components/theme/colors'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { MatchupRoster, type MatchupRosterProps } from '@/screens/gameCenter/cards/MatchupRoster'
import { ScoreboardCard } from '@/screens/gameCenter/cards/ScoreboardCard'
import { createMatchupCardView } from '@/screens/gameCenter/matchup/matchupCardView'
import { createMatchupView } from '@/screens/gameCenter/matchup/matchupView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { watchScreenStyles as styles } from './watchScreenStyles'

const connector = connect(() => {
  const getView = createMatchupView()
  // Whichever week the user has picked elsewhere, the games on air are those of the present one.
  return (state: RootState) =>
    getView({ ...state, selectedState: { ...state.selectedState, week: null } }, {})
}, {})

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  /** Stands in for the matchups. */
  readonly failure: ReactNode
}

const openProfile: MatchupRosterProps['onPlayerTap'] = (tapped) =>
  openPlayerProfile({ ...tapped, fromAnalytics: trackingValues.view.watch })

const keyOf = ({ matchupId }: VuzazadMatchup) => matchupId

const BaseWatchMatchups = ({ failure, isFocused, id, matchups, ...props }: Props) => {
  const [page, setPage] = useState(0)
  const [areWeeksOpen, setWeeksOpen] = useState(false)
  const shown = matchups[page] ?? matchups[0]
  if (!shown) return failure
  return (
    <>
      <View style={styles.carouselContainer}>
        <Carousel
          accessibilityLabel="Matchups"
          data={matchups}
          keyExtractor={keyOf}
          onSwipe={({ index }) => setPage(index)}
          renderItem={({ item }) => (
            <LiveMatchup
              id={id}
              isFocused={isFocused}
              matchup={item}
              onToggleWeekResults={setWeeksOpen}
              weekResultsOpen={areWeeksOpen}
            />
          )}
        />
        <CarouselPagination
          currentPage={page}
          indicatorColor={COLORS.EMPEROR}
          totalPages={matchups.length}
        />
      </View>
      <MatchupRoster
        analytics={trackingValues.view.watch}
        dark
        gameConfig={props.gameConfig}
        hidePlayerStories
        isFocused={isFocused}
        leagueSettings={props.leagueSettings}
        matchup={shown}
        onPlayerTap={openProfile}
        predraft={props.predraft}
        scoringConfig={props.scoringConfig}
      />
    </>
  )
}

/** The week's matchups of the selected league, with their points as they come in. */
export const WatchMatchups = connector(BaseWatchMatchups)

interface OfMatchup extends FocusProps {
  readonly id: SelectedId
  readonly matchup: VuzazadMatchup
  readonly onToggleWeekResults: (isOpen: boolean) => void
  readonly weekResultsOpen: boolean
}

const withPoints = connect(() => {
  const getView = createMatchupCardView()
  return (state: RootState, { id, isFocused, matchup }: OfMatchup) =>
    getView(id, matchup, state, isFocused)
}, {})

const LiveMatchup = withPoints((card: OfMatchup & ConnectedProps<typeof withPoints>) => (
  <ScoreboardCard {...card} dark />
))
