import type { SelectedId } from '@/domain/selected/selectors'

/** The week that an ad stands beside, as advertisers name it: "2026_REG_7", in the playoffs too. */
export const getAdCategoryId = ({ season, week }: Pick<SelectedId, 'season' | 'week'>) =>
  `${season}_REG_${week}`
