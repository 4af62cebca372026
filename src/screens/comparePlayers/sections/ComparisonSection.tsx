/*
 * Draws the block that a section of the comparison stands in, and the headings inside it.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { compareStyles as styles } from '../compareStyles'

interface Props {
  readonly title: string
  /** Shown in the top right corner. */
  readonly toggle?: ReactNode
}

/**
 * The toggle is rendered last, so it lies above the content; its absolute position must come from
 * the caller's style.
 */
export const ComparisonSection = ({ children, title, toggle }: PropsWithChildren<Props>) => (
  <View style={styles.comparisonContainer}>
    <GroupHeader title={title} />
    {children}
    {toggle}
  </View>
)

/**
 * Also heads groups of rows within a section.
 */
export const GroupHeader = ({ title }: Pick<Props, 'title'>) => (
  <Text accessibilityRole="header" style={styles.comparisonHeader}>
    {title}
  </Text>
)
