/*
 * Turns the items of a league's feed into records for the app. `KINDS` gives each kind of item a
 * category, an event type and a function for its data; the category serves to filter, the other
 * two to build the record. Replies lie in the same feed as the messages and are told apart by
 * their `parentId`, so `repliesTo` supplies the counts, ids and comments wherever a discussion is
 * shown.
 */
import { changeInWords } from '../leagues/settings/settingOptions'
import type { AgreedTrade, FeedItem, League } from '../leagues/types'
import type { GameCall } from './call'
import { teamRecord } from './leagueRecords'

/**
 * `toISOString` gives UTC and throws a RangeError if `at` is no valid date.
 */
const momentOf = ({ at }: FeedItem) => new Date(at).toISOString()

/**
 * An item with both players is a single move, 'add_drop'. Without an added player the type is
 * 'drop'.
 */
const moveType = ({ addPlayerId, dropPlayerId }: FeedItem) => {
  if (addPlayerId && dropPlayerId) return 'add_drop'
  return addPlayerId ? 'add' : 'drop'
}

interface Kind {
  /** Category by which the app filters the feed. */
  readonly category: 'lmChanges' | 'messages' | 'transactions'
  readonly eventType: string
  /**
   * Fields specific to the kind. `feedItemRecord` spreads them after `userId` and `teamId`, so a
   * key of the same name would win.
   */
  readonly data: (item: FeedItem) => object
}

const MOVE: Kind = {
  category: 'transactions',
  eventType: 'transaction',
  data: (item) => ({
    type: moveType(item),
    addPlayerId: item.addPlayerId,
    dropPlayerId: item.dropPlayerId,
  }),
}

const tradeData = ({ isVetoed, tradee, trader }: AgreedTrade) => {
  // A drop on either side is enough: one by the trader and none by the tradee make 1, hence
  // 'trade_with_drop'. A veto takes precedence over both other types.
  const hasDrops = trader.dropPlayerIds.length + tradee.dropPlayerIds.length > 0
  const done = hasDrops ? 'trade_with_drop' : 'trade'
  return {
    type: isVetoed ? 'trade_veto' : done,
    traderTeamId: trader.teamId,
    tradeeTeamId: tradee.teamId,
    traderPlayerIds: trader.playerIds,
    tradeePlayerIds: tradee.playerIds,
    traderDropPlayer: trader.dropPlayerIds,
    tradeeDropPlayer: tradee.dropPlayerIds,
    traderDraftPicks: trader.draftPicks,
    tradeeDraftPicks: tradee.draftPicks,
  }
}

const settingData = ({ change, teamId }: FeedItem) => {
  // Without a change there are no words, and the description and both values stay undefined.
  const words = change && changeInWords(change)
  return {
    description: words?.title,
    fromValue: words?.from,
    toValue: words?.to,
    userType: teamId === null ? 'admin' : 'manager',
  }
}

/**
 * The type demands an entry for every kind, so a new kind of feed item doesn't compile until it is
 * described here.
 */
const KINDS: Readonly<Record<FeedItem['kind'], Kind>> = {
  message: {
    category: 'messages',
    eventType: 'message',
    data: ({ id, body }) => ({ messageId: id, body }),
  },
  add: MOVE,
  drop: MOVE,
  trade: { ...MOVE, data: ({ trade }) => (trade ? tradeData(trade) : {}) },
  waiver: {
    ...MOVE,
    // Reuses the data of a plain move, so a waiver claim is also typed as 'add', 'drop' or
    // 'add_drop'.
    data: (item) => ({
      ...MOVE.data(item),
      isWaiver: true,
      waiverBudget: item.waiverBudget,
      week: item.week,
    }),
  },
  setting: { category: 'lmChanges', eventType: 'transaction_commish', data: settingData },
  notice: {
    category: 'lmChanges',
    eventType: 'transaction_commish',
    data: ({ body }) => ({ description: body, userType: 'admin' }),
  },
}

/**
 * Keeps the order of the feed, which runs from oldest to newest; `feedItemsOf` has to reverse its
 * filtered copy to show the newest first.
 */
export const repliesTo = ({ feed }: League, messageId: string) =>
  feed.filter(({ parentId }) => parentId === messageId)

/**
 * The feed's items in these categories, newest first. Replies belong to their messages, so they
 * aren't listed.
 */
export const feedItemsOf = ({ feed }: League, categories: readonly string[]) =>
  feed
    .filter(({ kind, parentId }) => !parentId && categories.includes(KINDS[kind].category))
    .reverse()

export const feedItemRecord = (league: League, item: FeedItem) => {
  const { eventType, data } = KINDS[item.kind]
  // Searches the whole feed for each item. An item without replies gets an empty list and a count
  // of 0.
  const replies = repliesTo(league, item.id)
  return {
    feedItemId: item.id,
    eventType,
    createdTimestamp: momentOf(item),
    commentIds: replies.map(({ id }) => id),
    totalCommentCount: replies.length,
    data: { userId: item.userId, teamId: item.teamId, ...data(item) },
  }
}

/** Replies to these items, by id. */
export const commentRecords = (league: League, items: readonly FeedItem[]) =>
  Object.fromEntries(
    items
      .flatMap(({ id }) => repliesTo(league, id))
      .map((reply) => [
        reply.id,
        {
          body: reply.body,
          createdTimestamp: momentOf(reply),
          teamId: reply.teamId,
          userId: reply.userId,
        },
      ]),
  )

/** A message or reply on the page of its discussion. */
export const messageRecord = (call: GameCall, league: League, item: FeedItem) => {
  const team = league.teams.find(({ id }) => id === item.teamId)
  const writer = item.userId ?? ''
  // The name in `choices` comes before the person's own name. If neither is known, the name is
  // empty.
  const name = call.choices.names.get(writer) ?? call.leagues.person(writer)?.name ?? ''
  // An item without a team, or with one that the league doesn't have, gets an empty picture and
  // team name.
  const { imageUrl = '', name: teamName = '' } = team ? teamRecord(call, team) : {}
  return {
    id: item.id,
    body: item.body,
    date: momentOf(item),
    parentMessageId: item.parentId,
    commentCount: repliesTo(league, item.id).length,
    team: { id: item.teamId, imageUrl, name: teamName, user: { id: writer, name } },
  }
}
