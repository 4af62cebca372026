import { changeQueue } from '@/api/draft/commands'
import { makeMove } from '@/api/draft/moves'
import { getDraftPlayerQueue, getIsOnClock, isSalaryCapDraft } from '@/domain/draft/selectors'
import type { DraftState } from '@/domain/draft/types'
import type { AppThunk } from '@/store/types'

// The user's moves. The draft server reports their results, as it does for other teams.

export const canTakePlayer = (draftState: DraftState) =>
  draftState.isPastTold && !draftState.paused && getIsOnClock(draftState)

/** Id of the pick that the user can make now. */
export const getOwnTurn = (draftState: DraftState) =>
  canTakePlayer(draftState) ? draftState.currentPickId : undefined

/** The player whom the user has picked or nominated, until the server confirms it. */
export const getChosenId = ({ move }: DraftState) =>
  move?.kind === 'offer' ? undefined : move?.playerId

/**
 * Drafts the player or, in a salary-cap draft, nominates them for the auction. `pickId` is the turn
 * that the screen shows. The draft may already have gone on.
 */
export const takePlayer =
  (playerId: string, pickId: string | undefined): AppThunk =>
  (dispatch, getState) => {
    const kind = isSalaryCapDraft(getState().draftState) ? 'nomination' : 'pick'
    dispatch(makeMove({ kind, pickId, playerId }))
  }

/** The rank that removes a player from the queue. */
export const OFF_QUEUE = -1

/** Adds the player to the end of the user's queue, or removes them from it. */
export const toggleQueued =
  (playerId: string): AppThunk =>
  (dispatch, getState) => {
    const { draftState } = getState()
    const queue = getDraftPlayerQueue({ draftState, teamId: draftState.teamId })
    dispatch(changeQueue({ playerId, rank: queue.includes(playerId) ? OFF_QUEUE : queue.length }))
  }
