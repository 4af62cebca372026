import { type DateLike, parseDate } from '@/util/dates'
import { DAY, HOUR, MINUTE, SECOND } from '@/util/durations'
import { leagueNow } from '@/util/leagueTime'

const [MONTH, YEAR] = [30.5 * DAY, 365 * DAY]

/** Each phrase is used up to `limit` ms; "#" is replaced by the number of `unit`s. */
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

/** Like `timeAgo`, in simpler words: "an hour ago" instead of "about 1 hour ago". */
export const fromNow = (value: DateLike) => {
  const date = parseDate(value)
  if (!date) return ''
  const passed = leagueNow() - date.getTime()
  const [, phrase = '', unit = 1] = PHRASES.find(([limit]) => passed <= limit) ?? []
  return phrase.replace('#', String(Math.round(passed / unit)))
}
