import { syncStorage } from '@/platform/storage/storage'
import { DAY, HOUR } from '@/util/durations'
import { leagueNow } from '@/util/leagueTime'
import { zoneClock } from '@/util/zoneClock'

const DISMISSED_AT = 'qor.velora.notification'

const pacific = zoneClock('America/Los_Angeles')
const TUESDAY = 2
const DAYS_IN_WEEK = 7
const EIGHT_IN_THE_MORNING = 8 * HOUR

/** The last Tuesday at 8 AM Pacific time, when there is advice for the new week. */
export const lastNewAdvice = (now: Date) => {
  const shown = pacific.read(now)
  const midnight = Date.UTC(shown.getUTCFullYear(), shown.getUTCMonth(), shown.getUTCDate())
  const isTooEarly = shown.getTime() - midnight < EIGHT_IN_THE_MORNING
  const sinceTuesday = (shown.getUTCDay() - TUESDAY + DAYS_IN_WEEK) % DAYS_IN_WEEK
  const daysAgo = sinceTuesday === 0 && isTooEarly ? DAYS_IN_WEEK : sinceTuesday
  return pacific.momentOf(new Date(midnight - daysAgo * DAY + EIGHT_IN_THE_MORNING))
}

/** Whether there is advice that the user hasn't seen. */
export const hasNewAdvice = (now = new Date(leagueNow())) => {
  const dismissedAt = new Date(syncStorage.getItem(DISMISSED_AT) ?? 0)
  return dismissedAt <= lastNewAdvice(now)
}

/** Call this when the user opens the premium tools. */
export const dismissNotification = () =>
  syncStorage.setItem(DISMISSED_AT, new Date(leagueNow()).toISOString())
