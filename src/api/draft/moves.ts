import { getOutcome } from '@/domain/draft/moves'
import type { LiveDraftMove } from '@/domain/draft/types'
import { draftActions } from '@/store/actionTypes/draft'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import { makePlayerOffer, nominatePlayer, pickPlayer } from './commands'
import { DraftWebSocket } from './DraftWebSocket'

// The user's picks, nominations and offers. A lost connection can also lose a move. After the next
// login the server sends the whole draft, which shows whether the move has arrived. If not, the move
// is sent again.

const TOO_LATE: Readonly<Record<LiveDraftMove['kind'], string>> = {
  nomination: 'Your nomination came too late, so it didn’t count.',
  offer: 'Your offer came too late, so it didn’t count.',
  pick: 'Your pick came too late, so it didn’t count.',
}

const setMove = (move?: LiveDraftMove) => ({ type: draftActions.SET_MOVE, payload: move })

const send = ({ amount = 0, kind, playerId }: LiveDraftMove) => {
  if (kind === 'offer') return makePlayerOffer({ amount, playerId })
  return kind === 'pick' ? pickPlayer(playerId) : nominatePlayer(playerId)
}

/** Sends a move if it is still possible. Returns whether it was sent. */
const sendInTime =
  (move: LiveDraftMove): AppThunk<boolean> =>
  (dispatch, getState) => {
    const outcome = getOutcome(getState().draftState, move)
    if (outcome === 'late') dispatch(showAlert({ message: TOO_LATE[move.kind], type: 'warning' }))
    return outcome === 'open' && dispatch(send(move))
  }

/** Makes a move, unless another one is under way. Returns whether it is under way now. */
export const makeMove =
  (move: LiveDraftMove): AppThunk<boolean> =>
  (dispatch, getState) => {
    if (getState().draftState.move) return false
    const line = DraftWebSocket.sharedSocket
    // During a new login, the move waits until the server has sent the draft.
    const isWaiting = !line?.isSettled() && (line?.isConnected() || line?.isConnecting())
    if (!isWaiting && !dispatch(sendInTime(move))) return false
    dispatch(setMove(move))
    return true
  }

/** Called after each event of a draft whose history is known. */
export const followMove =
  (type: string): AppThunk =>
  (dispatch, getState) => {
    const { draftState } = getState()
    const { move } = draftState
    if (!move) return
    const isRefused = type === draftActions.SOCKET_FAILURE || type === draftActions.SOCKET_ERROR
    const isOpen =
      type === draftActions.SOCKET_HISTORY_OVER
        ? dispatch(sendInTime(move))
        : !isRefused && getOutcome(draftState, move) === 'open'
    if (!isOpen) dispatch(setMove())
  }
