/*
 * Turns a user's actions in a draft into thunks that each send one frame over the shared socket.
 * `command` builds them from an operation, a function that makes the frame from the value and the
 * draft's state, and optionally one that makes the payload for the store. The success action means
 * only that the frame was handed to the socket.
 */
import type { DraftState } from '@/domain/draft/types'
import { draftActions } from '@/store/actionTypes/draft'
import { showAlert } from '@/store/flowSlice'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import type { AppThunk } from '@/store/types'
import { DraftWebSocket } from './DraftWebSocket'
import type { Command } from './frames'

const NOT_SENT = 'You’re not connected to the draft. Try again in a moment.'

/**
 * Sends a command to the draft server. Returns whether it was sent; the result comes as an event.
 */
const command =
  <Value>(
    operation: OperationOf<typeof draftActions>,
    toFrame: (value: Value, draft: DraftState) => Command,
    toPayload?: (value: Value) => unknown,
  ) =>
  (value: Value): AppThunk<boolean> =>
  (dispatch, getState) => {
    const types = operationTypes(draftActions, operation)
    dispatch({ type: types.pending })
    try {
      if (!DraftWebSocket.sharedSocket) return false
      // The state is read at the moment of sending, so the frame carries the current turn. `send`
      // throws if the socket isn't open, which leads to the warning below.
      DraftWebSocket.sharedSocket.send(toFrame(value, getState().draftState))
    } catch (error) {
      dispatch({ type: types.failure, payload: error })
      dispatch(showAlert({ message: NOT_SENT, type: 'warning' }))
      return false
    }
    dispatch({ type: types.success, payload: toPayload?.(value) })
    return true
  }

/** If the command arrives after this turn, it doesn't count for a later one. */
const ofTurn = ({ currentPickId }: DraftState) => ({ number: Number(currentPickId ?? 0) })

/**
 * If the current pick is 4, the frame has `number: 4`; without a current pick it has 0.
 */
export const pickPlayer = command('PICK_PLAYER', (player_id: string, draft) => ({
  op: 'pick_player',
  player_id,
  ...ofTurn(draft),
}))

export const nominatePlayer = command('NOMINATE_PLAYER', (player_id: string, draft) => ({
  op: 'nominate_player',
  player_id,
  ...ofTurn(draft),
}))

interface Offer {
  readonly amount: number
  /** If the offer arrives after this player's sale, it doesn't count for the next one. */
  readonly playerId: string
}

/**
 * Tied to the player instead of a turn number, unlike picks and nominations.
 */
export const makePlayerOffer = command('OFFER_ON_PLAYER', ({ amount, playerId }: Offer) => ({
  op: 'bid_on_player',
  auction_bid: amount,
  player_id: playerId,
}))

/** `rank` starts at 0; -1 removes the player. */
export const changeQueue = command(
  'QUEUE_PLAYER',
  ({ playerId, rank }: { readonly playerId: string; readonly rank: number }) => ({
    op: 'change_queue',
    player_id: playerId,
    qrank: rank,
  }),
)

/**
 * The socket doesn't treat `chat` as a move, so a chat message alone never leads to `onTrouble`.
 */
export const postChat = command('POST_CHAT', (message: string) => ({ op: 'chat', message }))

export const pauseDraft = command('SET_PAUSE', (value: boolean) => ({ op: 'pause', value }))

/**
 * The only command here whose success action has a payload, namely the value that was sent.
 */
export const setAutopick = command(
  'SET_AUTOPICK',
  (value: boolean) => ({ op: 'set_autopick', value }),
  (autopick) => ({ autopick }),
)

export const setDuration = command(
  'SET_DURATION',
  ({ type, value }: { readonly type: string; readonly value: number }) => ({
    op: 'set_duration',
    type,
    value,
  }),
)

/**
 * `void` allows a call without an argument.
 */
export const undoPick = command<void>('UNDO_PICK', () => ({ op: 'undo_pick' }))
