import { isAboveListEnd, reachesList } from '@/domain/feed/feedReplies'
import { COUNT_PER_FETCH } from '@/domain/feed/feedTypes'
import { getFeedLeague } from '@/domain/feed/selectors'
import { feedActions } from '@/store/actionTypes/feed'
import { asyncAction } from '@/store/asyncAction'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import { recordAt } from '@/util/shapeRecord'
import type { OfLeague, ParamsOf } from '../services/endpoint'
import { League } from '../services/League'
import { replyAlone } from './operation'

export const purgeAll = () => ({ type: feedActions.PURGE_ALL })

const feedOperation = (operation: OperationOf<typeof feedActions>) =>
  operationTypes(feedActions, operation)

const needReply = <Reply>(reply: Reply): NonNullable<Reply> => {
  if (reply) return reply
  throw new Error('The league has sent nothing')
}

interface FeedParams extends OfLeague {
  readonly feedType: string
  /** `count` is the page's size, `offset` the number of items before it. */
  readonly count?: number | undefined
  readonly offset?: number | undefined
}

/** Loads a page of a league's feed. */
export const getLeagueFeed = asyncAction({
  types: feedOperation('GET_FEED'),
  call: async (params: FeedParams, { getState, userToken }) => {
    const { count = 0, leagueId, offset = 0 } = params
    const { feedItems = [] } = getFeedLeague({ ...getState(), leagueId }) ?? {}
    let reply = needReply(await League.feed({ params, userToken }))
    for (let from = offset + count; count > 0 && isAboveListEnd(feedItems, reply); from += count) {
      reply = needReply(await League.feed({ params: { ...params, offset: from }, userToken }))
    }
    return reply
  },
  toPayload: replyAlone,
  failure: 'silent',
  // The list shows one league with one filter. Older answers could contain other items.
  newestOf: () => 'the list',
  ofLeague: 'load',
})

/** If there are more new items than this, the newest ones replace the loaded list. */
const MOST_NEWS = 240

/**
 * Loads the items that are new since the last load. The requested page grows until it reaches the
 * loaded list.
 */
export const getFeedNews = asyncAction({
  types: feedOperation('GET_FEED'),
  call: async (params: OfLeague & { readonly feedType: string }, { getState, userToken }) => {
    const held = getFeedLeague({ ...getState(), leagueId: params.leagueId }) ?? {}
    const ask = async (count: number): Promise<unknown> => {
      const page = { ...params, count, offset: 0 }
      const reply = needReply(await League.feed({ params: page, userToken }))
      return count >= MOST_NEWS || reachesList(held, reply) ? reply : ask(2 * count)
    }
    return ask(COUNT_PER_FETCH)
  },
  toPayload: (reply) => ({ ...recordAt(reply), isNews: true }),
  failure: 'silent',
  newestOf: () => 'the list',
  ofLeague: 'load',
})

/** Loads a discussion's first message. */
export const getMessage = asyncAction({
  types: feedOperation('GET_MESSAGE'),
  call: (params: OfLeague & { readonly messageId: string }, { userToken }) =>
    League.messages({ params: { includeResponses: 1, ...params }, userToken }),
  toPayload: replyAlone,
  failure: 'silent',
})

/** Loads a page of a discussion's replies. */
export const getMessageComments = asyncAction({
  types: feedOperation('GET_MESSAGE_COMMENTS'),
  call: async (params: ParamsOf<typeof League.messageComments>, { userToken }) =>
    needReply(await League.messageComments({ params, userToken })),
  toPayload: (comments, { leagueId, offset, parentMessageId: messageId }) => ({
    comments,
    leagueId,
    messageId,
    offset: offset ?? 0,
  }),
  failure: 'silent',
})

/** Posts a new discussion, or a reply if the message names a parent. */
export const postMessage = asyncAction({
  types: feedOperation('POST_MESSAGE'),
  call: async (params: ParamsOf<typeof League.postMessage>, { userToken }) =>
    needReply(await League.postMessage({ params, userToken })),
  toPayload: replyAlone,
  failure: 'silent',
  ofLeague: 'addition',
})
