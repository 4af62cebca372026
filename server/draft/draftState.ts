import type { League } from '../leagues/types'
import type { Nomination } from './auction'
import type { Countdown } from './countdown'
import { nextTurn, type Picks } from './picks'
import type { DraftPlan } from './plan'
import type { Frame, Seats } from './seats'

/** A draft and how far it has come. Only `liveDraft.ts` changes it. */
export interface DraftState {
  readonly league: League
  readonly plan: DraftPlan
  readonly seats: Seats
  readonly countdown: Countdown
  phase: 'over' | 'running' | 'waiting'
  picks: Picks
  nomination: Nomination | undefined
  /**
   * The move that was undone last, and its undoing, until the next move. A device that lost the
   * connection must learn that its move had arrived, or it sends the move again.
   */
  undone: readonly Frame[]
}

/** The turn that is running; undefined before and after the draft. */
export const currentTurn = ({ phase, picks, plan }: DraftState) =>
  phase === 'running' ? nextTurn(plan, picks) : undefined
