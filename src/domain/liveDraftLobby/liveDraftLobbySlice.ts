import { liveDraftLobbyActions } from '@/store/actionTypes/liveDraftLobby'
import { sliceReducer } from '@/store/sliceReducer'

/** The user's place in the queue for a live draft; all null before the first answer. */
export interface LiveDraftLobbyState {
  readonly leagueId: string | null
  readonly lobbyStatus: string | null
  readonly numOpenSlotsRemaining: number | null
  readonly status: string | null
  readonly teamId: string | null
}

export const getInitialLiveDraftLobbyState = (): LiveDraftLobbyState => ({
  leagueId: null,
  lobbyStatus: null,
  numOpenSlotsRemaining: null,
  status: null,
  teamId: null,
})

export const liveDraftLobbyReducer = sliceReducer<LiveDraftLobbyState>({
  initial: getInitialLiveDraftLobbyState,
  on: {},
  statuses: Object.values(liveDraftLobbyActions),
})
