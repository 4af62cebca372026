import { ADAPTIVE_RANK, PREMIUM_GROUP } from '@/components/statsTable/columnWidths'
import { rosterSlotPositionIds } from '@/domain/constants'
import { draftPlayerStats } from '@/domain/stats/playerTables'
import { type StatGroup, statGroup } from '@/domain/stats/statGroups'
import type { DraftSeasons } from './playerFigures'

interface Shown extends DraftSeasons {
  readonly isSalaryCap: boolean
  readonly position: string
  readonly showsAdaptiveRank: boolean
}

/** The pool's columns: what to expect of a player, then what he did, in more detail by position. */
export const getStatColumns = (shown: Shown): readonly StatGroup[] => {
  const { isSalaryCap, position, previousSeason, projectedStatSeason } = shown
  const worth = isSalaryCap ? 'auctionValue' : 'averageDraftPosition'
  return [
    shown.showsAdaptiveRank && statGroup(PREMIUM_GROUP, ADAPTIVE_RANK),
    projectedStatSeason && statGroup(projectedStatSeason, 'draftRank', 'projectedPts', worth),
    previousSeason && statGroup(previousSeason, 1, 'pts'),
    ...(draftPlayerStats[rosterSlotPositionIds[position] ?? position] ?? []),
  ].filter((group) => typeof group === 'object')
}
