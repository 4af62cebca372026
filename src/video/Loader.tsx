/*
 * Draws a white spinner centred in a square box; the box carries the label and role for screen
 * readers, so the spinner is hidden from them.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'

export const Loader = () => (
  <View
    accessibilityLabel="Loading"
    accessibilityRole="progressbar"
    style={styles.loader}
    testID="Loader"
  >
    <ActivityIndicator aria-hidden color={COLORS.WHITE} size={36} />
  </View>
)

const styles = StyleSheet.create({
  loader: { alignItems: 'center', height: 48, justifyContent: 'center', width: 48 },
})
