/*
 * Invites a signed-out user to sign in, with a short text and one button. The button hands over to
 * the shared sign-in flow, and the settings screen swaps this card for the account card when the
 * store reports a signed-in user.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { i18nService } from '@/i18n/i18nService'
import { signInAndGoOn } from '@/screens/join/invitations'
import { SettingsCard } from '../SettingsCard'

/**
 * The string given to `signInAndGoOn` names this button as the starting point. `void` discards the
 * result, so the card doesn't wait for the flow.
 */
export const SignInCard = () => (
  <SettingsCard title={i18nService.t('appSettingsScreen.qorAccount')}>
    <View style={styles.invitation}>
      <Text>{i18nService.t('appSettingsScreen.qorAccountSummary')}</Text>
      <Button
        accessibilityHint="Sign in with your QOR account"
        accessibilityLabel="Sign in"
        onPress={() => void signInAndGoOn('qorid-nav-prm-settings_sign_in')}
        primary
        testID="SETTINGS_SIGN_IN_BUTTON"
      >
        {i18nService.t('appSettingsScreen.signIn')}
      </Button>
    </View>
  </SettingsCard>
)

const styles = StyleSheet.create({
  invitation: { gap: 16, paddingBottom: 16, paddingHorizontal: 16 },
})
