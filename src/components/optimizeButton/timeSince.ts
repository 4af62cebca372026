import { type DateLike, parseDate } from '@/util/dates'
import { DAY, HOUR, MINUTE, SECOND } from '@/util/durations'

/** Texts for times shorter than `below`. `tell` gets the number of whole units. */
const AGES = [
  { below: 2 * SECOND, unit: SECOND, tell: () => 'just now' },
  { below: MINUTE, unit: SECOND, tell: (seconds: number) => `${seconds} secs ago` },
  { below: 2 * MINUTE, unit: MINUTE, tell: () => 'a min ago' },
  { below: HOUR, unit: MINUTE, tell: (minutes: number) => `${minutes} mins ago` },
  { below: 2 * HOUR, unit: HOUR, tell: () => 'an hr ago' },
  { below: DAY, unit: HOUR, tell: (hours: number) => `${hours} hrs ago` },
  { below: 2 * DAY, unit: DAY, tell: () => 'a day ago' },
  { below: Number.POSITIVE_INFINITY, unit: DAY, tell: (days: number) => `${days} days ago` },
]

/** Such as "5 hrs ago". An invalid time is "just now", and a missing one "". */
export const timeSince = (time: DateLike, now: number) => {
  if (!time) return ''
  const then = parseDate(time)?.getTime() ?? now
  const passed = now - then
  const age = AGES.find(({ below }) => passed < below)
  return age ? age.tell(Math.floor(passed / age.unit)) : ''
}
