/*
 * Shows a video as a tile, with a dimmed picture and a play button beside the title and subtitle.
 * The address of the picture is requested separately for the current `mcpID`, and the tile is
 * usable before it arrives. Pressing the button mounts the full-screen player, and dismissing the
 * player unmounts it again. `isPlaying` is what connects the two.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ImageBackground } from '@/components/imageBackground/ImageBackground'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { VerticalVideo } from '@/video/VerticalVideo'
import { getClipThumbnailUri } from './clipThumbnail'

interface Props {
  /** The video's content id. */
  readonly mcpID: string
  readonly title: string
  readonly subtitle: string
  /** Makes the texts white, for dark backgrounds. */
  readonly dark?: boolean
  readonly onVideoStart?: () => void
  readonly onVideoStop?: () => void
}

/**
 * Twice the 110 by 160 box at the bottom, so these numbers have to change together with `WIDTH`
 * and `HEIGHT`.
 */
const TWICE_THE_BOX = 'w_220,h_320,c_fill'
const NO_PAGE = { pageDetail: '', siteSection: '', siteSubsection: '' }

/** The picture and the title of a video, which plays in full screen. */
export const Story = ({
  dark = false,
  mcpID,
  onVideoStart,
  onVideoStop,
  subtitle,
  title,
}: Props) => {
  const [isPlaying, setPlaying] = useState(false)
  const [thumbnail, setThumbnail] = useState<string>()
  const ask = useStillWanted()
  useShown(true, async () => {
    // Taken before the wait, so that the check belongs to this request and a late answer for
    // another video can't replace the current picture.
    const isWanted = ask()
    // A failed request gives undefined here instead of throwing, which leaves the box with just
    // its tint.
    const found = await getClipThumbnailUri(mcpID, TWICE_THE_BOX)
    if (isWanted()) setThumbnail(found)
  }, [mcpID])

  const play = () => {
    onVideoStart?.()
    setPlaying(true)
  }
  const stop = () => {
    setPlaying(false)
    onVideoStop?.()
  }
  const textColor = { color: dark ? COLORS.WHITE : COLORS.BLACK }
  return (
    <View style={styles.tile}>
      <ImageBackground imageStyle={styles.picture} source={thumbnail} style={styles.box}>
        <TouchableDebounce accessibilityLabel="Play video" onPress={play} style={styles.play}>
          <Icon accessibilityLabel="Play" color={COLORS.BLACK} name={ICON_TYPES.PLAY} size={16} />
        </TouchableDebounce>
      </ImageBackground>
      <View style={styles.texts}>
        <Text style={[styles.title, textColor]}>{title}</Text>
        <Text style={[styles.subtitle, textColor]}>{subtitle}</Text>
      </View>
      {isPlaying ? (
        <VerticalVideo
          analytics={NO_PAGE}
          index={0}
          onDismiss={stop}
          playlist={[{ id: mcpID, mcpID, showName: title, title }]}
        />
      ) : null}
    </View>
  )
}

const HEIGHT = 160
const WIDTH = 110
/**
 * Also sets the position of the button: (110 - 32) / 2 = 39 from the left and (160 - 32) / 2 = 64
 * from the top put it in the middle of the box.
 */
const PLAY_BUTTON = 32

/**
 * Shared by the tile and the box inside it. `overflow` clips the picture to the rounded corners.
 */
const tinted = {
  backgroundColor: rgba(COLORS.MIDNIGHT_DARK, 0.1),
  borderRadius: 8,
  height: HEIGHT,
  overflow: 'hidden',
} as const

const line = { ...LETTERING.lead, lineHeight: 20 }

const styles = StyleSheet.create({
  tile: { ...tinted, flexDirection: 'row' },
  box: { ...tinted, width: WIDTH },
  picture: { opacity: 0.75 },
  play: {
    alignItems: 'center',
    backgroundColor: COLORS.BRIGHT_TURQUOISE,
    borderRadius: PLAY_BUTTON / 2,
    height: PLAY_BUTTON,
    justifyContent: 'center',
    left: (WIDTH - PLAY_BUTTON) / 2,
    position: 'absolute',
    top: (HEIGHT - PLAY_BUTTON) / 2,
    width: PLAY_BUTTON,
  },
  texts: { flex: 1, gap: 8, padding: 24 },
  title: line,
  subtitle: { ...line, opacity: 0.64 },
})
