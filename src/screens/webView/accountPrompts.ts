import { askForAccount } from '@/auth/askForAccount'
import { getSSOProxyUrl } from '@/auth/ssoProxyUrl'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { type DialogButton, showDialog } from '@/platform/views/dialog'
import { trackingValues } from '@/tracking/trackingValues'

const track = (linkName: string, linkPosition: string) =>
  Analytics.shared.trackAction({
    ...trackingValues.action.socialLoginRemovalCreatePassword,
    linkName,
    linkPosition,
  })

/** A press beside the dialog counts as skipping, too. */
const skipButton = (onPress: () => void): DialogButton => ({
  text: i18nService.t('qorId.skipForNow'),
  style: 'cancel',
  onPress,
})

const openPasswordPage = async (environment: string) => {
  track('Create Password', '1:2')
  const URI = await getSSOProxyUrl({ environment, path: '/account/create-password' })
  const TITLE = i18nService.t('appSettingsScreen.qorAccount')
  NavigationService.navigate(SCREENS.WEB_VIEW.KEY, { TITLE, URI })
}

interface PasswordPrompt {
  readonly environment: string
  readonly message?: string | undefined
}

/** Asks, and asks once more, whoever has signed in through a social provider only. */
export const promptUserToSetPassword = ({ environment, message }: PasswordPrompt): void => {
  const text = message || i18nService.t('qorId.setPasswordMessage')
  const create: DialogButton = {
    text: i18nService.t('qorId.createPassword'),
    // Without a reply from the account service the user stays where he was.
    onPress: () => openPasswordPage(environment).catch(() => undefined),
  }
  const trackSkip = () => track('Skip For Now', '2:2')
  const askAgain = () => {
    trackSkip()
    showDialog({
      title: i18nService.t('qorId.areYouSure'),
      message: text,
      buttons: [create, skipButton(trackSkip)],
    })
  }
  showDialog({
    title: i18nService.t('qorId.accountChanges'),
    message: text,
    buttons: [create, skipButton(askAgain)],
  })
}

/** Offers a new sign-in to whom the account pages have signed out. */
export const promptUserToSignInAfterGettingLoggedOut = (): void => {
  const signIn = () => {
    track('Sign In', '1:2')
    askForAccount('qorid-nav-prm-home_sign_in_button')
  }
  showDialog({
    title: i18nService.t('qorId.youHaveBeenLoggedOut'),
    buttons: [
      { text: i18nService.t('qorId.signIn'), onPress: signIn },
      skipButton(() => track('Skip for Now', '2:2')),
    ],
  })
}
