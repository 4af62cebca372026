/*
 * Draws a 16:9 picture under a masking layer that holds the title and, if there is something to
 * play, a round button in the middle. `onPress` decides the layout: with it the title stays at the
 * top, and without it the title moves to the foot.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { DEFAULT_POSTER_IMG_SRC } from '@/video/cards/defaultPoster'

interface Props {
  /**
   * Null, missing and empty all fall back to the default picture.
   */
  readonly imageSrc?: string | null | undefined
  readonly onPress?: (() => void) | undefined
  /**
   * Also labels the picture for screen readers and, after "Play", the button.
   */
  readonly title: string
}

/** Shown in place of a video, with a play button if `onPress` is set. */
export const Poster = ({ imageSrc, onPress, title }: Props) => {
  return (
    <View style={styles.poster}>
      <Image
        accessibilityLabel={title}
        source={imageSrc || DEFAULT_POSTER_IMG_SRC}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.scrim}>
        <Text style={[styles.title, !onPress && styles.titleAtFoot]}>{title}</Text>
        {onPress ? (
          <View pointerEvents="box-none" style={styles.middle}>
            <Pressable
              accessibilityLabel={`Play ${title}`}
              accessibilityRole="button"
              onPress={() => onPress()}
              style={({ pressed }) => [styles.play, pressed && styles.pressed]}
            >
              <Icon color={THEME_COLORS.WHITE} name={ICON_TYPES.PLAY} size={22} />
            </Pressable>
          </View>
        ) : null}
      </View>
    </View>
  )
}

/**
 * Half of it is the corner radius, which makes the square button a circle.
 */
const DIAMETER = 48

/**
 * `middle` covers the whole layer to centre the button, and its `box-none` lets touches beside the
 * button through. The automatic top margin of `titleAtFoot` takes up the free height and so pushes
 * the title down.
 */
const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: {
    alignItems: 'center',
    backgroundColor: rgba(THEME_COLORS.GREY_DIVIDER, 0.8),
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
  poster: { aspectRatio: 16 / 9, overflow: 'hidden', width: '100%' },
  pressed: { opacity: 0.8 },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: THEME_COLORS.BLACK_MASK, padding: 8 },
  title: {
    color: THEME_COLORS.WHITE,
    fontFamily: FONTS.QUENTA_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
  },
  titleAtFoot: { marginBottom: 2, marginTop: 'auto' },
})
