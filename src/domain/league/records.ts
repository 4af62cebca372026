/*
 * Shapes the raw records of a reply into the slice's leagues, divisions, users and autopicks.
 * Tables such as `LEAGUE` and `USER` say how each field is converted and, where the reply uses
 * another name, which field it is read from. The reducers apply a table to one record and add its
 * id, taking the key in the reply's map if the record has no readable id. The results are meant
 * for merging, so it matters whether a field is left out or set to an empty value.
 */
import {
  flag,
  integer,
  orElse,
  record,
  text,
  textOrEmpty,
  texts,
  textsOrNone,
  UNREADABLE,
  wholeNumber,
} from '@/util/conversions'
import {
  always,
  type ReplyRecord,
  recordAt,
  recordsOf,
  shapeMap,
  shapeRecord,
  whenPresent,
  whenSet,
} from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { shapeLeagueSettings } from './settings'
import { shapeTeams } from './teamRecords'
import type { AutopickEntry, LeagueUser, VuzazadLeague } from './types'

const DIVISION = {
  id: always(orElse(text, ''), 'divisionId'),
  name: always(text),
  teamIds: always(textsOrNone),
}

export const reduceToDivisionType = (division: ReplyRecord) => shapeRecord(DIVISION, division)

/**
 * The result is keyed by the division's own id and not by the key that was sent. Divisions without
 * a readable id share the key "", where the last one wins.
 */
export const reduceLeagueDivisions = (divisions: unknown) =>
  Object.fromEntries(
    recordsOf(divisions).map(([, sent]) => {
      const division = reduceToDivisionType(sent)
      return [division.id, division]
    }),
  )

/**
 * `managerUserId` is the commissioner alone and `managerUserIds` is the list of managers, and the
 * reply has other names for both.
 */
export const LEAGUE = {
  draftStatus: always(text),
  draftType: always(text),
  gameId: always(text),
  isPreActivate: always(flag),
  joinLeagueUrl: always(text),
  leagueType: always(text),
  logoImageUrl: always(text),
  mainHexColor: always(text),
  managerUserIds: always(texts, 'leagueManagerUserIds'),
  name: always(text),
  maxTeams: always(orElse(integer, 0)),
  // Must be a number, because full leagues are found by comparing it with `maxTeams`.
  numTeams: always(orElse(wholeNumber, 0)),
  /** User id of the commissioner. */
  managerUserId: always(text, 'ownerUserId'),
  almanac: whenSet(record),
  divisions: whenSet(reduceLeagueDivisions),
  draftDateTime: whenPresent(text),
  season: whenSet(text),
}

export const reduceToLeagueType = (
  league: ReplyRecord,
  leagueId: string,
  reply: unknown,
): VuzazadLeague => {
  // The settings are shaped from the whole reply, but only if this league's record has some.
  // Otherwise the field is left out below, so that a merge keeps the held settings.
  const settings = isRecord(league.settings)
    ? shapeLeagueSettings({ leagueId, settingsResponse: reply })
    : undefined
  return {
    id: orElse(text, leagueId)(league.leagueId),
    ...shapeRecord(LEAGUE, league),
    teams: shapeTeams(league, leagueId, reply),
    ...(settings && { settings }),
  }
}

/** `stamp`: season and id of the game, to set in each league. */
export const reduceLeagues = (leagues: unknown, reply: unknown, stamp: ReplyRecord = {}) =>
  shapeMap(leagues, (league, leagueId) =>
    reduceToLeagueType({ ...league, ...stamp }, leagueId, reply),
  )

/**
 * Tells a missing list from an empty one. An empty array is passed on as a list, while anything
 * that isn't an array is left out of the record.
 */
const listOnly = (sent: unknown) => (Array.isArray(sent) ? texts(sent) : UNREADABLE)

export const USER = { name: always(text) }

const APPLICATION = {
  /** "refused" or "full"; empty until the commissioner answers. */
  answer: always(textOrEmpty),
  leagueId: always(textOrEmpty),
  leagueName: always(textOrEmpty),
}

/**
 * Works like `listOnly`, but for records: entries that aren't records are dropped, and the rest of
 * the list is kept.
 */
const applications = (sent: unknown) =>
  Array.isArray(sent)
    ? sent.filter(isRecord).map((one) => shapeRecord(APPLICATION, one))
    : UNREADABLE

// Fields that the reply lacks are left out, so that a merge keeps the old values.
export const USER_IN_GAME = {
  applications: always(applications),
  isOverMaxTeams: always((sent) => flag(sent) ?? UNREADABLE),
  autopickIds: always(listOnly),
  /** In the user's order. */
  leagueIds: always(listOnly),
}

/**
 * The name is in the user's record itself, but the lists of leagues and autopicks are under
 * `games`, by game. `gameId` therefore decides whose season's lists are read.
 */
export const reduceToUserType = (
  user: ReplyRecord,
  userId: string,
  gameId: string,
): LeagueUser => ({
  id: orElse(text, userId)(user.userId),
  ...shapeRecord(USER, user),
  ...shapeRecord(USER_IN_GAME, recordAt(user, 'games', gameId)),
})

export const reduceUsers = (users: unknown, gameId: string) =>
  shapeMap(users, (user, userId) => reduceToUserType(user, userId, gameId))

export const AUTOPICK = {
  isReadyToDraft: always(flag),
  name: always(text),
  managerUserId: always(text, 'ownerUserId'),
}

export const reduceToAutopickType = (autopick: ReplyRecord, autopickId: string): AutopickEntry => ({
  id: orElse(text, autopickId)(autopick.autopickId),
  ...shapeRecord(AUTOPICK, autopick),
})

export const reduceAutopicks = (autopicks: unknown) => shapeMap(autopicks, reduceToAutopickType)
