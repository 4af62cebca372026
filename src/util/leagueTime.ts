import { steadyNow } from '@/platform/storage/steadyClock'

// The league's time decides when a draft, a show or a week begins. The device's clock can be wrong.

let lastTold = 0
let clock = () => Date.now()

/** The league's time, in ms since 1970. Before the first reply with it, the device's time. */
export const leagueNow = () => clock()

/** Takes the time from a reply that has just arrived. A reply that is read again doesn't count. */
export const setLeagueTime = (time: number) => {
  if (!(time > 0) || time === lastTold) return
  lastTold = time
  const ahead = time - steadyNow()
  clock = () => steadyNow() + ahead
}
