import { COLORS } from '@/components/theme/colors'
import { READABLE } from '@/components/theme/readable'

type ByPosition = Readonly<Record<string, string | undefined>>

/** Colours of players' rows, for teams that the user can choose and hasn't chosen yet. */
export const BACKGROUND_COLORS: ByPosition = {
  DEF: COLORS.LEMON_CHIFFON,
  K: COLORS.TUFT_BUSH,
  QB: COLORS.FOAM,
  RB: COLORS.TARA,
  TE: COLORS.NEGRONI,
  WR: COLORS.MYSTIC,
}

export const BADGE_COLORS: ByPosition = {
  DEF: COLORS.BUDDAH_GOLD,
  K: COLORS.FIRE,
  QB: COLORS.CERULEAN,
  RB: COLORS.JADE,
  TE: COLORS.FLUSH_ORANGE,
  WR: COLORS.SCIENCE_BLUE,
}

/** White text is only readable on these two colours. */
const DARK_BADGES: readonly string[] = [COLORS.FIRE, COLORS.SCIENCE_BLUE]

export const badgeOf = (position: string) => {
  const backgroundColor = BADGE_COLORS[position] ?? COLORS.JADE
  const color = DARK_BADGES.includes(backgroundColor) ? COLORS.WHITE : READABLE.ON_BRIGHT
  return { backgroundColor, color }
}
