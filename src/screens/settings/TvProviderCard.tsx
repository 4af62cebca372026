/*
 * Shows the connected TV provider with a button to log out, or a general title with a button to
 * connect. The provider in the store decides which: connecting leads to another navigator, and
 * logging out asks first, then contacts the provider service and clears the stored provider. That
 * change makes the card switch back to the connect button.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getGUID } from '@/auth/guid'
import { updateMvpd } from '@/auth/session'
import { Button } from '@/components/button/Button'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { Text } from '@/components/text/Text'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { textOfError } from '@/store/errors'
import type { RootState } from '@/store/types'
import { getMVPD } from '@/store/userSelectors'
import { trackingValues } from '@/tracking/trackingValues'
import { adobeLogout } from '@/watch/tvProviders/services/signIn'
import { askToSignOut } from './askToSignOut'
import { SettingsCard } from './SettingsCard'

const connector = connect(({ userState }: RootState) => ({ mvpd: getMVPD(userState) }), {
  updateMvpd,
})

/**
 * Reports the press before navigating. The target is a screen nested in another navigator, so its
 * name and parameters are passed inside that navigator's parameters.
 */
const connectProvider = () => {
  Analytics.shared.trackAction(trackingValues.action.settingsTVProviderConnect)
  debouncedNavigate(NAVIGATORS.MVPD, {
    screen: SCREENS.MVPD_LANDING.KEY,
    params: { fromAnalytics: { siteSection: 'settings' } },
  })
}

/** The user's TV provider, with a button to sign in or out. */
export const BaseTvProviderCard = ({ mvpd, updateMvpd }: ConnectedProps<typeof connector>) => {
  useLanguage()
  const [isSigningOut, setSigningOut] = useState(false)

  // Runs after the user has confirmed. The service is contacted first and the stored provider is
  // cleared second. If `adobeLogout` throws, `updateMvpd` is skipped, so the card still shows the
  // provider and the user can try again.
  const signOut = async () => {
    setSigningOut(true)
    try {
      // `adobeLogout` returns false if the service can't be reached or no longer knows the device.
      // The app forgets the provider even then.
      await adobeLogout({ deviceId: getGUID() })
      // Reached for a false result as well, since the result of `adobeLogout` isn't checked.
      // Checking it would leave users tied to a provider whose service has forgotten their device.
      await updateMvpd(null)
    } catch (error) {
      // Reached when one of the two calls throws, which is a different case from the service
      // reporting false.
      showDialog({ title: 'Log Out Failed', message: textOfError(error) })
    }
    // The catch block handles the error without throwing it again, so this line follows success
    // and failure alike. Without it, the button would keep its loading state.
    setSigningOut(false)
  }
  // The choice depends on `mvpd` itself and not on the provider's name. A provider without a name
  // gets the general title but still has the log out button.
  const button = mvpd
    ? {
        accessibilityHint: 'Log out of TV Provider',
        accessibilityLabel: 'Log out',
        children: i18nService.t('appSettingsScreen.logOut'),
        // Pressing opens the confirmation. `signOut` is handed over as a callback and runs if the
        // user picks the dialog's log out button.
        onPress: () => askToSignOut(signOut),
      }
    : {
        accessibilityHint: 'Connect to TV provider',
        accessibilityLabel: 'Connect',
        children: i18nService.t('appSettingsScreen.connect'),
        onPress: connectProvider,
      }
  return (
    <SettingsCard title={i18nService.t('appSettingsScreen.connectedAccounts')}>
      <Text style={styles.summary}>
        {i18nService.t('appSettingsScreen.connectedAccountsSummary')}
      </Text>
      <ListItem bottom>
        <ListItemLeft flex>
          <ListItemTitle>
            {mvpd?.authentication?.name ?? i18nService.t('appSettingsScreen.tvProvider')}
          </ListItemTitle>
        </ListItemLeft>
        <ListItemRight horizontal>
          <View style={styles.button}>
            <Button {...button} loading={isSigningOut} text />
          </View>
        </ListItemRight>
      </ListItem>
    </SettingsCard>
  )
}

export const TvProviderCard = connector(BaseTvProviderCard)

const styles = StyleSheet.create({
  summary: { paddingHorizontal: 16 },
  button: { width: 144 },
})
