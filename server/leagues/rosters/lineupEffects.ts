import type { Player } from '../../season/types'
import type { League } from '../types'
import { arrangePlayers } from './lineups'
import { isStarterSlot } from './slots'

/** Points gained (or lost) by the lineup and by the bench. */
export interface Effect {
  readonly starting: number
  readonly bench: number
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, some) => total + some, 0)

/** Computes how the best lineup changes when players leave and others come. */
export const createLineupEffects = (
  league: Pick<League, 'slots'>,
  players: readonly Player[],
  worth: (player: Player) => number,
) => {
  const strength = (some: readonly Player[]): Effect => {
    const lineup = arrangePlayers(league, some, worth)
    const starters = some.filter((player) => isStarterSlot(lineup.get(player) ?? ''))
    const starting = sum(starters.map(worth))
    return { starting, bench: sum(some.map(worth)) - starting }
  }
  const before = strength(players)
  return (leaving: readonly Player[], coming: readonly Player[]): Effect => {
    const after = strength([...players.filter((one) => !leaving.includes(one)), ...coming])
    return { starting: after.starting - before.starting, bench: after.bench - before.bench }
  }
}
