import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { COLORS } from '../theme/colors'
import { Cell, type CellProps } from './Cell'
import { FAINT } from './tableStyles'

interface Props extends CellProps {
  /** Draws a line between this cell and the previous one. */
  readonly borderLeft?: boolean | undefined
  /** The direction in which this column sorts the table, if it does. */
  readonly sort?: 'asc' | 'desc' | false | undefined
}

const ARROWS = { asc: ICON_TYPES.CHEVRON_UP, desc: ICON_TYPES.CHEVRON_DOWN }

export const TableCell = ({
  borderLeft,
  children,
  sort,
  style,
  ...cell
}: PropsWithChildren<Props>) => (
  <Cell {...cell} style={[borderLeft && styles.borderLeft, style]}>
    {sort ? <Icon name={ARROWS[sort]} style={styles.arrow} /> : null}
    {children}
  </Cell>
)

const styles = StyleSheet.create({
  arrow: { color: COLORS.SCORPION, lineHeight: 16, marginRight: 4 },
  borderLeft: { borderLeftColor: FAINT, borderLeftWidth: 1 },
})
