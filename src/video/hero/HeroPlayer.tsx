import { useContext, useMemo, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HEADER_HEIGHT } from '@/components/header/navigationStyles'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { COLORS } from '@/components/theme/colors'
import { dragHandleStyle } from '@/platform/views/touches'
import { NowPlayingStore } from '../nowPlaying/NowPlayingStore'
import { useVideoState } from '../nowPlaying/useVideoState'
import { AppPlayer } from '../player/AppPlayer'
import { getSafeVideoIndex } from '../player/playlist'
import { HeroPlaylist } from '../playlist/HeroPlaylist'
import { shapeVideoItem } from '../shapeVideoItem'
import type { VideoProps } from '../Video'
import { DockScreen } from './DockScreen'
import { getHeroPlaces } from './heroPlaces'
import { useDockDrag } from './useDockDrag'
import { useHeroMotion } from './useHeroMotion'
import { useHeroSize } from './useHeroSize'

/** What the player has told since this hero was opened; before that, it tells of the last one. */
const useVideoData = () => {
  const [last] = useState(() => NowPlayingStore.getVideoState().videoData)
  const videoData = useVideoState(NowPlayingStore, 'videoData')
  return videoData === last ? undefined : videoData
}

/** A player over the app with what plays next, or in a corner of the app. */
export const HeroPlayer = (host: VideoProps) => {
  const { isTablet, window } = useContext(LayoutContext)
  const insets = useSafeAreaInsets()
  const size = useHeroSize()
  const isFullscreen = useVideoState(NowPlayingStore, 'fullscreen') ?? false
  const listed = useMemo(() => host.playlist.map(shapeVideoItem), [host.playlist])
  const { currentVideoIndex = getSafeVideoIndex(listed, host.playlistVideoIndex) } =
    useVideoData() ?? {}
  const isDocked = size === 'docked'
  const hasPlaylist = listed.length > 1
  const places = getHeroPlaces({ hasPlaylist, insets, isFullscreen, isTablet, window })
  const { content, dock, docked, picture } = places
  const canDrag = !isTablet && !isFullscreen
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

  // The player follows the store, where it also tells of the videos that it goes on to by itself.
  const play = (index: number) =>
    NowPlayingStore.updateVideoState({ videoData: { currentVideoIndex: index, playlist: listed } })

  return (
    <>
      <Animated.View
        pointerEvents={isDocked ? 'none' : 'auto'}
        style={[styles.ground, { opacity }]}
      />
      {content && !isDocked ? (
        <Animated.View style={[styles.place, content, { opacity }]}>
          <HeroPlaylist
            currentVideoIndex={currentVideoIndex}
            onItemPress={play}
            playlist={listed}
            showPlaylist={hasPlaylist}
          />
        </Animated.View>
      ) : null}
      {isDocked ? (
        <DockScreen
          {...drag}
          dock={dock}
          item={listed[currentVideoIndex]}
          lift={lift}
          onOpen={open}
          opacity={dockedOpacity}
          picture={docked}
        />
      ) : null}
      <Animated.View
        {...panHandlers}
        pointerEvents={isDocked ? 'none' : 'auto'}
        style={[styles.place, canDrag && dragHandleStyle, picture, { transform }]}
      >
        <AppPlayer {...host} playlistVideoIndex={currentVideoIndex} />
      </Animated.View>
    </>
  )
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.BLACK },
  place: { position: 'absolute' },
})
