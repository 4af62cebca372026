/*
 * Chooses and draws the single badge on a card's picture. `CardBadge` tests the candidates from
 * the most to the least important and returns at the first match; `RunTime` is the last resort and
 * falls back to a bare icon. The styles place the badges over the picture, mostly at its lower
 * left.
 */
import { StyleSheet, View } from 'react-native'
import { FINE_COMPRESSION } from '@/components/image/composerUrls'
import { Image, type ImageProps } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { clockTime } from '@/util/clockTime'
import { VideoIcon } from './VideoIcon'

export interface BadgeProps {
  /** The video's length as text. */
  readonly duration?: string | undefined
  /** Drawn over the middle of the picture. */
  readonly overlayImageSrc?: ImageProps['source']
  /**
   * Allows a badge like `video` does, but without the run time or the play icon.
   */
  readonly playlist?: boolean | undefined
  /**
   * Shown only if no other badge applies; `duration` wins over it.
   */
  readonly runTimeSecs?: number | undefined
  /** Marks the card as something to play. */
  readonly video?: boolean | undefined
  readonly videoLive?: boolean | undefined
  readonly videoPlaying?: boolean | undefined
}

interface RunTimeProps {
  /** Shows only the time, for small pictures. */
  readonly isCompact: boolean
  readonly seconds: number | undefined
}

const RunTime = ({ isCompact, seconds }: RunTimeProps) => {
  // A missing, zero or negative time leaves just the icon, since there is no length to show.
  if (!seconds || seconds < 0) return <VideoIcon />
  const time = clockTime(seconds)
  if (isCompact) return <Text style={[styles.pill, styles.compact]}>{time}</Text>
  return (
    <View style={[styles.pill, styles.full]}>
      <VideoIcon iconSize={40} />
      <Text style={styles.time}>{time}</Text>
    </View>
  )
}

interface Props extends BadgeProps {
  readonly isCompact: boolean
}

/** The badge on a card's picture. Only the most important one shows. */
export const CardBadge = ({ isCompact, overlayImageSrc, playlist, video, ...of }: Props) => {
  // The playing and live flags and the duration have no effect by themselves: the card must also
  // be a playlist, a video or have an overlay.
  if (!playlist && !video && !overlayImageSrc) return null
  // Comes before the live test, so a live video that is playing shows "NOW PLAYING". `playing`
  // follows `corner` to replace its background.
  if (of.videoPlaying) return <Text style={[styles.corner, styles.playing]}>NOW PLAYING</Text>
  if (of.videoLive) return <Text style={styles.live}>LIVE</Text>
  if (of.duration) return <Text style={styles.corner}>{of.duration}</Text>
  if (overlayImageSrc) {
    return (
      <Image
        compression={FINE_COMPRESSION}
        resizeMode="contain"
        source={overlayImageSrc}
        style={styles.overlay}
      />
    )
  }
  // A playlist that gets this far has no badge at all.
  return playlist ? null : <RunTime isCompact={isCompact} seconds={of.runTimeSecs} />
}

/**
 * The text style that the badges share. It is spread first, so that `live` can raise the size from
 * 10 to 14 and the line height from 12 to 16.
 */
const badge = {
  color: THEME_COLORS.WHITE,
  fontFamily: FONTS.QUENTA_BOLD,
  fontSize: 10,
  lineHeight: 12,
} as const

/**
 * `pill` only makes the run time absolute; `compact` and `full` give its position and shape. The
 * overlay is 200 wide and so about 107 high (200 × 8 / 15), and `maxWidth` shrinks it on narrower
 * pictures.
 */
const styles = StyleSheet.create({
  compact: {
    ...badge,
    backgroundColor: rgba(COLORS.BLACK, 0.92),
    borderRadius: 12,
    bottom: 10,
    left: 7,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
  corner: {
    ...badge,
    backgroundColor: THEME_COLORS.BLACK_MODAL,
    bottom: 0,
    left: 0,
    padding: 8,
    position: 'absolute',
  },
  full: {
    alignItems: 'center',
    backgroundColor: rgba(COLORS.BLACK, 0.72),
    borderRadius: 20,
    bottom: 16,
    flexDirection: 'row',
    gap: 8,
    left: 16,
    paddingRight: 12,
  },
  live: {
    ...badge,
    backgroundColor: THEME_COLORS.RED_QOR,
    bottom: 16,
    fontSize: 14,
    left: 16,
    lineHeight: 16,
    padding: 8,
    position: 'absolute',
  },
  overlay: { aspectRatio: 15 / 8, maxWidth: '100%', width: 200 },
  pill: { position: 'absolute' },
  playing: { backgroundColor: THEME_COLORS.RED_QOR },
  time: {
    color: THEME_COLORS.WHITE,
    fontFamily: FONTS.QUENTA_MEDIUM,
    fontSize: 12,
    lineHeight: 16,
  },
})
