import { UTCDateMini } from '@date-fns/utc/date/mini'
import { formatDistance } from 'date-fns/formatDistance'
import { type DateLike, parseDate } from './dates'
import { leagueNow } from './leagueTime'

/** UTC has no summer time, so an hour counts as an hour in nights when the clocks change, too. */
const OPTIONS = { addSuffix: true, in: (time: Date | number | string) => new UTCDateMini(time) }

/** Such as "5 minutes ago"; "" for invalid dates. Times in the future count as now. */
export const timeAgo = (value: DateLike) => {
  const date = parseDate(value)
  const now = leagueNow()
  return date ? formatDistance(Math.min(date.getTime(), now), now, OPTIONS) : ''
}
