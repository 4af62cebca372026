import { flexPositionIds, rosterSlotPositionIds } from '@/domain/constants'
import {
  addPlayerProjectedStats,
  addPlayerStats,
  addPlayerTrendsStats,
} from '@/domain/stats/playerTables'
import { type StatGroup, statGroup } from '@/domain/stats/statGroups'
import { memoize } from '@/util/memoize'
import type { PlayerSearchFilters } from './playerFilters'

const points = statGroup('POINTS', 'pts', 'projectedRank')
const pointsAgainst = statGroup('FAN PTS AGNST', 'rankAgainstPosition', 'vuzazadPointsAllowed')

const columnsOf = ({ position, statsType }: PlayerSearchFilters): readonly StatGroup[] => {
  const place = flexPositionIds.has(position)
    ? 'FLEX'
    : (rosterSlotPositionIds[position] ?? position)
  if (statsType === 'projectedStats') return addPlayerProjectedStats[place] ?? []
  if (statsType === 'researchStats') return addPlayerTrendsStats
  return [pointsAgainst, ...(addPlayerStats[place] ?? [])]
}

/**
 * The table's columns. Any other filter gives new ones, also where they are alike: the table then
 * draws all of its figures anew.
 */
export const getStatColumns = memoize((filters: PlayerSearchFilters) => [
  points,
  ...columnsOf(filters),
])

export const FIRST_SORT = 'pts'

/** The wanted column, or the points where the table has no such column. */
export const getSortStatId = (filters: PlayerSearchFilters, selectedStatId: string) =>
  getStatColumns(filters).some(({ list }) => list.includes(selectedStatId))
    ? selectedStatId
    : FIRST_SORT
