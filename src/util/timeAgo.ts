import { formatDistance } from 'date-fns/formatDistance'
import { type DateLike, parseDate } from './dates'
import { leagueNow } from './leagueTime'

/** Such as "5 minutes ago"; "" for invalid dates. Times in the future count as now. */
export const timeAgo = (value: DateLike) => {
  const date = parseDate(value)
  const now = leagueNow()
  return date ? formatDistance(Math.min(date.getTime(), now), now, { addSuffix: true }) : ''
}
