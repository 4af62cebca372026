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
import { fetchSeasonTeams, fetchWeeks } from './footballData'

// Screens poll the week's games, although these rarely change. So games and standings are kept
// until the next hour, clubs until the next day.
const roundToHour = (time: number) => new Date(time).setMinutes(0, 0, 0)
const roundToDay = (time: number) => new Date(time).setHours(0, 0, 0, 0)

const fetchWeekGames = memoizeSuccess((authToken: AuthToken, week: SeasonWeek, _hour: number) =>
  GamesV2({ authToken }).gamesSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet({
    season: week.seasonValue,
    seasonType: week.seasonType,
    week: week.weekValue,
    withExternalIds: true,
  }),
)

const fetchStandings = memoizeSuccess(
  (authToken: AuthToken, season: number, seasonType: string, _hour: number) =>
    StandingsV2({ authToken }).standingsGet({ season, seasonType }),
)

/** All-star teams get the abbreviations of their conferences. */
export const normalizeTeamAbbreviation = (abbreviation: string): string =>
  abbreviation.replaceAll('KVP', 'KVC').replaceAll('LVP', 'LVC')

type Clubs = ReadonlyMap<string, LoadedClub>

const textOrNone = orElse(text, undefined)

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

const presentWeek = async (authToken: AuthToken): Promise<SeasonWeek> => {
  const { season, seasonType, week } = await fetchWeeks(authToken)
  if (season === undefined) throw new Error('Invalid current season data')
  return { seasonType, seasonValue: season, weekValue: week }
}

export const fetchGamesAndStandings = async ({
  authToken,
  week: asked,
}: WeekLoad): Promise<WeekGamesPayload> => {
  const week = asked ?? (await presentWeek(authToken))
  const now = currentTime()
  const season = week.seasonValue
  // In the playoffs, clubs keep their regular-season records.
  const standingsType = week.seasonType === 'PRE' ? 'PRE' : 'REG'
  const [weekGames, standings, clubs] = await Promise.all([
    fetchWeekGames(authToken, week, roundToHour(now)),
    fetchStandings(authToken, season, standingsType, roundToHour(now)),
    fetchSeasonTeams(authToken, season, roundToDay(now)),
  ])
  const teams = clubs.map((club) => ({
    ...club,
    abbreviation: normalizeTeamAbbreviation(club.abbreviation),
  }))
  const clubById: Clubs = new Map(teams.map((club) => [club.id, club]))
  const latest = standings?.weeks.filter(doesExist).at(-1)
  return {
    games: (weekGames?.games ?? []).filter(doesExist).map((game) => shapeGame(game, clubById)),
    teamRecords: (latest?.standings ?? []).filter(doesExist).map((row) => shapeRecord(RECORD, row)),
    teams,
    week,
    isDefaultWeek: !asked,
  }
}
