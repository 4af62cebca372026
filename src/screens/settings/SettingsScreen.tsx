import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { askForAccount } from '@/auth/askForAccount'
import { logout, updateLanguage } from '@/auth/session'
import { getEmailAddress, isLoggedIn } from '@/auth/userSelectors'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { Analytics } from '@/config/analytics/Analytics'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { applicationId } from '@/config/environment/constants'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_ONETRUST_CONSENT } from '@/config/features/features'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { useLoad } from '@/navigation/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { showDialog } from '@/platform/views/dialog'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { AccountCard, SignInCard } from './AccountCard'
import { DebugCard } from './DebugCard'
import { LanguageRow } from './LanguageRow'
import { PrivacyCard } from './PrivacyCard'
import { SettingsCard } from './SettingsCard'
import { SettingsPage } from './SettingsPage'
import { SettingsRow } from './SettingsRow'

const connector = connect(
  ({ leagueState, userState }: RootState) => ({
    email: getEmailAddress(userState),
    isSignedIn: isLoggedIn(userState),
    language: userState.language,
    userLeaguesCacheBuster: leagueState.userLeaguesCacheBuster,
  }),
  { getUserLeaguesAndSettings, logout, updateLanguage },
)

type Props = ConnectedProps<typeof connector> & FocusProps

const signIn = () => {
  askForAccount('qorid-nav-prm-settings_sign_in')
}

const reportLogout = () => {
  Analytics.shared.trackAction(trackingValues.action.settingsLogOut)
  LogMonitor.report({
    crashlyticsDomain: `${applicationId}.settings.logout.success`,
    eventType: logMonitorEventTypes.NON_FATAL_ERROR,
    message: 'settings | logout | success',
  })
}

const SignedInCard = ({ email, logout }: Pick<Props, 'email' | 'logout'>) => {
  const [isSigningOut, setIsSigningOut] = useState(false)

  const signOut = async () => {
    setIsSigningOut(true)
    try {
      await logout()
      reportLogout()
    } catch (error) {
      // The account stays in view, with its button.
      LogMonitor.recordNonFatalError(error)
    }
    setIsSigningOut(false)
  }
  const onLogoutPress = () =>
    showDialog({
      title: i18nService.t('appSettingsScreen.logoutDialogTitle'),
      message: i18nService.t('appSettingsScreen.logoutDialogSummary'),
      buttons: [
        { text: i18nService.t('global.no'), style: 'cancel' },
        { text: i18nService.t('appSettingsScreen.logOut'), onPress: signOut },
      ],
    })
  return <AccountCard email={email} isSigningOut={isSigningOut} onLogoutPress={onLogoutPress} />
}

export const BaseSettingsScreen = (props: Props) => {
  const { isSignedIn, language, userLeaguesCacheBuster } = props
  const { status } = useLoad(isSignedIn, () =>
    props.getUserLeaguesAndSettings({ userLeaguesCacheBuster }, 'quietly'),
  )

  if (isSignedIn && status === 'loading') return <ScreenLoading />
  return (
    <SettingsPage testID="SETTINGS_SCREEN">
      {appEnv() === AppEnvironments.Store ? null : <DebugCard />}
      {isSignedIn ? <SignedInCard {...props} /> : <SignInCard onSignInPress={signIn} />}
      <SettingsCard title={i18nService.t('appSettingsScreen.appSettings')}>
        <LanguageRow language={language} onLanguageChange={props.updateLanguage} />
      </SettingsCard>
      <SettingsCard title={i18nService.t('appSettingsScreen.support')}>
        <SettingsRow
          onPress={() => NavigationService.navigate(SCREENS.ABOUT_QOR_VUZAZAD.KEY)}
          title={i18nService.t('appSettingsScreen.aboutQorVuzazad')}
        />
      </SettingsCard>
      {FeatureService.shared.isKeyEnabled(FEATURE_ONETRUST_CONSENT) ? <PrivacyCard /> : null}
    </SettingsPage>
  )
}

export const SettingsScreen = connector(withNavigationFocus(BaseSettingsScreen))
