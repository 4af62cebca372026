import { type PropsWithChildren, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { ColumnsContext } from './ColumnsContext'

export interface ColumnProps {
  readonly maxWidth?: number | undefined
  /** Filled in by `Columns`. */
  readonly columnIndex?: number | undefined
}

const MAIN_COLUMN_MAX_WIDTH = 448

export const Column = ({ children, columnIndex, maxWidth }: PropsWithChildren<ColumnProps>) => {
  const { collapsed, mode } = useContext(ColumnsContext)
  const isMain = mode === 'mainDetail' && columnIndex === 0
  const limit = isMain ? MAIN_COLUMN_MAX_WIDTH : maxWidth
  const sideBySide = limit ? { maxWidth: limit } : styles.stretched
  return <View style={collapsed ? styles.stacked : sideBySide}>{children}</View>
}

const styles = StyleSheet.create({
  // With `flex: 1`, the content could be longer than the column, and the next one would cover it.
  stacked: { flexGrow: 1 },
  stretched: { flex: 1 },
})
