/*
 * Holds each league's feed, discussions and replies. A successful reply goes through a function of
 * `feedReplies`, which merges it into the leagues held so far, and `withChange` then compares the
 * result with the state, so that a reply with nothing new causes no change.
 */
import { feedActions } from '@/store/actionTypes/feed'
import { operations, sliceReducer } from '@/store/sliceReducer'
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

/** Ignores replies without `games`. */
const fromReply =
  (take: (state: FeedState, reply: unknown) => Partial<FeedState>) =>
  (state: FeedState, reply: unknown) =>
    valueAt(reply, 'games') ? withChange(state, take(state, reply)) : null

export const feedReducer = sliceReducer<FeedState>({
  initial: getInitialFeedState,
  operations: operations(feedActions, {
    GET_FEED: {
      success: fromReply(({ leagues, players }, response) =>
        reduceGetLeagueFeed({
          isNews: valueAt(response, 'isNews') === true,
          prevLeagues: leagues,
          prevPlayers: players,
          response,
        }),
      ),
    },
    GET_MESSAGE: {
      success: fromReply(({ leagues }, response) => ({
        leagues: reduceMessage(leagues ?? {}, response),
      })),
    },
    GET_MESSAGE_COMMENTS: {
      needs: ['messageId'],
      // This payload has no `games`: it carries the replies next to their league and message ids.
      // It therefore skips `fromReply`, which would ignore it.
      success: (state, page: RepliesPage) =>
        withChange(state, { leagues: reduceReplies(state.leagues ?? {}, page) }),
      onReturn: null,
    },
    POST_MESSAGE: {
      success: fromReply(({ leagues }, response) => ({
        leagues: reducePost(leagues ?? {}, response),
      })),
    },
  }),
  on: {
    // The handlers above treat null leagues and players as empty, so loading can start again from
    // this state. The status stays as it was.
    [feedActions.PURGE_ALL]: (state) => ({ ...state, errors: null, leagues: null, players: null }),
    [feedActions.PURGE_ERRORS]: (state) => ({ ...state, errors: null }),
  },
})
