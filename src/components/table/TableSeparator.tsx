/*
 * Draws a faint line, one point high, across the full width.
 */
import { StyleSheet, View } from 'react-native'
import { FAINT } from './tableStyles'

export const TableSeparator = () => <View style={styles.line} testID="separator" />

const styles = StyleSheet.create({
  line: { backgroundColor: FAINT, height: 1, width: '100%' },
})
