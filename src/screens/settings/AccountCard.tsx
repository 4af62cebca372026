/*
 * Draws the account section of the settings in two forms: the email address with a button to log
 * out, or an invitation to sign in. Neither card reads the store or changes the session. The
 * parent chooses the card, supplies the data and handles the presses.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { SectionHeaderRight } from '@/components/card/SectionHeaderRight'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { Text } from '@/components/text/Text'
import { i18nService } from '@/i18n/i18nService'
import { SettingsCard } from './SettingsCard'

/**
 * `isSigningOut` only drives the button's loading state; the parent has to set it and clear it
 * again.
 */
interface SignedInProps {
  readonly email: string
  readonly isSigningOut: boolean
  readonly onLogoutPress: () => void
}

/**
 * The button goes into the card's header through `right`, which leaves the address as the only row
 * below.
 */
export const AccountCard = ({ email, isSigningOut, onLogoutPress }: SignedInProps) => (
  <SettingsCard
    right={
      <SectionHeaderRight width={144}>
        <Button
          accessibilityHint="Log out of QOR Account"
          accessibilityLabel="Log out"
          loading={isSigningOut}
          onPress={onLogoutPress}
          testID="SETTINGS_LOG_OUT_BUTTON"
          text
        >
          {i18nService.t('appSettingsScreen.logOut')}
        </Button>
      </SectionHeaderRight>
    }
    title={i18nService.t('appSettingsScreen.qorAccount')}
  >
    <ListItem>
      <ListItemLeft flex>
        <ListItemTitle>{email}</ListItemTitle>
      </ListItemLeft>
    </ListItem>
  </SettingsCard>
)

/**
 * Takes no account data, so it can be shown when nobody is signed in.
 */
export const SignInCard = ({ onSignInPress }: { readonly onSignInPress: () => void }) => (
  <SettingsCard title={i18nService.t('appSettingsScreen.qorAccount')}>
    <View style={styles.invitation}>
      <Text>{i18nService.t('appSettingsScreen.qorAccountSummary')}</Text>
      <Button
        accessibilityHint="Sign in with your QOR account"
        accessibilityLabel="Sign in"
        onPress={onSignInPress}
        primary
        testID="SETTINGS_SIGN_IN_BUTTON"
      >
        {i18nService.t('appSettingsScreen.signIn')}
      </Button>
    </View>
  </SettingsCard>
)

/**
 * The invitation isn't a list row, so it brings its own space at the sides and the bottom.
 */
const styles = StyleSheet.create({
  invitation: { gap: 16, paddingBottom: 16, paddingHorizontal: 16 },
})
