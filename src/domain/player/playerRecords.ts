import { amount, flag, orElse, record, text, UNREADABLE } from '@/util/conversions'
import { type ReplyRecord, shapeMap, whenPresent } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { PeriodStatistics } from './types'

const linesOf = (sent: unknown) => shapeMap(sent, (line) => line)

const periods = (sent: unknown): PeriodStatistics | typeof UNREADABLE => {
  // A player without such statistics may come with an empty list in their place.
  if (!isRecord(sent)) return UNREADABLE
  return {
    ...(isRecord(sent.season) && { season: linesOf(sent.season) }),
    ...(isRecord(sent.week) && { week: shapeMap(sent.week, linesOf) }),
  }
}

/** What the replies of the game's backend say of a player; what one leaves out stays as it was. */
export const PLAYER = {
  playerId: whenPresent(text),
  qorGlobalEntityId: whenPresent(text),
  name: whenPresent(text),
  firstName: whenPresent(text),
  lastName: whenPresent(text),
  position: whenPresent(text),
  jerseyNumber: whenPresent(amount),
  qorTeamId: whenPresent(text),
  qorTeamAbbr: whenPresent(text),
  byeWeek: whenPresent(amount),
  imageUrl: whenPresent(text),
  imageUrlLarge: whenPresent(text),
  smallImageUrl: whenPresent(text),
  largeImageUrl: whenPresent(text),
  injuryStatus: whenPresent(text),
  injuryGameStatus: whenPresent(text),
  isReserveStatus: whenPresent(flag),
  isUndroppable: whenPresent(flag),
  ownerTeamId: whenPresent(text),
  vuzazadTeamId: whenPresent(text),
  waiverEndDate: whenPresent(text),
  stats: whenPresent(periods),
  projectedStats: whenPresent(periods),
  projectedLiveStats: whenPresent(periods),
  advanced: whenPresent(periods),
  ranks: whenPresent(periods),
  researchStats: whenPresent(periods),
  knq: whenPresent(record),
}

/** The team that owns a player, as a league's record of him names it; null for none. */
export const ownerOf = ({ ownerTeamId }: ReplyRecord) => orElse(text, null)(ownerTeamId)

/** Until when a league has a player on waivers; its record only says so while he is. */
export const waiverEndOf = ({ waiverEndDate }: ReplyRecord) => orElse(text, null)(waiverEndDate)

export const listOfRecords = (sent: unknown): readonly ReplyRecord[] =>
  Array.isArray(sent) ? sent.filter(isRecord) : []
