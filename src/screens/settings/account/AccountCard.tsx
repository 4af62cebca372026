/*
 * Shows the signed-in user's account with a row for the account page and a log out button in the
 * header. Logging out asks for confirmation, then runs the session's logout and reports the
 * success. The settings screen shows this card while the user is signed in, so a successful logout
 * replaces it with the sign-in card.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { logout } from '@/auth/session'
import { Button } from '@/components/button/Button'
import { SectionHeaderRight } from '@/components/card/SectionHeaderRight'
import { Analytics } from '@/config/analytics/Analytics'
import { applicationId } from '@/config/environment/constants'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import type { RootState } from '@/store/types'
import { getEmailAddress } from '@/store/userSelectors'
import { trackingValues } from '@/tracking/trackingValues'
import { askToSignOut } from '../askToSignOut'
import { SettingsCard } from '../SettingsCard'
import { AccountPageRow } from './AccountPageRow'

const connector = connect(({ userState }: RootState) => ({ email: getEmailAddress(userState) }), {
  logout,
})

/**
 * A constant, so the connected `AccountPageRow` gets the same object each time and isn't rendered
 * again just because this card is.
 */
const ACCOUNT = {
  path: '/account',
  params: { icampaign: 'qorid-nav-prm-settings_account_email' },
}

/**
 * Sends the same event to analytics and to the log monitor. It describes a completed logout, so it
 * must be called after `logout` has succeeded.
 */
const reportLogout = () => {
  Analytics.shared.trackAction(trackingValues.action.settingsLogOut)
  LogMonitor.report({
    crashlyticsDomain: `${applicationId}.settings.logout.success`,
    eventType: logMonitorEventTypes.NON_FATAL_ERROR,
    message: 'settings | logout | success',
  })
}

/** The user's email address, which opens the account page, and a button to sign out. */
export const BaseAccountCard = ({ email, logout }: ConnectedProps<typeof connector>) => {
  useLanguage()
  const [isSigningOut, setIsSigningOut] = useState(false)

  // Runs once the dialog is confirmed, with the button in its loading state meanwhile. Errors are
  // caught here because the dialog calls this function without waiting for its promise.
  const signOut = async () => {
    setIsSigningOut(true)
    try {
      await logout()
      // A rejected `logout` jumps to the catch block and skips this line, so a failed attempt
      // isn't counted as a logout.
      reportLogout()
    } catch (error) {
      // The user stays signed in and can try again.
      LogMonitor.recordNonFatalError(error)
    }
    // Follows both outcomes, so the button can be used again after a failure.
    setIsSigningOut(false)
  }
  const title = i18nService.t('appSettingsScreen.qorAccount')
  return (
    <SettingsCard
      right={
        <SectionHeaderRight width={144}>
          <Button
            accessibilityHint="Log out of QOR Account"
            accessibilityLabel="Log out"
            loading={isSigningOut}
            onPress={() => askToSignOut(signOut)}
            testID="SETTINGS_LOG_OUT_BUTTON"
            text
          >
            {i18nService.t('appSettingsScreen.logOut')}
          </Button>
        </SectionHeaderRight>
      }
      title={title}
    >
      <AccountPageRow page={ACCOUNT} pageTitle={title} title={email} />
    </SettingsCard>
  )
}

export const AccountCard = connector(BaseAccountCard)
