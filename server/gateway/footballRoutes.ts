import type { FastifyRequest } from 'fastify'
import { range } from '@/util/values'
import { type Fields, fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { LAST_WEEK } from '../season/calendar'
import type { Club, Game, GameState, Season } from '../season/types'

interface FootballCall {
  readonly season: Season
  readonly fields: Fields
  readonly origin: string
}

type FootballRoute = Route<FootballCall>

const DAY = 86_400_000
const REGULAR = 'REG'

const logoOf = (origin: string, { abbreviation }: Club) =>
  `${origin}/pictures/clubs/${abbreviation}.png`

const fullNameOf = ({ location, nickName }: Club) => `${location} ${nickName}`

const clubSummary = ({ origin }: FootballCall, club: Club) => ({
  id: club.id,
  currentLogo: logoOf(origin, club),
  fullName: fullNameOf(club),
})

const weekRecord = (call: FootballCall, week: number) => {
  const { season } = call
  const { startsAt, byeClubs } = season.week(week)
  const dayOf = (moment: number) => new Date(moment).toISOString().slice(0, 10)
  return {
    season: Number(season.year),
    seasonType: REGULAR,
    week,
    weekType: REGULAR,
    dateBegin: dayOf(startsAt),
    dateEnd: dayOf(startsAt + 6 * DAY),
    byeTeams: byeClubs.map((code) => clubSummary(call, season.club(code))),
  }
}

/** The day has no hour: its middle tells best which week it belongs to. */
const weekOfDay = (call: FootballCall) => {
  const moment = Date.parse(`${call.fields.text('date')}T12:00:00`)
  if (Number.isNaN(moment)) {
    throw new RequestError(400, 'date', 'Write the date as year, month and day: 2026-10-25.')
  }
  const isToday = Math.abs(moment - call.season.now()) < DAY
  return weekRecord(call, isToday ? call.season.currentWeek() : call.season.weekAt(moment))
}

const gameRecord = (call: FootballCall, game: Game) => {
  const home = call.season.club(game.homeAbbreviation)
  const time = new Date(game.kickoff).toISOString()
  return {
    id: game.id,
    homeTeam: clubSummary(call, home),
    awayTeam: clubSummary(call, call.season.club(game.awayAbbreviation)),
    category: 'OTHER',
    date: time.slice(0, 10),
    time,
    broadcastInfo: {
      homeNetworkChannels: [game.network],
      awayNetworkChannels: [game.network],
      internationalWatchOptions: [],
      territory: 'NATIONAL',
    },
    neutralSite: false,
    venue: { id: home.id, name: home.stadium },
    season: Number(call.season.year),
    seasonType: REGULAR,
    status: 'SCHEDULED',
    week: game.week,
    weekType: REGULAR,
    externalIds: [{ source: 'gamedetail', id: game.id }],
    ticketUrl: null,
    ticketVendors: [],
  }
}

/** The one season that is played here; other years and season types have nothing. */
const isPlayed = ({ fields, season }: FootballCall) =>
  fields.text('season') === season.year && fields.text('seasonType') === REGULAR

const gamesAsked = (call: FootballCall) =>
  isPlayed(call) ? call.season.gamesOfWeek(call.fields.integer('week', 1, [0, LAST_WEEK])) : []

const QUARTERS = ['UNSPECIFIED', 'Q1', 'Q2', 'Q3', 'Q4', 'OVERTIME'] as const

const quarterOf = ({ phase, quarter }: GameState) => {
  if (phase === 'FINAL') return 'END_OF_GAME'
  return phase === 'HALFTIME' ? 'HALFTIME' : QUARTERS[quarter]
}

const summaryRecord = ({ season }: FootballCall, game: Game) => {
  const state = season.gameState(game)
  const side = (code: string, name: 'home' | 'away', total: number) => ({
    teamId: season.club(code).id,
    hasPossession: state.possession === name,
    score: { total },
  })
  return {
    gameId: game.id,
    clock: state.clock,
    distance: state.situation?.yardsToGo ?? null,
    down: state.situation?.down ?? null,
    isGoalToGo:
      state.situation !== null && state.situation.yardsToGo >= state.situation.yardsToGoal,
    phase: state.phase,
    quarter: quarterOf(state),
    startTime: new Date(game.kickoff).toISOString(),
    homeTeam: side(game.homeAbbreviation, 'home', state.homeScore),
    awayTeam: side(game.awayAbbreviation, 'away', state.awayScore),
  }
}

const standings = (call: FootballCall) => {
  const { season } = call
  const clubs = season.clubs.map((club) => {
    const { wins, losses, ties } = season.clubRecord(club.abbreviation)
    const games = wins + losses + ties
    const winPct = games > 0 ? (wins + ties / 2) / games : 0
    return { team: clubSummary(call, club), overall: { games, wins, losses, ties, winPct } }
  })
  const weeks = isPlayed(call) ? [{ week: season.currentWeek(), standings: clubs }] : []
  return { season: Number(season.year), seasonType: REGULAR, weeks, pagination: {} }
}

const clubsOfSeason = ({ fields, origin, season }: FootballCall) => ({
  teams: season.clubs.map((club) => ({
    id: club.id,
    season: Number(fields.maybe('season') ?? season.year),
    abbreviation: club.abbreviation,
    fullName: fullNameOf(club),
    teamType: 'TEAM',
    conferenceFullName: `${club.conference} Conference`,
    divisionFullName: `${club.conference} ${club.division}`,
    currentLogo: logoOf(origin, club),
    location: club.location,
    nickName: club.nickName,
    venues: [{ id: club.id, name: club.stadium }],
  })),
  pagination: {},
})

export const FOOTBALL_ROUTES: readonly FootballRoute[] = [
  ['GET', '/football/v2/weeks/date/:date', weekOfDay],
  [
    'GET',
    '/football/v2/weeks/season/:season',
    (call) => ({ weeks: range(1, LAST_WEEK).map((week) => weekRecord(call, week)) }),
  ],
  [
    'GET',
    '/football/v2/games/season/:season/seasonType/:seasonType/week/:week',
    (call) => ({ games: gamesAsked(call).map((game) => gameRecord(call, game)), pagination: {} }),
  ],
  ['GET', '/football/v2/standings', standings],
  ['GET', '/football/v2/teams/history', clubsOfSeason],
  [
    'GET',
    '/football/v2/stats/live/game-summaries',
    (call) => ({ data: gamesAsked(call).map((game) => summaryRecord(call, game)), pagination: {} }),
  ],
]

export const toFootballCall =
  (season: Season) =>
  (request: FastifyRequest): FootballCall => ({
    season,
    fields: fieldsOf(request),
    origin: `${request.protocol}://${request.host}`,
  })
