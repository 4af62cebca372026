import { COLORS } from './colors'

/** The palette's bright colours for texts, which need 4.5 to 1 against their ground to be read. */
export const READABLE = {
  CERULEAN: COLORS.ORIENT,
  JADE: COLORS.CAMARONE,
  TRINIDAD: COLORS.FIRE,
  TRINIDAD_ON_DARK: COLORS.MANHATTAN,
  /** For texts on the bright colours themselves. */
  ON_BRIGHT: COLORS.BLACK,
} as const
