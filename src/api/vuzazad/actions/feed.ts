import { isAboveListEnd } from '@/domain/feed/feedReplies'
import { getFeedLeague } from '@/domain/feed/selectors'
import { feedActions } from '@/store/actionTypes/feed'
import { asyncAction } from '@/store/asyncAction'
import { type OperationOf, operationTypes } from '@/util/actionTypes'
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
  /** Both are for further pages; `offset` is the number of items held. */
  readonly count?: number | undefined
  readonly offset?: number | undefined
}

/** A page of what has happened in a league. */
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
  // The list shows one league under one filter: an older answer would mix in another's items.
  newestOf: () => 'the list',
})

/** A discussion's first message. */
export const getMessage = asyncAction({
  types: feedOperation('GET_MESSAGE'),
  call: (params: OfLeague & { readonly messageId: string }, { userToken }) =>
    League.messages({ params: { includeResponses: 1, ...params }, userToken }),
  toPayload: replyAlone,
  failure: 'silent',
})

/** A page of a discussion's replies. */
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

/** A new discussion, or a reply to the one that `params` names as its parent. */
export const postMessage = asyncAction({
  types: feedOperation('POST_MESSAGE'),
  call: async (params: ParamsOf<typeof League.postMessage>, { userToken }) =>
    needReply(await League.postMessage({ params, userToken })),
  toPayload: replyAlone,
  failure: 'silent',
})
