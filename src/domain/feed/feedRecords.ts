import { draftPicks } from '@/domain/trade/draftPicks'
import {
  amount,
  flag,
  integer,
  orElse,
  text,
  textOrEmpty,
  texts,
  textsOrNone,
} from '@/util/conversions'
import {
  always,
  recordAt,
  shapeMap,
  shapeRecord,
  valueAt,
  whenPresent,
  whenSet,
} from '@/util/shapeRecord'

const count = orElse(integer, 0)

/** Each kind of event has some of these fields. */
const EVENT = {
  teamId: whenSet(text),
  userId: whenSet(text),
  // A discussion.
  body: whenSet(text),
  messageId: whenSet(text),
  // Added and dropped players.
  /** "add", "drop", "add_drop", "trade", "trade_veto" or "trade_with_drop". */
  type: whenSet(text),
  addPlayerId: whenSet(text),
  dropPlayerId: whenSet(text),
  isWaiver: whenSet(flag),
  waiverBudget: whenSet(amount),
  week: whenSet(amount),
  // A trade: what each side gives, and the players it drops to make room.
  traderTeamId: whenSet(text),
  traderPlayerIds: whenSet(texts),
  traderDropPlayer: whenSet(texts),
  traderDraftPicks: whenSet(draftPicks),
  tradeeTeamId: whenSet(text),
  tradeePlayerIds: whenSet(texts),
  tradeeDropPlayer: whenSet(texts),
  tradeeDraftPicks: whenSet(draftPicks),
  // A changed setting. Its values can be 0.
  description: whenSet(text),
  fromValue: whenPresent(text),
  toValue: whenPresent(text),
  /** "admin" for the game's operator. */
  userType: whenSet(text),
}

export const FEED_ITEM = {
  feedItemId: always(textOrEmpty),
  /** "message", "transaction" or "transaction_commish". */
  eventType: always(textOrEmpty),
  createdTimestamp: always(textOrEmpty),
  /** Ids of the replies in a discussion, oldest first. */
  commentIds: always(textsOrNone),
  totalCommentCount: always(count),
  data: always((sent) => shapeRecord(EVENT, recordAt(sent))),
}

export const COMMENT = {
  body: always(textOrEmpty),
  createdTimestamp: always(textOrEmpty),
  teamId: always(textOrEmpty),
  userId: always(textOrEmpty),
}

export const FEED_PLAYER = {
  imageUrl: always(text),
  injuryGameStatus: always(text),
  name: always(text),
  position: always(text),
  qorGlobalEntityId: always(text),
  qorTeamAbbr: always(text),
}

const RANK = { rank: always(amount) }

export const RANKED_PLAYER = {
  /** Season → rank. */
  ranks: always((sent) => ({
    season: shapeMap(valueAt(sent, 'season'), (rank) => shapeRecord(RANK, rank)),
  })),
}

const WRITER = { id: always(textOrEmpty), name: always(text) }

const TEAM = {
  id: always(textOrEmpty),
  imageUrl: always(text),
  name: always(text),
  user: always((sent) => shapeRecord(WRITER, recordAt(sent))),
}

const WRITTEN = {
  id: always(textOrEmpty),
  body: always(textOrEmpty),
  date: always(textOrEmpty),
  team: always((sent) => shapeRecord(TEAM, recordAt(sent))),
}

export const MESSAGE = { ...WRITTEN, commentCount: always(count) }
export const REPLY = { ...WRITTEN, parentMessageId: always(textOrEmpty) }
