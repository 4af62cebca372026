import type { PropsWithChildren } from 'react'
import { RowSide, type RowSideProps } from '../list/RowSide'

/** The end of a section header, for a button or a choice. */
export const SectionHeaderRight = (props: PropsWithChildren<Omit<RowSideProps, 'flex'>>) => (
  <RowSide {...props} testID="rightSectionHeader" />
)
