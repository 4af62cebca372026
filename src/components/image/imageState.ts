import { Animated, type ImageStyle, type StyleProp, StyleSheet } from 'react-native'

/** In whole points. Missing if not known. */
export interface ImageSize {
  readonly height?: number | undefined
  readonly width?: number | undefined
}

const wholePoints = (length: unknown) =>
  typeof length === 'number' ? Math.round(length) : undefined

/** The size in the style, or else the previous size. */
export const mapPropsToState = (
  { style }: { readonly style?: StyleProp<ImageStyle> | undefined },
  previous: ImageSize = {},
): ImageSize => {
  const flat = StyleSheet.flatten(style)
  const height = wholePoints(flat?.height)
  const width = wholePoints(flat?.width)
  return height || width ? { height, width } : previous
}

export const mapPropsToAnimation = (animated: boolean, translateX: number) =>
  animated ? { opacity: new Animated.Value(0), translateX: new Animated.Value(translateX) } : null
