import type { SeasonWeek } from '@/domain/qor/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { isTablet } from '@/platform/system/device'

/** Number of top players that are loaded and shown for each position. */
export const TOP_PLAYER_COUNT = isTablet() ? 10 : 5

/** The weeks of the vuzazad game are those of the real league's regular season. */
export const realWeekOf = ({ season, week }: Pick<SelectedId, 'season' | 'week'>): SeasonWeek => ({
  seasonType: 'REG',
  seasonValue: Number.parseInt(season, 10),
  weekValue: week,
})
