import type { RootState } from './types'

/** The slices from which a player's points and statistics are computed. */
export const FIGURES = [
  'gameState',
  'leagueState',
  'playerState',
  'playerStatsState',
  'qorState',
] as const

/**
 * Makes a function that reads only the named slices, so that changes in others don't recompute a
 * view.
 */
export const sliceReader =
  <Name extends keyof RootState>(...names: readonly Name[]) =>
  (state: RootState) =>
    // Object.fromEntries loses the type of each slice.
    Object.fromEntries(names.map((name) => [name, state[name]])) as Pick<RootState, Name>
