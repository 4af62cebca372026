import { FEED_TYPES, type FeedType } from '@/domain/feed/feedTypes'
import type { FeedItem, FeedLeague } from '@/domain/feed/types'
import { groupBy } from '@/util/values'

/** A row of the list. The claims of one waiver run are combined in one item. */
export type DisplayedItem = FeedItem & { readonly waiverItems?: readonly FeedItem[] }

const TRADES = new Set(['trade', 'trade_veto', 'trade_with_drop'])

/** Whether the last waiver run may continue on the next page. */
export const endsInRun = ({ complete, feedItems }: FeedLeague = {}) =>
  !complete && Boolean(feedItems?.at(-1)?.data.isWaiver)

/** Combines each waiver run in one item, at its first claim's place. Omits an incomplete run. */
export const shapeFeedItems = (
  feedItems: readonly FeedItem[] = [],
  isLastRunOpen = false,
): DisplayedItem[] => {
  // All claims of a run have the same time.
  const claims = feedItems.filter(({ data }) => data.isWaiver)
  const runs = groupBy(claims, ({ createdTimestamp }) => createdTimestamp)
  const openRun = isLastRunOpen ? claims.at(-1)?.createdTimestamp : undefined
  return feedItems.flatMap((item): DisplayedItem[] => {
    const { isWaiver, type = '' } = item.data
    const run = isWaiver ? runs.get(item.createdTimestamp) : undefined
    if (run && item.createdTimestamp === openRun) return []
    if (run?.[0] === item) return [{ ...item, eventType: 'waiver', waiverItems: run }]
    if (TRADES.has(type)) return [{ ...item, eventType: 'trade' }]
    return run && item.eventType === 'transaction' ? [] : [item]
  })
}

const FEED_TYPE_OF = new Map<string, string>([
  ['message', FEED_TYPES.DISCUSSIONS.value],
  ['transaction', FEED_TYPES.TRANSACTIONS.value],
  ['transaction_commish', FEED_TYPES.LEAGUE_MANAGER_CHANGES.value],
])

/** Leaves out items of other types, which stay in the store until the new list has loaded. */
export const itemsOfType = (feedType: FeedType, feedItems: readonly FeedItem[] = []) =>
  feedItems.filter(({ eventType }) => feedType.includes(FEED_TYPE_OF.get(eventType) ?? ''))
