/*
 * Reads players' statistics out of server replies and merges them into the held ones, which are
 * grouped by season, week and player id. A reply for a single week becomes a map of that week's
 * lines, which goes to mergeStats. Profiles and pages of players can span many weeks, so their
 * statistics are flattened into PlayerLine entries, regrouped by byWeek and merged deeply into
 * what is held. Points arrive under another person id, so takePoints can only place those whose id
 * reduceGlobalEntityIds has already put in the map.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import type { StatLine } from '@/domain/player/types'
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { mergeDeep } from '@/util/deepMerge'
import { type ReplyRecord, recordAt, recordsOf, shapeMap, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { mergeStats, type SeasonAndWeek } from './mergeStats'
import type { PlayerStatsState, StatsByWeek } from './types'

/** Fields of a player that contain statistics. */
type Statistics = 'advanced' | 'projectedLiveStats' | 'projectedStats' | 'stats'

const playersOf = (reply: unknown) => recordAt(getCurrentSeasonOrFirstGame(reply), 'players')

/**
 * Gives undefined if the season, the week or the line is missing or isn't a record. An empty line
 * is still a record and is returned, so callers can tell "no figures yet" from "not in the reply".
 */
const lineOf = (weeks: unknown, { season, week }: SeasonAndWeek) => {
  const lines = isRecord(weeks) ? weeks[season] : undefined
  const line = isRecord(lines) ? lines[week] : undefined
  return isRecord(line) ? line : undefined
}

interface WeekReply {
  readonly game: ReplyRecord
  readonly prevStats: StatsByWeek | null | undefined
  readonly weekAndSeason: SeasonAndWeek
}

/**
 * One object shared by all players whose line is cleared, so it must not be changed in place.
 */
const NOTHING: StatLine = {}

/** Takes a week's live statistics. Players without any in the reply keep theirs. */
export const reduceWeekStatsResponse = ({ game, prevStats, weekAndSeason }: WeekReply) => {
  const { season, week } = weekAndSeason
  const players = recordAt(game, 'players')
  // Starts from a copy of the week's held lines, so players that the loop skips keep theirs. With
  // nothing held, spreading undefined gives an empty map.
  const lines: Record<string, StatLine> = { ...prevStats?.[season]?.[week] }
  for (const playerId of Object.keys(players)) {
    const player = players[playerId]
    const stats = isRecord(player) ? player.stats : undefined
    if (!isRecord(stats)) continue
    const line = lineOf(stats.week, weekAndSeason)
    // For week 5 of 2026, `stats.week[2026][5]` replaces the held line. If the statistics only
    // cover other weeks or totals, the player has nothing for this week and the held line is
    // cleared. An empty `stats` object says nothing about the player, so the held line stays.
    if (line) lines[playerId] = line
    else if (Object.keys(stats).length > 0) lines[playerId] = NOTHING
  }
  return mergeStats(prevStats, weekAndSeason, lines)
}

/** Takes a week's projections. Players who aren't in the reply have none. */
const reduceProjection =
  (member: 'projectedLiveStats' | 'projectedStats') =>
  ({ game, prevStats, weekAndSeason }: WeekReply) => {
    const players = recordAt(game, 'players')
    // Starts empty, unlike the live statistics above, so a held projection isn't carried over into
    // the new lines.
    const lines: Record<string, StatLine> = {}
    for (const playerId of Object.keys(players)) {
      const line = lineOf(valueAt(players[playerId], member, 'week'), weekAndSeason)
      if (line) lines[playerId] = line
    }
    return mergeStats(prevStats, weekAndSeason, lines)
  }

export const reduceWeekProjectedStatsResponse = reduceProjection('projectedStats')
export const reduceWeekLiveProjectedStatsResponse = reduceProjection('projectedLiveStats')

interface PlayerLine {
  readonly line: StatLine
  readonly playerId: string
  readonly season: string
  readonly week: string
}

/**
 * Rebuilds the nesting from a flat list: season "2026", week "5" and player "7" end up at
 * `stats[2026][5][7]`, and totals at `stats.season[2026][7]`. If two entries share all three keys,
 * the later one wins.
 */
const byWeek = (playerLines: readonly PlayerLine[]): StatsByWeek => {
  const stats: Record<string, Record<string, Record<string, StatLine>>> = {}
  for (const { line, playerId, season, week } of playerLines) {
    stats[season] ??= {}
    stats[season][week] ??= {}
    stats[season][week][playerId] = line
  }
  return stats
}

/** All lines of a player's statistics. For totals, `season` is "season" and `week` is the year. */
const linesOf = (playerId: string, statistics: ReplyRecord): PlayerLine[] =>
  [...recordsOf(statistics.week), ['season', recordAt(statistics, 'season')] as const].flatMap(
    ([season, weeks]) => recordsOf(weeks).map(([week, line]) => ({ line, playerId, season, week })),
  )

/**
 * `players` only decides whose statistics are taken; the figures come from `statisticsOf`, so a
 * caller can combine several sources for each player. The lines are merged deeply, so a profile
 * adds to a held week without dropping the other players in it.
 */
const mergeStatistics = (
  held: StatsByWeek | null | undefined,
  players: ReplyRecord,
  statisticsOf: (playerId: string) => ReplyRecord,
): StatsByWeek => {
  const lines = recordsOf(players).flatMap(([playerId]) =>
    linesOf(playerId, statisticsOf(playerId)),
  )
  return mergeDeep(held ?? {}, byWeek(lines))
}

const withoutPts = ({ pts: _counted, ...line }: ReplyRecord) => line

/** If the server counts the points, `pts` in the statistics must not replace its count. */
const withoutCountedPoints = (statistics: ReplyRecord): ReplyRecord => ({
  season: shapeMap(statistics.season, withoutPts),
  week: shapeMap(statistics.week, (weeks) => shapeMap(weeks, withoutPts)),
})

interface DetailsReplies {
  readonly leagueId?: string | undefined
  readonly leaguePlayerDetailsResponse?: unknown
  readonly playerDetailsResponse: unknown
}

type HeldStats = Pick<
  PlayerStatsState,
  'advancedStats' | 'projectedLiveStats' | 'projectedStats' | 'stats'
>

/** Adds the statistics of a player's profile to the loaded ones. */
export const reducerPlayerDetailsResponse = (
  held: HeldStats,
  { leagueId = '', leaguePlayerDetailsResponse, playerDetailsResponse }: DetailsReplies,
) => {
  const players = playersOf(playerDetailsResponse)
  const league = getCurrentSeasonOrFirstGame(leaguePlayerDetailsResponse)
  // Read once for each reply, so the same setting applies to all players and kinds of statistics
  // in it.
  const isCountedByLeague = FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_POINTS)

  const own = (member: Statistics) => (playerId: string) => recordAt(players, playerId, member)
  // Lays the league's statistics over the player's own. The league's entry is looked up by league
  // id and player id.
  const withLeague = (member: Statistics) => (playerId: string) => {
    const inLeague = recordAt(league, 'leagues', leagueId, 'players', playerId)
    const statistics = recordAt(inLeague, member)
    // The league's `pts` is only dropped if the feature is on and the league's entry names an
    // `ownerTeamId`. For other players it is merged like any other figure.
    const isCounted = isCountedByLeague && Boolean(inLeague.ownerTeamId)
    return mergeDeep(
      own(member)(playerId),
      isCounted ? withoutCountedPoints(statistics) : statistics,
    )
  }
  // Only `projectedStats` and `stats` take figures from the league's reply; the other two kinds
  // come from the player's own profile alone.
  return {
    advancedStats: mergeStatistics(held.advancedStats, players, own('advanced')),
    projectedLiveStats: mergeStatistics(
      held.projectedLiveStats,
      players,
      own('projectedLiveStats'),
    ),
    projectedStats: mergeStatistics(held.projectedStats, players, withLeague('projectedStats')),
    stats: mergeStatistics(held.stats, players, withLeague('stats')),
  }
}

/** Adds the statistics of a page of players to the loaded ones. */
export const reduceLeaguePlayersResponse = (held: HeldStats, playersResponse: unknown) => {
  const players = playersOf(playersResponse)
  const own = (member: Statistics) => (playerId: string) => recordAt(players, playerId, member)
  // A page updates just these two kinds. The result has no keys for the others, so spreading it
  // over the state leaves them as they are.
  return {
    projectedStats: mergeStatistics(held.projectedStats, players, own('projectedStats')),
    stats: mergeStatistics(held.stats, players, own('stats')),
  }
}

/** Adds the points that the server counted to the statistics of their weeks. */
export const takePoints = (
  held: StatsByWeek | null | undefined,
  points: readonly ReplyRecord[],
  {
    globalEntityIds = {},
    season,
  }: {
    readonly globalEntityIds: PlayerStatsState['globalEntityIds']
    readonly season: string
  },
): StatsByWeek => {
  // If a player has several entries, the last one counts.
  const counted = new Map(points.map((point) => [globalEntityIds[String(point.playerId)], point]))
  // The line holds nothing but `pts`, so the deep merge sets the points beside the yards and
  // touchdowns already held for that week.
  const lines = [...counted].flatMap(([playerId, { points: pts, week }]) =>
    playerId ? [{ line: { pts }, playerId, season, week: String(week) }] : [],
  )
  return mergeDeep(held ?? {}, byWeek(lines))
}

/** Adds the reply's players to the map of QOR person id → player id. */
export const reduceGlobalEntityIds = (
  held: PlayerStatsState['globalEntityIds'] = {},
  reply: unknown,
): Readonly<Record<string, string>> => {
  // Players without a usable id are skipped, because an empty key would match points that carry no
  // id. If two players share an id, the later one wins.
  const named = recordsOf(playersOf(reply)).flatMap(([playerId, { qorGlobalEntityId }]) =>
    typeof qorGlobalEntityId === 'string' && qorGlobalEntityId !== ''
      ? [[qorGlobalEntityId, playerId] as const]
      : [],
  )
  // Merged into the held map, so players from earlier replies can still be found when a later page
  // doesn't include them.
  return mergeDeep(held, Object.fromEntries(named))
}
