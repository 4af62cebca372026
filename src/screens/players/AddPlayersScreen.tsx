/*
 * Draws the page on which a league's players are searched, with ads, a promo, most added players,
 * filters and the results table. The store supplies one `sources` object, which feeds the search
 * hook, the row data and the filter options. Three more loads run beside the search, and each is
 * tied to whether the screen is focused, so their order depends on focus and on what is already
 * known. Filter changes go to `search`, and its results come back through `rowOf` to the table.
 * The outer component decides which initial filters apply and remounts the page for each league.
 */
import { memo, useCallback, useEffect, useRef, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getPlayers, getTopPlayers } from '@/api/vuzazad/actions/playerLists'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { toggleWatched } from '@/components/player/watchPlayer'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { scrollUpTo, useScrollOffset } from '@/components/scroll/useScrollOffset'
import type { VirtualizedScrollViewHandle } from '@/components/scroll/VirtualizedScrollView'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_MOST_ADDED_PLAYERS } from '@/config/features/features'
import { getLeagueSettingsEndWeek, getLeagueSettingsStartWeek } from '@/domain/league/weekSelectors'
import { getProfiles } from '@/domain/player/profiles'
import { useLoad } from '@/loading/useLoad'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { WhileInView } from '@/navigation/WhileInView'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { whenIdle } from '@/platform/system/idle'
import { ClaimixPromo } from '@/screens/premium/claimix/ClaimixPromo'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { MINUTE } from '@/util/durations'
import { FoundPlayers } from './FoundPlayers'
import { loadLeagueOfPlayers, loadWatchListAndClaims } from './leagueLoads'
import { MostAddedPlayers } from './MostAddedPlayers'
import { mostAddedQuery } from './mostAdded'
import { PlayerFilterCard } from './PlayerFilterCard'
import { PlayersBanner, PlayersSponsor } from './PlayersAds'
import type { PlayerSearchFilters } from './playerFilters'
import { getPlayerData } from './playerRows'
import { beginFlow, type PressedPlayer, trackWatching } from './rowActions'
import { createSearchSources, getTeams } from './searchSources'
import { usePlayerSearch } from './usePlayerSearch'

const connector = connect(
  () => {
    // `connect` runs this outer function once per mounted instance. Each instance therefore keeps
    // one selector for its lifetime, instead of creating a new one at every store change.
    const getSources = createSearchSources()
    return (state: RootState) => ({ sources: getSources(state) })
  },
  {
    getPlayers,
    getTopPlayers,
    loadLeagueOfPlayers,
    loadWatchListAndClaims,
    toggleWatched,
  },
)

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  readonly initialFilters: Partial<PlayerSearchFilters>
}

/**
 * Takes no props from the page, so `memo` spares it the page's many renders. It gets its focus
 * from its own wrapper instead.
 */
const Suggestions = memo(withNavigationFocus(ClaimixPromo))

const isOn = (feature: string) => FeatureService.shared.isKeyEnabled(feature)

/** The selected league's players, whom the user can search, sort, add and watch. */
export const BaseAddPlayersScreen = (props: Props) => {
  const { initialFilters, isFocused, sources } = props
  const { id, league, leagueSettings, playerState } = sources
  const hasMostAdded = isOn(FEATURE_MOST_ADDED_PLAYERS)

  const search = usePlayerSearch({ initialFilters, isFocused, load: props.getPlayers, sources })
  // The list is shown before the team's watch list and claims have loaded.
  const own = useLoad(isFocused, () => props.loadWatchListAndClaims(id), [id.leagueId, id.teamId], {
    isKnown: true,
    maxAge: 5 * MINUTE,
  })
  const mostAdded = useLoad(
    isFocused && hasMostAdded,
    async (manner) => {
      // Waits, because the list of players is more important.
      await whenIdle()
      return props.getTopPlayers(mostAddedQuery(id), manner)
    },
    [id.leagueId, id.week],
    // The cards mark players who can still be added, so they must be up to date.
    { maxAge: MINUTE },
  )
  // Few requests run at a time. If the settings are known, the list of players goes first.
  const isListed = isFocused && !(leagueSettings && search.isLoading)
  // Without settings this load starts as soon as the screen is focused, because the page needs
  // them before it can show the table. With settings it waits until `search.isLoading` is false,
  // and `isKnown` tells the hook that there is already something to show.
  const ofLeague = useLoad(isListed, () => props.loadLeagueOfPlayers(id), [id.leagueId], {
    isKnown: Boolean(leagueSettings),
    maxAge: 5 * MINUTE,
  })

  // Names the one player whose watch change is under way. `rowOf` gives that row a null
  // `watching`, and the id is part of the `version` passed to the table, so the row is drawn again
  // when the change starts and when it ends.
  const [pendingId, setPendingId] = useState('')
  const press = async (pressed: PressedPlayer) => {
    // Only watching is handled on this page. Every other action leaves through `beginFlow` and
    // doesn't touch `pendingId`.
    if (pressed.vuzazadTeamAction !== 'WATCH') return beginFlow(pressed)
    const { playerId, watching } = pressed
    // A null or undefined `watching` counts as not watched, so `toggleWatched` receives a real
    // boolean.
    const isWatched = watching === true
    trackWatching(isWatched)
    setPendingId(playerId)
    await props.toggleWatched({ isWatched, playerId })
    // Clears the mark only if it still belongs to this press. If the user presses A and then B
    // before A has finished, `held` is B when A ends, so B stays pending until its own change is
    // done.
    setPendingId((held) => (held === playerId ? '' : held))
  }
  // Passes the profiles of all listed players, not just the pressed one, so the profile screen
  // knows the list it was opened from.
  const open = (focusedPlayer: string) =>
    openPlayerProfile({
      focusedPlayer,
      fromAnalytics: trackingValues.view.players,
      players: getProfiles(search.playerIds, playerState),
    })
  // Builds the content of one row when the table asks for it. `watching` has three outcomes: null
  // while a change is pending, true or false once the watch list is known, and undefined before
  // that.
  const rowOf = (playerId: string) => ({
    ...getPlayerData(sources, search.filters, playerId),
    onPlayerButtonPress: press,
    onPlayerPress: open,
    watching: playerId === pendingId ? null : playerState.watchlist?.includes(playerId),
  })

  const { onScroll, scrollOffset } = useScrollOffset()
  const page = useRef<VirtualizedScrollViewHandle>(null)
  const goBackTo = (y: number) => scrollUpTo(page, scrollOffset, y)
  // If another screen opens this one with filters, the page scrolls to them.
  const filtersTop = useRef(0)
  // Remembers which filters object was dealt with last, so that each one moves the page at most
  // once. It starts as `NO_FILTERS`, which therefore never causes a scroll on a fresh page.
  const ledBy = useRef(NO_FILTERS)
  // Called both after a change of filters and after a layout, because either can come first.
  // Whichever call finds both the position and new filters does the work.
  const leadToList = useCallback(() => {
    // A top of 0 means not measured yet. If the effect runs first, it stops here; when the layout
    // then reports y = 300, the second call scrolls to 300. Later layouts with the same filters
    // object stop here too, so they don't pull the page away from where the user has scrolled.
    if (!filtersTop.current || ledBy.current === initialFilters) return
    ledBy.current = initialFilters
    // An empty object asks for nothing, so it is noted as handled but the page stays where it is.
    if (Object.keys(initialFilters).length) {
      page.current?.scrollTo({ animated: false, y: filtersTop.current })
    }
  }, [initialFilters])
  useEffect(leadToList, [leadToList])
  const noteFilters = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    filtersTop.current = layout.y
    leadToList()
  }
  // Jumps to the top without animation, since the parts above the filters are hidden while
  // searching and the old offset would no longer fit the shorter page.
  const beginSearch = useCallback(() => {
    search.beginSearch()
    page.current?.scrollTo({ animated: false, y: 0 })
  }, [search.beginSearch])

  // Reloads everything the page shows. The hook for most added players runs even when the feature
  // is off, because hooks can't be called conditionally, so the feature has to be checked again
  // here.
  const refresh = () => {
    ofLeague.refresh()
    own.refresh()
    search.refresh()
    if (hasMostAdded) mostAdded.refresh()
  }

  const positionIds = leagueSettings?.positionIds ?? NO_POSITIONS
  // Placed once, in one of two spots: below the most added players if that feature is on,
  // otherwise between the filters and the results.
  const banner = <PlayersBanner />
  // The keyboard leaves little room, so only the filters and the results stay during a search.
  const aside = search.isSearching && styles.hidden
  return (
    <WhileInView isFocused={isFocused}>
      <ScreenContainer
        avoidKeyboard
        column
        noPadding
        onRefresh={refresh}
        onScroll={onScroll}
        refreshing={ofLeague.isRefreshing || mostAdded.isRefreshing}
        scrollAnimated
        scrollRef={page}
        testID="ADD_PLAYERS_SCREEN"
      >
        <View style={aside}>
          <PlayersSponsor />
          <Suggestions />
          {hasMostAdded ? (
            <>
              {mostAdded.status === 'failed' ? (
                <LoadFailure onPress={mostAdded.refresh} text="Couldn’t load most added players" />
              ) : (
                <MostAddedPlayers
                  isLoading={mostAdded.status === 'loading'}
                  positionIds={positionIds}
                />
              )}
              {banner}
            </>
          ) : null}
        </View>
        <View onLayout={noteFilters} style={styles.filters}>
          <PlayerFilterCard
            currentWeek={id.week}
            endWeek={getLeagueSettingsEndWeek({ ...sources, leagueId: id.leagueId })}
            filters={search.filters}
            isSearching={search.isSearching}
            onFiltersChange={search.change}
            onSearchBlur={search.endSearch}
            onSearchFocus={beginSearch}
            positionIds={positionIds}
            season={id.season}
            startWeek={getLeagueSettingsStartWeek({ ...sources, leagueId: id.leagueId })}
            teams={getTeams(league, id.teamId)}
          />
        </View>
        {hasMostAdded ? null : <View style={aside}>{banner}</View>}
        {leagueSettings || ofLeague.status === 'loading' ? (
          <FoundPlayers
            getPlayerData={rowOf}
            hidePlayerRank={sources.hidePlayerRank}
            onStart={goBackTo}
            scrollOffset={scrollOffset}
            search={search}
            version={`${sources.version}-${pendingId}`}
          />
        ) : (
          <LoadFailure onPress={ofLeague.reload} text="Couldn’t load players" />
        )}
      </ScreenContainer>
    </WhileInView>
  )
}

/**
 * One shared array, because a new `[]` at each render would look like a changed prop to the
 * memoized children.
 */
const NO_POSITIONS: readonly string[] = []

/**
 * Compared by identity in `ledBy`, so use this object rather than a new `{}` wherever no filters
 * are meant.
 */
const NO_FILTERS: Props['initialFilters'] = {}

/**
 * Resets the screen for each league. Filters from another screen apply until the user selects
 * another league.
 */
const ScreenOfLeague = (props: Props) => {
  const { initialFilters: asked, sources } = props
  const { leagueId } = sources.id
  // Stores the filters in force together with the request and the league they were chosen for, so
  // that a change of either can be noticed while rendering.
  const [wish, setWish] = useState({ asked, filters: asked, leagueId })
  // Setting state during render makes React render again before it draws the children, so the page
  // never appears with outdated filters. Requests are compared by identity and come first: if
  // filters and league change together, the new filters apply. If only the league changes, say
  // from 1 to 2, the filters become `NO_FILTERS`. Each branch stores the current values, so the
  // next render finds no difference and the loop ends.
  if (wish.asked !== asked) setWish({ asked, filters: asked, leagueId })
  else if (wish.leagueId !== leagueId) setWish({ asked, filters: NO_FILTERS, leagueId })
  // The key discards all state of the page, including the search and the pending player, when the
  // league changes.
  return <BaseAddPlayersScreen {...props} initialFilters={wish.filters} key={leagueId} />
}

/**
 * Focus is added outermost, so `isFocused` passes through the store connection down to the page.
 */
export const AddPlayersScreen = withNavigationFocus(connector(ScreenOfLeague))

const styles = StyleSheet.create({ filters: { padding: 8 }, hidden: { display: 'none' } })
