/*
 * Puts a title above a white box with rounded corners that holds the filters passed as `children`,
 * so that the sections of the filters screen look alike.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { SectionTitle } from '../../SectionTitle'

export const FilterSection = ({
  children,
  title,
}: PropsWithChildren<{ readonly title: string }>) => (
  <>
    <SectionTitle>{title}</SectionTitle>
    <View style={styles.section}>{children}</View>
  </>
)

const styles = StyleSheet.create({
  section: { backgroundColor: COLORS.WHITE, borderRadius: 8, paddingVertical: 8 },
})
