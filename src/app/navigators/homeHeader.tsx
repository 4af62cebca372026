import { Image, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { isLoggedIn } from '@/auth/userSelectors'
import { Button } from '@/components/button/Button'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { signInTextStyles } from '@/components/navBar/headerStyles'
import { Text } from '@/components/text/Text'
import { NavigationService } from '@/navigation/NavigationService'
import {
  HEADER_ICON_COLOR_DARK,
  HEADER_ICON_SIZE,
  navigationStyles,
} from '@/navigation/navigationStyles'
import { NAVIGATORS } from '@/navigation/screens'
import { startSignIn } from '@/screens/home/askForAccount'
import type { RootState } from '@/store/types'

const openSettings = () => NavigationService.navigate(NAVIGATORS.SETTINGS)

export const SettingsButton = () => (
  <View style={navigationStyles.headerIconContainer}>
    <Button
      accessibilityHint="Navigate to the settings screen"
      accessibilityLabel="Settings"
      nav
      onPress={openSettings}
      testID="NAVIGATOR_SETTINGS_ICON"
    >
      <Icon
        color={HEADER_ICON_COLOR_DARK}
        name={ICON_TYPES.SETTINGS_FILL}
        size={HEADER_ICON_SIZE}
      />
    </Button>
  </View>
)

export const HomeLogo = () => (
  <View style={navigationStyles.headerImageContainer}>
    <Image
      accessibilityLabel="QOR Razedod"
      resizeMode="contain"
      source={require('../../../assets/images/vuzazad-logo-header.png')}
      style={navigationStyles.headerImage}
    />
  </View>
)

export const SignInButton = () => {
  const isSignedIn = useSelector(({ userState }: RootState) => isLoggedIn(userState))
  if (isSignedIn) return null
  return (
    <View style={navigationStyles.headerButtonContainer}>
      <TouchableDebounce accessibilityRole="button" onPress={startSignIn} testID="SIGN_IN_TEXT">
        <Text numberOfLines={1} style={[signInTextStyles.text, styles.signIn]}>
          SIGN IN
        </Text>
      </TouchableDebounce>
    </View>
  )
}

const styles = StyleSheet.create({ signIn: { color: HEADER_ICON_COLOR_DARK } })
