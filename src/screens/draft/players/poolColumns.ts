/*
 * Builds the column groups of the pool's table, which `usePoolSearch` keeps until the position,
 * the seasons or the kind of draft change, and which `getPoolRow` flattens to learn which figures
 * a row needs.
 */
import { PREMIUM_GROUP } from '@/components/statsTable/columnWidths'
import { rosterSlotPositionIds } from '@/domain/constants'
import { COLUMNS } from '@/domain/stats/columns'
import { draftPlayerStats } from '@/domain/stats/playerTables'
import { columnGroup, type StatGroup } from '@/domain/stats/statGroups'
import type { DraftSeasons } from './playerFigures'

interface Shown extends DraftSeasons {
  readonly isSalaryCap: boolean
  readonly position: string
  readonly showsAdaptiveRank: boolean
}

/** The pool's columns: adaptive rank, projections, last season, statistics of the position. */
export const getStatColumns = (shown: Shown): readonly StatGroup[] => {
  const { isSalaryCap, position, previousSeason, projectedStatSeason } = shown
  const expected = isSalaryCap ? COLUMNS.salaryCapDraft : COLUMNS.standardDraft
  // Groups that don't apply leave `false` or an empty season behind, which the filter at the end
  // drops. A position without an entry in `draftPlayerStats` adds no groups.
  return [
    shown.showsAdaptiveRank && columnGroup(PREMIUM_GROUP, COLUMNS.adaptiveRank),
    projectedStatSeason && columnGroup(projectedStatSeason, expected),
    previousSeason && columnGroup(previousSeason, COLUMNS.lastSeason),
    ...(draftPlayerStats[rosterSlotPositionIds[position] ?? position] ?? []),
  ].filter((group) => typeof group === 'object')
}
