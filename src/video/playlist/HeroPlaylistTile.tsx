import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useOwnTaps } from '@/components/button/useOwnTaps'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { FONTS } from '@/components/theme/fonts'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { timeToFormatted } from '../controls/info/timeToFormatted'
import { PLAYLIST_ACTIVE_ITEM } from '../framework/testIds'
import type { VideoItem } from '../videoItem'

export const TILE_HEIGHT = 80

interface Props {
  readonly index: number
  readonly isCurrentVideo: boolean
  readonly video: VideoItem
  readonly onPress: (index: number) => void
}

/** A video of the playlist: a press plays it. */
export const HeroPlaylistTile = memo(({ index, isCurrentVideo, onPress, video }: Props) => {
  const { category, duration, durationSecs = duration, imageSrc, title } = video
  const length = durationSecs ? timeToFormatted(durationSecs) : undefined
  const badge = isCurrentVideo ? 'NOW PLAYING' : length
  const press = useOwnTaps(() => onPress(index))
  return (
    <Pressable
      accessibilityRole="button"
      aria-current={isCurrentVideo}
      onPress={press}
      style={({ pressed }) => [
        styles.tile,
        isCurrentVideo && styles.current,
        pressed && styles.pressed,
      ]}
      testID={isCurrentVideo ? PLAYLIST_ACTIVE_ITEM : undefined}
    >
      <View style={styles.words}>
        {category ? (
          <Text numberOfLines={1} style={styles.category}>
            {category.toUpperCase()}
          </Text>
        ) : null}
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.picture}>
        <Image alt="" source={imageSrc} style={styles.image} />
        {badge ? (
          <Text style={[styles.badge, isCurrentVideo && styles.playing]}>{badge}</Text>
        ) : null}
      </View>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  badge: {
    backgroundColor: THEME_COLORS.BLACK_MODAL,
    bottom: 0,
    color: THEME_COLORS.WHITE,
    fontFamily: FONTS.QUENTA_BOLD,
    fontSize: 10,
    left: 0,
    lineHeight: 12,
    padding: 4,
    position: 'absolute',
  },
  category: {
    color: THEME_COLORS.GREY_MEDIUM,
    fontFamily: FONTS.QUENTA_MEDIUM,
    fontSize: 10,
    lineHeight: 12,
  },
  current: { backgroundColor: THEME_COLORS.GREY_HEADLINE },
  image: { height: 64, width: 114 },
  picture: { backgroundColor: THEME_COLORS.BLACK, height: 64, width: 114 },
  playing: { backgroundColor: THEME_COLORS.RED_QOR },
  pressed: { opacity: 0.6 },
  tile: {
    alignItems: 'center',
    backgroundColor: THEME_COLORS.GREY_CHARCOAL,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: THEME_COLORS.GREY_HEADLINE,
    flexDirection: 'row',
    gap: 16,
    height: TILE_HEIGHT,
    paddingHorizontal: 16,
  },
  title: {
    color: THEME_COLORS.WHITE,
    fontFamily: FONTS.QUENTA_BOLD,
    fontSize: 14,
    lineHeight: 20,
  },
  words: { flex: 1, gap: 4 },
})
