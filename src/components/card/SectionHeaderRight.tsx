import type { PropsWithChildren } from 'react'
import { RowSide, type RowSideProps } from '../list/RowSide'

/** The right side of a section header, for controls. */
export const SectionHeaderRight = (props: PropsWithChildren<Omit<RowSideProps, 'flex'>>) => (
  <RowSide {...props} testID="rightSectionHeader" />
)
