import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { integer, orElse, text, textsOrNone } from '@/util/conversions'
import {
  type ReplyRecord,
  recordAt,
  recordsOf,
  shapeMap,
  shapeRecord,
  valueAt,
} from '@/util/shapeRecord'
import { isRecord, unique } from '@/util/values'
import { COMMENT, FEED_ITEM, FEED_PLAYER, MESSAGE, RANKED_PLAYER, REPLY } from './feedRecords'
import type { FeedItem, FeedLeague, FeedState } from './types'

type Leagues = NonNullable<FeedState['leagues']>

const firstLeague = (response: unknown) =>
  recordsOf(valueAt(getCurrentSeasonOrFirstGame(response), 'leagues'))[0]

const commentsIn = ({ comments }: ReplyRecord) =>
  shapeMap(comments, (comment) => shapeRecord(COMMENT, comment))

const ranksIn = ({ players }: ReplyRecord) =>
  shapeMap(players, (player) => shapeRecord(RANKED_PLAYER, player))

const readItem = (league: ReplyRecord, feedItemId: string) => {
  const sent = valueAt(league, 'feedItems', feedItemId)
  return isRecord(sent) ? shapeRecord(FEED_ITEM, { ...sent, feedItemId }) : undefined
}

/** Updates the items that the page repeats, and adds the others at the end. */
const mergeItems = (held: readonly FeedItem[], page: readonly FeedItem[]) => {
  const newer = new Map(page.map((item) => [item.feedItemId, item]))
  return unique({
    data: [...held.map((item) => newer.get(item.feedItemId) ?? item), ...page],
    keyExtractor: ({ feedItemId }) => feedItemId,
  })
}

const momentOf = (item: FeedItem | undefined) => Date.parse(item?.createdTimestamp ?? '')

/** Leaves out items that are newer than the list: the next refresh adds them at the top. */
const withoutNewer = (page: readonly FeedItem[], held: readonly FeedItem[]) => {
  const [newest] = held
  const ids = new Set(held.map(({ feedItemId }) => feedItemId))
  return page.filter((item) => ids.has(item.feedItemId) || !(momentOf(item) > momentOf(newest)))
}

const readPage = (league: ReplyRecord) => {
  const { feedItemIds, params, totalFeedItemCount } = recordAt(
    league,
    'searchResults',
    'leagueFeed',
  )
  const offset = integer(valueAt(params, 'offset')) ?? Number.NaN
  const reached = offset + (integer(valueAt(params, 'count')) ?? Number.NaN)
  return {
    items: textsOrNone(feedItemIds).flatMap((id) => readItem(league, id) ?? []),
    offset,
    isLast: reached >= (integer(totalFeedItemCount) ?? Number.NaN),
  }
}

const takePage = (held: FeedLeague = {}, league: ReplyRecord): FeedLeague => {
  const page = readPage(league)
  const earlier = page.offset === 0 ? {} : held
  const items = earlier.feedItems ?? []
  return {
    ...held,
    feedItems: mergeItems(items, withoutNewer(page.items, items)),
    comments: { ...earlier.comments, ...commentsIn(league) },
    // An empty further page ends the list, even if the league's total is higher.
    complete: page.isLast || (page.offset > 0 && page.items.length === 0),
    newestLoadedId: page.offset > 0 ? held.newestLoadedId : page.items[0]?.feedItemId,
    playerRanks: { ...earlier.playerRanks, ...ranksIn(league) },
  }
}

type Page = ReturnType<typeof readPage>

const meetsList = ({ newestLoadedId }: FeedLeague, { isLast, items }: Page) =>
  isLast || items.some(({ feedItemId }) => feedItemId === newestLoadedId)

/** Whether a first page reaches down to the loaded list, with no items missing between them. */
export const reachesList = (held: FeedLeague, response: unknown): boolean => {
  const [, league = {}] = firstLeague(response) ?? []
  return meetsList(held, readPage(league))
}

/** Puts a first page on top of the list, or replaces the list if items in between are missing. */
const takeNews = (held: FeedLeague = {}, league: ReplyRecord): FeedLeague => {
  const page = readPage(league)
  if (!meetsList(held, page)) return takePage(held, league)
  const items = held.feedItems ?? []
  const newest = momentOf(page.items[0])
  const oldest = momentOf(page.items.at(-1))
  // Posts that the user made while the page was loading.
  const above = items.filter((item) => momentOf(item) > newest)
  const below = items.filter((item) => !(momentOf(item) > oldest))
  return {
    ...held,
    feedItems: mergeItems(above, [...page.items, ...below]),
    comments: { ...held.comments, ...commentsIn(league) },
    complete: held.complete || page.isLast,
    newestLoadedId: page.items[0]?.feedItemId,
    playerRanks: { ...held.playerRanks, ...ranksIn(league) },
  }
}

/** Whether a further page adds nothing, because many new items have moved the loaded ones down. */
export const isAboveListEnd = (held: readonly FeedItem[], response: unknown): boolean => {
  const [, league = {}] = firstLeague(response) ?? []
  const { isLast, items, offset } = readPage(league)
  const isFurtherPage = offset > 0 && items.length > 0 && !isLast
  return isFurtherPage && mergeItems(held, withoutNewer(items, held)).length === held.length
}

/** Takes a page of a league's feed. Leagues that aren't in the reply are removed. */
export const reduceGetLeagueFeed = ({
  isNews,
  prevLeagues,
  prevPlayers,
  response,
}: {
  /** Whether a first page goes on top of the loaded list, if they meet, instead of replacing it. */
  readonly isNews: boolean
  readonly prevLeagues: FeedState['leagues']
  readonly prevPlayers: FeedState['players']
  readonly response: unknown
}) => {
  const game = getCurrentSeasonOrFirstGame(response)
  // A reply without a game changes nothing.
  if (!game) return { leagues: prevLeagues ?? {}, players: prevPlayers ?? {} }
  const take = isNews ? takeNews : takePage
  return {
    leagues: shapeMap(game.leagues, (league, leagueId) => take(prevLeagues?.[leagueId], league)),
    players: {
      ...prevPlayers,
      ...shapeMap(game.players, (player) => shapeRecord(FEED_PLAYER, player)),
    },
  }
}

/** Adds the discussion that the user has opened. */
export const reduceMessage = (held: Leagues, response: unknown): Leagues => {
  const [leagueId = '', league] = firstLeague(response) ?? []
  const [sent] = recordsOf(valueAt(league, 'messages'))
  if (!sent) return held
  const message = shapeRecord(MESSAGE, sent[1])
  const messages = { ...held[leagueId]?.messages, [message.id]: message }
  return { ...held, [leagueId]: { ...held[leagueId], messages } }
}

export interface RepliesPage {
  readonly comments: unknown
  readonly leagueId: string
  readonly messageId: string
  readonly offset?: number | undefined
}

/** Puts a page of a discussion's replies at its offset, or at the end if that is earlier. */
export const reduceReplies = (
  held: Leagues,
  { comments, leagueId, messageId, offset = 0 }: RepliesPage,
): Leagues => {
  const league = held[leagueId]
  const replies = league?.messageComments?.[messageId] ?? []
  const page = recordsOf(comments).map(([, reply]) => shapeRecord(REPLY, reply))
  const merged = unique({
    data: [...replies.slice(0, offset), ...page, ...replies.slice(offset + page.length)],
    keyExtractor: ({ id }) => id,
  })
  const messageComments = { ...league?.messageComments, [messageId]: merged }
  const message = league?.messages?.[messageId]
  // New replies may have arrived since `commentCount` was loaded.
  const commentCount = Math.max(message?.commentCount ?? 0, merged.length)
  return {
    ...held,
    [leagueId]: {
      ...league,
      messageComments,
      ...(message && {
        messages: { ...league.messages, [messageId]: { ...message, commentCount } },
      }),
    },
  }
}

interface Posted {
  readonly item: FeedItem
  readonly league: ReplyRecord
  readonly users: ReplyRecord
}

const readReply = ({ league, users }: Posted, parentMessageId: string, id: string) => {
  const sent = valueAt(league, 'comments', id)
  if (!isRecord(sent)) return undefined
  const { body, createdTimestamp: date, teamId, userId } = shapeRecord(COMMENT, sent)
  const user = { ...recordAt(users, userId), id: userId }
  const team = { ...recordAt(league, 'teams', teamId), id: teamId, user }
  return shapeRecord(REPLY, { body, date, id, parentMessageId, team })
}

const withDiscussion = (before: FeedLeague, posted: Posted): FeedLeague => {
  const { commentIds, data, totalCommentCount } = posted.item
  const { messageId } = data
  if (!messageId) return before
  const message = before.messages?.[messageId]
  const held = before.messageComments?.[messageId] ?? []
  const replies = commentIds.flatMap(
    (id) => readReply(posted, messageId, id) ?? held.find((reply) => reply.id === id) ?? [],
  )
  return {
    ...before,
    messageComments: { ...before.messageComments, [messageId]: replies },
    ...(message && {
      messages: {
        ...before.messages,
        [messageId]: { ...message, commentCount: totalCommentCount },
      },
    }),
  }
}

const withItem = (items: readonly FeedItem[] = [], item: FeedItem) =>
  items.some(({ feedItemId }) => feedItemId === item.feedItemId)
    ? mergeItems(items, [item])
    : [item, ...items]

/** Adds the user's new message or reply to the feed and to its discussion. */
export const reducePost = (held: Leagues, response: unknown): Leagues => {
  const [key = '', league = {}] = firstLeague(response) ?? []
  const itemId = valueAt(response, 'results', 'data', 'feedItemId')
  const item = readItem(league, orElse(text, '')(itemId))
  if (!item) return held
  const leagueId = orElse(text, key)(league.leagueId)
  const before = held[leagueId] ?? {}
  return {
    ...held,
    [leagueId]: {
      ...withDiscussion(before, { item, league, users: recordAt(response, 'users') }),
      comments: { ...before.comments, ...commentsIn(league) },
      feedItems: withItem(before.feedItems, item),
    },
  }
}
