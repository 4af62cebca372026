/*
 * Draws the current caption over the video. The words and their style come from stores in the
 * player, and each change renders again. The measured size of the view then decides the distance
 * from the bottom, the font size, and whether there is room for captions beside the controls.
 */
import { useState, useSyncExternalStore } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { clamp } from '@/util/values'
import { ABOVE_CONTROLS, type CaptionLook, coverMiddleButtons } from './captionLook'
import type { MediaPlayer } from './mediaPlayer'

interface Props {
  /** The control bar covers the bottom of the picture. */
  readonly hasControls: boolean | undefined
  readonly player: Pick<MediaPlayer, 'captionLook' | 'captionWords'> & {
    readonly player: Pick<MediaPlayer['player'], 'videoTrack'>
  }
}

interface Size {
  readonly height: number
  readonly width: number
}

/**
 * Assumed as the picture's shape while there is no video track.
 */
const WIDE = { height: 9, width: 16 }

/** Distance from the bottom. Keeps the captions off the controls and the picture's black bars. */
const placeOf = ({ height, width }: Size, picture: Size, hasControls: boolean | undefined) => {
  // The picture fits inside the view. In a view 400 wide and 800 high, a 16:9 picture is 225 high,
  // so its captions start (800 - 225) / 2 + 12 = 299.5 from the bottom. At 640 by 360 there are no
  // bars, and the distance is 28.8, or 66 with controls.
  const pictureHeight = Math.min(height, (width * picture.height) / picture.width)
  const edge = (height - pictureHeight) / 2 + 12
  return Math.max(hasControls ? ABOVE_CONTROLS : 0, Math.min(72, height * 0.08), edge)
}

/** Replacements for fonts that Android lacks. */
const FONTS: Readonly<Record<string, string>> = {
  Courier: 'monospace',
  Georgia: 'serif',
  'Times New Roman': 'serif',
}

/** Shadow of each edge style, relative to the font size. */
const SHADOWS = {
  depressed: { offset: -0.05, radius: 0.02 },
  dropshadow: { offset: 0.06, radius: 0.12 },
  none: { offset: 0, radius: 0 },
  raised: { offset: 0.06, radius: 0.02 },
  uniform: { offset: 0, radius: 0.2 },
} as const

const lettersOf = ({ color, edge, font, isCapital, scale }: CaptionLook, size: Size) => {
  // The user's scale applies after the limits, so it can exceed them: a shorter side of 800 gives
  // 33.6, limited to 28, and a scale of 2 makes that 56.
  const fontSize = scale * clamp(Math.min(size.height, size.width) * 0.042, { max: 28, min: 15 })
  const { offset, radius } = SHADOWS[edge]
  return {
    color,
    fontFamily: FONTS[font] ?? 'sans-serif',
    fontSize,
    lineHeight: fontSize * 1.35,
    textShadowColor: edge === 'none' ? 'transparent' : 'black',
    textShadowOffset: { height: offset * fontSize, width: offset * fontSize },
    textShadowRadius: radius * fontSize,
    textTransform: isCapital ? 'uppercase' : 'none',
  } as const
}

/** Draws the captions of `CaptionReader` in the user's style. */
export const CaptionWords = ({ hasControls, player }: Props) => {
  const { captionLook, captionWords } = player
  // React calls `subscribe` and `get` without their object, so neither may depend on `this`.
  const words = useSyncExternalStore(captionWords.subscribe, captionWords.get)
  const look = useSyncExternalStore(captionLook.subscribe, captionLook.get)
  const [size, setSize] = useState<Size>({ height: 0, width: 0 })
  const bottom = placeOf(size, player.player.videoTrack?.size ?? WIDE, hasControls)
  // Before the first layout the height is 0, which counts as too small, so nothing is drawn while
  // the controls show.
  const isInTheWay = hasControls && coverMiddleButtons(size.height)
  // The outer view stays without words, so its size is known when the next ones come. It lets
  // touches through to what lies below.
  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
    >
      {words && !isInTheWay ? (
        <View style={[styles.window, { backgroundColor: look.window, bottom }]}>
          <Text style={[styles.words, { backgroundColor: look.ground }, lettersOf(look, size)]}>
            {words}
          </Text>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  window: {
    alignSelf: 'center',
    borderRadius: 4,
    maxWidth: '90%',
    padding: 4,
    position: 'absolute',
  },
  words: { borderRadius: 4, paddingHorizontal: 8, paddingVertical: 2, textAlign: 'center' },
})
