import { useEffect, useMemo, useState } from 'react'
import { FONTS } from '@/components/theme/fonts'
import type { StatsTableData } from '@/domain/stats/gameLog'
import { getTextWidths } from '@/platform/views/textWidths'
import { type ColumnWidths, getColumnTexts, getColumnWidths } from './columnWidths'

const TEXT_SIZE = { fontSize: 14, lineHeight: 14 }

/** Measures all texts. Resolves with a function that returns the greatest width in a column. */
const measure = async (texts: readonly string[], fontFamily: string) => {
  const distinct = [...new Set(texts)]
  const widths = await getTextWidths(distinct, { ...TEXT_SIZE, fontFamily })
  const widthOf = new Map(distinct.map((text, index) => [text, widths[index] ?? 0]))
  return (column: readonly string[]) => Math.max(...column.map((text) => widthOf.get(text) ?? 0))
}

const measureColumns = async (table: StatsTableData): Promise<ColumnWidths> => {
  const { columns, points } = getColumnTexts(table)
  const [widestPoints, widestFigure] = await Promise.all([
    measure(points, FONTS.TITILLIUM_WEB_BOLD),
    measure(columns.flat(2), FONTS.TITILLIUM_WEB_SEMI_BOLD),
  ])
  return {
    columns: columns.map((group) => group.map(widestFigure)),
    points: widestPoints(points),
  }
}

/** Each column is as wide as its widest text needs. */
export const useColumnWidths = (table: StatsTableData): ColumnWidths => {
  const [widest, setWidest] = useState<ColumnWidths>()
  useEffect(() => {
    let isShown = true
    const keep = (measured: ColumnWidths | null) => {
      if (isShown && measured) setWidest(measured)
    }
    // Columns that can't be measured stay as they are.
    measureColumns(table)
      .catch(() => null)
      .then(keep)
    return () => {
      isShown = false
    }
  }, [table])
  return useMemo(() => getColumnWidths(table, widest), [table, widest])
}
