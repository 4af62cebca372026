/*
 * Provides the left button, the logo and the right button of home's header. Each is a small
 * component that returns an element made once, when the module loads. The watch button comes
 * through `LaterScreen`, so home's header doesn't pull in its code at launch.
 */
import { Image, View } from 'react-native'
import { HeaderButton } from '@/components/header/HeaderButton'
import { HEADER_ICON_COLOR_DARK, navigationStyles } from '@/components/header/navigationStyles'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { SignInText } from '@/components/navBar/SignInText'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { signInAndGoOn } from '@/screens/join/invitations'
import { trackingValues } from '@/tracking/trackingValues'
import { WatchButton } from './LaterScreen'

const openSettings = () => NavigationService.navigate(NAVIGATORS.SETTINGS)

// Constants, because each screen that opens over home redraws its header, and React skips unchanged
// elements.
const settings = (
  <HeaderButton
    accessibilityHint="Navigate to the settings screen"
    accessibilityLabel="Settings"
    icon={ICON_TYPES.SETTINGS_FILL}
    onPress={openSettings}
    testID="NAVIGATOR_SETTINGS_ICON"
  />
)
/**
 * A function around the constant, because header options take something to call or render, not a
 * finished element.
 */
export const SettingsButton = () => settings

const logo = (
  <View style={navigationStyles.headerImageContainer}>
    <Image
      accessibilityLabel="QOR Razedod"
      resizeMode="contain"
      source={require('../../../assets/images/vuzazad-logo-header.png')}
      style={navigationStyles.headerImage}
    />
  </View>
)
export const HomeLogo = () => logo

const signIn = () => {
  Analytics.shared.trackAction(trackingValues.action.homeSignInButton)
  signInAndGoOn('qorid-nav-prm-home_sign_in_button')
}

/**
 * Being constant doesn't freeze what is inside: `SignInText` and its fallback, the watch button,
 * can still redraw through their own state and subscriptions.
 */
const signInOrWatch = (
  <View style={navigationStyles.headerButtonContainer}>
    <SignInText
      color={HEADER_ICON_COLOR_DARK}
      fallback={<WatchButton dark />}
      onPress={signIn}
      testID="SIGN_IN_TEXT"
    />
  </View>
)
export const SignInButton = () => signInOrWatch
