/*
 * Shows prompts with two buttons about the user's account and tracks the choice made. Both
 * exported functions describe their prompt and pass it to `ask`, which hands it to `AlertModal`.
 * Accepting leads to the password page in a web view or to the sign-in.
 */
import { getSSOProxyUrl } from '@/auth/ssoProxyUrl'
import { AlertModal } from '@/components/alertModal/AlertModal'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { loadScreenTexts } from '@/i18n/loadScreenTexts'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { SCREENS } from '@/navigation/screens'
import { signInAndGoOn } from '@/screens/join/invitations'
import { trackingValues } from '@/tracking/trackingValues'

/**
 * The link name and position come after the spread, so they win over shared values of the same
 * name.
 */
const track = (linkName: string, linkPosition: string) =>
  Analytics.shared.trackAction({
    ...trackingValues.action.socialLoginRemovalCreatePassword,
    linkName,
    linkPosition,
  })

interface Prompt {
  readonly title: string
  readonly message?: string
  readonly accept: { readonly text: string; readonly onPress: () => void }
  /** Also called when the prompt closes without a button. */
  readonly onSkip: () => void
}

const ask = ({ accept, message, onSkip, title }: Prompt) => {
  const text = i18nService.t('qorId.skipForNow')
  const skip = { text, onPress: onSkip, style: 'tertiary' } as const
  AlertModal.alert(title, message, [accept, skip], { onDismiss: onSkip })
}

/**
 * Rejects if the address or the texts can't be loaded; the caller catches that.
 */
const openPasswordPage = async (environment: string) => {
  track('Create Password', '1:2')
  // Taken before the waiting starts, so that a slow answer doesn't open the page once the user has
  // moved elsewhere.
  const isHere = rememberPlace()
  const [URI] = await Promise.all([
    getSSOProxyUrl({ environment, path: '/account/create-password' }),
    loadScreenTexts(),
  ])
  // Looked up only after `loadScreenTexts` has resolved.
  const TITLE = i18nService.t('appSettingsScreen.qorAccount')
  if (isHere()) NavigationService.navigate(SCREENS.WEB_VIEW.KEY, { TITLE, URI })
}

interface PasswordPrompt {
  readonly environment: string
  readonly message?: string | undefined
}

/** Asks users without a password to set one, and asks once more after "Skip". */
export const promptUserToSetPassword = (prompt: PasswordPrompt): void => {
  // `||` makes an empty message fall back to the default text too.
  const message = prompt.message || i18nService.t('qorId.setPasswordMessage')
  const accept = {
    text: i18nService.t('qorId.createPassword'),
    // Nothing happens if the account service doesn't answer.
    onPress: () => void openPasswordPage(prompt.environment).catch(() => undefined),
  }
  const trackSkip = () => track('Skip For Now', '2:2')
  // The second prompt gets `trackSkip` instead of `askAgain`, which ends the chain: two skips give
  // two prompts and two tracked actions.
  const askAgain = () => {
    trackSkip()
    ask({ accept, message, onSkip: trackSkip, title: i18nService.t('qorId.areYouSure') })
  }
  ask({ accept, message, onSkip: askAgain, title: i18nService.t('qorId.accountChanges') })
}

/** Offers a new sign-in after the account's session has ended. */
export const promptUserToSignInAfterGettingLoggedOut = (): void => {
  const signIn = () => {
    track('Sign In', '1:2')
    signInAndGoOn('qorid-nav-prm-home_sign_in_button')
  }
  ask({
    accept: { text: i18nService.t('qorId.signIn'), onPress: signIn },
    onSkip: () => track('Skip for Now', '2:2'),
    title: i18nService.t('qorId.youHaveBeenLoggedOut'),
  })
}
