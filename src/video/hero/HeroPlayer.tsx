/*
 * Lays out a player over the app, either open with its playlist or docked with a strip.
 * `getHeroPlaces` turns the window, insets and covered edges into positions, and the drag and
 * motion hooks supply the animated values. The current video lives in the store: choosing one
 * writes it there, and its index comes back down to the player. The player's view keeps its place
 * among its siblings in every size, so docking doesn't mount it again.
 */
import { useContext, useEffect, useLayoutEffect, useMemo, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HEADER_HEIGHT } from '@/components/header/navigationStyles'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { coveredFoot, NOTHING_COVERED } from '@/components/scroll/coveredFoot'
import { useHighestFoot } from '@/components/scroll/standingFoot'
import { COLORS } from '@/components/theme/colors'
import { useBannerHeight } from '@/platform/services/consentBanner'
import { dragHandleStyle } from '@/platform/views/touches'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import { StoreOfPlayer, useNowPlayingStore } from '../nowPlaying/useNowPlayingStore'
import { useVideoState } from '../nowPlaying/useVideoState'
import { AppPlayer } from '../player/AppPlayer'
import { getSafeVideoIndex } from '../player/playlist'
import { useUnchanged } from '../player/useUnchanged'
import { HeroPlaylist } from '../playlist/HeroPlaylist'
import { shapeVideoItem } from '../shapeVideoItem'
import type { VideoProps } from '../Video'
import { DockScreen } from './DockScreen'
import { HeroContentRenderer } from './HeroContentRenderer'
import { heroes } from './heroes'
import { getHeroPlaces } from './heroPlaces'
import { useDockDrag } from './useDockDrag'
import { useDockedSide } from './useDockedSide'
import { useHeroMotion } from './useHeroMotion'
import { useHeroSize } from './useHeroSize'
import { useOpenHero } from './useOpenHero'

/**
 * The playlist and index that the player has stored since `start` changed; `undefined` while the
 * store still has the previous ones.
 */
const useVideoData = (store: NowPlayingStoreInstance, start: object) => {
  // Pairs `start` with what the store holds at that moment, which can still belong to the previous
  // playlist.
  const findLast = () => ({ start, videoData: store.getVideoState().videoData })
  const [last, setLast] = useState(findLast)
  const videoData = useVideoState(store, 'videoData')
  // Setting state during rendering makes React repeat the render with the new snapshot before it
  // draws the children. If the store still holds data A when `start` changes, A is remembered as
  // old, and the result is `undefined` until something other than A is stored.
  if (last.start !== start) setLast(findLast)
  // Compared by identity: another object counts as new data even if its contents are the same.
  return last.start !== start || videoData === last.videoData ? undefined : videoData
}

/** Publishes how much of the app a docked player covers. */
const useCoveredFoot = (isDocked: boolean, { height, width }: typeof NOTHING_COVERED) =>
  useEffect(() => {
    // The cleanup reports that nothing is covered when the player is undocked or unmounted, so an
    // open player has nothing to publish here.
    if (!isDocked) return
    coveredFoot.set({ height, width })
    return () => coveredFoot.set(NOTHING_COVERED)
  }, [height, isDocked, width])

/** A player over the app with its playlist, or docked at the app's lower edge. */
export const HeroPlayer = (host: VideoProps) => {
  const { audio, live, renderCustomContent, renderCustomTopHeroContent } = host
  const { isTablet, window } = useContext(LayoutContext)
  const insets = useSafeAreaInsets()
  const size = useHeroSize()
  const store = useNowPlayingStore(host.enableMultipleInstancesSupport)
  const isFullscreen = useVideoState(store, 'fullscreen') ?? false
  // Any value but `undefined` counts as a failure, so a failure is cleared by storing `undefined`.
  const isBroken = useVideoState(store, 'failure') !== undefined
  // The identity of this object marks a new start: `listed` is shaped again and `useVideoData`
  // takes a new snapshot. An object that was new in every render would make that hook set state
  // without end.
  const start = useUnchanged({ index: host.playlistVideoIndex, playlist: host.playlist })
  const listed = useMemo(() => start.playlist.map(shapeVideoItem), [start])
  // The props decide until the store has data for this start, then the store does. A player opened
  // at index 1 moves to 2 when the third film is chosen.
  const { currentVideoIndex = getSafeVideoIndex(listed, start.index) } =
    useVideoData(store, start) ?? {}
  const isDocked = size === 'docked'
  const hasPlaylist = listed.length > 1
  // Custom content counts as a playlist, so it gets the space beside the picture even for a single
  // video. `content` is `null` in full screen and in landscape windows without room for a list,
  // such as 900 by 400.
  const { content, covered, dock, docked, picture } = getHeroPlaces({
    belowApp: useBannerHeight(),
    dockedMarginBottom: host.dockedMarginBottom,
    footHeight: useHighestFoot(),
    hasDockedPicture: !(audio && live),
    hasPlaylist: hasPlaylist || renderCustomContent !== undefined,
    insets,
    isFullscreen,
    isTablet,
    window,
  })
  const canDrag = !isTablet && !isFullscreen && !audio
  // `room` is the distance in points between the header's lower edge and the top of the docked
  // strip. The rest of the result holds the strip's own `panHandlers`; those from `useHeroMotion`
  // below belong to the picture.
  const { lift, open, ...drag } = useDockDrag({
    isDocked,
    room: dock.top - insets.top - HEADER_HEIGHT,
  })
  const { dockedOpacity, opacity, panHandlers, transform } = useHeroMotion({
    canDrag,
    docked,
    lift,
    picture,
    size,
  })
  useOpenHero(store)
  useCoveredFoot(isDocked, covered)
  useDockedSide(isDocked)
  // A broken hero can't be dragged, and docking closes it. `setBroken` ignores an unchanged value,
  // so opening a player without a failure notifies no listeners.
  useLayoutEffect(() => heroes.setBroken(isBroken), [isBroken])

  // The store holds the current video. The player also changes it there when it moves on by itself.
  const play = (index: number) =>
    store.updateVideoState({ videoData: { currentVideoIndex: index, playlist: listed } })

  // Later siblings are drawn on top, so the picture has to come after the strip that it covers.
  // While docked, the ground and the picture let touches through to the app and the strip.
  return (
    <StoreOfPlayer value={store}>
      <Animated.View
        pointerEvents={isDocked ? 'none' : 'auto'}
        style={[styles.ground, { opacity }]}
      />
      {content && !isDocked ? (
        <Animated.View style={[styles.place, content, { opacity }]}>
          {renderCustomContent ? (
            <HeroContentRenderer
              render={(player) => renderCustomContent({ ...player, onPress: play })}
            />
          ) : (
            <HeroPlaylist
              currentVideoIndex={currentVideoIndex}
              onItemPress={play}
              playlist={listed}
              showPlaylist={hasPlaylist}
            />
          )}
        </Animated.View>
      ) : null}
      {isDocked ? (
        <DockScreen
          {...drag}
          audio={audio}
          dock={dock}
          item={listed[currentVideoIndex]}
          lift={lift}
          onOpen={open}
          opacity={dockedOpacity}
          picture={docked}
          renderCustomDockedContent={host.renderCustomDockedContent}
        />
      ) : null}
      <Animated.View
        {...panHandlers}
        pointerEvents={isDocked ? 'none' : 'auto'}
        style={[styles.place, canDrag && dragHandleStyle, picture, { transform }]}
      >
        {renderCustomTopHeroContent ? (
          renderCustomTopHeroContent()
        ) : (
          // A live stream can use another engine, which needs a new player.
          <AppPlayer {...host} key={String(live)} playlistVideoIndex={currentVideoIndex} />
        )}
      </Animated.View>
    </StoreOfPlayer>
  )
}

/**
 * `place` has no coordinates, since `getHeroPlaces` supplies them at each render.
 */
const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.BLACK },
  place: { position: 'absolute' },
})
