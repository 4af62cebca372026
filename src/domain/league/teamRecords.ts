/*
 * Builds the teams of a league from two places in one reply. `shapeTeams` picks the game that
 * lists the teams, and `reduceLeagueTeams` pairs each team with the entry of the same id in the
 * league's own `teams`, which holds the statistics. `reduceToTeamType` then joins the two:
 * descriptive fields from the first, season figures and projections from the second.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { amount, decimal, flag, integer, orElse, text } from '@/util/conversions'
import {
  always,
  type ReplyRecord,
  recordAt,
  shapeMap,
  shapeRecord,
  valueAt,
  whenPresent,
  whenSet,
} from '@/util/shapeRecord'
import type { VuzazadTeam } from './types'

/**
 * An unreadable or missing rank becomes 0, which is also what `getTeamRank` returns when a team
 * has no standing.
 */
const place = orElse(integer, 0)

const SEASON_STATS = {
  divisionRank: always(place),
  losses: always(amount),
  place: always(place),
  playoffBracketType: always(text),
  playoffSeed: always(amount),
  pts: always(amount),
  ptsAgainst: always(amount),
  rank: always(place),
  rankChange: always(place),
  record: always(text),
  streak: always(text),
  ties: always(amount),
  transactionAddCount: always(amount),
  transactionTradeCount: always(amount),
  trophyImageUrl: always(text),
  waiverBudgetRemaining: always(amount),
  waiverPriority: always(amount),
  wins: always(amount),
}

export const reduceToTeamStatsType = (stats: ReplyRecord) => shapeRecord(SEASON_STATS, stats)

/** Season → standing. */
export const reduceSeasonStats = (stats: unknown) =>
  shapeMap(valueAt(stats, 'season'), reduceToTeamStatsType)

/**
 * Keeps a missing projection, null, apart from a real projection of 0 points, which `??` lets
 * through.
 */
const decimalOrNull = (sent: unknown) => decimal(sent) ?? null

const WEEK_PROJECTION = {
  /** Points that the best lineup would add. */
  maxProjectedPtsDelta: always(decimalOrNull),
  pts: always(decimalOrNull),
}

export const reduceToTeamWeekProjectedStatsType = (projection: ReplyRecord) =>
  shapeRecord(WEEK_PROJECTION, projection)

/** Season → week → projection. */
export const reduceWeekProjectedStats = (projectedStats: unknown) =>
  shapeMap(valueAt(projectedStats, 'week'), (weeks) =>
    shapeMap(weeks, reduceToTeamWeekProjectedStatsType),
  )

/**
 * `VuzazadTeam` takes its fields from this table, so an edit here changes that type as well. The
 * manager's id is sent under another name, `ownerUserId`.
 */
export const TEAM = {
  coManagerUserId: always(text),
  imageId: always(text),
  imageUrl: always(text),
  imageUrlLarge: always(text),
  isActive: always(orElse(flag, false)),
  name: always(text),
  optimizedLineupTimestamp: always(amount),
  managerUserId: always(text, 'ownerUserId'),
  acceptedTradeCount: whenPresent(integer),
  proposedTradeCount: whenPresent(integer),
  waiverCount: whenPresent(integer),
  divisionId: whenSet(text),
}

/** `standing`: the part of the reply that has the team's statistics. */
export const reduceToTeamType = (
  team: ReplyRecord,
  teamId: string,
  standing: ReplyRecord = team,
): VuzazadTeam => ({
  id: orElse(text, teamId)(team.teamId),
  ...shapeRecord(TEAM, team),
  stats: { season: reduceSeasonStats(standing.stats) },
  ...('projectedStats' in standing && {
    projectedStats: { week: reduceWeekProjectedStats(standing.projectedStats) },
  }),
})

/** `standings`: team id → the part of the reply that has the team's statistics. */
export const reduceLeagueTeams = (teams: unknown, standings: unknown) =>
  shapeMap(teams, (team, teamId) => reduceToTeamType(team, teamId, recordAt(standings, teamId)))

/** Reads the teams from the reply's game, and their statistics from `league`. */
export const shapeTeams = (league: ReplyRecord, leagueId: string, reply: unknown) => {
  // Without a readable `gameId` this is falsy, and the next line takes the game that
  // `getCurrentSeasonOrFirstGame` chooses.
  const gameId = orElse(text, '')(league.gameId)
  const game = gameId ? valueAt(reply, 'games', gameId) : getCurrentSeasonOrFirstGame(reply)
  // The game's list decides which teams exist: a team found only in `league.teams` is left out.
  return reduceLeagueTeams(valueAt(game, 'leagues', leagueId, 'teams'), league.teams)
}
