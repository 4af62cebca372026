import { Children, cloneElement, isValidElement, type PropsWithChildren, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { LayoutContext } from '../layout/LayoutProvider'
import type { ColumnProps } from './Column'
import { ColumnsContext, type ColumnsLayout } from './ColumnsContext'

/** Window widths. */
export const BREAKPOINTS = { tablet: 768, desktop: 1200 } as const

interface Props {
  /** In windows narrower than this, the columns are below each other. False: never. */
  readonly collapseBelow?: keyof typeof BREAKPOINTS | false
  readonly mode?: ColumnsLayout['mode']
}

/** Shows its `Column` children side by side, unless the window is too narrow. */
export const Columns = ({ children, collapseBelow = 'tablet', mode }: PropsWithChildren<Props>) => {
  const { window } = useContext(LayoutContext)
  const collapsed = collapseBelow !== false && window.width < BREAKPOINTS[collapseBelow]
  const columns = Children.toArray(children).filter((child) => isValidElement<ColumnProps>(child))
  return (
    <ColumnsContext value={{ collapsed, mode }}>
      <View style={[styles.container, !collapsed && styles.sideBySide]}>
        {columns.map((column, columnIndex) => cloneElement(column, { columnIndex }))}
      </View>
    </ColumnsContext>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  sideBySide: { flexDirection: 'row', gap: 16 },
})
