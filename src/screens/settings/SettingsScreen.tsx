/*
 * Builds the main settings page from cards that depend on the sign-in state, the build environment
 * and feature flags. For a signed-in user it loads leagues and settings while the screen has
 * focus, and shows a loading screen until that is done. The store supplies the sign-in state and
 * the load action, and the navigation wrapper supplies the focus.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { Card } from '@/components/card/Card'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_DELETE_MY_ACCOUNT,
  FEATURE_ONETRUST_CONSENT,
  FEATURE_WATCH,
} from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import { useLoad } from '@/loading/useLoad'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { WEB_VIEWS } from '@/navigation/webViews'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { isLoggedIn } from '@/store/userSelectors'
import { AppSettingsCard } from './AppSettingsCard'
import { AccountCard } from './account/AccountCard'
import { AccountPageRow } from './account/AccountPageRow'
import { SignInCard } from './account/SignInCard'
import { DebugCard } from './developer/DebugCard'
import { PrivacyCard } from './PrivacyCard'
import { SettingsCard } from './SettingsCard'
import { SettingsPage } from './SettingsPage'
import { SettingsRow } from './SettingsRow'
import { SupportCard } from './SupportCard'
import { TvProviderCard } from './TvProviderCard'

const connector = connect(
  ({ leagueState, userState }: RootState) => ({
    isSignedIn: isLoggedIn(userState),
    userLeaguesCacheBuster: leagueState.userLeaguesCacheBuster,
  }),
  { getUserLeaguesAndSettings },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/**
 * A plain component without its own store connection: its titles are looked up again when the
 * screen renders.
 */
const NotificationsCard = () => (
  <SettingsCard title={i18nService.t('appSettingsScreen.notificationSettings')}>
    <SettingsRow
      onPress={() => debouncedNavigate(SCREENS.PUSH_NOTIFICATIONS.KEY)}
      title={i18nService.t('appSettingsScreen.pushNotifications')}
    />
  </SettingsCard>
)

/**
 * Kept outside the component so that the row gets the same object on each render. `AccountPageRow`
 * is connected and compares its props by identity, so a new object would make it render again.
 */
const DELETION = { path: '/account/delete-account' }

const DeletionCard = () => (
  <Card>
    <AccountPageRow
      page={DELETION}
      pageTitle={WEB_VIEWS.DELETE_MY_ACCOUNT.TITLE}
      title={i18nService.t('appSettingsScreen.deleteAccount')}
    />
  </Card>
)

/** All settings, with links to the user's account, help and legal pages. */
export const BaseSettingsScreen = (props: Props) => {
  const { isFocused, isSignedIn, userLeaguesCacheBuster } = props
  // Both conditions matter: the request belongs to a signed-in user, and tying it to focus avoids
  // loading for a screen that is covered by another one.
  const { status } = useLoad(isFocused && isSignedIn, () =>
    props.getUserLeaguesAndSettings({ userLeaguesCacheBuster }, { quietly: true }),
  )
  // Flags are read anew on each render and not subscribed to, so a changed flag shows up the next
  // time the screen renders.
  const isEnabled = (feature: string) => FeatureService.shared.isKeyEnabled(feature)

  // The sign-in check comes first, so a signed-out user sees the cards, with the sign-in button
  // among them, whatever the load status is.
  if (isSignedIn && status === 'loading') return <ScreenLoading />
  return (
    <SettingsPage testID="SETTINGS_SCREEN">
      {appEnv() === AppEnvironments.Store ? null : <DebugCard />}
      {isSignedIn ? <AccountCard /> : <SignInCard />}
      {isEnabled(FEATURE_WATCH) ? <TvProviderCard /> : null}
      <NotificationsCard />
      <AppSettingsCard />
      <SupportCard />
      {isEnabled(FEATURE_ONETRUST_CONSENT) ? <PrivacyCard /> : null}
      {isSignedIn && isEnabled(FEATURE_DELETE_MY_ACCOUNT) ? <DeletionCard /> : null}
    </SettingsPage>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` reaches the screen as an ordinary prop passed
 * through `connect`.
 */
export const SettingsScreen = withNavigationFocus(connector(BaseSettingsScreen))
