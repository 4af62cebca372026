import type { ImageProps } from '@/components/image/Image'

/** What the feed can be narrowed to; `value` is the backend's name for it. */
export const FEED_TYPES = {
  ALL: { label: 'All', value: 'lmChanges,messages,transactions' },
  DISCUSSIONS: { label: 'Discussions', value: 'messages' },
  LEAGUE_MANAGER_CHANGES: { label: 'League Changes', value: 'lmChanges' },
  TRANSACTIONS: { label: 'Transactions', value: 'transactions' },
} as const

export type FeedType = (typeof FEED_TYPES)[keyof typeof FEED_TYPES]['value']

/** Items of each page after the first, whose size the backend chooses. */
export const COUNT_PER_FETCH = 15

/** Characters of a message that the league still takes. */
export const LONGEST_MESSAGE = 1000

const START_TALKING = 'Get things kicked off by starting a discussion post'

/** What an empty feed suggests. */
export const EMPTY_CONTENT_TEXT: Readonly<Record<FeedType, string>> = {
  [FEED_TYPES.ALL.value]: START_TALKING,
  [FEED_TYPES.DISCUSSIONS.value]: START_TALKING,
  [FEED_TYPES.LEAGUE_MANAGER_CHANGES.value]: '',
  [FEED_TYPES.TRANSACTIONS.value]: '',
}

/** Who changes a league that its own managers didn't change: the game's operator. */
export const QOR_ADMIN_USER = {
  managerName: 'QOR Razedod',
  teamName: 'Zozuvoz Ezor',
  imageUrl: (isTablet: boolean): ImageProps['source'] =>
    isTablet
      ? require('../../../assets/images/vuzazad-logo-large.png')
      : require('../../../assets/images/vuzazad-logo-medium.png'),
}
