import { type DateLike, parseDate } from '@/util/dates'
import { HOUR, MINUTE } from '@/util/durations'

const UNITS = [
  { length: HOUR, sign: 'h' },
  { length: MINUTE, sign: 'm' },
] as const

/** "48h", "59m" or "30s"; "" without a date. */
export const storyAge = (publishedAt: DateLike, now: number) => {
  const published = parseDate(publishedAt)
  if (!published) return ''
  // The device's clock may be behind the server's.
  const age = Math.max(0, now - published.getTime())
  const unit = UNITS.find(({ length }) => age >= length)
  return unit ? `${Math.floor(age / unit.length)}${unit.sign}` : `${Math.floor(age / 1000)}s`
}
