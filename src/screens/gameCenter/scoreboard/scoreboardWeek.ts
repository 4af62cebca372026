import type { SeasonWeek } from '@/domain/qor/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { isTablet } from '@/platform/system/device'

/** How many top players are asked for, and how many places there are for them. */
export const TOP_PLAYER_COUNT = isTablet() ? 10 : 5

/** The game's weeks are those of the real league's regular season. */
export const realWeekOf = ({ season, week }: Pick<SelectedId, 'season' | 'week'>): SeasonWeek => ({
  seasonType: 'REG',
  seasonValue: Number.parseInt(season, 10),
  weekValue: week,
})
