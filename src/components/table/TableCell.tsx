import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Cell, type CellProps } from './Cell'
import { SortArrow } from './SortArrow'
import { FAINT } from './tableStyles'

interface Props extends CellProps {
  /** Draws a line between this cell and the previous one. */
  readonly borderLeft?: boolean | undefined
  /** The direction in which the cell's column sorts the table, if it does. */
  readonly sort?: 'asc' | 'desc' | false | undefined
}

export const TableCell = ({
  borderLeft,
  children,
  sort,
  style,
  ...cell
}: PropsWithChildren<Props>) => (
  <Cell {...cell} style={[borderLeft && styles.borderLeft, style]}>
    {sort ? <SortArrow order={sort} /> : null}
    {children}
  </Cell>
)

const styles = StyleSheet.create({ borderLeft: { borderLeftColor: FAINT, borderLeftWidth: 1 } })
