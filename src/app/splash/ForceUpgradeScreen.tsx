import { Image, type ImageSourcePropType, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { openUrl } from '@/platform/system/links'
import { splashStyles } from './splashStyles'

interface Props {
  readonly appStoreLink: string
  readonly imgSrc?: ImageSourcePropType
  readonly message: string
}

/** Shown instead of the app if its version is too old. */
export const ForceUpgradeScreen = ({ appStoreLink, imgSrc, message }: Props) => {
  const openStoreLink = () => {
    // Without a store on the device, nothing happens and the button stays.
    openUrl(appStoreLink).catch(() => undefined)
  }
  return (
    <SafeAreaView style={splashStyles.container}>
      {imgSrc ? <Image source={imgSrc} /> : null}
      <Text style={splashStyles.message}>{message}</Text>
      <View style={splashStyles.button}>
        <Button accessibilityLabel="Go to update" onPress={openStoreLink} semigray>
          Go To Update
        </Button>
      </View>
    </SafeAreaView>
  )
}
