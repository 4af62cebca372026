import type { League } from '../leagues/types'
import { type GameCall, type GameRoute, leagueOf } from './call'
import { envelope } from './envelope'
import { lastSeasonGame } from './lastSeason'
import { leagueRecord, userRecords } from './leagueRecords'

/** A reply about one league, with the people in it. */
const leagueReply = (call: GameCall, league: League, more: object = {}, top: object = {}) =>
  envelope(
    call.season,
    { leagues: { [league.id]: leagueRecord(call, league, more) } },
    { users: userRecords(call, [league]), ...top },
  )

const standings = (call: GameCall) => {
  const { fields, lastSeason, origin } = call
  if (fields.maybe('gameId') !== lastSeason.gameId) return leagueReply(call, leagueOf(call))
  const league = lastSeason.leagues.get(fields.text('leagueId'))
  return {
    systemConfig: { currentGameId: lastSeason.gameId },
    games: lastSeasonGame(lastSeason, league ? [league] : [], origin),
    users: {},
  }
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
  ['GET', '/league/teams', (call) => leagueReply(call, leagueOf(call))],
]
