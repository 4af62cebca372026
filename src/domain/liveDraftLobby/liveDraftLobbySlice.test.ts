import { appStateActions } from '@/store/actionTypes/appState'
import { liveDraftLobbyActions } from '@/store/actionTypes/liveDraftLobby'
import type { AppAction } from '@/store/types'
import { liveDraftLobbyReducer } from './liveDraftLobbySlice'

const { GET_QUEUE_FAILURE, GET_QUEUE_PENDING, GET_QUEUE_SUCCESS } = liveDraftLobbyActions
const { LEAVE_LOBBY_FAILURE, LEAVE_LOBBY_SUCCESS } = liveDraftLobbyActions

const answer = (attributes: object) => ({ data: { attributes } })
const ready: AppAction = {
  type: GET_QUEUE_SUCCESS,
  payload: answer({ leagueId: 7, numOpenSlotsRemaining: 0, status: 'ready', teamId: '3' }),
}
const place = { leagueId: '7', lobbyStatus: 'ready', numOpenSlotsRemaining: 0, teamId: '3' }
const noPlace = { leagueId: null, lobbyStatus: null, numOpenSlotsRemaining: null, teamId: null }

test.each<[string, AppAction[], object]>([
  ['an answer gives the place', [], place],
  ['a lost answer keeps it', [{ type: GET_QUEUE_FAILURE }], place],
  [
    'a request that the background may have cut off is still waited for',
    [{ type: GET_QUEUE_PENDING }, { type: appStateActions.FOREGROUND }],
    { ...place, status: GET_QUEUE_PENDING },
  ],
  [
    'the answer to leaving takes it away',
    [{ type: LEAVE_LOBBY_SUCCESS, payload: answer({}) }],
    noPlace,
  ],
  [
    'who couldn’t leave isn’t ready any more, so that the next draft opens',
    [{ type: LEAVE_LOBBY_FAILURE }],
    { ...place, lobbyStatus: null },
  ],
])('%s', (_name, actions, expected) => {
  const state = [ready, ...actions].reduce(liveDraftLobbyReducer, undefined)
  expect(state).toMatchObject(expected)
})
