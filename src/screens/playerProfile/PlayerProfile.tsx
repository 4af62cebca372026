/*
 * Draws one player's card: a header, three tabs, and a footer with actions. The data and the
 * loading states come in as props; the component itself holds the selected tab, the scroll offset
 * and the measured page height. The offset feeds `headerMotion`, whose values move the pinned tab
 * bar and fade the title, its background and the rank. The same motion yields `closed`, the offset
 * that tab changes, low screens and the minimum page height all rely on.
 */
import { memo, useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { Animated, RefreshControl, StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { scrollUpTo, useScrollOffset } from '@/components/scroll/useScrollOffset'
import {
  VirtualizedScrollView,
  type VirtualizedScrollViewHandle,
} from '@/components/scroll/VirtualizedScrollView'
import { TabTracker } from '@/components/tabs/TabTracker'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { stillOutOfView } from '@/navigation/stillOutOfView'
import { PinnedCard } from '@/platform/views/pinnedCard'
import { RANK_INDEX } from './displayStats'
import { FilmRoom } from './filmRoom/FilmRoom'
import { DraftPlayerProfileFooter } from './footers/DraftPlayerProfileFooter'
import { PlayerProfileFooter } from './footers/PlayerProfileFooter'
import { headerMotion } from './headerMotion'
import { Overview } from './overview/Overview'
import { ProfileCard } from './ProfileCard'
import { ProfileHeader } from './ProfileHeader'
import { ProfileRank } from './ProfileRank'
import { ProfileScenes, type ProfileTab, ProfileTabBar } from './ProfileTabs'
import {
  claimPlayer,
  comparePlayer,
  offerForPlayer,
  openPost,
  tradeForPlayer,
  watchLive,
} from './profileActions'
import {
  AD_HEIGHT,
  AD_MARGIN,
  COLLAPSED_HEADER_HEIGHT,
  EXPANDED_HEADER_HEIGHT,
  HEADER_STATS_HEIGHT,
  HEXAGON_LENGTH,
  TAB_BAR_HEIGHT,
} from './profileLayout'
import type { ProfileRoute } from './profileRoute'
import type { ProfileView } from './profileView'
import { Stats } from './stats/Stats'
import type { Failures } from './useProfile'

interface Props extends Pick<ProfileRoute, 'compareDisabled' | 'draft' | 'fromAnalytics'> {
  readonly connectionType: string | undefined
  readonly defaultClosedCaptionEnabled: boolean | undefined
  /**
   * Key into `profile.gameLogs`. A season without an entry there reaches the table as `null`.
   */
  readonly gameLogSeason: string
  readonly isFocused: boolean
  /**
   * Counts as loading in the film tab alone, and there only while no videos are known.
   */
  readonly isFilmLoading: boolean
  readonly isLoading: boolean
  readonly isRefreshing: boolean
  readonly onFilmRoom: () => void
  readonly onGameLogSeason: (season: string) => void
  /**
   * Receives the tab that is open when the user pulls the page down.
   */
  readonly onRefresh: (tab: ProfileTab) => void
  readonly onWatch: () => void
  readonly profile: ProfileView
  /** Functions that try failed loads again. */
  readonly failed: Failures
  /** `null` while a change is being saved. */
  readonly watching: boolean | null
  /** Width of the card with its margins. */
  readonly width: number
}

/** Cards up to this width have no room for an ad. */
const WIDEST_WITHOUT_AD = 328
/**
 * Taken off `width` for the header and the tab bar, so a card of 440 gives them 432.
 */
const SIDES = 8
/** Minimum height of the page below the open header and the tabs. */
const LEAST_ROOM = 96

/** A player's profile. Its header collapses to a title bar while the page scrolls. */
export const PlayerProfile = memo((props: Props) => {
  // `memo` asks `stillOutOfView`, not the usual shallow comparison, whether to skip a render. New
  // props can therefore arrive without this body running.
  const { isFocused, profile, width } = props
  const { player } = profile
  const playerId = player.playerId ?? ''
  const [tab, setTab] = useState<ProfileTab>('overview')
  // The limit itself still counts as too narrow: 328 shows no ad, 329 does. A draft has no ad at
  // any width.
  const showAd = !props.draft && width > WIDEST_WITHOUT_AD
  // Undefined when the rank is turned off or its stat is missing; the overlay at the end is then
  // left out.
  const rank = profile.showPlayerRank ? profile.displayStats[RANK_INDEX] : undefined

  const { onScroll, scrollOffset } = useScrollOffset()
  // The memo keeps the same motion across renders. It is rebuilt when the ad appears or goes,
  // because the height of the ad is part of the path.
  const motion = useMemo(
    () => headerMotion(scrollOffset, showAd ? AD_HEIGHT : 0),
    [scrollOffset, showAd],
  )

  const page = useRef<VirtualizedScrollViewHandle>(null)
  // Zero means not measured yet. `onLayout` ignores a height of 0 and keeps the last real one.
  const [pageHeight, setPageHeight] = useState(0)
  const { collapse, hold } = motion.path
  // Scroll offset at which the header has finished collapsing: with a `hold` of 50 and a
  // `collapse` of 100, it is 150.
  const closed = hold + collapse
  // On a phone in landscape, the open header would hide the page, so it starts collapsed.
  const isLow = pageHeight > 0 && pageHeight < EXPANDED_HEADER_HEIGHT + TAB_BAR_HEIGHT + LEAST_ROOM
  // Runs when the page turns out to be low, or when `closed` changes while it is. Later scrolling
  // by the user changes neither dependency, so the page isn't pulled back. A page that stops being
  // low keeps its offset.
  useLayoutEffect(() => {
    if (isLow) page.current?.scrollTo({ animated: false, y: closed })
  }, [closed, isLow])
  const { details, film, gameLog } = props.failed
  // Failed details affect the whole profile, so their retry wins in any tab. Otherwise only the
  // open tab's own failure counts: failed videos don't put an error above the stats. The overview
  // has no failure of its own.
  const retry = details ?? { filmroom: film, overview: undefined, stats: gameLog }[tab]
  const { fromAnalytics, onFilmRoom } = props
  /** Shows a tab from its top. The header stays as it is. */
  const select = useCallback(
    (selected: ProfileTab) => {
      if (selected === 'filmroom') onFilmRoom()
      setTab(selected)
      // `closed` is where the tab content starts right below the collapsed header. A page that is
      // scrolled less far has its header partly open and stays where it is.
      scrollUpTo(page, scrollOffset, closed)
    },
    [closed, onFilmRoom, scrollOffset],
  )
  const { name = '' } = player
  // Built together and memoized, so a tab gets the same analytics object until the name or the
  // origin changes, not a new one for each scroll or load.
  const pages = useMemo(() => {
    // `pageDetail` comes after the spread, so it replaces one inherited from `fromAnalytics`. The
    // stats tab of a player named N gives `player profile:N:stats`.
    const pageOf = (key: ProfileTab) => ({
      ...fromAnalytics,
      pageDetail: `player profile:${name}:${key}`,
    })
    return { filmroom: pageOf('filmroom'), overview: pageOf('overview'), stats: pageOf('stats') }
  }, [fromAnalytics, name])
  // `ProfileScenes` calls this for the tabs it draws. A tab that was opened before can stay
  // mounted while hidden, so `drawn` isn't always the selected tab.
  const drawTab = (drawn: ProfileTab) => {
    const pageAnalytics = pages[drawn]
    const [newest] = profile.filmRoomVideos
    // Videos that are already there stay visible during a reload, because the wait ends as soon as
    // there is a first entry.
    const isFilmAwaited = drawn === 'filmroom' && props.isFilmLoading && !newest
    // Focus needs both a focused card and the selected tab. Without the second test, a hidden tab
    // would act, and be tracked, as if it were in view.
    const shared = {
      isFocused: isFocused && drawn === tab,
      isLoading: props.isLoading || isFilmAwaited,
      playerId,
      showAd,
    }
    const withVideos = {
      ...shared,
      connectionType: props.connectionType,
      defaultClosedCaptionEnabled: props.defaultClosedCaptionEnabled,
      pageAnalytics,
    }
    // These are functions, so that only the requested scene creates its elements. The overview
    // takes the first video group only if it belongs to the profile's week: a group of week 2 in
    // week 3 gives it no videos.
    const scenes = {
      overview: () => (
        <Overview
          {...withVideos}
          matchupRanks={profile.matchupRanks}
          matchupStats={profile.matchupStats}
          onSocialMediaCardPress={openPost}
          onWatchLiveGamesButtonPress={watchLive}
          player={player}
          points={profile.points}
          qorGame={profile.qorGame}
          showPreseasonOutlook={profile.showPreseasonOutlook}
          videos={newest?.week === profile.week ? newest.list : NO_VIDEOS}
          week={profile.week}
        />
      ),
      stats: () => (
        // Dragging the table with a mouse must not swipe to the next player.
        <View onPointerDown={(press) => press.stopPropagation()}>
          <Stats
            {...shared}
            gameLogSeasons={profile.gameLogSeasons}
            gameLogSelectedSeason={props.gameLogSeason}
            onGameLogSeason={props.onGameLogSeason}
            statsTableData={profile.gameLogs[props.gameLogSeason] ?? null}
          />
        </View>
      ),
      filmroom: () =>
        // After a failed load, the app can't say that there are no videos.
        props.failed.film && !newest ? null : (
          <FilmRoom {...withVideos} videos={profile.filmRoomVideos} />
        ),
    }
    return (
      <>
        <TabTracker isFocused={shared.isFocused} pageAnalytics={pageAnalytics} />
        {scenes[drawn]()}
      </>
    )
  }

  const teamId = profile.team?.id ?? ''
  // The handlers keep their identity until the player, the team or the origin changes. For player
  // 12 of team 2, the trade handler opens a proposal with `tradeePlayerIds: ['12']` and
  // `tradeeTeamId: '2'`.
  const playerActions = useMemo(
    () => ({
      onAddPlayerClaimButtonPress: () => claimPlayer(playerId),
      onClaimBudgetPlayerPress: () => offerForPlayer(playerId),
      onComparePlayerPress: () => comparePlayer(playerId, fromAnalytics),
      onTradePlayerPress: () => tradeForPlayer(playerId, teamId),
    }),
    [fromAnalytics, playerId, teamId],
  )
  // In a draft, the footer gets just the player. Claiming, trading, comparing and watching are
  // wired up in the other footer alone.
  const footer = props.draft ? (
    <DraftPlayerProfileFooter playerId={playerId} />
  ) : (
    <PlayerProfileFooter
      {...playerActions}
      compareDisabled={props.compareDisabled}
      isClaimed={profile.isClaimed}
      leagueId={profile.leagueId}
      onWatch={props.onWatch}
      playerId={playerId}
      playerTeamId={teamId}
      vuzazadTeamAction={profile.action}
      watching={props.watching}
    />
  )
  // Later siblings are painted over earlier ones. The header lies behind the transparent scroll
  // view and shows through `headerRoom`; title and rank lie on top and let touches pass. The
  // minimum height makes room to collapse the header under a short tab: header room, tab bar and
  // content add up to `pageHeight + closed`. A page of 700 with `closed` at 150 has at least 850
  // of content, so it can scroll by 150.
  return (
    <ProfileCard closeLabel="close" footer={footer} testID="playerProfile">
      <View style={[styles.ground, { top: EXPANDED_HEADER_HEIGHT }]} />
      <ProfileHeader
        displayStats={profile.displayStats}
        firstName={player.firstName}
        injuryGameStatus={player.injuryGameStatus}
        isOnWaivers={profile.isOnWaivers}
        isOwnerKnown={profile.isOwnerKnown}
        jerseyNumber={player.jerseyNumber}
        largeImageUrl={player.largeImageUrl}
        lastName={player.lastName}
        position={player.position}
        qorTeam={profile.qorTeam}
        qorTeamAbbr={player.qorTeamAbbr}
        showPlayerRank={profile.showPlayerRank}
        team={profile.team}
        width={width - SIDES}
      />
      <VirtualizedScrollView
        animated
        backgroundColor={COLORS.TRANSPARENT}
        contentContainerStyle={styles.content}
        onLayout={({ nativeEvent }) => setPageHeight((held) => nativeEvent.layout.height || held)}
        onScroll={onScroll}
        ref={page}
        refreshControl={
          <RefreshControl onRefresh={() => props.onRefresh(tab)} refreshing={props.isRefreshing} />
        }
        scrollEventThrottle={1}
        style={styles.scroll}
        testID="profileScroll"
      >
        <View style={styles.headerRoom} />
        <PinnedCard head={-EXPANDED_HEADER_HEIGHT} path={motion.path} shift={motion.shift}>
          <Animated.View style={[styles.titleGround, { opacity: motion.titleGround }]} />
          <ProfileTabBar onSelect={select} selected={tab} width={width - SIDES} />
        </PinnedCard>
        <View style={{ minHeight: pageHeight + closed - EXPANDED_HEADER_HEIGHT - TAB_BAR_HEIGHT }}>
          <View style={[styles.ground, { top: showAd ? AD_MARGIN : 0 }]} />
          {retry ? <LoadFailure onPress={retry} text="Couldn’t load this player" /> : null}
          <ProfileScenes draw={drawTab} selected={tab} />
        </View>
      </VirtualizedScrollView>
      <Animated.View aria-hidden style={[styles.title, { opacity: motion.title }]}>
        <Text numberOfLines={1} style={styles.titleName}>
          {[player.firstName, player.lastName].filter(Boolean).join(' ')}
        </Text>
        <Text style={styles.titleDetail}>
          {[player.qorTeamAbbr, player.position].filter(Boolean).join(' - ')}
        </Text>
      </Animated.View>
      {rank ? (
        <Animated.View aria-hidden style={[styles.rank, { opacity: motion.rank }]}>
          <ProfileRank {...rank} />
        </Animated.View>
      ) : null}
    </ProfileCard>
  )
}, stillOutOfView)

/**
 * One shared array, so that the overview doesn't get a new `videos` prop at each render. It may
 * stand below the component because it is read during a render, after the module has loaded.
 */
const NO_VIDEOS: [] = []

/**
 * The `top` of the rank puts its centre half the height of the stats above the header's lower
 * edge. With stats of 40 and a hexagon of 60, it starts 50 above that edge and ends 10 below it.
 */
const styles = StyleSheet.create({
  scroll: { height: '100%' },
  content: { flexGrow: 1 },
  headerRoom: { height: EXPANDED_HEADER_HEIGHT },
  titleGround: {
    backgroundColor: COLORS.WHITE,
    bottom: '100%',
    height: EXPANDED_HEADER_HEIGHT,
    left: 0,
    position: 'absolute',
    right: 0,
  },
  // The background of the tabs. With an ad it starts lower, so that it doesn't cover the header
  // when the ad has scrolled beneath the tab bar.
  ground: { backgroundColor: COLORS.WESTAR, bottom: 0, left: 0, position: 'absolute', right: 0 },
  title: {
    alignItems: 'baseline',
    flexDirection: 'row',
    gap: 8,
    height: COLLAPSED_HEADER_HEIGHT,
    left: 16,
    paddingTop: 10,
    pointerEvents: 'none',
    position: 'absolute',
    right: 56,
    top: 0,
  },
  titleName: { ...LETTERING.subheading, color: COLORS.BLACK, flexShrink: 1 },
  titleDetail: { ...LETTERING.caption, color: COLORS.SCORPION },
  // The rank overlaps the tab bar, but stays above the title of the tab in the middle.
  rank: {
    alignSelf: 'center',
    pointerEvents: 'none',
    position: 'absolute',
    top: EXPANDED_HEADER_HEIGHT - (HEADER_STATS_HEIGHT + HEXAGON_LENGTH) / 2,
  },
})
