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
  /** The table is sorted by its column. */
  readonly isSorted: boolean
  /** Drawn in place of the figure. */
  readonly children?: ReactNode
}

/** One figure of a player. It stands still while others come into view. */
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
