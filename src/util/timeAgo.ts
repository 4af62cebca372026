import { formatDistanceToNow } from 'date-fns/formatDistanceToNow'
import { type DateLike, parseDate } from './dates'

/** "5 minutes ago"; "" for what can't be read as a date. */
export const timeAgo = (value: DateLike) => {
  const date = parseDate(value)
  return date ? formatDistanceToNow(date, { addSuffix: true }) : ''
}
