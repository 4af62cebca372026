import type { LiveDraftPlayer } from '@/domain/draft/types'
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'

/** What all leagues have paid for him on average, as the server writes it; '' when unknown. */
export const getAverageSalary = (player: LiveDraftPlayer | undefined, season: string) => {
  const average = valueAt(player?.researchStats, 'season', season, 'averageDraftAuctionCost')
  return Number(average) ? textOrEmpty(average) : ''
}
