import { Image, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { isLoggedIn } from '@/auth/userSelectors'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { signInTextStyles } from '@/components/navBar/headerStyles'
import { Text } from '@/components/text/Text'
import { HeaderButton } from '@/navigation/HeaderButton'
import { NavigationService } from '@/navigation/NavigationService'
import { HEADER_ICON_COLOR_DARK, navigationStyles } from '@/navigation/navigationStyles'
import { NAVIGATORS } from '@/navigation/screens'
import { startSignIn } from '@/screens/home/startSignIn'
import type { RootState } from '@/store/types'

const openSettings = () => NavigationService.navigate(NAVIGATORS.SETTINGS)

export const SettingsButton = () => (
  <HeaderButton
    accessibilityHint="Navigate to the settings screen"
    accessibilityLabel="Settings"
    icon={ICON_TYPES.SETTINGS_FILL}
    onPress={openSettings}
    testID="NAVIGATOR_SETTINGS_ICON"
  />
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
