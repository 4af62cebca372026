/*
 * Answers requests about a single league, with its record and its managers wrapped in the usual
 * envelope. Requests for another season's standings go to `pastStandings` instead.
 */
import type { League } from '../leagues/types'
import { almanac, pastStandings } from './almanac'
import { type GameCall, type GameRoute, leagueOf } from './call'
import { envelope, gameIdOf } from './envelope'
import { leagueRecord, userRecords } from './leagueRecords'

/**
 * `more` adds fields to the league's record, while `top` adds them beside `users` and can replace
 * it.
 */
export const leagueReply = (call: GameCall, league: League, more: object = {}, top: object = {}) =>
  envelope(
    call.season,
    { leagues: { [league.id]: leagueRecord(call, league, more) } },
    { users: userRecords(call, [league]), ...top },
  )

const standings = (call: GameCall) => {
  // A request without `gameId` means the current season.
  const gameId = call.fields.maybe('gameId') ?? gameIdOf(call.season.year)
  return gameId === gameIdOf(call.season.year)
    ? leagueReply(call, leagueOf(call))
    : pastStandings(call, gameId)
}

export const LEAGUE_ROUTES: readonly GameRoute[] = [
  [
    'GET',
    '/league/settings',
    (call) => {
      const league = leagueOf(call)
      return leagueReply(call, league, { settings: call.leagues.settings(league.id) })
    },
  ],
  ['GET', '/league/standings', standings],
  ['GET', '/league/almanac', almanac],
  ['GET', '/league/teams', (call) => leagueReply(call, leagueOf(call))],
]
