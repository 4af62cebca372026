/*
 * A row's left side, whose test id follows the spread and can't be replaced.
 */
import type { PropsWithChildren } from 'react'
import { RowSide, type RowSideProps } from './RowSide'

export const ListItemLeft = (props: PropsWithChildren<RowSideProps>) => (
  <RowSide {...props} testID="leftListItem" />
)
