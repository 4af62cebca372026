import type { League } from '../leagues/types'
import { type Clock, clocksOf } from './clocks'

/** Counts down each turn and the time for bids; after the draft, the time until the room closes. */
export const createCountdown = (league: League, now: () => number, pace: () => number) => {
  const seconds = clocksOf(league)
  let clock: Clock = 'time_per_pick'
  let end = 0
  let pausedAt: number | undefined

  const lengthOf = (name: Clock) => (seconds[name] * 1000) / pace()
  /** After a pause, a turn gets its full time again, and bidding the time that follows an offer. */
  const endsAt = () => {
    if (pausedAt === undefined) return Math.round(end)
    return Math.round(now() + lengthOf(clock === 'bid_initial' ? 'bid_reset' : clock))
  }

  return {
    /** Name of a clock → its length in seconds. */
    seconds,
    end: () => end,
    /** The time when the countdown ends, as devices show it, even during a pause. */
    endsAt,
    isPaused: () => pausedAt !== undefined,
    pausedAt: () => pausedAt,
    pause: (isPaused: boolean) => {
      end = endsAt()
      pausedAt = isPaused ? now() : undefined
    },
    start: (name: Clock, at: number) => {
      clock = name
      end = at + lengthOf(name)
    },
    /** Leaves the other teams time to answer an offer. */
    extend: (at: number) => {
      end = Math.max(end, at + lengthOf('bid_reset'))
    },
    runUntil: (time: number) => {
      end = time
    },
  }
}

export type Countdown = ReturnType<typeof createCountdown>
