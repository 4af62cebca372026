import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import { cellStyles } from '../table/tableStyles'
import { Text } from '../text/Text'
import { columnAt } from './columnAria'
import { getStatHeader, type PlacedColumn } from './columnWidths'
import { statsTableRowStyles as styles } from './statsTableStyles'

export type StatFigure = number | string | null | undefined

interface Props extends Omit<PlacedColumn, 'key'> {
  readonly figure: StatFigure
  readonly playerName: string
  /** The table is sorted by this cell's column. */
  readonly isSorted: boolean
  /** Shown instead of the figure. */
  readonly children?: ReactNode
}

/** A figure of a player. Memoised, so that it isn't redrawn when other columns come into view. */
export const StatCell = memo((props: Props) => {
  const { children, figure, index, isSorted, left, playerName, statId, width } = props
  const text = figure ?? '-'
  return (
    <View
      role="cell"
      style={[
        cellStyles.container,
        isSorted && cellStyles.selected,
        styles.statCell,
        { left, width },
      ]}
      {...columnAt(index + 1)}
    >
      {children || (
        <Text
          accessibilityLabel={`${playerName} ${getStatHeader(statId)} ${text}`}
          numberOfLines={1}
          style={styles.value}
        >
          {text}
        </Text>
      )}
    </View>
  )
})
