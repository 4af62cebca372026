import { liveDraftLobbyActions } from '@/store/actionTypes/liveDraftLobby'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/store/operationTypes'
import { replyAlone } from '../vuzazad/actions/operation'
import { Game } from '../vuzazad/services/Game'

// The queue for a draft that begins as soon as enough users have joined.

/** Joins the queue. Repeat it to stay in the queue. */
export const getQueue = asyncAction({
  types: operationTypes(liveDraftLobbyActions, 'GET_QUEUE'),
  call: (params: { readonly draftFormat: string }, { userToken }) =>
    Game.joinLiveDraftLobbyQueue({ params, userToken }),
  toPayload: replyAlone,
  failure: 'silent',
})

export const leaveLobby = asyncAction({
  types: operationTypes(liveDraftLobbyActions, 'LEAVE_LOBBY'),
  call: (_params, { userToken }) => Game.leaveLiveDraftLobbyQueue({ params: {}, userToken }),
  toPayload: replyAlone,
  failure: 'silent',
})
