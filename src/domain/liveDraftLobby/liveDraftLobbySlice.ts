import { liveDraftLobbyActions } from '@/store/actionTypes/liveDraftLobby'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { integer, orElse, text } from '@/util/conversions'
import { always, recordAt, shapeRecord } from '@/util/shapeRecord'

/**
 * The user's place in the queue for a live draft. All fields but `status` are null until the first
 * reply.
 */
export interface LiveDraftLobbyState {
  readonly leagueId: string | null
  /** "ready" when the user's draft can open, otherwise "waiting" or "left". */
  readonly lobbyStatus: string | null
  readonly numOpenSlotsRemaining: number | null
  readonly status: string | null
  readonly teamId: string | null
}

const textOrNull = orElse(text, null)

const PLACE = {
  leagueId: always(textOrNull),
  lobbyStatus: always(textOrNull, 'status'),
  numOpenSlotsRemaining: always((sent) => integer(sent) ?? null),
  teamId: always(textOrNull),
}

export const getInitialLiveDraftLobbyState = (): LiveDraftLobbyState => ({
  ...shapeRecord(PLACE, {}),
  status: null,
})

const takePlace = (state: LiveDraftLobbyState, answer: unknown): LiveDraftLobbyState => ({
  ...state,
  ...shapeRecord(PLACE, recordAt(answer, 'data', 'attributes')),
})

/** Clears "ready" even if the request to leave failed, because the lobby is out of view. */
const forgetReadiness = (state: LiveDraftLobbyState): LiveDraftLobbyState => ({
  ...state,
  lobbyStatus: null,
})

export const liveDraftLobbyReducer = sliceReducer<LiveDraftLobbyState>({
  initial: getInitialLiveDraftLobbyState,
  operations: operations(liveDraftLobbyActions, {
    GET_QUEUE: { success: takePlace, onReturn: null },
    LEAVE_LOBBY: { success: takePlace, failure: forgetReadiness, onReturn: null },
  }),
})
