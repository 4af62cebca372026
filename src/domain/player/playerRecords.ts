import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
import { amount, flag, orElse, record, text, UNREADABLE, type Unreadable } from '@/util/conversions'
import { type ReplyRecord, shapeMap } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { PeriodStatistics, VuzazadPlayer } from './types'

/** The game that a reply tells of; without one the load has failed. */
export const gameOf = (response: unknown): ReplyRecord => {
  const game = getCurrentSeasonOrFirstGame(response)
  if (!game) throw new Error('players missing game')
  return game
}

type ById<Value> = Readonly<Record<string, Value>>

/** What a map holds under an id from outside, which may be the name of an inherited member. */
export const heldAt = <Value>(map: ById<Value> | null | undefined, id: unknown) =>
  map && Object.hasOwn(map, String(id)) ? map[String(id)] : undefined

/** A record or map with other members; the very same one when it has them already. */
export const withMembers = <Value extends object>(
  held: Value | null | undefined,
  members: Value,
): Value => {
  if (!held) return members
  const isHeld = (key: string) => Object.is(Reflect.get(held, key), Reflect.get(members, key))
  return Object.keys(members).every(isHeld) ? held : { ...held, ...members }
}

/** A player's record while it is put together. */
export type NewPlayer = { -readonly [Member in keyof VuzazadPlayer]: VuzazadPlayer[Member] }

const isMapOfRecords = (sent: unknown): sent is ById<ReplyRecord> =>
  isRecord(sent) && Object.values(sent).every(isRecord)

/** The records of a reply's map; what is no record is skipped. */
export const linesOf = (sent: unknown) =>
  isMapOfRecords(sent) ? sent : shapeMap(sent, (line) => line)

export const periods = (sent: unknown): PeriodStatistics | Unreadable => {
  // A player without such statistics may come with an empty list in their place.
  if (!isRecord(sent)) return UNREADABLE
  return {
    ...(isRecord(sent.season) && { season: linesOf(sent.season) }),
    ...(isRecord(sent.week) && { week: shapeMap(sent.week, linesOf) }),
  }
}

type Conversions = {
  readonly [Member in keyof VuzazadPlayer]: (sent: unknown) => VuzazadPlayer[Member] | Unreadable
}

const CONVERSIONS: Conversions = {
  playerId: text,
  qorGlobalEntityId: text,
  name: text,
  firstName: text,
  lastName: text,
  position: text,
  jerseyNumber: amount,
  qorTeamId: text,
  qorTeamAbbr: text,
  byeWeek: amount,
  imageUrl: text,
  imageUrlLarge: text,
  smallImageUrl: text,
  largeImageUrl: text,
  injuryStatus: text,
  injuryGameStatus: text,
  isReserveStatus: flag,
  isUndroppable: flag,
  ownerTeamId: text,
  vuzazadTeamId: text,
  waiverEndDate: text,
  stats: periods,
  projectedStats: periods,
  projectedLiveStats: periods,
  advanced: periods,
  ranks: periods,
  researchStats: periods,
  restOfSeasonProjectedStats: periods,
  twoWeekStats: periods,
  fourWeekStats: periods,
  knq: record,
  videos: (sent) => sent,
}

const CONVERSION_OF = new Map<string, (sent: unknown) => unknown>(Object.entries(CONVERSIONS))

/**
 * What the game's backend says of a player, later records over earlier ones. What none of them has
 * stays out, so that a merge keeps it. Every poll of a live week comes through here with all teams.
 */
export const readPlayer = (...sent: readonly ReplyRecord[]): NewPlayer => {
  const player: Record<string, unknown> = {}
  for (const members of sent) {
    for (const member of Object.keys(members)) {
      const convert = CONVERSION_OF.get(member)
      const value = convert ? convert(members[member]) : UNREADABLE
      if (value !== UNREADABLE) player[member] = value
    }
  }
  // The conversions are typed by the record's members.
  return player as NewPlayer
}

/** The games of the player's club, which a reply sends by season and week. */
export const gamesOf = ({ qorGames }: ReplyRecord) =>
  isRecord(qorGames) ? { week: linesOf(qorGames.week) } : undefined

/** The team that owns a player, as a league's record of him names it; null for none. */
export const ownerOf = ({ ownerTeamId }: ReplyRecord) => orElse(text, null)(ownerTeamId)

/** Until when a league has a player on waivers; its record only says so while he is. */
export const waiverEndOf = ({ waiverEndDate }: ReplyRecord) => orElse(text, null)(waiverEndDate)

export const listOfRecords = (sent: unknown): readonly ReplyRecord[] =>
  Array.isArray(sent) ? sent.filter(isRecord) : []
