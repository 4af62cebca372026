/*
 * Draws a full-screen message with the logo, an icon, a title and, if given, a line of detail and
 * a button to try again. It keeps no state: the splash screen and the maintenance screen decide
 * what it says and what a retry does.
 */
import { Image, StatusBar, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { splashStyles } from './splashStyles'

interface Props {
  readonly iconName: string
  readonly title: string
  /**
   * Empty text counts as missing, so it leaves no blank line under the title.
   */
  readonly subtitle?: string
  /**
   * The button is drawn only if there is something to call.
   */
  readonly onPress?: () => void
}

/** Shown instead of the app if it can't start. */
export const ErrorScreen = ({ iconName, title, subtitle, onPress }: Props) => (
  <SafeAreaView style={splashStyles.container}>
    <StatusBar hidden />
    <View style={splashStyles.logo}>
      <Image source={require('../../../assets/images/vuzazad-logo-small.png')} />
    </View>
    <View style={splashStyles.icon}>
      <Icon color={COLORS.WHITE} name={iconName} size={142} />
    </View>
    <Text accessibilityRole="header" style={splashStyles.title}>
      {title}
    </Text>
    {subtitle ? <Text style={splashStyles.subtitle}>{subtitle}</Text> : null}
    {onPress ? (
      <View style={splashStyles.button}>
        <Button accessibilityLabel="Try again" onPress={onPress} semigray>
          Try Again
        </Button>
      </View>
    ) : null}
  </SafeAreaView>
)
