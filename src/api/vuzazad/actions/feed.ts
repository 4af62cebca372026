import type { AuthToken } from '@/auth/authToken'
import { getUserId } from '@/auth/userSelectors'
import { findPost, idsIn, isAboveListEnd, reachesList } from '@/domain/feed/feedReplies'
import { COUNT_PER_FETCH, FEED_TYPES } from '@/domain/feed/feedTypes'
import { getFeedLeague } from '@/domain/feed/selectors'
import { feedActions } from '@/store/actionTypes/feed'
import { asyncAction } from '@/store/asyncAction'
import { type OperationOf, operationTypes } from '@/util/actionTypes'
import { MINUTE } from '@/util/durations'
import { recordAt } from '@/util/shapeRecord'
import { VuzazadRequestError } from '../request'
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

/** With more new items than this, the list starts again from the first page. */
const MOST_NEWS = 240

/** Loads what is new since the list was loaded: one page, or a larger one if that isn't enough. */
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

type Message = ParamsOf<typeof League.postMessage>

interface Token {
  readonly userToken: AuthToken | undefined
}

/** The device's clock may be ahead of the league's. */
const CLOCK_DIFFERENCE = 5 * MINUTE

/** The newest discussions, among which a message is looked for. */
const LOOKED_THROUGH = 50

/** What the league would have answered to a message, if it holds it though no answer came. */
const findArrived = async (
  message: Message & { readonly userId: string },
  before: Parameters<typeof findPost>[2],
  token: Token,
) => {
  const { leagueId } = message
  const params = { count: LOOKED_THROUGH, feedType: FEED_TYPES.DISCUSSIONS.value, leagueId }
  const page = await League.feed({ params, ...token })
  const feedItemId = findPost(page, message, before)
  return feedItemId && { ...recordAt(page), results: { data: { feedItemId } } }
}

const isRefusal = (error: unknown) => error instanceof VuzazadRequestError && error.status < 500

/** A new discussion, or a reply to the one that `message` names as its parent. */
export const postMessage = asyncAction({
  types: feedOperation('POST_MESSAGE'),
  call: async (message: Message, { getState, userToken }) => {
    const userId = getUserId(getState().userState)
    const league = getFeedLeague({ ...getState(), leagueId: message.leagueId }) ?? {}
    const before = { heldBefore: idsIn(league), since: Date.now() - CLOCK_DIFFERENCE }
    try {
      return needReply(await League.postMessage({ params: message, userToken }))
    } catch (error) {
      if (isRefusal(error)) throw error
      // Sent again, a message that did arrive would stand there twice.
      const look = findArrived({ ...message, userId }, before, { userToken })
      const arrived = await look.catch(() => undefined)
      if (arrived) return arrived
      throw error
    }
  },
  toPayload: replyAlone,
  failure: 'silent',
})
