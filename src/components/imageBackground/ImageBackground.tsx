/*
 * Lays a picture over the full area of a box and renders the children after it, so that they
 * appear on top. `style` belongs to the box, and `imageStyle` can override the picture's own
 * styles.
 */
import { memo, type PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FINE_COMPRESSION } from '../image/composerUrls'
import { Image, type ImageProps } from '../image/Image'

type OfPicture =
  'compression' | 'cropMode' | 'fade' | 'gravity' | 'onLoad' | 'resizeMode' | 'source' | 'testID'

interface Props extends Pick<ImageProps, OfPicture> {
  readonly style?: StyleProp<ViewStyle>
  readonly imageStyle?: ImageProps['style']
}

/** A picture behind its children. */
export const ImageBackground = memo(
  ({
    children,
    compression = FINE_COMPRESSION,
    imageStyle,
    style,
    ...picture
  }: PropsWithChildren<Props>) => {
    // `Image` takes the size to request from its own style, so the size of the box is repeated
    // there. Without one in points, the picture measures itself.
    const { height, width } = StyleSheet.flatten(style) ?? {}
    return (
      <View style={style}>
        <Image
          {...picture}
          compression={compression}
          style={[StyleSheet.absoluteFill, { height, width }, imageStyle]}
        />
        {children}
      </View>
    )
  },
)
