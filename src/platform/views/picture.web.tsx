import { Image, type ImageProps, StyleSheet, View } from 'react-native'

interface Props
  extends Pick<
    ImageProps,
    'accessibilityLabel' | 'accessibilityRole' | 'accessible' | 'resizeMode' | 'style' | 'testID'
  > {
  readonly onError?: (() => void) | undefined
  readonly onLoad?: (() => void) | undefined
  readonly source: number | { readonly uri?: string | undefined }
}

const FITS = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const

const isFit = (mode: string): mode is keyof typeof FITS => Object.hasOwn(FITS, mode)

/**
 * A remote picture is the browser's own element: it is drawn once, where the library's measures
 * itself and is drawn anew when it begins to load and when it has loaded. Lists are full of them.
 */
export const Picture = ({ onError, onLoad, resizeMode = 'cover', source, ...box }: Props) => {
  const uri = typeof source === 'number' ? undefined : source.uri
  if (!uri || !isFit(resizeMode)) {
    return <Image {...box} {...{ onError, onLoad, resizeMode, source }} />
  }
  const { style, ...view } = box
  return (
    <View {...view} style={[styles.box, style]}>
      <img
        // The box around it has the name, and a picture that fails leaves its place empty.
        alt=""
        draggable={false}
        onError={onError}
        onLoad={onLoad}
        src={uri}
        style={{ ...FILL, objectFit: FITS[resizeMode] }}
      />
    </View>
  )
}

const FILL = { height: '100%', inset: 0, position: 'absolute', width: '100%' } as const

const styles = StyleSheet.create({ box: { overflow: 'hidden', zIndex: 0 } })
