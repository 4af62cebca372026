import { COLORS } from './colors'

/** Versions of the bright colours for texts, with a contrast of at least 4.5 to 1. */
export const READABLE = {
  CERULEAN: COLORS.ORIENT,
  JADE: COLORS.CAMARONE,
  TRINIDAD: COLORS.FIRE,
  TRINIDAD_ON_DARK: COLORS.MANHATTAN,
  /** For texts on a bright colour. */
  ON_BRIGHT: COLORS.BLACK,
} as const
