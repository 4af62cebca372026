import { Image, View } from 'react-native'
import { navigationStyles } from '@/components/header/navigationStyles'
import { Text } from '@/components/text/Text'

/** The title of a premium tool, beside the emblem of its tier. */
export const VeloraTitle = ({ children }: { readonly children: string }) => (
  <View style={navigationStyles.headerImageContainer}>
    <Image
      source={require('../../../assets/images/velora-emblem.png')}
      style={navigationStyles.veloraPavix}
    />
    <Text numberOfLines={1} style={navigationStyles.veloraTitle}>
      {children}
    </Text>
  </View>
)
