import { formatDistanceToNow } from 'date-fns/formatDistanceToNow'
import { type DateLike, parseDate } from './dates'
import { DAY, HOUR, MINUTE, SECOND } from './durations'

/** "5 minutes ago"; "" for what can't be read as a date. A time in the future counts as now. */
export const timeAgo = (value: DateLike) => {
  const date = parseDate(value)
  // The device's clock may be behind that of the league.
  return date ? formatDistanceToNow(Math.min(date.getTime(), Date.now()), { addSuffix: true }) : ''
}

const [MONTH, YEAR] = [30.5 * DAY, 365 * DAY]

/** Up to how many milliseconds a phrase is right, and what "#" counts in it. */
const PHRASES: readonly (readonly [limit: number, phrase: string, unit?: number])[] = [
  [44 * SECOND, 'a few seconds ago'],
  [89 * SECOND, 'a minute ago'],
  [2 * MINUTE, '2 minutes ago'],
  [44 * MINUTE, '# minutes ago', MINUTE],
  [89 * MINUTE, 'an hour ago'],
  [2 * HOUR, '2 hours ago'],
  [21 * HOUR, '# hours ago', HOUR],
  [35 * HOUR, 'a day ago'],
  [2 * DAY, '2 days ago'],
  [25 * DAY, '# days ago', DAY],
  [45 * DAY, 'a month ago'],
  [319 * DAY, '# months ago', MONTH],
  [547 * DAY, 'a year ago'],
  [Number.POSITIVE_INFINITY, '# years ago', YEAR],
]

/** The same in coarser steps; whatever lies ahead is only just over. */
export const fromNow = (value: DateLike) => {
  const date = parseDate(value)
  if (!date) return ''
  const passed = Date.now() - date.getTime()
  const [, phrase = '', unit = 1] = PHRASES.find(([limit]) => passed <= limit) ?? []
  return phrase.replace('#', String(Math.round(passed / unit)))
}
