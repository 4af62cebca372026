import type { Random } from '../../season/random'
import type { League } from '../types'

/**
 * A row of the directory lists one league after another: soon after a league is full, the next one
 * replaces it. This way there are open leagues until late in the season.
 */
export interface Row {
  readonly id: string
  readonly startedAt: number
  /** How long each league is listed, in ms. */
  readonly duration: number
  /** Makes the rules of the row's next league. */
  readonly publish: (opening: Opening) => Partial<League> & Pick<League, 'draftAt' | 'name'>
}

export interface Opening {
  readonly random: Random
  readonly leagueId: string
  /** Number of the league within the row. */
  readonly number: number
  readonly closesAt: number
  /** The first user to join, who is the commissioner except in public leagues. */
  readonly firstUserId: string
}
