/*
 * Serves injury reports in three shapes: a list of players, a list by club and game, and full
 * reports of games with both clubs. The players in each shape come from `injuredIn`, which knows
 * only the current week and the statuses in `STATUS`. A request for another week therefore gets
 * empty lists instead of an error. `weekOf` and `injuredPerson` hold the fields that several
 * shapes share.
 */
import { LAST_WEEK } from '../../season/calendar'
import { clubsIn } from '../../season/games'
import type { Game, InjuryStatus, Player } from '../../season/types'
import { found } from '../found'
import {
  clubSummary,
  type FootballCall,
  type FootballReplies,
  matching,
  pageOf,
  REGULAR,
} from './call'
import { clubsAsked } from './clubs'
import { gamesAsked } from './games'
import { PERSON_CONDITIONS, personSummary } from './persons'

// Players on injured reserve (IR) aren't in the weekly report.
const STATUS: Readonly<Partial<Record<InjuryStatus, string>>> = {
  Q: 'QUESTIONABLE',
  D: 'DOUBTFUL',
  O: 'OUT',
}

/** Only the current week has a report. */
const injuredIn = ({ season }: FootballCall, week: number) =>
  week === season.currentWeek() ? season.players.filter(({ injury }) => STATUS[injury]) : []

/**
 * Empty for a game in any week but the current one, even if the club has injured players now.
 */
const injuredOf = (call: FootballCall, { week }: Game, code: string) =>
  injuredIn(call, week).filter(({ clubAbbreviation }) => clubAbbreviation === code)

const weekOf = ({ season }: FootballCall, week: number) => ({
  season: Number(season.year),
  seasonType: REGULAR,
  week,
})

/**
 * Expects a player from `injuredIn`. For one without a listed injury, `injuryStatus` would be
 * undefined.
 */
const injuredPerson = (call: FootballCall, player: Player) => ({
  person: personSummary(call, player),
  injuryStatus: STATUS[player.injury],
  position: player.position,
})

/**
 * Can write the current week without being told, because `injuredIn` returns no players for
 * another.
 */
const injuryRecord = (call: FootballCall, player: Player) => ({
  ...weekOf(call, call.season.currentWeek()),
  team: clubSummary(call, call.season.club(player.clubAbbreviation)),
  ...injuredPerson(call, player),
})

const injuries = (call: FootballCall) => {
  // Without a week in the request this is the current one, the only one that can have players.
  const week = call.fields.integer('week', call.season.currentWeek(), [0, LAST_WEEK])
  // The conditions for persons apply here too, so the list can be narrowed by club, position or
  // name.
  const injured = matching(call, injuredIn(call, week), PERSON_CONDITIONS)
  return pageOf(call, 'injuries', injured, injuryRecord)
}

const gameReport = (call: FootballCall, game: Game) => {
  // A club without injured players stays in the report, with an empty list.
  const side = (code: string) => ({
    team: clubSummary(call, call.season.club(code)),
    injuredPersons: injuredOf(call, game, code).map((player) => injuredPerson(call, player)),
  })
  const { id, stadium } = call.season.club(game.homeAbbreviation)
  return {
    id: game.id,
    gameTime: new Date(game.kickoff).toISOString(),
    venue: { id, name: stadium },
    home: side(game.homeAbbreviation),
    away: side(game.awayAbbreviation),
  }
}

/** Injury reports of the requested clubs, by game. */
const clubReports = (call: FootballCall) => {
  const clubs = clubsAsked(call)
  // Pairs each game with the requested clubs that play in it. If both clubs of a game are
  // requested, it gives two reports; if neither is, none.
  const reports = gamesAsked(call).flatMap((game) =>
    clubs
      .filter(({ abbreviation }) => clubsIn(game).includes(abbreviation))
      .map((club) => ({ club, game, injured: injuredOf(call, game, club.abbreviation) })),
  )
  // Done before paging, so that pages count only reports with players in them.
  const filled = reports.filter(({ injured }) => injured.length > 0)
  return pageOf(call, 'injuries', filled, (_, { club, game, injured }) => ({
    ...weekOf(call, game.week),
    teamId: club.id,
    gameId: game.id,
    injuredPersons: injured.map((player) => ({
      personId: player.qorGlobalEntityId,
      gameStatus: STATUS[player.injury],
    })),
  }))
}

/**
 * The report of a week keeps all of its requested games, even those without injured players, which
 * `clubReports` would drop.
 */
export const INJURIES: FootballReplies = {
  '/clubs/injuries': clubReports,
  '/injuries': injuries,
  '/injuries/report/game': (call) => gameReport(call, found(gamesAsked(call))),
  '/injuries/report/week': (call) => ({
    week: weekOf(call, Number(call.fields.text('week'))),
    games: gamesAsked(call).map((game) => gameReport(call, game)),
  }),
  '/injuries/team/{teamId}': injuries,
}
