import type { SeasonWeek } from '@/domain/qor/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { isTablet } from '@/platform/system/device'

/** Number of top players that are loaded and shown for each position. */
export const TOP_PLAYER_COUNT = isTablet() ? 10 : 5

/** The game's weeks are the weeks of the real league's regular season. */
export const realWeekOf = ({ season, week }: Pick<SelectedId, 'season' | 'week'>): SeasonWeek => ({
  seasonType: 'REG',
  seasonValue: Number.parseInt(season, 10),
  weekValue: week,
})
