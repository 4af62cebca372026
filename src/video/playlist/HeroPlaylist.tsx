/*
 * Shows the current video's title and sponsor, with a list of the whole playlist below. The parent
 * owns the current index: a press only reports the tile's index through `onItemPress`, and the
 * list moves once a new `currentVideoIndex` comes back. The list opens at the current video by
 * itself, and an effect scrolls it on later changes. Both rely on the computed tile layouts, which
 * therefore have to match the styles and the tile sizes.
 */
import { useContext, useEffect, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Text } from '@/components/text/Text'
import { FONTS } from '@/components/theme/fonts'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { hasMotion } from '@/platform/system/motion'
import { PLAYLIST, PLAYLIST_VIDEO_TITLE } from '../framework/testIds'
import type { VideoItem } from '../videoItem'
import { HeroPlaylistTile, TILE_HEIGHT, TILE_WIDTH } from './HeroPlaylistTile'
import { PlaylistSponsor } from './PlaylistSponsor'

interface Props {
  readonly currentVideoIndex: number
  readonly playlist: readonly VideoItem[]
  /** One row that scrolls sideways, with each picture above its text and without the heading. */
  readonly isColumnView?: boolean | undefined
  /**
   * If false, the title and sponsor remain, but a video without a category gets no heading.
   */
  readonly showPlaylist: boolean
  readonly onItemPress: (index: number) => void
}

/** Space between the videos of a row. */
const GAP = 16

/** With known sizes, the list can start at any video without measuring the others. */
const layoutOf = (_: unknown, index: number) => ({
  index,
  length: TILE_HEIGHT,
  offset: TILE_HEIGHT * index,
})

/**
 * The offset counts the leading padding and the gaps. If tiles were 100 wide, the one at index 2
 * would start at 16 + 116 * 2 = 248. Index 0 gives 0 instead of 16, so that scrolling to the first
 * tile also shows the padding before it.
 */
const columnLayoutOf = (_: unknown, index: number) => ({
  index,
  length: TILE_WIDTH,
  offset: index && GAP + (TILE_WIDTH + GAP) * index,
})

/** The current video's title, and the playlist below it. */
export const HeroPlaylist = (props: Props) => {
  const { currentVideoIndex, isColumnView = false, onItemPress, playlist, showPlaylist } = props
  // Reading the context directly allows for a missing provider, which gives 0 here, whereas the
  // library's hook would throw.
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0
  const list = useRef<FlatList<VideoItem>>(null)
  // The index that the list was last moved to. It starts as the current one because
  // `initialScrollIndex` covers the first render, so the effect doesn't scroll on mount.
  const shownIndex = useRef(currentVideoIndex)
  useEffect(() => {
    if (shownIndex.current === currentVideoIndex) return
    // Updated even while the list is hidden and can't scroll: when it is shown again, it mounts at
    // the current index anyway.
    shownIndex.current = currentVideoIndex
    list.current?.scrollToIndex({ animated: hasMotion(), index: currentVideoIndex })
  }, [currentVideoIndex])

  // An empty playlist or an index outside it renders nothing. This return has to stay below the
  // hooks, which React needs in the same order on each render.
  const current = playlist[currentVideoIndex]
  if (!current) return null
  // The heading belongs to the current video's title, not to the list of the next ones.
  const heading = current.category || (showPlaylist && 'Now Playing')
  // The keys contain the index because ids can be missing or occur twice in a playlist.
  return (
    <View style={styles.container} testID={PLAYLIST}>
      {isColumnView ? null : (
        <>
          <View style={styles.header}>
            {heading ? (
              <Text numberOfLines={1} style={styles.subtitle}>
                {heading.toUpperCase()}
              </Text>
            ) : null}
            <Text
              accessibilityRole="header"
              numberOfLines={3}
              style={styles.title}
              testID={PLAYLIST_VIDEO_TITLE}
            >
              {current.title || 'More Great Videos'}
            </Text>
          </View>
          <PlaylistSponsor video={current} />
        </>
      )}
      {showPlaylist ? (
        <FlatList
          contentContainerStyle={[{ paddingBottom: bottom }, isColumnView && styles.columns]}
          data={playlist}
          extraData={currentVideoIndex}
          getItemLayout={isColumnView ? columnLayoutOf : layoutOf}
          horizontal={isColumnView}
          initialScrollIndex={currentVideoIndex}
          keyExtractor={({ id }, index) => `${index} ${id}`}
          ref={list}
          renderItem={({ index, item }) => (
            <HeroPlaylistTile
              index={index}
              isColumnView={isColumnView}
              isCurrentVideo={index === currentVideoIndex}
              onPress={onItemPress}
              video={item}
            />
          )}
          style={styles.list}
        />
      ) : null}
    </View>
  )
}

/**
 * `columns` uses GAP for both padding and gap, as columnLayoutOf assumes; changing one alone would
 * make the list scroll to wrong places.
 */
const styles = StyleSheet.create({
  columns: { gap: GAP, paddingHorizontal: GAP },
  container: { backgroundColor: THEME_COLORS.BLACK, flex: 1 },
  header: { gap: 4, padding: 16 },
  list: { borderColor: THEME_COLORS.GREY_GUNMETAL, borderTopWidth: StyleSheet.hairlineWidth },
  subtitle: {
    color: THEME_COLORS.GREY_MEDIUM,
    fontFamily: FONTS.QUENTA_MEDIUM,
    fontSize: 10,
    lineHeight: 12,
  },
  title: {
    color: THEME_COLORS.WHITE,
    fontFamily: FONTS.QUENTA_BOLD,
    fontSize: 20,
    lineHeight: 24,
  },
})
