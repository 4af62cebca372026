import { integer, orElse, text, textsOrNone } from '@/util/conversions'
import { always, recordAt, shapeRecord } from '@/util/shapeRecord'

const textOrEmpty = orElse(text, '')
const count = orElse(integer, 0)

export const FEED_ITEM = {
  feedItemId: always(textOrEmpty),
  /** "message", "transaction" or "transaction_commish". */
  eventType: always(textOrEmpty),
  createdTimestamp: always(textOrEmpty),
  /** The replies of a discussion, the latest last. */
  commentIds: always(textsOrNone),
  totalCommentCount: always(count),
  /** What the event is about; each kind has members of its own. */
  data: always((sent) => recordAt(sent)),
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
