import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { COLORS } from '../theme/colors'

/** Ends a list that loads on. It keeps its room when nothing loads, so that the list stands still. */
export const LoadingFooter = ({ loading }: { readonly loading: boolean }) => (
  <View style={styles.footer}>
    <ActivityIndicator
      accessibilityLabel="Loading"
      aria-hidden={!loading}
      color={COLORS.CERULEAN}
      size="large"
      style={!loading && styles.hidden}
    />
  </View>
)

const styles = StyleSheet.create({
  footer: { justifyContent: 'center', minHeight: 44 },
  hidden: { opacity: 0 },
})
