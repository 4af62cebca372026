import { StyleSheet } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'

interface Props {
  readonly label?: string | undefined
  readonly onPress?: (() => void) | undefined
}

interface Look extends Props {
  readonly name: string
  readonly testID: string
}

const AdButton = ({ label, name, onPress, testID }: Look) => (
  <TouchableDebounce
    accessibilityLabel={name}
    hitSlop={8}
    onPress={onPress}
    style={styles.button}
    testID={testID}
  >
    <Text style={styles.label}>{label}</Text>
  </TouchableDebounce>
)

/** Opens the advertiser's page. */
export const LearnMore = ({ label = 'LEARN MORE', onPress }: Props) => (
  <AdButton label={label} name="Learn More" onPress={onPress} testID="controls-learn-more" />
)

export const SkipAd = ({ label = 'SKIP AD', onPress }: Props) => (
  <AdButton label={label} name="Skip Ad" onPress={onPress} testID="controls-skip-ad" />
)

const styles = StyleSheet.create({
  button: { backgroundColor: THEME_COLORS.GREY_CHARCOAL, padding: 8 },
  label: { color: THEME_COLORS.WHITE, fontFamily: THEME_FONTS.QUENTASANS_MEDIUM, fontSize: 14 },
})
