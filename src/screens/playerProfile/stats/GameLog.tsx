/*
 * Draws the season as one table that scrolls sideways: a heading, a line for each week and a
 * footer with the totals. The table's scroll event moves one animated value, and heading, week
 * lines and footer all place their first column by it. They also share one set of column widths,
 * so that headings, figures and totals line up.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Table } from '@/components/table/Table'
import { TableSeparator } from '@/components/table/TableSeparator'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import type { StatsTableData } from '@/domain/stats/gameLog'
import { ownPullsStyle } from '@/platform/views/touches'
import { Figures } from './Figures'
import { GameLogHeader } from './GameLogHeader'
import { GameLogLine } from './GameLogLine'
import { followTable } from './gameLogScroll'
import { gameLogStyles } from './gameLogStyles'
import { useColumnWidths } from './useColumnWidths'
import { WeekLine } from './WeekLine'

/** The table of a player's season, with a row for each week and one for the totals. */
export const GameLog = ({ table }: { readonly table: StatsTableData }) => {
  // useState gets the function itself and keeps the result of the first render, so the animated
  // values stay the same objects. New ones on a later render would start at 0, whatever the
  // table's offset, and would make every memoised WeekLine draw again.
  const [scroll] = useState(followTable)
  const widths = useColumnWidths(table)
  const { positionalStats, vuzazadPoints } = table.totalStats
  return (
    <View style={styles.table}>
      <Table
        animated
        keyExtractor={({ week }) => week}
        ListFooterComponent={
          <>
            <GameLogLine
              first={<Text style={[gameLogStyles.figure, styles.totals]}>TOTALS</Text>}
              firstRole="rowheader"
              scroll={scroll}
              shaded
            >
              <Figures
                figures={positionalStats.map(({ list }) =>
                  list.map(({ stat }) => String(stat ?? '0')),
                )}
                points={vuzazadPoints}
                widths={widths}
              />
            </GameLogLine>
            <TableSeparator />
          </>
        }
        ListHeaderComponent={<GameLogHeader scroll={scroll} table={table} widths={widths} />}
        onScroll={scroll.onScroll}
        renderItem={({ index, item }) => (
          <WeekLine scroll={scroll} shaded={index % 2 === 1} week={item} widths={widths} />
        )}
        role="table"
        sections={[{ data: table.weeklyStats, title: '' }]}
        style={ownPullsStyle}
        useNativeGestureScrollView
      />
    </View>
  )
}

/**
 * The 77 equals the 69 by which the first column narrows plus the 8 of a cell's usual padding, so
 * it has to change along with FIXED_COLUMN_DELTA.
 */
const styles = StyleSheet.create({
  table: { backgroundColor: COLORS.WHITE },
  // Keeps the text inside the column after the column has narrowed.
  totals: { flex: 1, paddingRight: 77 },
})
