import { Image, View } from 'react-native'
import { navigationStyles } from '../header/navigationStyles'

/** The name of the premium tools, as the title of a dark header. */
export const VeloraWordmark = () => (
  <View style={navigationStyles.headerImageContainer}>
    <Image
      accessibilityLabel="Velora"
      source={require('../../../assets/images/velora-logo--reverse.png')}
      style={navigationStyles.veloraLogo}
    />
  </View>
)
