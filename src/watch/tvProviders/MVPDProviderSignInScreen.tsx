/*
 * Chooses the view for each stage of a sign-in, while `useProviderSignIn` holds the state and does
 * the work. The connector supplies the network type, which joins the route's choice, and
 * `updateMvpd`, which is kept apart and handed to the hook.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { updateMvpd } from '@/auth/session'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { BrowserSignIn } from './BrowserSignIn'
import { ProviderPages } from './ProviderPages'
import type { SignInChoice } from './signInPaths'
import { useProviderSignIn } from './useProviderSignIn'

const connector = connect(
  ({ userPreferenceState }: RootState) => ({
    networkType: userPreferenceState.connectionType ?? '',
  }),
  { updateMvpd },
)

type Props = ConnectedProps<typeof connector> & FocusProps & Omit<SignInChoice, 'networkType'>

/** The sign-in with the chosen television provider. */
export const BaseMVPDProviderSignInScreen = ({ updateMvpd, ...choice }: Props) => {
  const signIn = useProviderSignIn(choice, updateMvpd)
  const { address, isEnding, tryAgain } = signIn
  // Null means failure and has to be tested first. It is falsy too, so the check for a missing
  // address further down would otherwise show it as loading, with no way to try again.
  if (address === null)
    return <LoadFailure onPress={tryAgain} text="Couldn’t open the sign-in page" />
  if (signIn.isOutside) {
    return <BrowserSignIn name={choice.providerData.name} onOpen={signIn.openBrowser} />
  }
  if (!address || isEnding) return <ScreenLoading />
  return <ProviderPages address={address} onEnd={signIn.finish} onTryAgain={tryAgain} />
}

export const MVPDProviderSignInScreen = withNavigationFocus(connector(BaseMVPDProviderSignInScreen))
