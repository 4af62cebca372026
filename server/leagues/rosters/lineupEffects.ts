import { remember } from '../../season/collections'
import type { Player } from '../../season/types'
import type { League } from '../types'
import { createSquad } from './squads'

/** Points gained (or lost) by the lineup and by the bench. */
export interface Effect {
  readonly starting: number
  readonly bench: number
}

/** Computes how the best lineup changes when players leave and others come. */
export const createLineupEffects = (
  league: Pick<League, 'slots'>,
  players: readonly Player[],
  worth: (player: Player) => number,
) => {
  /** The players who stay if others leave, whose ids are separated by commas. */
  const squadWithout = remember((leavingIds: string) => {
    const ids = leavingIds.split(',')
    const staying = players.filter(({ id }) => !ids.includes(id))
    return createSquad(league, staying, worth)
  })
  const before = squadWithout('')([])
  return (leaving: readonly Player[], coming: readonly Player[]): Effect => {
    const after = squadWithout(leaving.map(({ id }) => id).join())(coming)
    const starting = after.starting - before.starting
    return { starting, bench: after.all - before.all - starting }
  }
}
