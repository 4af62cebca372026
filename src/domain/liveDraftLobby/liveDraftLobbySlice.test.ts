/*
 * Replays a queue reply and then further actions through the reducer, and checks how much of the
 * user's place in the queue is left.
 */
import { appStateActions } from '@/store/actionTypes/appState'
import { liveDraftLobbyActions } from '@/store/actionTypes/liveDraftLobby'
import type { AppAction } from '@/store/types'
import { liveDraftLobbyReducer } from './liveDraftLobbySlice'

const { GET_QUEUE_FAILURE, GET_QUEUE_PENDING, GET_QUEUE_SUCCESS } = liveDraftLobbyActions
const { LEAVE_LOBBY_FAILURE, LEAVE_LOBBY_SUCCESS } = liveDraftLobbyActions

const answer = (attributes: object) => ({ data: { attributes } })
/**
 * The reducer must turn the numeric league id 7 into the text '7' and store the reply's `status`
 * as `lobbyStatus`.
 */
const ready: AppAction = {
  type: GET_QUEUE_SUCCESS,
  payload: answer({ leagueId: 7, numOpenSlotsRemaining: 0, status: 'ready', teamId: '3' }),
}
const place = { leagueId: '7', lobbyStatus: 'ready', numOpenSlotsRemaining: 0, teamId: '3' }
/**
 * A reply with empty attributes overwrites the four fields with null.
 */
const noPlace = { leagueId: null, lobbyStatus: null, numOpenSlotsRemaining: null, teamId: null }

test.each<[string, AppAction[], object]>([
  ['a reply updates the user’s place in the queue', [], place],
  ['a failed request keeps the place', [{ type: GET_QUEUE_FAILURE }], place],
  [
    'a return from the background keeps a running request pending',
    [{ type: GET_QUEUE_PENDING }, { type: appStateActions.FOREGROUND }],
    { ...place, status: GET_QUEUE_PENDING },
  ],
  [
    'leaving the lobby removes the place',
    [{ type: LEAVE_LOBBY_SUCCESS, payload: answer({}) }],
    noPlace,
  ],
  [
    'a failed attempt to leave also clears the status "ready"',
    [{ type: LEAVE_LOBBY_FAILURE }],
    { ...place, lobbyStatus: null },
  ],
])('%s', (_name, actions, expected) => {
  // The explicit undefined is the first accumulator, so `ready` passes through the reducer like
  // the other actions instead of serving as the state.
  const state = [ready, ...actions].reduce(liveDraftLobbyReducer, undefined)
  expect(state).toMatchObject(expected)
})
