/*
 * Shows the start of a list of videos as tiles in a horizontal row and plays the list in a `Video`
 * player below it. A tap calls `play`, which either reports that the device is offline or stores a
 * converted copy of the full list, with the place to start at, in `films`. That state mounts the
 * player, and dismissing the player clears it again. Separately, the two layout callbacks feed
 * `measure`, which decides whether the row or a surrounding pager gets sideways swipes.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { type ComponentProps, useRef, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import type { PlayerVideo } from '@/domain/playerVideos/videos'
import { tellOffline } from './films'
import { Video } from './Video'

type ShownVideo = Pick<PlayerVideo, 'category' | 'duration' | 'id' | 'imageUrl' | 'mcpId' | 'title'>

/**
 * The analytics and closed caption settings go to the player unchanged.
 */
interface Props
  extends Pick<ComponentProps<typeof Video>, 'analytics' | 'defaultClosedCaptionEnabled'> {
  readonly videos: readonly ShownVideo[] | null | undefined
  /** How many videos the row shows. The others play after them. */
  readonly count?: number
  /** Space before the first and after the last video. */
  readonly marginHorizontal?: number
  /** Tells advertisers where in the app the videos play. */
  readonly adParams: {
    readonly categoryId: string
    /**
     * Reaches the ad config twice, as `section` and as `iuSection`.
     */
    readonly section: string
    readonly title?: string
  }
  /**
   * Just the value 'none' stops playback; a missing or null type lets the video play.
   */
  readonly connectionType?: string | null | undefined
}

/**
 * The list and the place to start at are set together, so the index always belongs to the copied
 * list.
 */
type Films = Pick<ComponentProps<typeof Video>, 'playlist' | 'playlistVideoIndex'>

/**
 * Entries without an id are drawn as empty tiles. Their place in the row is the key, because
 * several of them would otherwise share the same empty key.
 */
const keyOf = ({ id }: ShownVideo, index: number) => id || String(index)

/**
 * Renames the fields to those that the player reads. The default for `imageUrl` replaces
 * `undefined`, but not null.
 */
const playlistOf = (videos: readonly ShownVideo[]) =>
  videos.map(({ duration, imageUrl = '', mcpId, ...video }) => ({
    ...video,
    durationSecs: duration,
    imageSrc: imageUrl,
    mcpID: mcpId,
  }))

/** A row of videos; a tap plays the whole list, beginning with the tapped one. */
export const VideosList = (props: Props) => {
  const { adParams, connectionType, count = 6, marginHorizontal = 8 } = props
  // Null or missing videos give a row without tiles, and `slice` and `findIndex` need no checks.
  const videos = props.videos ?? []
  // `films` is a copy, because `videos` can change while they play.
  const [films, setFilms] = useState<Films | null>(null)
  // Most rows are too long. Measuring these doesn't change the state, and so doesn't redraw them.
  const [fits, setFits] = useState(false)
  // These start values keep `fits` false until both widths are known, whichever callback comes
  // first. Two tiles need 2 × 156 + 8 for the gap + 2 × 8 for the margins = 336, which fits a row
  // of 390; six need 992, which doesn't.
  const widths = useRef({ content: Number.POSITIVE_INFINITY, row: 0 })
  const measure = (measured: Partial<typeof widths.current>) => {
    const { content, row } = Object.assign(widths.current, measured)
    setFits(content <= row)
  }
  const dispatch = useDispatch()
  const play = (id: string) => {
    if (connectionType === 'none') dispatch(tellOffline())
    else {
      // Searches the whole list, not just the tiles shown. With 20 videos and a tap on the third
      // tile the index is 2, and all 20 go into the playlist. If two videos share an id, playback
      // starts at the first of them.
      const playlistVideoIndex = videos.findIndex((video) => video.id === id)
      setFilms({ playlist: playlistOf(videos), playlistVideoIndex })
    }
  }
  return (
    <>
      <FlatList
        contentContainerStyle={[styles.list, { paddingHorizontal: marginHorizontal }]}
        data={videos.slice(0, count)}
        horizontal
        keyExtractor={keyOf}
        // For a list inside swipeable pages: if the row fits, swipes turn the page.
        nestedScrollEnabled={!fits}
        onContentSizeChange={(content) => measure({ content })}
        onLayout={({ nativeEvent }) => measure({ row: nativeEvent.layout.width })}
        renderItem={({ item }) =>
          item.id ? (
            <VideoTile onPress={() => play(item.id)} video={item} />
          ) : (
            <View style={[styles.tile, styles.empty]} />
          )
        }
        showsHorizontalScrollIndicator={false}
      />
      {films ? (
        <Video
          {...films}
          adConfig={{ title: '', ...adParams, iuSection: adParams.section }}
          analytics={props.analytics}
          defaultClosedCaptionEnabled={props.defaultClosedCaptionEnabled}
          loop
          onDismiss={() => setFilms(null)}
        />
      ) : null}
    </>
  )
}

/**
 * Runs from the bottom up: solid black for the lowest 10% of the tile, then fading until it is
 * gone at 62%. On a tile 100 high the shade ends 62 above the bottom edge, so the white title has
 * a dark ground and the top of the picture stays clear.
 */
const SHADE = [COLORS.BLACK, rgba(COLORS.BLACK, 0)] as const
const SHADE_STOPS = [0.1, 0.62] as const
const BOTTOM = { x: 0, y: 1 }
const TOP = { x: 0, y: 0 }

interface TileProps {
  readonly onPress: () => void
  readonly video: ShownVideo
}

/**
 * The order of the children is the order of drawing: the shade must follow the picture, and the
 * sign and the title must follow the shade, or they would be dimmed by it.
 */
const VideoTile = ({ onPress, video: { imageUrl, title } }: TileProps) => (
  <TouchableDebounce accessibilityLabel={title} onPress={onPress} style={styles.tile}>
    <Image resizeMode="cover" source={imageUrl} style={styles.picture} />
    <LinearGradient
      colors={SHADE}
      end={TOP}
      locations={SHADE_STOPS}
      start={BOTTOM}
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.sign}>
      <Icon color={COLORS.WHITE} name={ICON_TYPES.VIDEO} size={24} />
    </View>
    <Text numberOfLines={2} style={styles.title}>
      {title}
    </Text>
  </TouchableDebounce>
)

/**
 * Shared by the tile and its picture, so that both have the same width. The picture is 12 lower
 * than the tile; the black background fills the rest beneath the shade.
 */
const TILE = { height: 100, width: 156 }

const styles = StyleSheet.create({
  list: { gap: 8 },
  tile: { ...TILE, backgroundColor: COLORS.BLACK, borderRadius: 8, overflow: 'hidden' },
  empty: {
    backgroundColor: COLORS.TRANSPARENT,
    borderColor: rgba(COLORS.BLACK, 0.04),
    borderWidth: 2,
  },
  picture: { height: 88, width: TILE.width },
  sign: { left: 10, position: 'absolute', top: 10 },
  title: {
    ...LETTERING.strongCaption,
    bottom: 8,
    color: COLORS.WHITE,
    left: 8,
    letterSpacing: 0.24,
    position: 'absolute',
    right: 8,
  },
})
