import type { RootState } from './types'

/** What a player's figures in a league are made of. */
export const FIGURES = [
  'gameState',
  'leagueState',
  'playerState',
  'playerStatsState',
  'qorState',
] as const

/**
 * Reads the named slices alone, so that a change in another one shapes no view anew. The names stand
 * here and nowhere else: `type Slices = ReturnType<typeof slicesOf>`.
 */
export const sliceReader =
  <Name extends keyof RootState>(...names: readonly Name[]) =>
  (state: RootState) =>
    // Each name has its own slice.
    Object.fromEntries(names.map((name) => [name, state[name]])) as Pick<RootState, Name>
