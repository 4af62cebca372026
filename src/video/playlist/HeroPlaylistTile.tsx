import { memo } from 'react'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { Card } from '../cards/Card'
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
  return (
    <Card
      backgroundColor={THEME_COLORS.GREY_CHARCOAL}
      dividerColor={THEME_COLORS.GREY_HEADLINE}
      duration={durationSecs ? timeToFormatted(durationSecs) : undefined}
      flexDirection="row-reverse"
      headlineTitle={title}
      height={TILE_HEIGHT}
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
