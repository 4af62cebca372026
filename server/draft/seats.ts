import type { League } from '../leagues/types'

/** What the draft server says: JSON, by its "op". */
export interface Frame {
  readonly op: string
  readonly [field: string]: unknown
}

/** A device in the room. A team can have several. */
export interface Visitor {
  readonly send: (frame: Frame) => void
}

export interface Seat {
  readonly teamId: string
  readonly visitors: Set<Visitor>
  /** Its managers have nobody behind them. */
  readonly isInvented: boolean
  /** An invented manager has come. */
  hasCome: boolean
  /** "missed" ends when its manager comes back, "chosen" only when he says so. */
  autopick: 'chosen' | 'missed' | 'off'
  /** Player ids, the most wanted first. */
  queue: readonly string[]
  /** Who was in the queue once. A device that was away may still show them there. */
  readonly unqueued: Set<string>
}

export const isOnline = ({ hasCome, visitors }: Seat) => visitors.size > 0 || hasCome

/** Its manager does something by himself, or the server does it for him. */
export const isPlayed = ({ autopick, isInvented, visitors }: Seat) =>
  autopick !== 'off' || (isInvented && visitors.size === 0)

/** Who sits in the draft room, and hears what is said. */
export const createSeats = (
  league: League,
  inventedUserIds: ReadonlySet<string>,
  now: () => number,
) => {
  const said: Frame[] = []
  const seats = new Map(
    league.teams.map((team): [string, Seat] => {
      // Somebody can take a team over until the draft begins.
      const isInvented = () =>
        [team.ownerUserId, ...team.coManagerUserIds].every(
          (userId) => userId === '' || inventedUserIds.has(userId),
        )
      const seat: Seat = {
        teamId: team.id,
        visitors: new Set(),
        get isInvented() {
          return isInvented()
        },
        hasCome: false,
        autopick: isInvented() ? 'missed' : 'off',
        queue: [],
        unqueued: new Set(),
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
  const tellTeam = (teamId: string, frame: Frame) => {
    for (const visitor of of(teamId).visitors) visitor.send(frame)
  }
  const tell = (frame: Frame) => {
    for (const { teamId } of all) tellTeam(teamId, frame)
  }
  const unqueue = (seat: Seat, playerId: string) => {
    if (!seat.queue.includes(playerId)) return
    seat.queue = seat.queue.filter((id) => id !== playerId)
    seat.unqueued.add(playerId)
  }

  return {
    all,
    of,
    tell,
    tellTeam,
    /** All that has been written in the room, the oldest first. */
    said: (): readonly Frame[] => said,
    say: (teamId: string, message: string) => {
      const frame = { op: 'chat', team: teamId, message, time: Math.round(now()) }
      said.push(frame)
      tell(frame)
    },
    hasVisitors: () => all.some(({ visitors }) => visitors.size > 0),
    setAutopick: (teamId: string, autopick: Seat['autopick']) => {
      const seat = of(teamId)
      const isNews = (seat.autopick === 'off') !== (autopick === 'off')
      seat.autopick = autopick
      if (isNews) tell({ op: 'set_autopick', team: teamId, value: autopick !== 'off' })
    },
    /** Behind the last one he stands last; below 0 he is out. */
    changeQueue: (teamId: string, playerId: string, rank: number) => {
      const seat = of(teamId)
      unqueue(seat, playerId)
      const place = Math.min(rank, seat.queue.length)
      if (place >= 0) {
        seat.queue = [...seat.queue.slice(0, place), playerId, ...seat.queue.slice(place)]
        seat.unqueued.delete(playerId)
      }
      tellTeam(teamId, { op: 'queue_changed', player_id: playerId, qrank: Math.max(-1, place) })
    },
    /** He can't be waited for any longer. */
    forget: (playerId: string) => {
      for (const seat of all) unqueue(seat, playerId)
    },
  }
}

export type Seats = ReturnType<typeof createSeats>
