import { useState, useSyncExternalStore } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { clamp } from '@/util/values'
import { ABOVE_CONTROLS, type CaptionLook, coverMiddleButtons } from './captionLook'
import type { MediaPlayer } from './mediaPlayer'

interface Props {
  /** Their bar lies over the foot of the picture. */
  readonly hasControls: boolean | undefined
  readonly player: Pick<MediaPlayer, 'captionLook' | 'captionWords'> & {
    readonly player: Pick<MediaPlayer['player'], 'videoTrack'>
  }
}

interface Size {
  readonly height: number
  readonly width: number
}

const WIDE = { height: 9, width: 16 }

/** Above the controls, and inside the picture, which has black around it. */
const placeOf = ({ height, width }: Size, picture: Size, hasControls: boolean | undefined) => {
  const pictureHeight = Math.min(height, (width * picture.height) / picture.width)
  const edge = (height - pictureHeight) / 2 + 12
  return Math.max(hasControls ? ABOVE_CONTROLS : 0, Math.min(72, height * 0.08), edge)
}

/** The fonts that every device has, for those that it hasn't. */
const FONTS: Readonly<Record<string, string>> = {
  Courier: 'monospace',
  Georgia: 'serif',
  'Times New Roman': 'serif',
}

/** The shadow of each edge, in parts of the letters' height. */
const SHADOWS = {
  depressed: { offset: -0.05, radius: 0.02 },
  dropshadow: { offset: 0.06, radius: 0.12 },
  none: { offset: 0, radius: 0 },
  raised: { offset: 0.06, radius: 0.02 },
  uniform: { offset: 0, radius: 0.2 },
} as const

const lettersOf = ({ color, edge, font, isCapital, scale }: CaptionLook, size: Size) => {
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

/** The captions that are read beside the device's player, as their viewer wants them. */
export const CaptionWords = ({ hasControls, player }: Props) => {
  const { captionLook, captionWords } = player
  const words = useSyncExternalStore(captionWords.subscribe, captionWords.get)
  const look = useSyncExternalStore(captionLook.subscribe, captionLook.get)
  const [size, setSize] = useState<Size>({ height: 0, width: 0 })
  const bottom = placeOf(size, player.player.videoTrack?.size ?? WIDE, hasControls)
  const isInTheWay = hasControls && coverMiddleButtons(size.height)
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
