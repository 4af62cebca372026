import { Image, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { i18nService } from '@/i18n/i18nService'
import { userActions } from '@/store/actionTypes/user'
import type { RootState } from '@/store/types'
import { startSignIn } from './startSignIn'

/** Greets whoever has no league yet. */
export const Welcome = ({ isSignedIn }: { readonly isSignedIn: boolean }) => {
  const greeted = isSignedIn ? 'player' : 'visitor'
  return (
    <View style={styles.banner}>
      <View style={styles.mark}>
        <Image source={require('../../../assets/images/vuzazad-logo-medium.png')} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nService.t(`welcome.${greeted}Title`)}
      </Text>
      <Text style={styles.text}>{i18nService.t(`welcome.${greeted}Text`)}</Text>
      {isSignedIn ? null : <SignIn />}
    </View>
  )
}

/** Once the sign-in page has closed, the league is still asked who has come. */
const SignIn = () => {
  const isSigningIn = useSelector(
    ({ userState }: RootState) => userState.status === userActions.LOGIN_PENDING,
  )
  const label = i18nService.t(isSigningIn ? 'welcome.signingIn' : 'qorId.signIn')
  return (
    <View style={styles.button}>
      <Button
        accessibilityLabel={isSigningIn ? label : 'Sign In'}
        convert
        onPress={startSignIn}
        uppercase
      >
        {label}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    backgroundColor: COLORS.MIDNIGHT,
    gap: 12,
    paddingHorizontal: 24,
    paddingBottom: 32,
    paddingTop: 16,
  },
  // The logo's name, below its mark, already stands in the header.
  mark: { height: 144, overflow: 'hidden' },
  title: {
    color: COLORS.WHITE,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 36,
    lineHeight: 40,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  text: {
    color: COLORS.MYSTIC,
    fontSize: 16,
    lineHeight: 24,
    maxWidth: 383,
    textAlign: 'center',
  },
  button: { marginTop: 12, maxWidth: 383, width: '100%' },
})
