import type { PropsWithChildren } from 'react'
import { Column, type ColumnProps } from '../list/Column'

/** The end of a section header, for a button or a choice. */
export const SectionHeaderRight = (props: PropsWithChildren<Omit<ColumnProps, 'flex'>>) => (
  <Column {...props} testID="rightSectionHeader" />
)
