import type { PropsWithChildren } from 'react'
import { Column, type ColumnProps } from './Column'

export const ListItemRight = (props: PropsWithChildren<ColumnProps>) => (
  <Column {...props} testID="rightListItem" />
)
