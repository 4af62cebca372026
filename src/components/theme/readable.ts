import { COLORS } from './colors'

/**
 * Versions of the bright colours for texts, with a contrast of at least 4.5 to 1. Where the greys
 * `SCORPION`, `SILVER` and `SILVER_CHALICE` are too pale for that, texts have the darker `TUNDORA`,
 * `EMPEROR` or `BOULDER`.
 */
export const READABLE = {
  CERULEAN: COLORS.ORIENT,
  JADE: COLORS.CAMARONE,
  TRINIDAD: COLORS.FIRE,
  TRINIDAD_ON_DARK: COLORS.MANHATTAN,
  /** For texts on a bright colour. */
  ON_BRIGHT: COLORS.BLACK,
} as const
