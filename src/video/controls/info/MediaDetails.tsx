import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/image/Image'
import { QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER } from '@/components/theme/tokens/pictures'
import { setting } from '@/config/environment/hosts'

const DEFAULT_POSTER = setting('DEFAULT_POSTER_IMG_SRC', QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER)

interface Props {
  readonly imageSrc?: string | null | undefined
  readonly style?: StyleProp<ViewStyle>
  readonly title?: string | null | undefined
}

/** The poster of what has no picture of its own here: what is only heard, or plays elsewhere. */
export const MediaDetails = ({ imageSrc, style, title }: Props) => (
  <View style={[styles.layer, style]} testID="mediaDetailsCard">
    <Image
      accessibilityLabel={title || 'Listen to Great Content'}
      source={imageSrc || DEFAULT_POSTER}
      style={styles.poster}
    />
  </View>
)

const styles = StyleSheet.create({
  layer: { justifyContent: 'center' },
  poster: { aspectRatio: 16 / 9, width: '100%' },
})
