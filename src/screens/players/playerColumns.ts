import { flexPositionIds, rosterSlotPositionIds } from '@/domain/constants'
import { COLUMNS } from '@/domain/stats/columns'
import {
  addPlayerProjectedStats,
  addPlayerStats,
  addPlayerTrendsStats,
} from '@/domain/stats/playerTables'
import { columnGroup, type StatGroup } from '@/domain/stats/statGroups'
import { memoize } from '@/util/memoize'
import type { PlayerSearchFilters } from './playerFilters'

const points = columnGroup('POINTS', COLUMNS.points)
const pointsAgainst = columnGroup('FAN PTS AGNST', COLUMNS.pointsAgainst)

const columnsOf = ({ position, statsType }: PlayerSearchFilters): readonly StatGroup[] => {
  const place = flexPositionIds.has(position)
    ? 'FLEX'
    : (rosterSlotPositionIds[position] ?? position)
  if (statsType === 'projectedStats') return addPlayerProjectedStats[place] ?? []
  if (statsType === 'researchStats') return addPlayerTrendsStats
  return [pointsAgainst, ...(addPlayerStats[place] ?? [])]
}

/**
 * The table's columns. Each change of the filters creates a new list, even with the same columns,
 * so that the table draws all figures again.
 */
export const getStatColumns = memoize((filters: PlayerSearchFilters) => [
  points,
  ...columnsOf(filters),
])

export const FIRST_SORT = 'pts'

/** The selected column, or the points if the table lacks that column. */
export const getSortStatId = (filters: PlayerSearchFilters, selectedStatId: string) =>
  getStatColumns(filters).some(({ list }) => list.includes(selectedStatId))
    ? selectedStatId
    : FIRST_SORT
