/*
 * Draws a picture of fixed height on a card that can be pressed.
 */
import { StyleSheet } from 'react-native'
import { Card } from '../card/Card'
import { CardItem } from '../card/CardItem'
import { Image, type ImageProps } from '../image/Image'
import { COLORS } from '../theme/colors'

interface Props {
  /**
   * A plain string is taken as an address and wrapped as `{ uri }`. Other sources are passed on as
   * they are.
   */
  readonly image: ImageProps['source']
  /** Crops the picture to fill the tile. Default: shows the whole picture. */
  readonly cover?: boolean | undefined
  /**
   * A dark tile has a dark background and lies flat. Otherwise it is white and raised.
   */
  readonly dark?: boolean | undefined
  readonly selected?: boolean | undefined
  readonly onPress?: (() => void) | undefined
}

/** The tile of a channel or a show. */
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

/**
 * The fixed height keeps tiles equally high, whatever the picture's proportions.
 */
const styles = StyleSheet.create({ picture: { height: 92, width: '100%' } })
