/*
 * Holds the live draft's state and the reducer that changes it. Backend replies supply the info,
 * the teams and the player pool; the draft server's messages, which arrive as SOCKET actions, then
 * move the picks, clock, queue and offers, largely through the helpers in `picks`. `isPastTold`
 * splits a connection in two: while it is false, recorded picks don't mark their players as
 * drafted, and `closePast` marks them together once the history is over. If the connection closes
 * before the draft is over, the flag and the other fields in `DISCONNECTED` are reset.
 */
import { draftActions } from '@/store/actionTypes/draft'
import { reduceErrors } from '@/store/errors'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { valueAt } from '@/util/shapeRecord'
import { draftStatus } from '../constants'
import { reduceDraftInfoResponse, reduceMockDraftLeagues } from './draftReplies'
import {
  closePast,
  isOverWithoutTime,
  OPEN_AFTER_DRAFT,
  type PickedPlayer,
  recordPick,
  skipKeepers,
  undoPick,
  withoutQueued,
} from './picks'
import { addExtraStats, completePool } from './playerPool'
import { type Login, openRoom } from './snapshot'
import type { DraftState, LiveDraftChatMessage, LiveDraftMove, LiveDraftTeam } from './types'

/**
 * These fields are cleared if the connection closes before the draft is over. The next connection
 * sends them again.
 */
const DISCONNECTED = {
  autopickPlayerId: undefined,
  currentPickId: undefined,
  currentPickStarted: false,
  currentPickTime: undefined,
  currentTime: undefined,
  currentTimestamp: undefined,
  details: undefined,
  draftResultsPickIds: [],
  initialized: false,
  isPastTold: false,
  nominatedPlayerId: undefined,
  paused: false,
  picks: {},
  players: {},
  rosterSlotIds: [],
  rosterSlotPositions: [],
  roundPickIds: {},
  rounds: [],
} as const satisfies Partial<DraftState>

export const getInitialDraftState = (): DraftState => ({
  ...DISCONNECTED,
  chat: [],
  draftStatus: undefined,
  errors: {},
  info: undefined,
  isLineLost: false,
  leagueId: '',
  mockDraft: false,
  mockDraftLeagues: undefined,
  move: undefined,
  status: draftActions.START,
  teamId: '',
  teams: {},
  timePerBidInitial: undefined,
  timePerBidReset: undefined,
  timePerNomination: undefined,
  timePerPick: undefined,
  userDraftPickEvaluatorDisplay: true,
  userPlayDraftSounds: true,
  userViewAdaptiveRankColumn: true,
  userViewDraftedPlayers: false,
})

/**
 * Merges a change into one team. An undefined or empty id means the user's own team. A team that
 * isn't held yet is created from its id and the change, so messages about unknown teams don't
 * fail.
 */
const withTeam = (
  state: DraftState,
  teamId: string | undefined,
  change: Partial<LiveDraftTeam>,
): DraftState => {
  const id = teamId || state.teamId
  return {
    ...state,
    teams: { ...state.teams, [id]: { ...state.teams[id], teamId: id, ...change } },
  }
}

interface Clock {
  readonly currentTime: number
  readonly pickTime: number
}

/**
 * Stores the server's time together with the device's time of receipt. The two belong together, so
 * a handler that sets one must set the other, as SOCKET_TIME does. A running clock also means that
 * the draft is on, hence the status.
 */
const startClock = (state: DraftState, { currentTime, pickTime }: Clock): DraftState => ({
  ...state,
  currentPickTime: pickTime,
  currentTime,
  currentTimestamp: new Date(),
  draftStatus: draftStatus.draft,
})

/**
 * The draft server's names for durations, each with the state field that holds it.
 */
const DURATIONS = {
  bid_initial: 'timePerBidInitial',
  bid_reset: 'timePerBidReset',
  nomination: 'timePerNomination',
  time_per_pick: 'timePerPick',
} as const satisfies Readonly<Record<string, keyof DraftState>>

/**
 * The times are compared as numbers, since two `Date` objects for the same moment are never `===`.
 */
const isSameMessage = (one: LiveDraftChatMessage, other: LiveDraftChatMessage) =>
  one.teamId === other.teamId &&
  one.text === other.text &&
  one.timestamp.getTime() === other.timestamp.getTime()

/**
 * `in` would also accept inherited names such as `toString`; `Object.hasOwn` accepts just the four
 * keys above.
 */
const isDuration = (type: string): type is keyof typeof DURATIONS => Object.hasOwn(DURATIONS, type)

interface QueueChange {
  readonly playerId: string
  /** The player's new index in the queue. An index outside the queue removes the player. */
  readonly rank: number
}

const changeQueue = (state: DraftState, { playerId, rank }: QueueChange): DraftState => {
  const { draftQueuePlayerIds = [] } = state.teams[state.teamId] ?? {}
  // The player is taken out first, so `rank` is an index among the others and a move can't leave a
  // duplicate.
  const others = draftQueuePlayerIds.filter((id) => id !== playerId)
  // A rank equal to the length is valid and appends. With the queue a, b, c, moving a to rank 2
  // leaves b, c and gives b, c, a. Rank -1 or 3 gives b, c.
  const isIn = rank >= 0 && rank <= others.length
  return withTeam(state, undefined, {
    draftQueuePlayerIds: isIn
      ? [...others.slice(0, rank), playerId, ...others.slice(rank)]
      : others,
  })
}

const UNEXPECTED = 'Unexpected error'

/**
 * `||` rather than `??`, so that an empty text is replaced as well and the error is never blank.
 */
const textOfSocketError = (error: unknown) =>
  String((typeof error === 'string' ? error : valueAt(error, 'message')) || UNEXPECTED)

const withoutErrors = (state: DraftState): DraftState => ({ ...state, errors: {} })
const withReasons = (state: DraftState, failure: unknown): DraftState => ({
  ...state,
  errors: reduceErrors(failure),
})
/**
 * For actions whose payload is already a piece of the state. Whatever fields the payload has
 * overwrite the held ones.
 */
const lay = (state: DraftState, change: Partial<DraftState>): DraftState => ({
  ...state,
  ...change,
})

/**
 * Gives null for each type, which in `becomes` means that the action leaves the status alone.
 */
const quiet = (...types: readonly string[]) => Object.fromEntries(types.map((type) => [type, null]))

export const draftReducer = sliceReducer<DraftState>({
  initial: getInitialDraftState,
  operations: operations<DraftState, typeof draftActions>(draftActions, {
    GET_DRAFT_INFO: {
      failure: withReasons,
      onReturn: null,
      success: (
        state,
        payload: {
          readonly draftInfoResponse: unknown
          readonly leagueId: string
          readonly mockDraft: boolean
        },
      ) => {
        // The reply's teams replace the held ones as a whole, with empty queues and results. Picks
        // recorded on the teams before this reply are gone from them, so the info belongs before
        // the connection's history.
        const { draftInfo, teams } = reduceDraftInfoResponse(payload)
        return { ...state, info: draftInfo, mockDraft: payload.mockDraft, teams }
      },
    },
    GET_DRAFT_PLAYERS: {
      onReturn: null,
      // Relies on the draft info being there already: until `info` is set, the list of player ids
      // passed on is empty.
      success: (state, { draftPlayersResponse }: { readonly draftPlayersResponse: unknown }) => ({
        ...state,
        // Players requested before a reconnect may arrive before the new connection's history.
        initialized: state.isPastTold,
        players: completePool({
          playerIds: state.info?.playerIds ?? [],
          players: state.players,
          reply: draftPlayersResponse,
        }),
      }),
    },
    START_DRAFT: {
      onReturn: null,
      // The `teamId` set here is what `withTeam` and `changeQueue` take as the user's own team, so
      // it must be in place before messages about the user's queue arrive.
      pending: (state, room: Pick<DraftState, 'leagueId' | 'teamId'>) => ({
        ...state,
        ...room,
        errors: {},
        initialized: false,
        sortStatId: undefined,
      }),
    },
    POST_CHAT: { onReturn: null },
  }),
  on: {
    [draftActions.GET_DRAFT_EXTRA_PLAYER_STATS_SUCCESS]: (
      state: DraftState,
      extras: Parameters<typeof addExtraStats>[1],
    ) => ({ ...state, players: addExtraStats(state.players, extras) }),
    [draftActions.GET_MOCK_DRAFT_LEAGUES_PENDING]: withoutErrors,
    // An empty list is truthy and replaces the held one. Only a reply without a game leads to
    // null.
    [draftActions.GET_MOCK_DRAFT_LEAGUES_SUCCESS]: (state: DraftState, reply: unknown) => {
      const mockDraftLeagues = reduceMockDraftLeagues(reply)
      return mockDraftLeagues ? { ...state, mockDraftLeagues } : null
    },
    [draftActions.JOIN_MOCK_DRAFT_LEAGUE_PENDING]: withoutErrors,
    [draftActions.JOIN_MOCK_DRAFT_LEAGUE_FAILURE]: withReasons,
    [draftActions.SET_AUTOPICK_SUCCESS]: (
      state: DraftState,
      { autopick }: { readonly autopick: boolean },
    ) => withTeam(state, undefined, { autopick }),
    [draftActions.SET_MOVE]: (state: DraftState, move: LiveDraftMove | undefined) => ({
      ...state,
      move,
    }),
    [draftActions.SET_OFFER_INPUT_VALUE]: (state: DraftState, offerInputValue: string) => ({
      ...state,
      offerInputValue,
    }),
    [draftActions.SET_SORT_STAT_ID]: (state: DraftState, sortStatId: string) => ({
      ...state,
      sortStatId,
    }),
    [draftActions.SET_DRAFT_PICK_EVALUATOR_DISPLAY]: lay,
    [draftActions.SET_DRAFT_SOUNDS]: lay,
    [draftActions.SET_VIEW_ADAPTIVE_RANK_COLUMN]: lay,
    [draftActions.SET_VIEW_DRAFTED_PLAYERS]: lay,
    // Keeps the list of mock drafts and the sort column. Everything else returns to its initial
    // value, including the user's display and sound choices.
    [draftActions.PURGE_ALL]: ({ mockDraftLeagues, sortStatId }: DraftState) => ({
      ...getInitialDraftState(),
      mockDraftLeagues,
      offerInputValue: '',
      sortStatId,
    }),

    [draftActions.SOCKET_SUCCESS]: (state: DraftState, login: Login) => openRoom(state, login),
    // The results stay visible when the server closes a finished draft.
    [draftActions.SOCKET_CLOSE]: (state: DraftState) =>
      state.draftStatus === draftStatus.postdraft ? state : { ...state, ...DISCONNECTED },
    // Only raises a flag and keeps the draft as it was. `closePast` lowers the flag when the
    // history has been told again.
    [draftActions.SOCKET_LOST]: (state: DraftState) => ({ ...state, isLineLost: true }),
    [draftActions.SOCKET_HISTORY_OVER]: closePast,
    [draftActions.SOCKET_ERROR]: (state: DraftState, error: unknown) => ({
      ...state,
      errors: { DRAFT_SOCKET_ERROR: textOfSocketError(error) },
    }),
    // A finished draft may lack a closing time because the server's time wasn't known at the last
    // pick. The first time to arrive then sets it: 1,000,000 gives 1,900,000. Later ones leave it,
    // since `isOverWithoutTime` is false by then, and spreading false adds nothing.
    [draftActions.SOCKET_TIME]: (state: DraftState, currentTime: number) => ({
      ...state,
      ...(isOverWithoutTime(state) && { currentPickTime: currentTime + OPEN_AFTER_DRAFT }),
      currentTime,
      currentTimestamp: new Date(),
    }),
    // The clock is for a pick that can still be made, so `skipKeepers` moves on from one filled by
    // a kept player. The clock for bids leaves both the current pick and `currentPickStarted`
    // alone.
    [draftActions.SOCKET_TIME_FOR_PICK]: (state: DraftState, clock: Clock) => ({
      ...skipKeepers(startClock(state, clock)),
      currentPickStarted: true,
    }),
    [draftActions.SOCKET_TIME_FOR_BIDS]: startClock,
    [draftActions.SOCKET_PLAYER_PICKED]: (state: DraftState, picked: PickedPlayer) =>
      recordPick(state, picked),
    [draftActions.SOCKET_UNDO_PICK]: undoPick,
    // The nomination ends the turn's own clock phase, hence `currentPickStarted` is false. The
    // player also leaves the user's queue at once, before anyone has bought them.
    [draftActions.SOCKET_PLAYER_NOMINATED]: (state: DraftState, playerId: string) => ({
      ...state,
      currentPickStarted: false,
      nominatedPlayerId: playerId,
      teams: withoutQueued(state.teams, state.teamId, playerId),
    }),
    // The newest bid replaces the team's last one without a comparison. `offerOutcome` reads it to
    // tell whether the user's own offer arrived, and `updateBudgets` clears it after a purchase.
    [draftActions.SOCKET_BID_ON_PLAYER]: (
      state: DraftState,
      { auctionBid, teamId }: { readonly auctionBid: number; readonly teamId: string },
    ) => withTeam(state, teamId, { currentOffer: auctionBid }),
    [draftActions.SOCKET_AUTOPICK_PLAYER]: (state: DraftState, autopickPlayerId: string) => ({
      ...state,
      autopickPlayerId,
    }),
    [draftActions.SOCKET_QUEUE_CHANGED]: changeQueue,
    [draftActions.SOCKET_SET_AUTOPICK]: (
      state: DraftState,
      { autopick, teamId }: { readonly autopick: boolean; readonly teamId: string },
    ) => withTeam(state, teamId, { autopick }),
    // `bid_reset` with the value 10 sets `timePerBidReset` to 10. An unknown name returns the same
    // state object.
    [draftActions.SOCKET_SET_DURATION]: (
      state: DraftState,
      { duration, value }: { readonly duration: string; readonly value: number },
    ) => (isDuration(duration) ? { ...state, [DURATIONS[duration]]: value } : state),
    [draftActions.SOCKET_PAUSE]: (state: DraftState, paused: boolean) => ({ ...state, paused }),
    [draftActions.SOCKET_TEAM_ONLINE]: (
      state: DraftState,
      { isOnline, teamId }: { readonly isOnline: boolean; readonly teamId: string },
    ) => withTeam(state, teamId, { online: isOnline }),
    [draftActions.SOCKET_CHAT]: (state: DraftState, message: LiveDraftChatMessage) =>
      // A new connection sends the old messages again.
      !state.isPastTold && state.chat.some((held) => isSameMessage(held, message))
        ? state
        : { ...state, chat: [...state.chat, message] },
  },
  statuses: [draftActions.PICK_TIME_LOW],
  // Actions that keep the status, because screens read PICK_TIME_LOW from it in the user's turn.
  // SOCKET_TIME_FOR_PICK isn't one of them: it gives the team new time, which ends the warning.
  becomes: quiet(
    draftActions.GET_DRAFT_EXTRA_PLAYER_STATS_SUCCESS,
    draftActions.SET_AUTOPICK_SUCCESS,
    draftActions.SET_MOVE,
    draftActions.SET_OFFER_INPUT_VALUE,
    draftActions.SET_DRAFT_PICK_EVALUATOR_DISPLAY,
    draftActions.SET_DRAFT_SOUNDS,
    draftActions.SET_VIEW_ADAPTIVE_RANK_COLUMN,
    draftActions.SET_VIEW_DRAFTED_PLAYERS,
    draftActions.SOCKET_TIME,
    draftActions.SOCKET_TIME_FOR_BIDS,
    draftActions.SOCKET_PLAYER_NOMINATED,
    draftActions.SOCKET_AUTOPICK_PLAYER,
    draftActions.SOCKET_QUEUE_CHANGED,
    draftActions.SOCKET_SET_AUTOPICK,
    draftActions.SOCKET_SET_DURATION,
    draftActions.SOCKET_TEAM_ONLINE,
    draftActions.SOCKET_UNDO_PICK,
  ),
})
