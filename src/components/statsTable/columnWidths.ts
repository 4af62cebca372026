import { statAbbreviations } from '@/domain/stats/columns'
import type { StatGroup } from '@/domain/stats/statGroups'

/** Text of a header → measured width. */
export type TextWidths = Readonly<Record<string, number>>

export interface StatColumn {
  readonly key: string
  readonly statId: string
  readonly width: number
}

export interface PlacedColumn extends StatColumn {
  readonly left: number
  /** Index among all columns. */
  readonly index: number
}

/** Title of the group with the adaptive rank. */
export const PREMIUM_GROUP = 'V+'
export const ADAPTIVE_RANK = 'valueBasedRank'

const ADAPTIVE_RANK_WIDTH = 54
const MINIMUM_TEXT_WIDTH = 56
const WIDTH_OF_A_LETTER = 8
const ROOM_AROUND_TEXT = 34
/** Rows are redrawn each time the table has scrolled sideways by this distance. */
export const BAND_STEP = 90

export const getStatHeader = (statId: string): string => statAbbreviations[statId] ?? ''
export const getGroupHeader = ({ title }: StatGroup): string => title.toUpperCase()

/** The texts of the header, each once. */
export const getHeaderTexts = (groups: readonly StatGroup[]): readonly string[] => {
  const columns = groups.flatMap(({ list }) => list.map(getStatHeader))
  return [...new Set([...groups.map(getGroupHeader), ...columns])].filter(Boolean)
}

const getCellWidth = (text: string, widths: TextWidths) =>
  Math.max(widths[text] || text.length * WIDTH_OF_A_LETTER, MINIMUM_TEXT_WIDTH) + ROOM_AROUND_TEXT

const getSpan = ({ list }: StatGroup, widths: TextWidths) =>
  list.reduce((sum, statId) => sum + getCellWidth(getStatHeader(statId), widths), 0)

const getTitleWidth = (group: StatGroup, widths: TextWidths) =>
  getCellWidth(getGroupHeader(group), widths)

/** The columns from left to right. A group's first column widens if the group's title needs it. */
export const getColumns = (
  groups: readonly StatGroup[],
  widths: TextWidths,
): readonly StatColumn[] =>
  groups.flatMap((group) => {
    const missing = Math.max(0, getTitleWidth(group, widths) - getSpan(group, widths))
    return group.list.map((statId, index) => {
      const width = getCellWidth(getStatHeader(statId), widths) + (index ? 0 : missing)
      return {
        key: `${group.title}${statId}`,
        statId,
        width: statId === ADAPTIVE_RANK ? ADAPTIVE_RANK_WIDTH : width,
      }
    })
  })

export const getTotalWidth = (columns: readonly StatColumn[]): number =>
  columns.reduce((sum, { width }) => sum + width, 0)

/** Widens the columns to fill a wide window, except for the adaptive rank. */
export const fillWidth = (columns: readonly StatColumn[], width: number): readonly StatColumn[] => {
  const canGrow = ({ statId }: StatColumn) => statId !== ADAPTIVE_RANK
  const share = Math.floor((width - getTotalWidth(columns)) / columns.filter(canGrow).length)
  if (!(share > 0)) return columns
  return columns.map((column) =>
    canGrow(column) ? { ...column, width: column.width + share } : column,
  )
}

/** Left edge of the columns to draw for this scroll offset. */
export const getBandStart = (scrolled: number): number =>
  Math.floor(scrolled / BAND_STEP) * BAND_STEP

/** The columns in view. `start` is the left edge of the first of `columns`. */
export const getColumnsInBand = (
  columns: readonly StatColumn[],
  start: number,
  { offsetX, viewportWidth }: { readonly offsetX: number; readonly viewportWidth: number },
): readonly PlacedColumn[] => {
  let right = start
  return columns
    .map((column, index) => {
      const left = right
      right += column.width
      return { ...column, index, left }
    })
    .filter(({ left, width }) => left < offsetX + viewportWidth && left + width > offsetX)
}
