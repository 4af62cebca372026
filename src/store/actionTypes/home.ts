/**
 * Written out in full instead of built from a prefix.
 */
export const homeActions = {
  START: 'HOME_START',
  KEEP_LEAGUES: 'HOME_KEEP_LEAGUES',
} as const
