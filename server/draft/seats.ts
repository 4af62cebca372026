import { isManaged } from '../leagues/turnout'
import type { League } from '../leagues/types'

/** A message of the draft server. */
export interface Frame {
  readonly op: string
  readonly [field: string]: unknown
}

/** A connected device. A team can have several. */
export interface Visitor {
  readonly userId?: string
  readonly send: (frame: Frame) => void
}

export interface Seat {
  readonly teamId: string
  readonly visitors: Set<Visitor>
  /** Only invented managers have the team. */
  readonly isInvented: boolean
  /** An invented manager has entered the room. */
  hasArrived: boolean
  /** "missed" ends when the manager enters or does anything, "chosen" when they switch it off. */
  autopick: 'chosen' | 'missed' | 'off'
  /** Player ids, the most wanted first. */
  queue: readonly string[]
  /**
   * Players removed from the queue, since a device that was offline may still show them. Drafted
   * ones have their former place in the queue, for an undone pick; others have -1.
   */
  readonly removedFromQueue: Map<string, number>
}

export const isOnline = ({ hasArrived, isInvented, visitors }: Seat) =>
  visitors.size > 0 || (isInvented && hasArrived)

/** The next pick or offer of this team is automatic. */
export const isAutomatic = ({ autopick, isInvented, visitors }: Seat) =>
  autopick !== 'off' || (isInvented && visitors.size === 0)

interface EarlierSeats {
  readonly all: readonly Seat[]
  readonly messages: () => readonly Frame[]
}

/** The teams in the draft room, their devices and the chat. */
export const createSeats = (
  league: League,
  inventedUserIds: ReadonlySet<string>,
  now: () => number,
  earlier?: EarlierSeats,
) => {
  const messages = [...(earlier?.messages() ?? [])]
  const seats = new Map(
    league.teams.map((team): [string, Seat] => {
      const held = earlier?.all.find(({ teamId }) => teamId === team.id)
      if (held) return [team.id, held]
      // The team's managers can leave, and a real user can take it over.
      const isInvented = () =>
        [team.ownerUserId, ...team.coManagerUserIds].every((userId) => inventedUserIds.has(userId))
      const seat: Seat = {
        teamId: team.id,
        visitors: new Set(),
        get isInvented() {
          return isInvented()
        },
        hasArrived: false,
        autopick: isInvented() || !isManaged(team) ? 'missed' : 'off',
        queue: [],
        removedFromQueue: new Map(),
      }
      return [team.id, seat]
    }),
  )
  const all = [...seats.values()]
  const of = (teamId: string): Seat => {
    const seat = seats.get(teamId)
    if (!seat) throw new Error(`No seat for team ${teamId}`)
    return seat
  }
  const sendToTeam = (teamId: string, frame: Frame) => {
    for (const visitor of of(teamId).visitors) visitor.send(frame)
  }
  const sendToAll = (frame: Frame) => {
    for (const { teamId } of all) sendToTeam(teamId, frame)
  }
  const removeFromQueue = (seat: Seat, playerId: string, formerPlace = -1) => {
    if (!seat.queue.includes(playerId)) return
    seat.queue = seat.queue.filter((id) => id !== playerId)
    seat.removedFromQueue.set(playerId, formerPlace)
  }
  const changeQueue = (teamId: string, playerId: string, rank: number) => {
    const seat = of(teamId)
    removeFromQueue(seat, playerId)
    const place = Math.min(rank, seat.queue.length)
    if (place >= 0) {
      seat.queue = [...seat.queue.slice(0, place), playerId, ...seat.queue.slice(place)]
      seat.removedFromQueue.delete(playerId)
    }
    sendToTeam(teamId, { op: 'queue_changed', player_id: playerId, qrank: Math.max(-1, place) })
  }

  const setAutopick = (teamId: string, autopick: Seat['autopick']) => {
    const seat = of(teamId)
    const hasChanged = (seat.autopick === 'off') !== (autopick === 'off')
    seat.autopick = autopick
    if (hasChanged) sendToAll({ op: 'set_autopick', team: teamId, value: autopick !== 'off' })
  }

  return {
    all,
    of,
    sendToAll,
    sendToTeam,
    /** The chat so far, the oldest message first. */
    messages: (): readonly Frame[] => messages,
    chat: (teamId: string, message: string) => {
      const frame = { op: 'chat', team: teamId, message, time: Math.round(now()) }
      messages.push(frame)
      sendToAll(frame)
    },
    hasCommissioner: () =>
      all.some(({ visitors }) =>
        [...visitors].some(({ userId = '' }) => league.managerUserIds.includes(userId)),
      ),
    hasVisitors: () => all.some(({ visitors }) => visitors.size > 0),
    setAutopick,
    /** Forgets what the managers of a team wanted. Its picks are automatic until somebody takes over. */
    vacate: (teamId: string) => {
      const seat = seats.get(teamId)
      if (!seat) return
      seat.queue = []
      seat.removedFromQueue.clear()
      sendToAll({ op: 'team_online', team: teamId, value: false })
      setAutopick(teamId, 'missed')
    },
    /** A rank beyond the end puts the player last; one below 0 removes them. */
    changeQueue,
    /** Removes a drafted or nominated player from all queues. */
    removeFromQueues: (playerId: string) => {
      for (const seat of all) removeFromQueue(seat, playerId, seat.queue.indexOf(playerId))
    },
    /** Returns a player to all queues after their pick or nomination has been undone. */
    returnToQueues: (playerId: string) => {
      for (const { removedFromQueue, teamId } of all) {
        const formerPlace = removedFromQueue.get(playerId) ?? -1
        if (formerPlace >= 0) changeQueue(teamId, playerId, formerPlace)
      }
    },
  }
}

export type Seats = ReturnType<typeof createSeats>
