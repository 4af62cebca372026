/*
 * Provides the two text buttons for ads, both drawn by `AdButton`. A press has to pass two filters
 * before `onPress` runs: the browser's click count, then a debounce that lets the first tap
 * through at once. The debounce is shared by both buttons.
 */
import { type GestureResponderEvent, StyleSheet, TouchableOpacity } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { debounceLeading } from '@/util/debounce'

interface Props {
  readonly label?: string | undefined
  readonly onPress?: (() => void) | undefined
}

/**
 * `name` is what screen readers announce; it stays the same when `label` changes the visible text.
 */
interface Look extends Props {
  readonly name: string
  readonly testID: string
}

/** In ms. */
const BETWEEN_TAPS = 500

/**
 * Created once for the module, because a debounce made during rendering would forget the previous
 * tap at each render. The handler is therefore passed in with every press.
 */
const ignoringDoubleTaps = debounceLeading((press: Props['onPress']) => press?.(), BETWEEN_TAPS)

/**
 * Whether the browser counts this click as the second one of a double click. It can come late, since
 * the first one opens another page.
 */
const isSecondClick = ({ nativeEvent }: GestureResponderEvent) =>
  'detail' in nativeEvent && Number(nativeEvent.detail) > 1

const AdButton = ({ label, name, onPress, testID }: Look) => (
  <TouchableOpacity
    accessibilityLabel={name}
    accessibilityRole="button"
    activeOpacity={0.8}
    hitSlop={8}
    onPress={(event) => !isSecondClick(event) && ignoringDoubleTaps(onPress)}
    style={styles.button}
    testID={testID}
  >
    <Text style={styles.label}>{label}</Text>
  </TouchableOpacity>
)

/** Opens the advertiser's page. */
export const LearnMore = ({ label = 'LEARN MORE', onPress }: Props) => (
  <AdButton label={label} name="Learn More" onPress={onPress} testID="controls-learn-more" />
)

/**
 * A caller can replace the visible text, for instance with a translation, without changing the
 * accessible name.
 */
export const SkipAd = ({ label = 'SKIP AD', onPress }: Props) => (
  <AdButton label={label} name="Skip Ad" onPress={onPress} testID="controls-skip-ad" />
)

const styles = StyleSheet.create({
  button: { backgroundColor: THEME_COLORS.GREY_CHARCOAL, padding: 8 },
  label: { color: THEME_COLORS.WHITE, fontFamily: THEME_FONTS.QUENTASANS_MEDIUM, fontSize: 14 },
})
