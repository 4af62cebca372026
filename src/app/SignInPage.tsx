/*
 * Shows the account site's page, and a loading indicator from the start of a sign-in until its
 * follow-up is done. The store's `status` drives this: pending turns the indicator on, and any
 * later status runs `finish`. After a success `finish` first waits for the user's leagues;
 * otherwise it turns the indicator off at once.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { i18nService } from '@/i18n/i18nService'
import { AccountPageHost } from '@/platform/account/accountPageHost'
import { userActions } from '@/store/actionTypes/user'
import type { RootState } from '@/store/types'

const connector = connect(
  ({ leagueState, userState }: RootState) => ({
    status: userState.status,
    userLeaguesCacheBuster: leagueState.userLeaguesCacheBuster,
  }),
  { getUserLeaguesAndSettings },
)

type Props = ConnectedProps<typeof connector>

/** True during a sign-in, and while the user's leagues load after it. */
const useSigningIn = ({ status, userLeaguesCacheBuster, ...actions }: Props) => {
  const [isSigningIn, setSigningIn] = useState(false)
  // Set while drawing, so React draws again with the new value before it shows anything. The check
  // of `isSigningIn` keeps this from repeating without end.
  if (status === userActions.LOGIN_PENDING && !isSigningIn) setSigningIn(true)

  // An effect event reads the latest props when it runs. A new `userLeaguesCacheBuster` therefore
  // doesn't have to be a dependency, which would start the load again.
  const finish = useEffectEvent(async () => {
    // Home starts the same load, so it shares this one's result. It also shows a failure.
    if (status === userActions.LOGIN_SUCCESS) {
      await actions.getUserLeaguesAndSettings({ userLeaguesCacheBuster }, { quietly: true })
    }
    setSigningIn(false)
  })
  // Needs a sign-in seen by this component: if the status is already a success at the first draw,
  // nothing is loaded or shown.
  useEffect(() => {
    if (isSigningIn && status !== userActions.LOGIN_PENDING) finish()
  }, [isSigningIn, status])
  return isSigningIn
}

/** The account site's sign-in page, followed by a loading indicator. */
const BaseSignInPage = (props: Props) => (
  <AccountPageHost>{useSigningIn(props) ? <SigningIn /> : null}</AccountPageHost>
)

export const SignInPage = connector(BaseSignInPage)

const SigningIn = () => {
  const text = i18nService.t('welcome.signingIn')
  return (
    <View accessibilityLabel={text} accessibilityRole="progressbar" style={styles.container}>
      <ActivityIndicator aria-hidden color={COLORS.CERULEAN} size="large" />
      <Text body>{text}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flex: 1, gap: 24, justifyContent: 'center', padding: 24 },
})
