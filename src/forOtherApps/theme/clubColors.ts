import { COLORS } from '@/components/theme/colors'
import { COLORS_DARK } from '@/components/theme/tokens/darkColors'
import { DARK_THEME } from '@/components/theme/tokens/themes'
import type { ThemeName } from '@/video/theme/themes'

/** Clubs whose first colour is hard to see on a dark background. */
const DARK_CLUBS: ReadonlySet<string> = new Set([
  ...['BRC', 'CPR', 'DSW', 'FRH', 'GLR', 'HZF', 'INK', 'IRV', 'JNF'],
  ...['KST', 'MRB', 'NTH', 'OKM', 'OSB', 'PTA', 'QLH', 'UMB', 'WXM'],
])

interface Club {
  readonly primaryColor?: string | undefined
  readonly secondaryColor?: string | undefined
  /** The club's abbreviation. */
  readonly team?: string | undefined
  readonly theme: ThemeName
}

/** The club's colour in this theme. */
export const themedTeamColor = ({ primaryColor, secondaryColor, team, theme }: Club): string => {
  if (!team || theme !== DARK_THEME) return primaryColor || COLORS.BLACK
  return (DARK_CLUBS.has(team) ? secondaryColor : primaryColor) || COLORS_DARK.BLACK
}
