import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { amount, flag, orElse, record, text, UNREADABLE, type Unreadable } from '@/util/conversions'
import { type ReplyRecord, shapeMap } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { PeriodStatistics, VuzazadPlayer } from './types'

/** The reply's game. Throws without one, so that the load fails. */
export const gameOf = (response: unknown): ReplyRecord => {
  const game = getCurrentSeasonOrFirstGame(response)
  if (!game) throw new Error('players missing game')
  return game
}

type ById<Value> = Readonly<Record<string, Value>>

/** Like `map[id]`, but ignores inherited members, such as "constructor". */
export const heldAt = <Value>(map: ById<Value> | null | undefined, id: unknown) =>
  map && Object.hasOwn(map, String(id)) ? map[String(id)] : undefined

/** Like `{ ...held, ...members }`, but returns `held` if nothing changes. */
export const withMembers = <Value extends object>(
  held: Value | null | undefined,
  members: Value,
): Value => {
  if (!held) return members
  const isHeld = (key: string) => Object.is(Reflect.get(held, key), Reflect.get(members, key))
  return Object.keys(members).every(isHeld) ? held : { ...held, ...members }
}

export type NewPlayer = { -readonly [Member in keyof VuzazadPlayer]: VuzazadPlayer[Member] }

const isMapOfRecords = (sent: unknown): sent is ById<ReplyRecord> =>
  isRecord(sent) && Object.values(sent).every(isRecord)

/** The map without entries that aren't records. */
export const linesOf = (sent: unknown) =>
  isMapOfRecords(sent) ? sent : shapeMap(sent, (line) => line)

export const periods = (sent: unknown): PeriodStatistics | Unreadable => {
  // If there are no statistics, the backend may send an empty list.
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
 * Combines the backend's records of a player. Later ones have priority. Fields that are missing, or
 * the same as in `held`, are left out so that a merge keeps the old values. Must be fast: during
 * games, the scoreboard often reloads the players of all teams.
 */
export const readPlayer = (
  held: VuzazadPlayer | undefined,
  ...sent: readonly ReplyRecord[]
): NewPlayer => {
  const known: ReplyRecord = isRecord(held) ? held : {}
  const player: Record<string, unknown> = {}
  for (const members of sent) {
    for (const member of Object.keys(members)) {
      if (members[member] === known[member] && !(member in player)) continue
      const convert = CONVERSION_OF.get(member)
      const value = convert ? convert(members[member]) : UNREADABLE
      if (value !== UNREADABLE) player[member] = value
    }
  }
  // `CONVERSIONS` has the right type for each field.
  return player as NewPlayer
}

/** The games of the player's club: `week` → season → week → game. */
export const gamesOf = ({ qorGames }: ReplyRecord) =>
  isRecord(qorGames) ? { week: linesOf(qorGames.week) } : undefined

/** Id of the team that owns the player in a league; null for none. */
export const ownerOf = ({ ownerTeamId }: ReplyRecord) => orElse(text, null)(ownerTeamId)

/** End of the player's waivers in a league; null if not on waivers. */
export const waiverEndOf = ({ waiverEndDate }: ReplyRecord) => orElse(text, null)(waiverEndDate)

export const listOfRecords = (sent: unknown): readonly ReplyRecord[] =>
  Array.isArray(sent) ? sent.filter(isRecord) : []
