import { feedActions } from '@/store/actionTypes/feed'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface FeedState {
  readonly status: string
}

export const getInitialFeedState = (): FeedState => ({ status: feedActions.START })

export const feedReducer = sliceReducer<FeedState>({
  initial: getInitialFeedState,
  on: { [feedActions.PURGE_ALL]: getInitialFeedState },
  statuses: Object.values(feedActions),
  foreground: pendingOnForeground(feedActions, ['GET_FEED', 'GET_MESSAGE', 'POST_MESSAGE']),
})
