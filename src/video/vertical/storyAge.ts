import { type DateLike, parseDate } from '@/util/dates'

const UNITS = [
  { seconds: 3600, sign: 'h' },
  { seconds: 60, sign: 'm' },
] as const

/** "48h", "59m" or "30s"; "" for a story that doesn't tell when it was published. */
export const storyAge = (publishedAt: DateLike, now: number) => {
  const published = parseDate(publishedAt)
  if (!published) return ''
  // The device's clock may be behind the server's.
  const age = Math.max(0, Math.floor((now - published.getTime()) / 1000))
  const unit = UNITS.find(({ seconds }) => age >= seconds)
  return unit ? `${Math.floor(age / unit.seconds)}${unit.sign}` : `${age}s`
}
