import { FEED_TYPES, type FeedType } from '@/domain/feed/feedTypes'
import type { FeedItem, FeedLeague } from '@/domain/feed/types'
import { groupBy } from '@/util/values'

/** An item as the list shows it: the claims of one waiver run are one. */
export type DisplayedItem = FeedItem & { readonly waiverItems?: readonly FeedItem[] }

const TRADES = new Set(['trade', 'trade_veto', 'trade_with_drop'])

/** Whether the next page may bring more claims of the waiver run at this one's end. */
export const endsInRun = ({ complete, feedItems }: FeedLeague = {}) =>
  !complete && Boolean(feedItems?.at(-1)?.data.isWaiver)

/** A waiver run stands where the first of its claims does, once all of them are there. */
export const shapeFeedItems = (
  feedItems: readonly FeedItem[] = [],
  isLastRunOpen = false,
): DisplayedItem[] => {
  // All claims of a run carry the time of the run.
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

/** What is held of a newly chosen type, for the time until all of it has come. */
export const itemsOfType = (feedType: FeedType, feedItems: readonly FeedItem[] = []) =>
  feedItems.filter(({ eventType }) => feedType.includes(FEED_TYPE_OF.get(eventType) ?? ''))
