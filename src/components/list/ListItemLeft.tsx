import type { PropsWithChildren } from 'react'
import { Column, type ColumnProps } from './Column'

export const ListItemLeft = (props: PropsWithChildren<ColumnProps>) => (
  <Column {...props} testID="leftListItem" />
)
