import { Image, type ImageProps, StyleSheet, View } from 'react-native'

interface Props
  extends Pick<
    ImageProps,
    | 'accessibilityLabel'
    | 'accessibilityRole'
    | 'accessible'
    | 'resizeMode'
    | 'style'
    | 'testID'
    | 'tintColor'
  > {
  readonly onError?: (() => void) | undefined
  readonly onLoad?: (() => void) | undefined
  readonly source:
    | number
    | {
        readonly imagePriority?: 'high' | 'low' | 'normal' | undefined
        readonly uri?: string | undefined
      }
}

const FITS = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const

const isFit = (mode: string): mode is keyof typeof FITS => Object.hasOwn(FITS, mode)

/**
 * Shows remote pictures in an `img`. In long lists `Image` would be slow, since it measures itself
 * and redraws when loading starts and ends. Tinted pictures still need it.
 */
export const Picture = (props: Props) => {
  const { onError, onLoad, resizeMode = 'cover', source, tintColor, ...box } = props
  const { imagePriority = 'normal', uri } = typeof source === 'number' ? {} : source
  if (!uri || !isFit(resizeMode) || tintColor) {
    return <Image {...box} {...{ onError, onLoad, resizeMode, source, tintColor }} />
  }
  const { style, ...view } = box
  return (
    <View {...view} style={[styles.box, style]}>
      <img
        // The box around the picture has the label.
        alt=""
        draggable={false}
        fetchPriority={imagePriority === 'normal' ? undefined : imagePriority}
        // Hides the browser's sign for a broken picture.
        onError={({ currentTarget }) => {
          currentTarget.style.visibility = 'hidden'
          onError?.()
        }}
        onLoad={({ currentTarget }) => {
          currentTarget.style.visibility = ''
          onLoad?.()
        }}
        src={uri}
        style={{ ...FILL, objectFit: FITS[resizeMode] }}
      />
    </View>
  )
}

const FILL = { height: '100%', inset: 0, position: 'absolute', width: '100%' } as const

const styles = StyleSheet.create({ box: { overflow: 'hidden', zIndex: 0 } })
