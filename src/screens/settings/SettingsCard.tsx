/*
 * Draws the frame shared by the settings cards: a header with the title and an optional element
 * beside it, then the rows passed as children.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Card } from '@/components/card/Card'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'

interface Props {
  readonly title: string
  /** Shown at the end of the title's row. */
  readonly right?: ReactNode
}

export const SettingsCard = ({ children, right, title }: PropsWithChildren<Props>) => (
  <Card>
    <SectionHeader paddingHorizontal={16} style={styles.header}>
      <SectionHeaderTitle>{title}</SectionHeaderTitle>
      {right}
    </SectionHeader>
    {children}
  </Card>
)

/**
 * `height: 'auto'` lets the header grow with a long title, while `minHeight` keeps the header of a
 * short title 48 high.
 */
const styles = StyleSheet.create({
  // Some Spanish titles need two lines.
  header: { height: 'auto', minHeight: 48, paddingTop: 8 },
})
