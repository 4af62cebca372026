import { memoize } from '@/util/memoize'
import { areSlicesSame } from './keptView'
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
 * Makes a function that reads only the named slices. Its result stays the same object while only
 * other slices change, or members such as `status`, which change with every request. So a view that
 * needs a status reads it from the store's state.
 */
export const sliceReader = <Name extends keyof RootState>(...names: readonly Name[]) => {
  type Slices = Pick<RootState, Name>
  const keep = memoize((slices: Slices) => slices, areSlicesSame)
  return memoize((state: RootState) => {
    // Object.fromEntries loses the type of each slice.
    const slices = Object.fromEntries(names.map((name) => [name, state[name]])) as Slices
    return keep(slices)
  }, Object.is)
}
