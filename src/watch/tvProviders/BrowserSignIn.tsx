/*
 * Renders the waiting view for a sign-in that runs outside the app: a spinner, a sentence with the
 * provider's name, and a button that calls `onOpen`. It holds no state and isn't told how the
 * sign-in ends, so its parent has to take it off the screen.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { isolateName } from '@/util/isolateName'

interface Props {
  /**
   * Undefined falls back to "your TV provider". An empty string wouldn't, since a default value
   * applies only to undefined.
   */
  readonly name: string | undefined
  readonly onOpen: () => void
}

/** Shown while the user signs in on the provider's pages in a browser. */
export const BrowserSignIn = ({ name = 'your TV provider', onOpen }: Props) => (
  <View style={styles.screen}>
    <ActivityIndicator
      accessibilityLabel="Waiting for your sign-in"
      color={COLORS.CERULEAN}
      size="large"
    />
    <Text style={styles.text}>
      {`Sign in with ${isolateName(name)} in your browser, then come back to the app.`}
    </Text>
    <Button accessibilityLabel="Open browser" onPress={onOpen} secondary>
      Open Browser
    </Button>
  </View>
)

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    alignSelf: 'center',
    flex: 1,
    gap: 24,
    justifyContent: 'center',
    maxWidth: 376,
    padding: 24,
  },
  text: { ...LETTERING.lead, color: COLORS.SCORPION, textAlign: 'center' },
})
