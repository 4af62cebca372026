/*
 * Puts the same white border and black background around both kinds of preview picture, so that
 * they look alike.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'

export const PreviewFrame = ({ children }: PropsWithChildren) => (
  <View style={styles.frame}>{children}</View>
)

const styles = StyleSheet.create({
  frame: {
    backgroundColor: THEME_COLORS.BLACK,
    borderColor: THEME_COLORS.WHITE,
    borderWidth: 2,
  },
})
