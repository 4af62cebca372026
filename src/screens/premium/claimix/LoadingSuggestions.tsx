/*
 * Shows a spinner with a message below it. The polite live region lets Android's screen reader
 * announce a new message without breaking off what it is saying.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'

/** Passes the time with a word on what is being worked out. */
export const LoadingSuggestions = ({ message }: { readonly message: string }) => (
  <View accessibilityLiveRegion="polite" style={styles.block}>
    <ActivityIndicator accessibilityLabel="Loading" color={COLORS.CERULEAN} size="large" />
    <Text style={styles.message}>{message}</Text>
  </View>
)

/**
 * The large top padding moves the spinner down from the top edge.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 20, paddingHorizontal: 16, paddingTop: 200 },
  message: { textAlign: 'center' },
})
