import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Cell, type CellProps } from './Cell'
import { FAINT } from './tableStyles'

interface Props extends CellProps {
  /** Draws a line between this cell and the previous one. */
  readonly borderLeft?: boolean | undefined
}

export const TableCell = ({ borderLeft, style, ...cell }: PropsWithChildren<Props>) => (
  <Cell {...cell} style={[borderLeft && styles.borderLeft, style]} />
)

const styles = StyleSheet.create({ borderLeft: { borderLeftColor: FAINT, borderLeftWidth: 1 } })
