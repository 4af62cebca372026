import { StyleSheet } from 'react-native'
import { Card } from '../card/Card'
import { CardItem } from '../card/CardItem'
import { Image, type ImageProps } from '../image/Image'
import { COLORS } from '../theme/colors'

interface Props {
  readonly image: ImageProps['source']
  /** Fills the tile and crops the picture, which else is shown whole. */
  readonly cover?: boolean | undefined
  readonly dark?: boolean | undefined
  readonly selected?: boolean | undefined
  readonly onPress?: (() => void) | undefined
}

/** A channel or show to watch. */
export const WatchCard = ({ cover, dark = false, image, onPress, selected }: Props) => (
  <Card
    accessibilityLabel="Watch Card"
    backgroundColor={dark ? COLORS.MINE_SHAFT : COLORS.WHITE}
    onPress={onPress}
    raised={!dark}
    selected={selected}
  >
    <CardItem backgroundColor={COLORS.TRANSPARENT} padding={0}>
      <Image
        cropMode="fit"
        resizeMode={cover ? 'cover' : 'contain'}
        source={image && typeof image === 'string' ? { uri: image } : image}
        style={styles.picture}
      />
    </CardItem>
  </Card>
)

const styles = StyleSheet.create({ picture: { height: 92, width: '100%' } })
