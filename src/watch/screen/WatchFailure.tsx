/*
 * Draws a message with a button to try again, and leaves it to the caller to say what failed and
 * how to repeat it.
 */
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { i18nService } from '@/i18n/i18nService'
import { readAsAlert } from '@/platform/system/screenReader'
import { watchScreenStyles as styles } from './watchScreenStyles'

interface Props {
  readonly onPress: () => void
  /**
   * Shown as it is, so the caller must word it for the user.
   */
  readonly text: string
}

/** Shown in place of content that couldn't be loaded. */
export const WatchFailure = ({ onPress, text }: Props) => (
  <View {...readAsAlert} style={styles.tabletContentContainer}>
    <Text style={styles.bodyText}>{text}</Text>
    <Button accessibilityLabel="Try again" onPress={onPress} secondary>
      {i18nService.t('watchScreen.tryAgain')}
    </Button>
  </View>
)
