import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { COLORS } from '../theme/colors'

/** Ends a list that loads on. It keeps its room when nothing loads, so that the list stands still. */
export const LoadingFooter = ({ loading }: { readonly loading: boolean }) => (
  <View style={styles.footer}>
    {/* One that turns unseen would have a browser draw the whole list in layers of their own. */}
    {loading ? (
      <ActivityIndicator accessibilityLabel="Loading" color={COLORS.CERULEAN} size="large" />
    ) : null}
  </View>
)

const styles = StyleSheet.create({ footer: { justifyContent: 'center', minHeight: 44 } })
