import { changeQueue, nominatePlayer, pickPlayer } from '@/api/draft/commands'
import { getDraftPlayerQueue, getIsOnClock, isSalaryCapDraft } from '@/domain/draft/selectors'
import type { DraftState } from '@/domain/draft/types'
import type { AppThunk } from '@/store/types'

// What the user does with a player. The server says to everybody what has come of it.

export const canTakePlayer = (draftState: DraftState) =>
  !draftState.paused && getIsOnClock(draftState)

/** The pick that the user may make now. */
export const getOwnTurn = (draftState: DraftState) =>
  canTakePlayer(draftState) ? draftState.currentPickId : undefined

/** Drafts the player or, in a salary-cap draft, puts him up for sale. */
export const takePlayer =
  (playerId: string): AppThunk =>
  (dispatch, getState) => {
    const take = isSalaryCapDraft(getState().draftState) ? nominatePlayer : pickPlayer
    dispatch(take(playerId))
  }

/** As a rank. */
export const OFF_QUEUE = -1

/** Puts the player at the end of the user's queue, or takes him off it. */
export const toggleQueued =
  (playerId: string): AppThunk =>
  (dispatch, getState) => {
    const { draftState } = getState()
    const queue = getDraftPlayerQueue({ draftState, teamId: draftState.teamId })
    dispatch(changeQueue({ playerId, rank: queue.includes(playerId) ? OFF_QUEUE : queue.length }))
  }
