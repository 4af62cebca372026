import type { RosterSlots } from '@/domain/draft/types'
import { draftActions } from '@/store/actionTypes/draft'
import type { AppThunk } from '@/store/types'
import type { ReplyRecord } from '@/util/shapeRecord'
import { DraftWebSocket } from './DraftWebSocket'
import { INCOMING } from './frames'
import { getDraftExtraPlayerStats } from './loads'

interface Room {
  readonly adaptiveRankEnabled: boolean
  readonly draftAuthToken: string
  readonly draftClientHost: () => Promise<string>
  readonly leagueId: string
  readonly rosterSlots: RosterSlots | undefined
  /** Whose projections count. */
  readonly season: string
  readonly teamId: string
  readonly userId: string
}

/** Connects the room with its draft server, which answers the login with all that has happened. */
export const startDraft =
  (room: Room): AppThunk =>
  (dispatch, getState) => {
    const held = DraftWebSocket.sharedSocket
    if (held?.isConnected() || held?.isConnecting()) return
    const { leagueId, teamId } = room
    dispatch({ type: draftActions.START_DRAFT_PENDING, payload: { leagueId, teamId } })
    /** What the server tells of the past changes no ranks: those come once, with the players. */
    let isLive = false

    const takeFrame = (frame: ReplyRecord) => {
      const event = typeof frame.op === 'string' ? INCOMING[frame.op] : undefined
      if (!event) return
      const { toPayload, type } = event
      const payload = toPayload?.(frame)
      if (type === draftActions.SOCKET_SUCCESS) {
        isLive = false
        dispatch({ type, payload: { rosterSlots: room.rosterSlots, successDetails: payload } })
        return
      }
      if (type === draftActions.SOCKET_HISTORY_OVER) {
        isLive = true
        socket.settle()
      }
      if (type === draftActions.SOCKET_PLAYER_PICKED && isLive && room.adaptiveRankEnabled) {
        dispatch(getDraftExtraPlayerStats({ leagueId, season: room.season, teamId }))
      }
      dispatch({ type, payload })
      if (getState().draftState.draftStatus === 'postdraft') socket.end()
    }

    const socket = new DraftWebSocket({
      draftClientHost: room.draftClientHost,
      onClose: () => dispatch({ type: draftActions.SOCKET_CLOSE }),
      onError: (message) => dispatch({ type: draftActions.SOCKET_ERROR, payload: message }),
      onFrame: takeFrame,
      onOpen: () => {
        socket.send({
          op: 'login',
          user_id: room.userId,
          league_id: leagueId,
          authentication_token: room.draftAuthToken,
        })
        dispatch({ type: draftActions.START_DRAFT_SUCCESS })
      },
    })
  }

export const leaveDraft = (): AppThunk => (dispatch) => {
  dispatch({ type: draftActions.LEAVE_DRAFT })
  DraftWebSocket.sharedSocket?.close()
}
