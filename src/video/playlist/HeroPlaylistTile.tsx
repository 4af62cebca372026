/*
 * Draws one video of the playlist as a Card, either as a row with fixed height or as a column with
 * fixed width, and reports presses by index.
 */
import { memo } from 'react'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { Card } from '../cards/Card'
import { CARD_WIDTHS } from '../cards/cardLayouts'
import { timeToFormatted } from '../controls/info/timeToFormatted'
import { PLAYLIST_ACTIVE_ITEM } from '../framework/testIds'
import type { VideoItem } from '../videoItem'

/**
 * HeroPlaylist computes scroll offsets from these two sizes, so tiles must really be drawn this
 * large.
 */
export const TILE_HEIGHT = 80
export const TILE_WIDTH = CARD_WIDTHS.mini

const ROW = {
  dividerColor: THEME_COLORS.GREY_HEADLINE,
  flexDirection: 'row-reverse',
  height: TILE_HEIGHT,
} as const

/**
 * `size` and `width` belong together, since TILE_WIDTH is the width of the mini card.
 */
const COLUMN = { flexDirection: 'column', size: 'mini', width: TILE_WIDTH } as const

interface Props {
  readonly index: number
  /** The picture is above the text, not beside it. */
  readonly isColumnView: boolean
  readonly isCurrentVideo: boolean
  readonly video: VideoItem
  readonly onPress: (index: number) => void
}

/**
 * With a stable `onPress`, moving from video 2 to 3 renders just these two tiles again, as only
 * their `isCurrentVideo` changes.
 */
export const HeroPlaylistTile = memo((props: Props) => {
  const { index, isColumnView, isCurrentVideo, onPress, video } = props
  // `duration` steps in only if `durationSecs` is undefined. A `durationSecs` of 0 stays 0, and
  // the card then shows no time.
  const { category, duration, durationSecs = duration, imageSrc, title } = video
  return (
    <Card
      {...(isColumnView ? COLUMN : ROW)}
      backgroundColor={THEME_COLORS.GREY_CHARCOAL}
      duration={durationSecs ? timeToFormatted(durationSecs) : undefined}
      headlineTitle={title}
      imageSrc={imageSrc}
      onPress={() => onPress(index)}
      playlist
      renderThumbnailComponent={video.renderThumbnailComponent}
      renderThumbnailData={video.renderThumbnailData}
      rounded={false}
      selected={isCurrentVideo}
      seriesTitle={category}
      testID={isCurrentVideo ? PLAYLIST_ACTIVE_ITEM : undefined}
      videoPlaying={isCurrentVideo}
    />
  )
})
