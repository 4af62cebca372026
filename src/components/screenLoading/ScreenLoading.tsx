/*
 * Fills its space with a centred spinner, which a screen reader meets as one progress bar, since
 * the inner indicator is hidden from it.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/components/theme/colors'

interface Props {
  readonly style?: StyleProp<ViewStyle>
}

export const ScreenLoading = ({ style }: Props) => (
  <View
    accessibilityLabel="Loading"
    accessibilityRole="progressbar"
    style={[styles.container, style]}
  >
    <ActivityIndicator aria-hidden color={COLORS.CERULEAN} size="large" />
  </View>
)

/**
 * The caller's `style` comes after these values and overrides them.
 */
const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    backgroundColor: COLORS.WESTAR,
    flex: 1,
    justifyContent: 'center',
  },
})
