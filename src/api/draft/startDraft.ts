import { draftStatus } from '@/domain/constants'
import type { RosterSlots } from '@/domain/draft/types'
import { draftActions } from '@/store/actionTypes/draft'
import { showAlert } from '@/store/flowSlice'
import type { AppAction, AppThunk } from '@/store/types'
import type { ReplyRecord } from '@/util/shapeRecord'
import { DraftWebSocket } from './DraftWebSocket'
import { INCOMING } from './frames'
import { getDraftExtraPlayerStats } from './loads'
import { followMove } from './moves'

interface Room {
  readonly adaptiveRankEnabled: boolean
  readonly draftAuthToken: string
  readonly draftClientHost: () => Promise<string>
  readonly leagueId: string
  /** Called with each event, after the store has changed. */
  readonly onEvent?: (event: AppAction) => void
  readonly rosterSlots: RosterSlots | undefined
  /** Season of the players' projected statistics. */
  readonly season: string
  readonly teamId: string
  readonly userId: string
}

const UNANSWERED = 'The draft isn’t responding. Check that your last change went through.'

/** Events that can end a draft, or continue an ended one. */
const MOVES: readonly string[] = [draftActions.SOCKET_PLAYER_PICKED, draftActions.SOCKET_UNDO_PICK]

/** Connects to the draft server, which answers the login with everything that has happened. */
export const startDraft =
  (room: Room): AppThunk =>
  (dispatch, getState) => {
    const held = DraftWebSocket.sharedSocket
    if (held?.isConnected() || held?.isConnecting()) return
    const { leagueId, teamId } = room
    dispatch({ type: draftActions.START_DRAFT_PENDING, payload: { leagueId, teamId } })

    const tell = (action: AppAction) => {
      dispatch(action)
      room.onEvent?.(action)
    }

    const takeFrame = (frame: ReplyRecord) => {
      const event = typeof frame.op === 'string' ? INCOMING[frame.op] : undefined
      if (!event) return
      const { toPayload, type } = event
      const payload = toPayload?.(frame)
      if (type === draftActions.SOCKET_SUCCESS) {
        tell({ type, payload: { rosterSlots: room.rosterSlots, successDetails: payload } })
        return
      }
      if (type === draftActions.SOCKET_HISTORY_OVER) socket.settle()
      // Past events neither answer the user's move nor load new ranks.
      const isLive = socket.isSettled()
      tell({ type, payload })
      if (isLive) dispatch(followMove(type))
      const isMove = MOVES.includes(type)
      // If the history breaks off, the server must send it again, even if the draft is over.
      if (!isLive || !(isMove || type === draftActions.SOCKET_HISTORY_OVER)) return
      const goesOn = getState().draftState.draftStatus !== draftStatus.postdraft
      socket.expectMore(goesOn)
      if (goesOn && isMove && room.adaptiveRankEnabled) {
        dispatch(getDraftExtraPlayerStats({ leagueId, season: room.season, teamId }))
      }
    }

    const socket = new DraftWebSocket({
      draftClientHost: room.draftClientHost,
      onClose: () => tell({ type: draftActions.SOCKET_CLOSE }),
      onError: (message) => tell({ type: draftActions.SOCKET_ERROR, payload: message }),
      onFrame: (frame) => {
        takeFrame(frame)
        // Any event counts as an answer, except that a move needs its own.
        if (!getState().draftState.move) socket.hear()
      },
      onLoss: () => dispatch({ type: draftActions.SOCKET_LOST }),
      onOpen: () => {
        socket.send({
          op: 'login',
          user_id: room.userId,
          league_id: leagueId,
          authentication_token: room.draftAuthToken,
        })
        tell({ type: draftActions.START_DRAFT_SUCCESS })
      },
      // A move is sent again, so it needs no warning.
      onTrouble: () => {
        if (getState().draftState.move) return
        dispatch(showAlert({ message: UNANSWERED, type: 'warning' }))
      },
    })
  }

export const leaveDraft = (): AppThunk => (dispatch) => {
  dispatch({ type: draftActions.LEAVE_DRAFT })
  DraftWebSocket.sharedSocket?.close()
}
