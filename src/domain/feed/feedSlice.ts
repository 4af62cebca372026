import { feedActions } from '@/store/actionTypes/feed'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import { keepUnchanged } from '@/util/deepMerge'
import { valueAt } from '@/util/shapeRecord'
import {
  type RepliesPage,
  reduceGetLeagueFeed,
  reduceMessage,
  reducePost,
  reduceReplies,
} from './feedReplies'
import type { FeedState } from './types'

export const getInitialFeedState = (): FeedState => ({ status: feedActions.START })

const withChange = (state: FeedState, change: Partial<FeedState>) =>
  keepUnchanged(state, { ...state, ...change })

/** Takes a reply about the game; without one nothing changes. */
const fromReply =
  (take: (state: FeedState, reply: unknown) => Partial<FeedState>) =>
  (state: FeedState, reply: unknown) =>
    valueAt(reply, 'games') ? withChange(state, take(state, reply)) : null

export const feedReducer = sliceReducer<FeedState>({
  initial: getInitialFeedState,
  on: {
    [feedActions.GET_FEED_SUCCESS]: fromReply(({ leagues, players }, response) =>
      reduceGetLeagueFeed({ prevLeagues: leagues, prevPlayers: players, response }),
    ),
    [feedActions.GET_MESSAGE_SUCCESS]: fromReply(({ leagues }, response) => ({
      leagues: reduceMessage(leagues ?? {}, response),
    })),
    [feedActions.GET_MESSAGE_COMMENTS_SUCCESS]: (state, page?: RepliesPage) =>
      page?.messageId
        ? withChange(state, { leagues: reduceReplies(state.leagues ?? {}, page) })
        : null,
    [feedActions.POST_MESSAGE_SUCCESS]: fromReply(({ leagues }, response) => ({
      leagues: reducePost(leagues ?? {}, response),
    })),
    [feedActions.PURGE_ALL]: (state) => ({ ...state, errors: null, leagues: null, players: null }),
    [feedActions.PURGE_ERRORS]: (state) => ({ ...state, errors: null }),
  },
  statuses: Object.values(feedActions).filter((type) => type !== feedActions.START),
  foreground: pendingOnForeground(feedActions, ['GET_FEED', 'GET_MESSAGE', 'POST_MESSAGE']),
})
