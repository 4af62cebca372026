import type { PropsWithChildren } from 'react'
import { RowSide, type RowSideProps } from '@/components/list/RowSide'

/** The left side of a `SectionHeader`. This app puts the title there directly. */
export const Left = ({
  children,
  horizontal,
}: PropsWithChildren<Pick<RowSideProps, 'horizontal'>>) => (
  <RowSide horizontal={horizontal} testID="leftSectionHeader">
    {children}
  </RowSide>
)
