import type { ImageProps } from '@/components/image/Image'

/** Filters of the feed; `value` is the backend's name. */
export const FEED_TYPES = {
  ALL: { label: 'All', value: 'lmChanges,messages,transactions' },
  DISCUSSIONS: { label: 'Discussions', value: 'messages' },
  LEAGUE_MANAGER_CHANGES: { label: 'League Changes', value: 'lmChanges' },
  TRANSACTIONS: { label: 'Transactions', value: 'transactions' },
} as const

export type FeedType = (typeof FEED_TYPES)[keyof typeof FEED_TYPES]['value']

/** Items to request for a further page, or when looking for new ones. */
export const COUNT_PER_FETCH = 15

/** The server refuses messages with more characters. */
export const LONGEST_MESSAGE = 1000

const START_TALKING = 'Get things kicked off by starting a discussion post'

export const EMPTY_CONTENT_TEXT: Readonly<Record<FeedType, string>> = {
  [FEED_TYPES.ALL.value]: START_TALKING,
  [FEED_TYPES.DISCUSSIONS.value]: START_TALKING,
  [FEED_TYPES.LEAGUE_MANAGER_CHANGES.value]: '',
  [FEED_TYPES.TRANSACTIONS.value]: '',
}

/** Shown as the author of changes by an administrator or an unknown user. */
export const QOR_ADMIN_USER = {
  managerName: 'QOR Razedod',
  teamName: 'Zozuvoz Ezor',
  imageUrl: (isTablet: boolean): ImageProps['source'] =>
    isTablet
      ? require('../../../assets/images/vuzazad-logo-large.png')
      : require('../../../assets/images/vuzazad-logo-medium.png'),
}
