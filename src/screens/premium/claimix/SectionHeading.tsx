/*
 * Lays out a title and optional content beside it in one row, with the title marked as a header
 * for screen readers.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'

/** The heading of a list of players. `children` are shown at its end. */
export const SectionHeading = ({
  children,
  title,
}: PropsWithChildren<{ readonly title: string | undefined }>) => (
  <View style={styles.row}>
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
)

/**
 * Only the title has `flexShrink`, so a long one is cut to make room for the content at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 16,
  },
  title: { ...LETTERING.label, flexShrink: 1 },
})
