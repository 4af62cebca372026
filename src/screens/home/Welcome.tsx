import { Image, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { i18nService } from '@/i18n/i18nService'
import { startSignIn } from './askForAccount'

const GREETINGS = {
  visitor: {
    title: 'Your league.\nYour season.',
    text: 'Draft a team of real QOR players, face a friend every week and play for the title. It’s free.',
  },
  player: {
    title: 'No league yet',
    text: 'Your season starts with a league. Join one, or bring your friends together in your own.',
  },
}

/** Greets whoever has no league yet. */
export const Welcome = ({ isSignedIn }: { readonly isSignedIn: boolean }) => {
  const { text, title } = isSignedIn ? GREETINGS.player : GREETINGS.visitor
  return (
    <View style={styles.banner}>
      <View style={styles.mark}>
        <Image source={require('../../../assets/images/vuzazad-logo-medium.png')} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      {isSignedIn ? null : (
        <View style={styles.button}>
          <Button accessibilityLabel="Sign In" convert onPress={startSignIn} uppercase>
            {i18nService.t('qorId.signIn')}
          </Button>
        </View>
      )}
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
