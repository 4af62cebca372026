/*
 * Draws the button that leads to signing in with a television provider; it navigates through
 * `NavigationService`, so it can be placed anywhere without a navigation prop.
 */
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { watchScreenStyles as styles } from './watchScreenStyles'

/**
 * Names only the navigator, which leaves the choice of its first screen to the navigator itself.
 */
const signIn = () => NavigationService.navigate(NAVIGATORS.MVPD)

export const ProviderButton = () => (
  <View style={styles.signInButtonContainer}>
    <Button accessibilityLabel="Sign in with provider" onPress={signIn}>
      {i18nService.t('watchScreen.signInWithProvider').toUpperCase()}
    </Button>
  </View>
)
