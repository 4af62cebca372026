import { RESERVE, ROSTER_SLOTS, slotOf } from '../leagues/rosters/slots'
import type { Nomination, Offer } from './auction'
import { currentTurn, type DraftState } from './draftState'
import { type Pick, turnAfter } from './picks'
import { type Frame, isOnline, type Seat } from './seats'

// Messages of the draft server about the draft's setup and events.

const abbreviation = (slotId: string) => slotOf(slotId)?.abbreviation ?? ''

export const pickFrame = (pick: Pick): Frame => ({
  op: 'player_picked',
  team: pick.pickedTeamId,
  player_id: pick.playerId,
  position: abbreviation(pick.slotId),
  type: pick.isKept ? 'keeper' : 'pick',
  number: pick.number,
  round: pick.round,
  ...(pick.price !== null && { auction_cost: pick.price }),
})

export const nominationFrames = ({ candidate, offers }: Nomination): Frame[] => [
  { op: 'player_nominated', player_id: candidate.player.id },
  ...[...offers].map(([teamId, amount]) => offerFrame({ amount, teamId })),
]

export const offerFrame = ({ amount, teamId }: Offer): Frame => ({
  op: 'bid_on_player',
  team_id: teamId,
  auction_bid: amount,
})

/** Tells devices which team picks and when its time ends, or when the bidding ends. */
export const clockFrame = (draft: DraftState, now: number): Frame => {
  const { countdown, nomination, picks, plan } = draft
  const times = { current_time: now, pick_time: countdown.endsAt() }
  if (nomination) return { op: 'time_for_bids', ...times }
  const turn = currentTurn(draft)
  const next = turn && turnAfter(plan, picks, turn)
  const teams = { current_team: turn?.teamId ?? '', next_team: next?.teamId ?? '' }
  return { op: 'time_for_pick', ...times, ...teams }
}

const setupFrame = ({ countdown, league, phase, plan }: DraftState, now: number): Frame => {
  const { ownerUserId, settings, slots, teams } = league
  const { budget, isAuction, pool, turns } = plan
  return {
    op: 'success',
    // The protocol spells it with one "s".
    commisioner: ownerUserId,
    draft_format: settings.draftFormat,
    pick_order: turns.map(({ number, round, teamId }) => ({ id: teamId, n: number, r: round })),
    players: pool
      .map(
        ({ player, price, rank }) => `${player.id},${player.position},${isAuction ? price : rank}`,
      )
      .join(';'),
    position_counts: ROSTER_SLOTS.filter(({ id }) => id !== RESERVE && slots[id]).map(({ id }) => ({
      abbr: abbreviation(id),
      count: slots[id],
    })),
    reload: false,
    reload_timeout_seconds_remaining: 0,
    // The time when the draft begins or the current turn ends.
    start_time: phase === 'waiting' ? (league.draftAt ?? now) : countdown.endsAt(),
    state: phase === 'waiting' ? 'waiting' : 'started',
    teams: teams.map(({ coManagerUserIds, id, ownerUserId: owner }) => ({
      team_id: id,
      users: [owner, ...coManagerUserIds].filter(Boolean),
      ...(isAuction && { auction_budget: budget }),
    })),
    version: 1,
  }
}

/** Which teams are online, and which ones are on autopick. */
const presenceFrames = (seats: readonly Seat[]): Frame[] =>
  seats.flatMap((seat) => [
    { op: 'team_online', team: seat.teamId, value: isOnline(seat) },
    { op: 'set_autopick', team: seat.teamId, value: seat.autopick !== 'off' },
  ])

/** Includes the removed players, since the device may still have them in its queue. */
const queueFrames = ({ queue, removedFromQueue }: Seat): Frame[] => [
  ...[...removedFromQueue.keys()].map((id) => ({ op: 'queue_changed', player_id: id, qrank: -1 })),
  ...queue.map((id, index) => ({ op: 'queue_changed', player_id: id, qrank: index })),
]

/** The whole draft so far, for a device that has just connected. */
export const historyFrames = (draft: DraftState, seat: Seat, now: number): Frame[] => [
  setupFrame(draft, now),
  ...draft.picks.map(pickFrame),
  ...draft.undone,
  ...(draft.nomination ? nominationFrames(draft.nomination) : []),
  ...draft.seats.messages(),
  { op: 'historyover' },
  ...presenceFrames(draft.seats.all),
  ...Object.entries(draft.countdown.seconds).map(([type, value]) => ({
    op: 'set_duration',
    type,
    value,
  })),
  { op: 'pause', value: draft.countdown.isPaused() },
  ...queueFrames(seat),
]
