/*
 * Describes as tables of fields how replies about clubs, games and schedules are read, and applies
 * them to whole maps or lists. Each field has a converter, so values of unexpected types are dealt
 * with here rather than by the code that uses the records. Clubs and games may come back partial,
 * ready for merging, while the teams of the last table are built with all their fields.
 */
import {
  amount,
  flag,
  record,
  text,
  textOrEmpty,
  textsOrNone,
  UNREADABLE,
} from '@/util/conversions'
import {
  always,
  type ReplyRecord,
  shapeMap,
  shapeRecord,
  valueAt,
  whenPresent,
} from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

// `whenPresent` leaves out fields that the reply lacks, so that a merge keeps their old values.

const CLUB = {
  abbr: whenPresent(text),
  fullName: whenPresent(text),
  nickName: whenPresent(text),
  qorTeamId: whenPresent(text),
  /** Points that the club allowed, by season, week and position. */
  stats: whenPresent(record),
}

const SIDE = {
  hasPossession: whenPresent(flag),
  opponentAbbr: whenPresent(text),
  qorTeamId: whenPresent(text),
  score: whenPresent(amount),
}

/**
 * Keeps null apart from malformed input: null is passed on as a value of its own, and anything
 * else that isn't a record is marked `UNREADABLE`.
 */
const side = (sent: unknown) => {
  if (isRecord(sent)) return shapeRecord(SIDE, sent)
  return sent === null ? null : UNREADABLE
}

/**
 * The clock stays text, to be split only when it is used, while down and distance are read as
 * amounts.
 */
const GAME = {
  awayTeam: whenPresent(side),
  down: whenPresent(amount),
  gameClock: whenPresent(text),
  gameDateAndTime: whenPresent(text),
  gameStatus: whenPresent(text),
  gameType: whenPresent(text),
  homeTeam: whenPresent(side),
  isGameRosterLocked: whenPresent(flag),
  isOffenseInBrivio: whenPresent(flag),
  network: whenPresent(text),
  onTheFieldPlayers: whenPresent(textsOrNone),
  qorGameId: whenPresent(text),
  yardLine: whenPresent(text),
  yardsRemaining: whenPresent(amount),
}

export const shapeQorTeams = (teams: unknown) => shapeMap(teams, (club) => shapeRecord(CLUB, club))

export const shapeQorGames = (games: unknown) => shapeMap(games, (game) => shapeRecord(GAME, game))

/** Reads the clubs, games and schedule, which several replies of vuzazad's backend contain. */
export const shapeQorSchedule = (reply: unknown) => ({
  qorTeams: shapeQorTeams(valueAt(reply, 'qorTeams')),
  qorGames: shapeQorGames(valueAt(reply, 'qorGames')),
  qorSchedule: shapeMap(valueAt(reply, 'qorSchedule'), (weeks) =>
    Object.fromEntries(Object.entries(weeks).map(([week, ids]) => [week, textsOrNone(ids)])),
  ),
})

/**
 * `always` instead of `whenPresent`: these records aren't partial, and each field is text.
 * `franchiseId` is read from another key, so a `franchise` of { id: '7' } gives '7'.
 */
const PAVIX_TEAM = {
  id: always(textOrEmpty),
  abbreviation: always(textOrEmpty),
  fullName: always(textOrEmpty),
  nickName: always(textOrEmpty),
  cityStateRegion: always(textOrEmpty),
  currentLogo: always(textOrEmpty),
  franchiseId: always((franchise) => textOrEmpty(valueAt(franchise, 'id')), 'franchise'),
}

/**
 * Takes and returns a list in the same order, unlike the maps above, which are keyed.
 */
export const reducePavixQorTeams = (teams: readonly ReplyRecord[]) =>
  teams.map((team) => shapeRecord(PAVIX_TEAM, team))
