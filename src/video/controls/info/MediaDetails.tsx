import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Card } from '../../cards/Card'
import { DEFAULT_POSTER_IMG_SRC } from '../../cards/defaultPoster'

interface Props {
  readonly imageSrc?: string | null | undefined
  readonly style?: StyleProp<ViewStyle>
  readonly title?: string | null | undefined
}

/** The poster for audio, for videos that play on a television, and for failed docked videos. */
export const MediaDetails = ({ imageSrc, style, title }: Props) => (
  <View style={[styles.layer, style]} testID="mediaDetailsCard">
    <Card
      imageAlt={title || 'Listen to Great Content'}
      imageSrc={imageSrc || DEFAULT_POSTER_IMG_SRC}
      raised={false}
    />
  </View>
)

const styles = StyleSheet.create({ layer: { justifyContent: 'center' } })
