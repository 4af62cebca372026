/*
 * Turns leagues, their teams and their managers into the JSON records that the game's replies
 * carry. `leagueRecord` is the base: it merges in the teams and divisions, whose order comes from
 * the standings, and then `more`, whose fields win over its own. `projectedLeagueRecord` builds on
 * that record and replaces the managed teams' entries with fuller ones. What a reply reveals
 * depends on the acting user: pending counts and lineup gains are only for a team's own managers.
 * `userRecords` is separate and describes the people behind the teams.
 */
import { type OpenPlace, openPlaces } from '../leagues/divisions'
import { MOST_TEAMS } from '../leagues/joining'
import { firstTeamName } from '../leagues/names'
import type { Trade } from '../leagues/trades/trades'
import { managedTeams } from '../leagues/turnout'
import type { League, LeagueTeam, Standing } from '../leagues/types'
import { budgetLeft } from '../leagues/waivers/waiverBudgets'
import { waiverPlace } from '../leagues/waivers/waiverOrder'
import type { Person } from '../season/types'
import type { GameCall } from './call'
import { gameIdOf } from './envelope'

/**
 * Gives a string with a fixed number of decimals, so 101.5 becomes "101.50".
 */
const twoPlaces = (points: number) => points.toFixed(2)

/**
 * Ranks and place are sent as strings, while wins, losses, ties and the counts keep the type they
 * have in the standing. Anything that compares `rank` with `playoffSeed` has to convert one of
 * them.
 */
const seasonStats = (standing: Standing) => ({
  rank: String(standing.rank),
  divisionRank: String(standing.divisionRank),
  rankChange: String(standing.rankChange),
  place: String(standing.place),
  wins: standing.wins,
  losses: standing.losses,
  ties: standing.ties,
  record: `${standing.wins}-${standing.losses}-${standing.ties}`,
  streak: standing.streak,
  pts: twoPlaces(standing.points),
  ptsAgainst: twoPlaces(standing.pointsAgainst),
  playoffSeed: standing.playoffSeed,
  playoffBracketType: standing.playoffBracketType,
  transactionAddCount: standing.addCount,
  transactionTradeCount: standing.tradeCount,
  trophyImageUrl: null,
})

const waiverStats = ({ season }: GameCall, league: League, team: LeagueTeam) => ({
  waiverBudgetRemaining: budgetLeft(league, team, season.currentWeek()),
  waiverPriority: waiverPlace(league, team),
})

/** A team without its players. */
export const teamRecord = ({ origin }: GameCall, team: LeagueTeam) => ({
  teamId: team.id,
  name: team.name,
  imageId: null,
  imageUrl: `${origin}${team.imageUrl}`,
  imageUrlLarge: `${origin}${team.imageUrl}`,
  ownerUserId: team.ownerUserId || null,
  coManagerUserId: team.coManagerUserIds[0] ?? null,
  isActive: true,
  optimizedLineupTimestamp: team.optimizedAt,
  divisionId: team.divisionId,
})

/** An open place is shown as a team without a manager. */
const openTeamRecord = ({ divisionId, id }: OpenPlace) => ({
  teamId: id,
  name: firstTeamName('', Number(id)),
  ownerUserId: null,
  coManagerUserId: null,
  isActive: false,
  divisionId,
  stats: { season: {} },
})

/** The league's teams, and its divisions with their teams in the order of the standings. */
const teamsAndDivisions = (call: GameCall, league: League) => {
  const { leagues, season } = call
  // The order of this list is what puts the teams in order within their divisions. Nothing below
  // sorts them again.
  const standings = leagues.standings(league.id)
  // A standing whose team isn't in `league.teams` is left out instead of producing a half-empty
  // record.
  const teams = standings.flatMap((standing) => {
    const team = league.teams.find(({ id }) => id === standing.teamId)
    if (!team) return []
    const ofSeason = { ...seasonStats(standing), ...waiverStats(call, league, team) }
    return [{ ...teamRecord(call, team), stats: { season: { [season.year]: ofSeason } } }]
  })
  // Open places come after the real teams, so they end up last in their division.
  const all = [...teams, ...openPlaces(league).map(openTeamRecord)]
  const divisions = league.divisions.map(({ id: divisionId, name }) => {
    // Filtering keeps the order of `all`. If the standings run 3, 1, 2 and teams 3 and 2 share a
    // division with open place 5, its `teamIds` are 3, 2, 5. A division without teams gets an
    // empty list.
    const teamIds = all.filter((team) => team.divisionId === divisionId).map(({ teamId }) => teamId)
    return [divisionId, { divisionId, name, teamIds }]
  })
  // `teams` is for lookup by id only: JavaScript lists integer-like keys such as "10" in ascending
  // order, whatever the order of insertion. The ranking survives only in the `teamIds` arrays.
  return {
    teams: Object.fromEntries(all.map((team) => [team.teamId, team])),
    divisions: Object.fromEntries(divisions),
  }
}

/** Numbers of pending claims and trades. Only the team's managers can see them. */
const pendingCounts = (
  { actingUser, leagues }: GameCall,
  { id: leagueId }: League,
  team: LeagueTeam,
) => {
  // Compares objects, not ids, so `team` must be the same object that `teamOf` returns. Without an
  // acting user, the lookup uses an empty id. For other teams the counts are missing, not "0".
  if (leagues.teamOf(leagueId, actingUser()?.userId ?? '') !== team) return {}
  // A claim counts as pending while it has no outcome.
  const claims = leagues
    .waiverClaims(leagueId)
    .filter(({ outcome, teamId }) => teamId === team.id && !outcome)
  // A trade counts for a team on either side of it, whether the team offered it or received it.
  const trades = (wanted: Trade['status']) =>
    leagues
      .trades(leagueId)
      .filter(({ status }) => status === wanted)
      .filter(({ tradee, trader }) => [trader.teamId, tradee.teamId].includes(team.id))
  return {
    waiverCount: String(claims.length),
    acceptedTradeCount: String(trades('accepted').length),
    proposedTradeCount: String(trades('proposed').length),
  }
}

/** Projected points. Only the team's managers can see how much a better lineup would add. */
const projectionsOf = (
  { actingUser, leagues, season }: GameCall,
  { id: leagueId }: League,
  team: LeagueTeam,
  weeks: readonly number[],
) => {
  // Decided once for the whole team, so the gain is either worked out for every requested week or
  // for none.
  const isOwn = leagues.teamOf(leagueId, actingUser()?.userId ?? '') === team
  const projections = weeks.map((week) => {
    const pts = twoPlaces(leagues.projectedPoints(leagueId, team.id, week))
    const gain = isOwn ? leagues.lineupGain(leagueId, team.id, week) : null
    // Null means that the gain isn't shown to this user or that there is none to tell. A gain of 0
    // is still sent, as "0.00".
    return [week, { pts, maxProjectedPtsDelta: gain === null ? null : twoPlaces(gain) }]
  })
  return { week: { [season.year]: Object.fromEntries(projections) } }
}

/**
 * A finished draft takes precedence: the league's phase is reported only until `isDrafted` is set.
 */
export const draftStatusOf = ({ isDrafted, phase }: League) => (isDrafted ? 'postdraft' : phase)

/** Always has these fields, because the app clears most of those that a reply leaves out. */
export const leagueRecord = (call: GameCall, league: League, more: object = {}) => ({
  leagueId: league.id,
  name: league.name,
  gameId: gameIdOf(call.season.year),
  season: call.season.year,
  draftStatus: draftStatusOf(league),
  draftType: league.settings.draftType,
  draftDateTime: league.draftAt && new Date(league.draftAt).toISOString(),
  isPreActivate: false,
  joinLeagueUrl: '',
  leagueType: league.type,
  logoImageUrl: `${call.origin}${league.imageUrl}`,
  mainHexColor: '013369',
  leagueManagerUserIds: league.managerUserIds,
  ownerUserId: league.ownerUserId,
  maxTeams: String(league.maxTeams),
  numTeams: managedTeams(league).length,
  ...teamsAndDivisions(call, league),
  ...more,
})

/** Adds the teams' projected points for this week and `week`, and their `pendingCounts`. */
export const projectedLeagueRecord = (
  call: GameCall,
  league: League,
  more: object = {},
  week = call.season.currentWeek(),
) => {
  const record = leagueRecord(call, league, more)
  // The set removes a duplicate: in week 5, asking for week 5 gives [5], and asking for week 7
  // gives [5, 7].
  const weeks = [...new Set([call.season.currentWeek(), week])]
  // Goes through the real teams only, so open places keep the plain entries they have in
  // `record.teams`. Before the draft there are no projections, and `projectedStats` is an empty
  // object.
  const teams = league.teams.map((team) => [
    team.id,
    {
      ...record.teams[team.id],
      ...pendingCounts(call, league, team),
      projectedStats: league.isDrafted ? projectionsOf(call, league, team, weeks) : {},
    },
  ])
  return { ...record, teams: { ...record.teams, ...Object.fromEntries(teams) } }
}

/** The leagues' managers, by id. `user` also gets the ids of their leagues, in the user's order. */
export const userRecords = (call: GameCall, leagues: readonly League[], user?: Person) => {
  // `filter(Boolean)` drops the empty owner id of a team that has no owner.
  const managers = leagues.flatMap(({ teams }) =>
    teams.flatMap(({ ownerUserId, coManagerUserIds }) =>
      [ownerUserId, ...coManagerUserIds].filter(Boolean),
    ),
  )
  // Keyed by id, so somebody who manages teams in several leagues appears once. An id without a
  // known person gets an empty name.
  const people = new Map(managers.map((id) => [id, call.leagues.person(id)?.name ?? '']))
  // Adds the user even if none of the given leagues is theirs, for example when the list is empty.
  if (user) people.set(user.userId, user.name)

  const gamesOf = (userId: string) => {
    // Other people's leagues and applications stay out of the reply: their `games` is empty.
    if (userId !== user?.userId) return {}
    const leagueIds = call.leagues.leaguesOf(userId).map(({ id }) => id)
    const autopickIds = call.leagues.autopicks.of(userId).map(({ id }) => id)
    // Leagues waiting for autopick use up places too, and the flag is already true when the sum
    // equals `MOST_TEAMS`.
    const isOverMaxTeams = leagueIds.length + autopickIds.length >= MOST_TEAMS
    const applications = call.leagues.applications
      .pendingOf(userId)
      .map(({ answer, league }) => ({ answer, leagueId: league.id, leagueName: league.name }))
    return {
      [gameIdOf(call.season.year)]: { applications, leagueIds, autopickIds, isOverMaxTeams },
    }
  }
  return Object.fromEntries(
    [...people].map(([userId, name]) => [
      userId,
      { userId, name: call.choices.names.get(userId) ?? name, games: gamesOf(userId) },
    ]),
  )
}
