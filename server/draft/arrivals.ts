import type { Due } from '../leagues/due'
import type { League } from '../leagues/types'
import type { Random } from '../season/random'
import type { Delays } from './delays'
import type { Seats } from './seats'

/** Share of the invented managers who never come and leave their picks to the server. */
const ABSENT = 1 / 8

/** Most invented managers enter the room one by one in the last two minutes before the draft. */
export const awaitManagers = (league: League, seats: Seats, random: Random, delay: Delays) => {
  const awaited = new Map(
    seats.all
      .filter(({ isInvented }) => isInvented && !random.chance(ABSENT))
      .map((seat) => [seat, delay('arrival')]),
  )
  return (): Due[] =>
    [...awaited].map(([seat, timeBefore]) => {
      const happen = () => {
        awaited.delete(seat)
        // The manager may have left the league.
        if (!seat.isInvented) return
        seat.hasArrived = true
        seats.sendToAll({ op: 'team_online', team: seat.teamId, value: true })
        seats.setAutopick(seat.teamId, 'off')
      }
      return { at: (league.draftAt ?? 0) - timeBefore, happen }
    })
}
