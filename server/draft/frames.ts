import { RESERVE, ROSTER_SLOTS, slotOf } from '../leagues/slots'
import type { League } from '../leagues/types'
import type { Nomination, Offer } from './auction'
import type { Pick, Picks } from './picks'
import type { DraftPlan } from './plan'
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

interface Moment {
  readonly isStarted: boolean
  /** When the current turn ends; before the draft, when the draft begins. */
  readonly startTime: number
}

const setupFrame = (
  { ownerUserId, settings, slots, teams }: League,
  { budget, isAuction, pool, turns }: DraftPlan,
  { isStarted, startTime }: Moment,
): Frame => ({
  op: 'success',
  // The protocol spells it with one "s".
  commisioner: ownerUserId,
  draft_format: settings.draftFormat,
  pick_order: turns.map(({ number, round, teamId }) => ({ id: teamId, n: number, r: round })),
  players: pool
    .map(({ player, price, rank }) => `${player.id},${player.position},${isAuction ? price : rank}`)
    .join(';'),
  position_counts: ROSTER_SLOTS.filter(({ id }) => id !== RESERVE && slots[id]).map(({ id }) => ({
    abbr: abbreviation(id),
    count: slots[id],
  })),
  reload: false,
  reload_timeout_seconds_remaining: 0,
  start_time: startTime,
  state: isStarted ? 'started' : 'waiting',
  teams: teams.map(({ coManagerUserIds, id, ownerUserId: owner }) => ({
    team_id: id,
    users: [owner, ...coManagerUserIds].filter(Boolean),
    ...(isAuction && { auction_budget: budget }),
  })),
  version: 1,
})

/** Which teams are online, and which ones are on autopick. */
const presenceFrames = (seats: readonly Seat[]): Frame[] =>
  seats.flatMap((seat) => [
    { op: 'team_online', team: seat.teamId, value: isOnline(seat) },
    { op: 'set_autopick', team: seat.teamId, value: seat.autopick !== 'off' },
  ])

/** Includes the removed players, since the device may still have them in its queue. */
const queueFrames = ({ queue, unqueued }: Seat): Frame[] => [
  ...[...unqueued].map((id) => ({ op: 'queue_changed', player_id: id, qrank: -1 })),
  ...queue.map((id, index) => ({ op: 'queue_changed', player_id: id, qrank: index })),
]

interface Told extends Moment {
  readonly league: League
  readonly plan: DraftPlan
  readonly picks: Picks
  readonly nomination: Nomination | undefined
  readonly seats: readonly Seat[]
  readonly said: readonly Frame[]
  /** Clock → its length in seconds. */
  readonly clocks: Readonly<Record<string, number>>
  readonly isPaused: boolean
}

/** Everything that has happened so far, for a device that has just connected. */
export const historyFrames = (seat: Seat, told: Told): Frame[] => [
  setupFrame(told.league, told.plan, told),
  ...told.picks.map(pickFrame),
  ...(told.nomination ? nominationFrames(told.nomination) : []),
  ...told.said,
  { op: 'historyover' },
  ...presenceFrames(told.seats),
  ...Object.entries(told.clocks).map(([type, value]) => ({ op: 'set_duration', type, value })),
  { op: 'pause', value: told.isPaused },
  ...queueFrames(seat),
]
