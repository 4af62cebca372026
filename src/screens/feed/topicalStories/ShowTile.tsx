/*
 * Draws one show as a button: its picture fills the tile, a shade covers the lower part, and the
 * avatar with the name lies on top. The order of the children matters, because later ones are
 * drawn over earlier ones. If `imageUrl` is empty, a bundled picture is used instead. For screen
 * readers, the label also says whether the show has been watched.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Image } from '@/components/image/Image'
import { AvatarWithRing } from '@/components/player/AvatarWithRing'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { topicalStoriesStyles as styles } from './storyRowStyles'
import type { StoryShow } from './storyShows'

interface Props {
  readonly show: StoryShow
  readonly onPress: () => void
}

/**
 * The gradient runs from top to bottom, so the darkest part is behind the white name.
 */
const SHADE = [COLORS.TRANSPARENT, rgba(COLORS.BLACK, 0.6)] as const

/** A show's picture and name. The ring is bright until all stories have been watched. */
export const ShowTile = ({ onPress, show: { imageUrl, showName, watched } }: Props) => (
  <TouchableDebounce
    accessibilityLabel={watched ? `${showName}, watched` : showName}
    onPress={onPress}
    style={styles.tile}
  >
    <Image
      source={imageUrl || require('../../../../assets/images/fan_stadium_mobile.png')}
      style={styles.picture}
    />
    <LinearGradient colors={SHADE} style={styles.shade} />
    <View style={styles.caption}>
      <AvatarWithRing
        backgroundColor={rgba(COLORS.WHITE, 0.24)}
        imageSize={22}
        size={36}
        source={require('../../../../assets/images/vuzazad-logo-large.png')}
        type={watched ? 'inactive' : 'active'}
      />
      <Text numberOfLines={2} style={styles.showName}>
        {showName}
      </Text>
    </View>
  </TouchableDebounce>
)
