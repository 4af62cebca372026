import { useTimedText } from '@/loading/useTimedText'
import type { DateLike } from '@/util/dates'
import { SECOND } from '@/util/durations'
import { timeAgo } from '@/util/timeAgo'

/** How long ago something happened, such as "5 minutes ago". Stands inside a `Text`. */
export const Age = ({ date }: { readonly date: DateLike }) =>
  useTimedText(30 * SECOND, () => timeAgo(date))
