/*
 * Places the special events of a week in the television schedule. Their times are hours relative
 * to the start of that week's `whipAroundOf` airing, so they move along when the kickoffs do.
 */
import { HOUR } from '@/util/durations'
import type { Season } from '../../season/types'
import { type Airing, showPicture } from './airing'
import { whipAroundOf } from './games'

interface Event
  extends Pick<Airing, 'contentType' | 'description' | 'isForCustomers' | 'network' | 'title'> {
  /**
   * Start of the stream id, so it has to differ between events.
   */
  readonly name: string
  /** In hours after the first kickoff on Sunday. */
  readonly from: number
  /**
   * Also in hours after that kickoff; negative if the event ends before it.
   */
  readonly until: number
}

/** Special events, which have no game. */
export const EVENTS: readonly Event[] = [
  {
    contentType: 'PREMIUM-SPECIALEVENT',
    description: 'Thirty-two captains at one table, and none next to their next opponent',
    from: -18,
    isForCustomers: true,
    name: 'dinner',
    network: 'Norwester Plus',
    title: 'The Captains’ Dinner',
    until: -14,
  },
  {
    contentType: 'SPECIALEVENT',
    description: 'Former players answer the phones until every school has a field',
    from: -1,
    isForCustomers: false,
    name: 'telethon',
    network: 'Fernlight',
    title: 'Twelve Hours for New Fields',
    until: 11,
  },
]

export const specialEventsOf = (season: Season, week: number): Airing[] => {
  const { startsAt } = whipAroundOf(season, week)
  // Taking out `from`, `name` and `until` keeps them from being copied into the airing.
  return EVENTS.map(({ from, name, until, ...event }) => {
    const streamId = `${name}-${week}`
    // With a first kickoff at 17:00, the telethon of week 7 runs from 16:00 to 4:00 the next day,
    // as `telethon-7-event` on the stream `telethon-7`.
    return {
      ...event,
      endsAt: startsAt + until * HOUR,
      id: `${streamId}-event`,
      picture: showPicture(event.title),
      startsAt: startsAt + from * HOUR,
      streamId,
    }
  })
}
