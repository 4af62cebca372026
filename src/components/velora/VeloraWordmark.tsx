import { Image, View } from 'react-native'
import { navigationStyles } from '../header/navigationStyles'

/** The premium tools' name as a picture, for dark headers. */
export const VeloraWordmark = () => (
  <View style={navigationStyles.headerImageContainer}>
    <Image
      accessibilityLabel="Velora"
      source={require('../../../assets/images/velora-logo--reverse.png')}
      style={navigationStyles.veloraLogo}
    />
  </View>
)
