import { type MatchupDifficulty, matchupDifficulty } from '@/domain/stats/matchupDifficulty'
import { COLORS } from '../theme/colors'
import { READABLE } from '../theme/readable'

const STYLES: Readonly<Record<MatchupDifficulty, { readonly color: string } | null>> = {
  difficult: { color: COLORS.FIRE },
  neutral: null,
  favorable: { color: READABLE.JADE },
}

/** The text style for an opponent of this rank; null for the default colour. */
export const getDifficultyColor = (rank: number | string | null | undefined) =>
  STYLES[matchupDifficulty(rank)]
