import type { LiveDraftPlayer } from '@/domain/draft/types'
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'

/** A player's average price in all leagues, such as "15.50"; '' if unknown. */
export const getAverageSalary = (player: LiveDraftPlayer | undefined, season: string) => {
  const average = valueAt(player?.researchStats, 'season', season, 'averageDraftAuctionCost')
  return Number(average) ? textOrEmpty(average) : ''
}
