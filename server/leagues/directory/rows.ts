import type { Random } from '../../season/random'
import type { League } from '../types'

/**
 * A row of the directory shows one league after the other: when one is full, the next takes its
 * place. So there is always something to join, and something that fills up.
 */
export interface Row {
  readonly id: string
  readonly startedAt: number
  /** How long each league stands there. */
  readonly duration: number
  /** The rules of its next league. */
  readonly publish: (opening: Opening) => Partial<League> & Pick<League, 'draftAt' | 'name'>
}

export interface Opening {
  readonly random: Random
  readonly leagueId: string
  /** Counts the leagues of the row. */
  readonly number: number
  readonly closesAt: number
  /** Who joins first; a league that the service runs has no commissioner. */
  readonly firstUserId: string
}
