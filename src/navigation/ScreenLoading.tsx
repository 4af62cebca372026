/*
 * Fills the space it gets with a centred spinner, and gives assistive technology a label and a
 * role for it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'

export const ScreenLoading = () => (
  <View accessibilityLabel="Loading" accessibilityRole="progressbar" style={styles.container}>
    <ActivityIndicator color={COLORS.CERULEAN} size="large" />
  </View>
)

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    backgroundColor: COLORS.WESTAR,
    flex: 1,
    justifyContent: 'center',
  },
})
