/*
 * Types for loading the draft queue and leaving the lobby.
 */
import { asyncActionTypes } from '@/util/actionTypes'

export const liveDraftLobbyActions = asyncActionTypes('LIVE_DRAFT_LOBBY_', [
  'GET_QUEUE',
  'LEAVE_LOBBY',
])
