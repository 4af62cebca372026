/*
 * Ties each clock of the draft to a league setting and reads its length there; `isClock` narrows a
 * text to a name that can index those lengths.
 */
import type { League } from '../leagues/types'

/** Clock → the league's setting with its length. */
const SETTINGS = {
  bid_initial: 'auctionBidInitialTime',
  bid_reset: 'auctionBidResetTime',
  nomination: 'auctionNominationTime',
  time_per_pick: 'draftPickTime',
} as const

export type Clock = keyof typeof SETTINGS

/**
 * Counts own keys only, so an inherited name such as "toString" is no clock.
 */
export const isClock = (name: string): name is Clock => Object.hasOwn(SETTINGS, name)

export const SHORTEST_CLOCK = 5
export const LONGEST_CLOCK = 600

/** In seconds. */
export const clocksOf = ({ settings }: League): Record<Clock, number> => {
  const secondsOf = (clock: Clock) => Number(settings[SETTINGS[clock]])
  return {
    bid_initial: secondsOf('bid_initial'),
    bid_reset: secondsOf('bid_reset'),
    nomination: secondsOf('nomination'),
    time_per_pick: secondsOf('time_per_pick'),
  }
}
