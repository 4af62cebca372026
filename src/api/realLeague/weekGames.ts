/*
 * Combines three replies, a week's games, the season's standings and its clubs, into one payload
 * for the store. The week is settled first, because its season and season type decide what is
 * requested; then the three requests run together. Each goes through a memo that is replaced when
 * a new hour or day begins. The clubs are indexed by id to name both sides of a game, while tables
 * of converters turn raw games and standings rows into typed ones.
 */
import { isValid } from 'date-fns/isValid'
import type { AuthToken } from '@/auth/authToken'
import type {
  LoadedClub,
  SeasonWeek,
  WeekGame,
  WeekGamesPayload,
  WeekGameTeam,
} from '@/domain/qor/types'
import { integer, orElse, text, textOrEmpty, textsOrNone } from '@/util/conversions'
import { memoizeSuccess } from '@/util/memoize'
import {
  always,
  type ReplyRecord,
  recordsOf,
  required,
  shapeRecord,
  valueAt,
} from '@/util/shapeRecord'
import { doesExist, isRecord } from '@/util/values'
import { GamesV2 } from '../gateway/football/apis/GamesApi'
import { StandingsV2 } from '../gateway/football/apis/StandingsApi'
import { currentTime } from './clock'
import { fetchCurrentWeek, loadSeasonTeams } from './footballData'

/**
 * The setter returns the changed time as a number, in local time: 14:37:12 becomes 14:00:00.000 of
 * the same day.
 */
const startOfHour = (time: number) => new Date(time).setMinutes(0, 0, 0)
const startOfDay = (time: number) => new Date(time).setHours(0, 0, 0, 0)

/**
 * Remembers the last successful reply until the next hour or day begins. Screens poll the week's
 * games, although these rarely change.
 */
const oncePer = <Arguments extends readonly unknown[], Result>(
  startOfPeriod: (time: number) => number,
  load: (...values: Arguments) => Result,
) => {
  let loadOnce = memoizeSuccess(load)
  let loadedIn = 0
  return (...values: Arguments): Result => {
    const period = startOfPeriod(currentTime())
    // A new memo is the only way an old reply is dropped. With startOfHour, calls at 14:05 and
    // 14:50 get the same period and share a memo, while a call at 15:01 replaces it. Nothing runs
    // on a timer, so the change happens on the first call of the new period.
    if (period !== loadedIn) loadOnce = memoizeSuccess(load)
    loadedIn = period
    return loadOnce(...values)
  }
}

const fetchWeekGames = oncePer(startOfHour, (authToken: AuthToken, week: SeasonWeek) =>
  GamesV2({ authToken }).gamesSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet({
    season: week.seasonValue,
    seasonType: week.seasonType,
    week: week.weekValue,
    withExternalIds: true,
  }),
)

const fetchStandings = oncePer(
  startOfHour,
  (authToken: AuthToken, season: number, seasonType: string) =>
    StandingsV2({ authToken }).standingsGet({ season, seasonType }),
)

const fetchTeams = oncePer(startOfDay, loadSeasonTeams)

/** All-star teams get the abbreviations of their conferences. */
export const normalizeTeamAbbreviation = (abbreviation: string): string =>
  abbreviation.replaceAll('KVP', 'KVC').replaceAll('LVP', 'LVC')

type Clubs = ReadonlyMap<string, LoadedClub>

const textOrNone = orElse(text, undefined)

/**
 * The home channels count only if the away member is null or undefined. An away list that is
 * present but empty still wins.
 */
const channelsOf = (broadcast: unknown) =>
  isRecord(broadcast)
    ? textsOrNone(broadcast.awayNetworkChannels ?? broadcast.homeNetworkChannels)
    : undefined

// An unreadable kickoff counts as not set yet, so that the week's other games still load.
const kickoffOf = (time: unknown) =>
  time instanceof Date && isValid(time) ? time.toISOString() : undefined

const GAME = {
  id: always(textOrEmpty),
  gameDetailId: always((ids) => {
    // Each entry is a pair of key and record, so the id is read from the second element. Without a
    // source named "gamedetail", detail is undefined and the converter's fallback, undefined,
    // becomes the id.
    const detail = recordsOf(ids).find(([, { source }]) => source === 'gamedetail')
    return textOrNone(detail?.[1].id)
  }, 'externalIds'),
  gameTime: always(kickoffOf, 'time'),
  gameType: always(textOrNone, 'status'),
  networkChannels: required(channelsOf, 'broadcastInfo'),
}

const WEEK = {
  seasonType: always(textOrNone),
  seasonValue: always(integer, 'season'),
  weekValue: always(integer, 'week'),
}

/**
 * A team whose id isn't among the clubs keeps its id and gets no abbreviation or nickname, so the
 * game itself isn't lost.
 */
const sideOf = (team: unknown, clubs: Clubs): WeekGameTeam => {
  const id = textOrEmpty(valueAt(team, 'id'))
  const club = clubs.get(id)
  return { id, abbreviation: club?.abbreviation, nickName: club?.nickName }
}

const shapeGame = (game: ReplyRecord, clubs: Clubs): WeekGame => ({
  ...shapeRecord(GAME, game),
  awayTeam: sideOf(game.awayTeam, clubs),
  homeTeam: sideOf(game.homeTeam, clubs),
  week: shapeRecord(WEEK, game),
})

const nameOf = (member: string) => (team: unknown) =>
  isRecord(team) ? textOrEmpty(team[member]) : undefined
/**
 * A missing count inside an existing record becomes 0, but a missing record becomes undefined.
 * This keeps "no ties reported" apart from "no totals at all".
 */
const countOf = (member: string) => (overall: unknown) =>
  isRecord(overall) ? (integer(overall[member]) ?? 0) : undefined

const RECORD = {
  teamId: required(nameOf('id'), 'team'),
  fullName: required(nameOf('fullName'), 'team'),
  overallWin: required(countOf('wins'), 'overall'),
  overallLoss: required(countOf('losses'), 'overall'),
  overallTie: required(countOf('ties'), 'overall'),
}

interface WeekLoad {
  readonly authToken: AuthToken
  /** Default: the current week. */
  readonly week?: SeasonWeek | undefined
}

/**
 * The season is checked here because the standings and the clubs can't be requested without it.
 */
const currentWeek = async (authToken: AuthToken): Promise<SeasonWeek> => {
  const { season, seasonType, week } = await fetchCurrentWeek(authToken)
  if (season === undefined) throw new Error('Invalid current season data')
  return { seasonType, seasonValue: season, weekValue: week }
}

export const fetchGamesAndStandings = async ({
  authToken,
  week: chosenWeek,
}: WeekLoad): Promise<WeekGamesPayload> => {
  const week = chosenWeek ?? (await currentWeek(authToken))
  const season = week.seasonValue
  // In the playoffs, clubs keep their regular-season records.
  const standingsType = week.seasonType === 'PRE' ? 'PRE' : 'REG'
  // If one of these fails, the load fails: an empty reply would look like a week without games.
  const [weekGames, standings, clubs] = await Promise.all([
    fetchWeekGames(authToken, week),
    fetchStandings(authToken, season, standingsType),
    fetchTeams(authToken, season),
  ])
  // The clubs come from a remembered reply, so each is copied instead of changed in place.
  const teams = clubs.map((club) => ({
    ...club,
    abbreviation: normalizeTeamAbbreviation(club.abbreviation),
  }))
  // Built from the adjusted clubs, so that a game and the team list show the same abbreviation,
  // such as "KVC" for a club received as "KVP".
  const clubById: Clubs = new Map(teams.map((club) => [club.id, club]))
  // The last week that exists holds the records to show: for [week 1, week 2, null] that is week
  // 2. Without standings, latest is undefined and teamRecords becomes an empty list.
  const latest = standings?.weeks.filter(doesExist).at(-1)
  return {
    games: (weekGames?.games ?? []).filter(doesExist).map((game) => shapeGame(game, clubById)),
    teamRecords: (latest?.standings ?? []).filter(doesExist).map((row) => shapeRecord(RECORD, row)),
    teams,
    week,
    isDefaultWeek: !chosenWeek,
  }
}
