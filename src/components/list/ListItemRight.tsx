/*
 * A row's right side, whose test id follows the spread and can't be replaced.
 */
import type { PropsWithChildren } from 'react'
import { RowSide, type RowSideProps } from './RowSide'

export const ListItemRight = (props: PropsWithChildren<RowSideProps>) => (
  <RowSide {...props} testID="rightListItem" />
)
