import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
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
import { COMMENT, FEED_ITEM, FEED_PLAYER, MESSAGE, REPLY } from './feedRecords'
import type { DiscussionComment, FeedItem, FeedLeague, FeedState } from './types'

type Leagues = NonNullable<FeedState['leagues']>

const shapeComments = (sent: unknown) => shapeMap(sent, (comment) => shapeRecord(COMMENT, comment))

/** Newer copies take the places of those held, the others follow: no item comes twice. */
const mergeItems = (held: readonly FeedItem[], page: readonly FeedItem[]) => {
  const newer = new Map(page.map((item) => [item.feedItemId, item]))
  return unique({
    data: [...held.map((item) => newer.get(item.feedItemId) ?? item), ...page],
    keyExtractor: ({ feedItemId }) => feedItemId,
  })
}

const takePage = (held: FeedLeague = {}, league: ReplyRecord): FeedLeague => {
  const { feedItemIds, params, totalFeedItemCount } = recordAt(
    league,
    'searchResults',
    'leagueFeed',
  )
  const offset = integer(valueAt(params, 'offset'))
  const reached = (integer(valueAt(params, 'count')) ?? Number.NaN) + (offset ?? Number.NaN)
  const page = textsOrNone(feedItemIds)
    .map((id) => valueAt(league, 'feedItems', id))
    .filter(isRecord)
    .map((item) => shapeRecord(FEED_ITEM, item))
  const earlier = offset === 0 ? {} : held
  return {
    ...held,
    feedItems: mergeItems(earlier.feedItems ?? [], page),
    comments: { ...earlier.comments, ...shapeComments(league.comments) },
    complete: reached >= (integer(totalFeedItemCount) ?? Number.NaN),
    playerRanks: { ...earlier.playerRanks, ...shapeMap(league.players, (player) => player) },
  }
}

/** A page of a league's feed; only the leagues of the reply stay in the slice. */
export const reduceGetLeagueFeed = ({
  prevLeagues,
  prevPlayers,
  response,
}: {
  readonly prevLeagues: FeedState['leagues']
  readonly prevPlayers: FeedState['players']
  readonly response: unknown
}) => {
  const game = getCurrentSeasonOrFirstGame(response)
  return {
    leagues: shapeMap(valueAt(game, 'leagues'), (league, leagueId) =>
      takePage(prevLeagues?.[leagueId], league),
    ),
    players: {
      ...prevPlayers,
      ...shapeMap(valueAt(game, 'players'), (player) => shapeRecord(FEED_PLAYER, player)),
    },
  }
}

const firstLeague = (response: unknown) =>
  recordsOf(valueAt(getCurrentSeasonOrFirstGame(response), 'leagues'))[0]

/** A discussion that was opened. */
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

/** A page of a discussion's replies, in its place; the list never has a gap. */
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
  return { ...held, [leagueId]: { ...league, messageComments } }
}

const repliesOf = (item: FeedItem, messageId: string, league: ReplyRecord, reply: unknown) =>
  item.commentIds.flatMap((id): DiscussionComment[] => {
    const sent = valueAt(league, 'comments', id)
    if (!isRecord(sent)) return []
    const { body, createdTimestamp: date, teamId, userId } = shapeRecord(COMMENT, sent)
    const user = { ...recordAt(reply, 'users', userId), id: userId }
    const team = { ...recordAt(league, 'teams', teamId), id: teamId, user }
    return [shapeRecord(REPLY, { body, date, id, parentMessageId: messageId, team })]
  })

/** The user's own message or reply: it shows at once, in the feed and in its discussion. */
export const reducePost = (held: Leagues, response: unknown): Leagues => {
  const [key = '', league] = firstLeague(response) ?? []
  const itemId = orElse(text, '')(valueAt(response, 'results', 'data', 'feedItemId'))
  const sent = valueAt(league, 'feedItems', itemId)
  if (!league || !isRecord(sent)) return held
  const leagueId = orElse(text, key)(league.leagueId)
  const before = held[leagueId] ?? {}
  const item = shapeRecord(FEED_ITEM, sent)
  const messageId = orElse(text, '')(item.data.messageId)
  const message = before.messages?.[messageId]
  const isHeld = before.feedItems?.some(({ feedItemId }) => feedItemId === item.feedItemId)
  return {
    ...held,
    [leagueId]: {
      ...before,
      comments: { ...before.comments, ...shapeComments(league.comments) },
      feedItems: isHeld
        ? mergeItems(before.feedItems ?? [], [item])
        : [item, ...(before.feedItems ?? [])],
      ...(message && {
        messages: {
          ...before.messages,
          [messageId]: { ...message, commentCount: item.totalCommentCount },
        },
      }),
      ...(messageId && {
        messageComments: {
          ...before.messageComments,
          [messageId]: repliesOf(item, messageId, league, response),
        },
      }),
    },
  }
}
