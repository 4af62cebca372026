/*
 * Draws a pressable call to action with a TV icon beside its text. The text is also the button's
 * accessibility label, so what is read aloud matches what is seen.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { FONTS } from '@/components/theme/fonts'
import { READABLE } from '@/components/theme/readable'

interface Props {
  readonly onPress: () => void
  readonly text: string
}

export const CallToActionButton = ({ onPress, text }: Props) => (
  <Button accessibilityLabel={text} onPress={onPress} testID="watchLiveCallToAction" watchLive>
    <View style={styles.buttonContainer}>
      <Icon color={READABLE.ON_BRIGHT} name={ICON_TYPES.VUZAZAD_TV} size={24} />
      <Text style={styles.buttonFont}>{text}</Text>
    </View>
  </Button>
)

/**
 * The icon, at 24, is taller than a line of text, at 16, so the row centres them on each other.
 */
const styles = StyleSheet.create({
  buttonContainer: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: 10,
    justifyContent: 'center',
  },
  buttonFont: {
    color: READABLE.ON_BRIGHT,
    fontFamily: FONTS.QUENTA_SEMI_BOLD,
    fontSize: 14,
    lineHeight: 16,
  },
})
