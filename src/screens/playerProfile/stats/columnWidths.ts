import type { StatsTableData } from '@/domain/stats/gameLog'

export const STAT_WIDTH = 48
export const VUZAZAD_PTS_WIDTH = 64
/** Space to the left and right of a column's widest text, together. */
export const CELL_HORIZONAL_PADDING = 24

/** `columns` has a list for each group of columns. */
export interface ColumnWidths {
  readonly columns: readonly (readonly number[])[]
  readonly points: number
}

/** The texts that decide how wide each column is. */
export const getColumnTexts = (table: StatsTableData) => {
  const lines = [...table.weeklyStats, table.totalStats]
  return {
    points: lines.map(({ vuzazadPoints }) => vuzazadPoints),
    columns: table.positionalTitles.map(({ statNames }, group) =>
      statNames.map((name, column) => [
        name,
        ...lines.map(({ positionalStats }) =>
          String(positionalStats[group]?.list[column]?.stat ?? ''),
        ),
      ]),
    ),
  }
}

const columnWidth = (textWidth: number, minimum: number) =>
  Math.max(textWidth + CELL_HORIZONAL_PADDING, minimum)

/** Until the widest texts have been measured, the columns have their minimum width. */
export const getColumnWidths = (
  { positionalTitles }: Pick<StatsTableData, 'positionalTitles'>,
  widest: ColumnWidths | undefined,
): ColumnWidths => ({
  points: columnWidth(widest?.points ?? 0, VUZAZAD_PTS_WIDTH),
  columns: positionalTitles.map(({ statNames }, group) =>
    statNames.map((_name, column) =>
      columnWidth(widest?.columns[group]?.[column] ?? 0, STAT_WIDTH),
    ),
  ),
})
