/*
 * Lays out its children in a row, inside a full-width bar of fixed height with rounded corners, on
 * the background colour that the caller chooses.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

export const Toast = ({
  backgroundColor,
  children,
}: PropsWithChildren<{ readonly backgroundColor: string }>) => (
  <View style={[styles.container, { backgroundColor }]} testID="toast">
    {children}
  </View>
)

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    borderRadius: 8,
    flexDirection: 'row',
    height: 48,
    paddingHorizontal: 8,
    width: '100%',
  },
})
