/*
 * Serves a league's feed, single messages and their replies, and takes new messages. The reading
 * routes get the league through `leagueOfMember`, select items from its feed and shape them with
 * the record functions, while `pageAsked` sets the limits for the feed and for replies. Posting
 * writes first and then builds its reply from the league as it is afterwards.
 */
import { RequestError } from '../http/RequestError'
import type { FeedItem, League } from '../leagues/types'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import {
  commentRecords,
  feedItemRecord,
  feedItemsOf,
  messageRecord,
  repliesTo,
} from './feedRecords'
import { leagueRecord, userRecords } from './leagueRecords'
import { createFigures } from './playerFigures'
import { playerRecords } from './playerRecords'
import { leagueOfMember } from './rights'

/**
 * Stands in for a missing `feedType`, in the same comma-separated form, so that one `split` serves
 * both.
 */
const ALL_CATEGORIES = 'lmChanges,messages,transactions'
const ITEMS_PER_PAGE = 15
/**
 * A larger `count` is cut, not refused: 800 gives 500.
 */
const LONGEST_PAGE = 500

/** The requested page, limited to `LONGEST_PAGE`. */
const pageAsked = ({ fields }: GameCall) => ({
  count: Math.min(fields.integer('count', ITEMS_PER_PAGE, [1, Infinity]), LONGEST_PAGE),
  offset: fields.integer('offset', 0, [0, Infinity]),
})

/**
 * Sends the items together with their replies, because a feed item itself names its replies only
 * by id.
 */
const feedRecords = (league: League, items: readonly FeedItem[]) => ({
  feedItems: Object.fromEntries(items.map((item) => [item.id, feedItemRecord(league, item)])),
  comments: commentRecords(league, items),
})

const feed = (call: GameCall) => {
  const league = leagueOfMember(call)
  const { count, offset } = pageAsked(call)
  const all = feedItemsOf(league, (call.fields.maybe('feedType') ?? ALL_CATEGORIES).split(','))
  // The total counts everything in the categories, not just the page: of 40 items, `offset` 30 and
  // `count` 15 show the last 10, and the total stays 40.
  const page = all.slice(offset, offset + count)
  const leagueFeed = {
    feedItemIds: page.map(({ id }) => id),
    params: { count, offset },
    totalFeedItemCount: all.length,
  }
  const playerIds = page.flatMap((item) => item.playerIds)
  const figures = createFigures(call, league)
  // A player can occur in several items of the page. `Object.fromEntries` keeps one entry per id.
  const ranks = playerIds.map((id) => [id, figures.seasonRank(id)])
  // The `players` in this block hold ranks within the league; those beside `leagues` in the
  // envelope hold the players' records.
  const block = {
    ...feedRecords(league, page),
    players: Object.fromEntries(ranks),
    searchResults: { leagueFeed },
  }
  const players = playerRecords(call, playerIds)
  return envelope(call.season, { leagues: { [league.id]: block }, players })
}

/**
 * An id that belongs to another kind of feed item, such as a trade, counts as not found.
 */
const messageIn = (league: League, messageId: string) => {
  const message = league.feed.find(({ id, kind }) => id === messageId && kind === 'message')
  if (message) return message
  throw new RequestError(404, 'messageNotFound', 'This message was deleted.')
}

const messages = (call: GameCall) => {
  const league = leagueOfMember(call)
  const message = messageIn(league, call.fields.text('messageId'))
  const block = { messages: [messageRecord(call, league, message)] }
  return envelope(call.season, { leagues: { [league.id]: block } })
}

/**
 * Replies with a bare array instead of an envelope. An unknown parent gives an empty array, not an
 * error.
 */
const replies = (call: GameCall) => {
  const league = leagueOfMember(call)
  const { count, offset } = pageAsked(call)
  return repliesTo(league, call.fields.text('parentMessageId'))
    .slice(offset, offset + count)
    .map((reply) => messageRecord(call, league, reply))
}

const postMessage = (call: GameCall) => {
  const { fields, leagues, season, user } = call
  const leagueId = fields.text('leagueId')
  // Either name is accepted for the parent, and `parentMessageId` wins if both are sent.
  const parentId = fields.maybe('parentMessageId') ?? fields.maybe('parentFeedItemId')
  const written = leagues.postMessage({
    leagueId,
    userId: user().userId,
    body: fields.maybe('messageBody') ?? '',
    ...(parentId && { parentId }),
  })
  // Fetched after posting, so that the records below include what was just written.
  const league = leagues.league(leagueId)
  // After a reply the app gets the parent message with its comments, and `feedItemId` is the
  // parent's id. After a new message both refer to that message.
  const item = parentId ? messageIn(league, parentId) : written
  return envelope(
    season,
    { leagues: { [leagueId]: leagueRecord(call, league, feedRecords(league, [item])) } },
    {
      users: userRecords(call, [league]),
      results: { status: 'success', data: { feedItemId: item.id } },
    },
  )
}

export const FEED_ROUTES: readonly GameRoute[] = [
  ['GET', '/league/feed', feed],
  ['GET', '/league/messages', messages],
  ['GET', '/league/messagecomments', replies],
  ['POST', '/league/postmessage', postMessage],
]
