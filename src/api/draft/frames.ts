/*
 * Translates the draft server's events into actions for the store. `INCOMING` is looked up by a
 * frame's `op` and gives the action's type and, where the event carries data, a function that
 * picks and converts the fields. Fields arrive untyped and in the server's spelling, so the
 * conversions here are the border beyond which the app's own names apply. `Command` describes
 * frames in the other direction.
 */
import type { LiveDraftSuccess } from '@/domain/draft/types'
import { draftActions } from '@/store/actionTypes/draft'
import { decimal, orElse, textOrEmpty, wholeNumber } from '@/util/conversions'
import { type ReplyRecord, recordsOf } from '@/util/shapeRecord'

// The draft server sends one JSON text per event. Its "op" selects the action and the payload.

const count = orElse(wholeNumber, 0)

/**
 * The payload of `success`, which ends the login and comes before the draft's history. `recordsOf`
 * gives pairs, of which only the second part is used. `commissioner`, `users` and `version` are
 * passed on unconverted.
 */
const toSnapshot = (frame: ReplyRecord): LiveDraftSuccess => ({
  // The server spells it "commisioner".
  commissioner: frame.commisioner,
  draftFormat: textOrEmpty(frame.draft_format),
  pickOrder: recordsOf(frame.pick_order).map(([, { id, n, r }]) => ({
    pickNumber: count(n),
    round: count(r),
    teamId: textOrEmpty(id),
  })),
  players: textOrEmpty(frame.players),
  positionCounts: recordsOf(frame.position_counts).map(([, slot]) => ({
    abbr: textOrEmpty(slot.abbr),
    count: count(slot.count),
  })),
  reload: Boolean(frame.reload),
  reloadTimeoutSecondsRemaining: count(frame.reload_timeout_seconds_remaining),
  startTime: count(frame.start_time),
  state: textOrEmpty(frame.state),
  teams: recordsOf(frame.teams).map(([, team]) => {
    // Without a budget, the spread below adds nothing, so the key is absent instead of undefined.
    const auctionBudget = decimal(team.auction_budget)
    return {
      teamId: textOrEmpty(team.team_id),
      users: team.users,
      ...(auctionBudget && { auctionBudget }),
    }
  }),
  version: frame.version,
})

interface Incoming {
  readonly type: string
  /**
   * Left out where the `op` says everything, as for `historyover` and `undo_pick`.
   */
  readonly toPayload?: (frame: ReplyRecord) => unknown
}

/**
 * The keys must match the server's `op` values exactly. The type accepts any string, so a lookup
 * has to allow for an `op` without an entry.
 */
export const INCOMING: Readonly<Record<string, Incoming>> = {
  autopick_player: {
    type: draftActions.SOCKET_AUTOPICK_PLAYER,
    toPayload: ({ player_id }) => textOrEmpty(player_id),
  },
  bid_on_player: {
    type: draftActions.SOCKET_BID_ON_PLAYER,
    // A bid without a usable amount counts as 0.
    toPayload: ({ auction_bid, team_id }) => ({
      auctionBid: decimal(auction_bid) ?? 0,
      teamId: textOrEmpty(team_id),
    }),
  },
  chat: {
    type: draftActions.SOCKET_CHAT,
    // `time` is in ms, as `Date` expects. If it is missing or 0, the message gets the device's
    // current time.
    toPayload: ({ message, team, time }) => ({
      teamId: textOrEmpty(team),
      text: textOrEmpty(message),
      timestamp: time ? new Date(count(time)) : new Date(),
    }),
  },
  error: { type: draftActions.SOCKET_ERROR, toPayload: ({ message }) => message },
  failure: { type: draftActions.SOCKET_FAILURE, toPayload: ({ message }) => message },
  historyover: { type: draftActions.SOCKET_HISTORY_OVER },
  pause: { type: draftActions.SOCKET_PAUSE, toPayload: ({ value }) => Boolean(value) },
  player_nominated: {
    type: draftActions.SOCKET_PLAYER_NOMINATED,
    toPayload: ({ player_id }) => textOrEmpty(player_id),
  },
  player_picked: {
    type: draftActions.SOCKET_PLAYER_PICKED,
    // `auctionCost` has no fallback, so a pick without a price stays distinct from one that cost
    // 0. `number` is the pick's number, which the commands for picks send too.
    toPayload: (frame) => ({
      auctionCost: decimal(frame.auction_cost),
      pickId: count(frame.number),
      playerId: textOrEmpty(frame.player_id),
      position: textOrEmpty(frame.position),
      round: count(frame.round),
      teamId: textOrEmpty(frame.team),
      type: textOrEmpty(frame.type),
    }),
  },
  positions_available: {
    type: draftActions.SOCKET_POSITIONS_AVAILABLE,
    toPayload: ({ positions }) => positions,
  },
  queue_changed: {
    type: draftActions.SOCKET_QUEUE_CHANGED,
    // Ranks start at 0, and `??` keeps that 0. A missing rank becomes -1, the value with which
    // `changeQueue` removes a player.
    toPayload: ({ player_id, qrank }) => ({
      playerId: textOrEmpty(player_id),
      rank: decimal(qrank) ?? -1,
    }),
  },
  set_autopick: {
    type: draftActions.SOCKET_SET_AUTOPICK,
    toPayload: ({ team, value }) => ({ autopick: Boolean(value), teamId: textOrEmpty(team) }),
  },
  set_duration: {
    type: draftActions.SOCKET_SET_DURATION,
    // The event has the same two fields as the `set_duration` command. Its `type`, which tells the
    // duration that is meant, is renamed to `duration`.
    toPayload: ({ type, value }) => ({ duration: textOrEmpty(type), value: count(value) }),
  },
  success: { type: draftActions.SOCKET_SUCCESS, toPayload: toSnapshot },
  team_online: {
    type: draftActions.SOCKET_TEAM_ONLINE,
    toPayload: ({ team, value }) => ({ isOnline: Boolean(value), teamId: textOrEmpty(team) }),
  },
  time: { type: draftActions.SOCKET_TIME, toPayload: ({ value }) => count(value) },
  time_for_bids: {
    type: draftActions.SOCKET_TIME_FOR_BIDS,
    toPayload: ({ current_time, pick_time }) => ({
      currentTime: count(current_time),
      pickTime: count(pick_time),
    }),
  },
  time_for_pick: {
    type: draftActions.SOCKET_TIME_FOR_PICK,
    // Both teams come with the event, so the store needn't derive the next one from the pick
    // order.
    toPayload: (frame) => ({
      currentTime: count(frame.current_time),
      nextPickTeamId: textOrEmpty(frame.next_team),
      pickTeamId: textOrEmpty(frame.current_team),
      pickTime: count(frame.pick_time),
    }),
  },
  undo_pick: { type: draftActions.SOCKET_UNDO_PICK },
}

/** A command to the server. */
export interface Command {
  readonly op: string
  /**
   * Commands are sent with `JSON.stringify`, so a field that is undefined is left out of the text.
   */
  readonly [field: string]: unknown
}
