import { Component } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { askForAccount } from '@/auth/askForAccount'
import { logout, updateLanguage } from '@/auth/session'
import { getEmailAddress, isLoggedIn } from '@/auth/userSelectors'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { applicationId } from '@/config/environment/constants'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_ONETRUST_CONSENT } from '@/config/features/features'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { showDialog } from '@/platform/views/dialog'
import { userActions } from '@/store/actionTypes/user'
import type { RootState } from '@/store/types'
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
    status: userState.status,
    userLeaguesCacheBuster: leagueState.userLeaguesCacheBuster,
  }),
  { getUserLeaguesAndSettings, logout, updateLanguage },
)

type Props = ConnectedProps<typeof connector> & FocusProps

interface State {
  readonly isLoading: boolean
}

const signIn = () => {
  askForAccount('qorid-nav-prm-settings_sign_in')
}

const reportLogout = () =>
  LogMonitor.report({
    crashlyticsDomain: `${applicationId}.settings.logout.success`,
    eventType: logMonitorEventTypes.NON_FATAL_ERROR,
    message: 'settings | logout | success',
  })

export class BaseSettingsScreen extends Component<Props, State> {
  override state: State = { isLoading: true }

  override componentDidMount() {
    this.loadScreenData()
  }

  override shouldComponentUpdate(next: Props) {
    return next.isFocused || next.status !== this.props.status
  }

  override componentDidUpdate(before: Props) {
    const { status } = this.props
    if (status !== before.status && status === userActions.LOGIN_SUCCESS) this.loadScreenData()
  }

  loadScreenData = async () => {
    const { isSignedIn, userLeaguesCacheBuster } = this.props
    this.setState({ isLoading: true })
    if (isSignedIn) await this.props.getUserLeaguesAndSettings({ userLeaguesCacheBuster })
    this.setState({ isLoading: false })
  }

  onLogoutPress = () =>
    showDialog({
      title: i18nService.t('appSettingsScreen.logoutDialogTitle'),
      message: i18nService.t('appSettingsScreen.logoutDialogSummary'),
      buttons: [
        { text: i18nService.t('global.no'), style: 'cancel' },
        { text: i18nService.t('appSettingsScreen.logOut'), onPress: this.onAlertLogoutPress },
      ],
    })

  onAlertLogoutPress = async () => {
    try {
      await this.props.logout()
      reportLogout()
    } catch (error) {
      // The account stays in view, with its button.
      LogMonitor.recordNonFatalError(error)
    }
  }

  private renderAccount() {
    const { email, isSignedIn, status } = this.props
    if (!isSignedIn) return <SignInCard onSignInPress={signIn} />
    return (
      <AccountCard
        email={email}
        isSigningOut={status === userActions.LOGOUT_PENDING}
        onLogoutPress={this.onLogoutPress}
      />
    )
  }

  override render() {
    if (this.state.isLoading) return <ScreenLoading />
    return (
      <SettingsPage testID="SETTINGS_SCREEN">
        {appEnv() === AppEnvironments.Store ? null : <DebugCard />}
        {this.renderAccount()}
        <SettingsCard title={i18nService.t('appSettingsScreen.appSettings')}>
          <LanguageRow
            language={this.props.language}
            onLanguageChange={this.props.updateLanguage}
          />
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
}

export const SettingsScreen = connector(withNavigationFocus(BaseSettingsScreen))
