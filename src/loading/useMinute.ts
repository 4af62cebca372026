import { useSyncExternalStore } from 'react'
import { MINUTE, SECOND } from '@/util/durations'
import { leagueNow } from '@/util/leagueTime'

const follow = (listener: () => void) => {
  const timer = setInterval(listener, 10 * SECOND)
  return () => clearInterval(timer)
}
const rest = () => () => undefined
const presentMinute = () => Math.floor(leagueNow() / MINUTE) * MINUTE

/**
 * The league's time, rounded down to a minute. Each new minute redraws the component while it is in
 * view, for parts that begin or end with time, such as a show.
 */
export const useMinute = (isInView: boolean) =>
  useSyncExternalStore(isInView ? follow : rest, presentMinute)
