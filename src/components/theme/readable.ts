import { COLORS } from './colors'

/** The palette's bright colours for texts on light grounds, which need 4.5 to 1 to be read. */
export const READABLE = {
  CERULEAN: COLORS.ORIENT,
  JADE: COLORS.CAMARONE,
  TRINIDAD: COLORS.FIRE,
  /** For texts on the bright colours themselves. */
  ON_BRIGHT: COLORS.MIDNIGHT,
} as const
