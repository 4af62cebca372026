import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { COLORS } from '../theme/colors'

/** The end of a list that loads more rows. Its height never changes, so that nothing moves. */
export const LoadingFooter = ({ loading }: { readonly loading: boolean }) => (
  <View style={styles.footer}>
    {/* The spinner is removed, not hidden: in browsers, its animation would slow down the list. */}
    {loading ? (
      <ActivityIndicator accessibilityLabel="Loading" color={COLORS.CERULEAN} size="large" />
    ) : null}
  </View>
)

const styles = StyleSheet.create({ footer: { justifyContent: 'center', minHeight: 44 } })
