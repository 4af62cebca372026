/*
 * Checks how loaded feed items become rows of the list. The small builders make items with just
 * the fields that matter to a case. The first test shapes them and compares short texts that show
 * type, id and combined claims; the second one filters them by feed type.
 */
import { FEED_TYPES } from '@/domain/feed/feedTypes'
import type { FeedItem } from '@/domain/feed/types'
import { itemsOfType, shapeFeedItems } from './feedItems'

const item = (feedItemId: string, more: Partial<FeedItem> = {}): FeedItem => ({
  commentIds: [],
  createdTimestamp: '',
  data: {},
  eventType: 'transaction',
  feedItemId,
  totalCommentCount: 0,
  ...more,
})

/**
 * Claims with the same `createdTimestamp` belong to one run, so the time decides the grouping
 * here.
 */
const claim = (feedItemId: string, createdTimestamp: string) =>
  item(feedItemId, { createdTimestamp, data: { isWaiver: true, type: 'add' } })

const trade = (feedItemId: string, type: string, eventType = 'transaction') =>
  item(feedItemId, { data: { type }, eventType })

// In the first case `a`, `c` and `e` share the time '5'. The row of `a` takes all three, and `c`
// and `e` disappear from their own places, even with other items between them.
test.each<[string, FeedItem[], string[]]>([
  [
    'the claims of a waiver run are one item, at the place of the first claim',
    [claim('a', '5'), item('b'), claim('c', '5'), item('d'), claim('e', '5')],
    ['waiver a: a c e', 'transaction b', 'transaction d'],
  ],
  [
    'each waiver run has its own item',
    [claim('a', '6'), claim('b', '6'), claim('c', '5')],
    ['waiver a: a b', 'waiver c: c'],
  ],
  [
    'a trade is recognised by its `type`, not by its `eventType`',
    [trade('a', 'trade'), trade('b', 'trade_veto', 'message'), trade('c', 'trade_with_drop')],
    ['trade a', 'trade b', 'trade c'],
  ],
  ['an unknown `eventType` stays as it is', [item('a', { eventType: 'poll' })], ['poll a']],
])('%s', (_name, items, displayed) => {
  // Only combined rows have `waiverItems`, so only they get a colon and a list of ids.
  const shown = shapeFeedItems(items).map(({ eventType, feedItemId, waiverItems }) => {
    const claims = waiverItems?.map((one) => one.feedItemId).join(' ')
    return `${eventType} ${feedItemId}${claims ? `: ${claims}` : ''}`
  })
  expect(shown).toEqual(displayed)
})

test('a newly selected filter shows the matching items that have already loaded', () => {
  const items = ['message', 'transaction', 'transaction_commish'].map((eventType) =>
    item(eventType, { eventType }),
  )
  const shown = (type: keyof typeof FEED_TYPES) =>
    itemsOfType(FEED_TYPES[type].value, items).map(({ feedItemId }) => feedItemId)
  expect(shown('ALL')).toEqual(['message', 'transaction', 'transaction_commish'])
  expect(shown('DISCUSSIONS')).toEqual(['message'])
  expect(shown('LEAGUE_MANAGER_CHANGES')).toEqual(['transaction_commish'])
})
