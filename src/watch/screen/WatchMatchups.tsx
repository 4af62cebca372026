/*
 * Shows the selected league's matchups as a carousel of score cards, with the roster of the
 * matchup on the current page below. Two layers of store connections feed it: the outer one
 * supplies the list and the settings, and an inner one works out the view of a single card. The
 * page index, set by swiping, ties the carousel, the page indicator and the roster together. The
 * load's status and the list decide between a spinner, a failure message, nothing and the cards.
 */
import { memo, useState } from 'react'
import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Carousel } from '@/components/carousel/Carousel'
import { CarouselPagination } from '@/components/carousel/CarouselPagination'
import { LeagueSwitcher } from '@/components/leagueSwitcher/LeagueSwitcher'
import { COLORS } from '@/components/theme/colors'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { i18nService } from '@/i18n/i18nService'
import type { useLoadOnce } from '@/loading/useLoad'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { StoreInView } from '@/navigation/StoreInView'
import { stillOutOfView } from '@/navigation/stillOutOfView'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { MatchupRoster, type MatchupRosterProps } from '@/screens/gameCenter/cards/MatchupRoster'
import { ScoreboardCard } from '@/screens/gameCenter/cards/ScoreboardCard'
import { createMatchupCardView } from '@/screens/gameCenter/matchup/matchupCardView'
import { createMatchupView } from '@/screens/gameCenter/matchup/matchupView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { WatchFailure } from './WatchFailure'
import { WatchLoading } from './WatchLoading'
import { watchScreenStyles as styles } from './watchScreenStyles'

const connector = connect(() => {
  // `connect` runs the outer function once per mounted component, so each instance has its own
  // `getView`. The state passed to it is a new object on every call, as is its `selectedState`,
  // while the other slices keep their identity.
  const getView = createMatchupView()
  // The live games belong to the current week, so a week selected elsewhere is ignored.
  return (state: RootState) =>
    getView({ ...state, selectedState: { ...state.selectedState, week: null } }, {})
}, {})

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  /** The state of the matchups' load. */
  readonly loading: Pick<ReturnType<typeof useLoadOnce>, 'reload' | 'status'>
}

const openProfile: MatchupRosterProps['onPlayerTap'] = (tapped) =>
  openPlayerProfile({ ...tapped, fromAnalytics: trackingValues.view.watch })

const keyOf = ({ matchupId }: VuzazadMatchup) => matchupId

const Matchups = ({ id, isFocused, loading, matchups, ...props }: Props) => {
  const [page, setPage] = useState(0)
  // One flag serves all cards, so opening the week results on one card opens them on its
  // neighbours too.
  const [areWeeksOpen, setWeeksOpen] = useState(false)
  // A reload can bring fewer matchups than the page index expects: on page 3 of a list that now
  // has two, `matchups[3]` is undefined and the first one is shown. With an empty list, `shown` is
  // undefined as well.
  const shown = matchups[page] ?? matchups[0]
  if (loading.status === 'loading') return <WatchLoading />
  // A failure message needs an empty list, so matchups that are already in the store stay visible
  // after a failed reload. An empty list without a failure draws nothing.
  if (!shown) {
    return loading.status === 'failed' ? (
      <WatchFailure
        onPress={loading.reload}
        text={i18nService.t('watchScreen.matchupsNotLoaded')}
      />
    ) : null
  }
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

/**
 * The league switcher stands outside `Matchups`, so it stays usable while those load, fail or are
 * empty, and a changed key doesn't mount it again.
 */
const BaseWatchMatchups = (props: Props) => (
  <>
    <View style={styles.leagueSwitcherContainer}>
      <LeagueSwitcher dark />
    </View>
    {/* The `key` makes each league and week start with the user's own matchup. */}
    <Matchups {...props} key={`${props.id.leagueId} ${props.id.week}`} />
  </>
)

/**
 * `memo` wraps the connected component, so `stillOutOfView` compares just the props from
 * `WatchMatchups`. Store updates reach `connect` without passing this comparison, which leaves
 * them to the `StoreInView` around it.
 */
const LiveMatchups = memo(connector(BaseWatchMatchups), stillOutOfView)

/**
 * The current week's matchups in the selected league, with live points. They aren't drawn again
 * while `isFocused` is false.
 */
export const WatchMatchups = (props: Omit<Props, keyof ConnectedProps<typeof connector>>) => (
  <StoreInView isInView={props.isFocused}>
    <LiveMatchups {...props} />
  </StoreInView>
)

/**
 * The connection reads `id` and `matchup` to find the card's view; all four props also pass
 * through to `ScoreboardCard`.
 */
interface OfMatchup {
  readonly id: SelectedId
  readonly matchup: VuzazadMatchup
  readonly onToggleWeekResults: (isOpen: boolean) => void
  readonly weekResultsOpen: boolean
}

const withPoints = connect(() => {
  const getView = createMatchupCardView()
  return (state: RootState, { id, matchup }: OfMatchup) => getView(id, matchup, state)
}, {})

/** Each card is connected by itself, so that another matchup's points don't redraw it. */
const LiveMatchup = withPoints((card: OfMatchup & ConnectedProps<typeof withPoints>) => (
  <ScoreboardCard {...card} dark />
))
