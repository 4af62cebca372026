import type { SelectedId } from '@/domain/selected/selectors'

/** The advertisers' name for a week, such as "2026_REG_7". Playoff weeks have "REG", too. */
export const getAdCategoryId = ({ season, week }: Pick<SelectedId, 'season' | 'week'>) =>
  `${season}_REG_${week}`
