/*
 * Ranks teams across leagues. The standings of all leagues with the requested `siteId` are joined
 * into one list, sorted by points and cut to the requested length before names and logos are
 * looked up.
 */
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { teamRecord } from './leagueRecords'

const ROWS = 50
const MOST_ROWS = 500

/** The teams with the most points in a tournament. All its leagues have the same `siteId`. */
const leaderboard = (call: GameCall) => {
  const { choices, fields, leagues, season } = call
  const siteId = fields.text('siteId')
  const count = fields.integer('count', ROWS, [1, MOST_ROWS])
  // Each standing keeps its league, because a team is looked up by both ids. `filter` makes a new
  // array, so sorting leaves `leagues.all` as it was.
  const teams = leagues.all
    .filter(({ settings }) => settings.siteId === siteId)
    .flatMap((league) => leagues.standings(league.id).map((standing) => ({ league, standing })))
    .sort((one, other) => other.standing.points - one.standing.points)
    .slice(0, count)
  // Teams with equal points still get different ranks, in the order in which their leagues and
  // standings came.
  const rows = teams.map(({ league, standing }, index) => {
    const { losses, points, teamId, ties, wins } = standing
    const team = leagues.team(league.id, teamId)
    const userId = team.ownerUserId
    return {
      rank: index + 1,
      team_id: teamId,
      team_name: team.name,
      team_logo_url: teamRecord(call, team).imageUrl,
      league_id: league.id,
      user_name: choices.names.get(userId) ?? leagues.person(userId)?.name ?? '',
      record: `${wins}-${losses}-${ties}`,
      pts: points.toFixed(2),
    }
  })
  return envelope(season, { leaderboards: { [siteId]: rows } })
}

export const LEADERBOARD_ROUTES: readonly GameRoute[] = [['GET', '/leaderboard', leaderboard]]
