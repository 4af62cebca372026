import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import { type ReplyRecord, recordAt, recordsOf, shapeMap, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { mergeStats, type SeasonAndWeek, withLine } from './mergeStats'
import type { PlayerStatsState, SeasonWeekStats, StatsByPlayer } from './types'

/** What a player's record calls its statistics. */
type Statistics = 'advanced' | 'projectedLiveStats' | 'projectedStats' | 'stats'

const playersOf = (reply: unknown) => recordAt(getCurrentSeasonOrFirstGame(reply), 'players')

const NO_WEEKS: SeasonWeekStats = {}

const hasWeek = (weeks: unknown, { season, week }: SeasonAndWeek): weeks is SeasonWeekStats =>
  isRecord(weeks) && isRecord(weeks[season]) && isRecord(weeks[season][week])

interface WeekReply {
  readonly game: ReplyRecord
  readonly prevStats: StatsByPlayer | null | undefined
  readonly weekAndSeason: SeasonAndWeek
}

/** The lines of a week's live reply; who has no statistics in it keeps what is held. */
export const reduceWeekStatsResponse = ({ game, ...target }: WeekReply): StatsByPlayer => {
  const players = recordAt(game, 'players')
  const getPlayerWeekStats = (playerId: string) => {
    const player = players[playerId]
    const stats = isRecord(player) ? player.stats : undefined
    if (!isRecord(stats)) return undefined
    if (hasWeek(stats.week, target.weekAndSeason)) return stats.week
    return Object.keys(stats).length > 0 ? NO_WEEKS : undefined
  }
  return mergeStats({ ...target, getPlayerWeekStats, playerIds: Object.keys(players) })
}

/** The lines of a week's projection; whom it leaves out is expected to do nothing. */
const reduceProjection =
  (member: 'projectedLiveStats' | 'projectedStats') =>
  ({ game, ...target }: WeekReply): StatsByPlayer => {
    const players = recordAt(game, 'players')
    const getPlayerWeekStats = (playerId: string) => {
      const weeks = valueAt(players[playerId], member, 'week')
      return hasWeek(weeks, target.weekAndSeason) ? weeks : NO_WEEKS
    }
    const playerIds = Object.keys({ ...target.prevStats, ...players })
    return mergeStats({ ...target, getPlayerWeekStats, playerIds })
  }

export const reduceWeekProjectedStatsResponse = reduceProjection('projectedStats')
export const reduceWeekLiveProjectedStatsResponse = reduceProjection('projectedLiveStats')

/** {season, week} as replies have it → season → week → line, and the totals under "season". */
const reshape = (statistics: ReplyRecord): SeasonWeekStats => ({
  ...shapeMap(statistics.week, (weeks) => shapeMap(weeks, (line) => line)),
  season: shapeMap(statistics.season, (line) => line),
})

const mergeStatistics = (
  held: StatsByPlayer | null | undefined,
  players: ReplyRecord,
  statisticsOf: (playerId: string) => ReplyRecord,
): StatsByPlayer =>
  mergeDeep(
    held ?? {},
    shapeMap(players, (_player, playerId) => reshape(statisticsOf(playerId))),
  )

const withoutPts = ({ pts: _counted, ...line }: ReplyRecord) => line

/** Where the league counts the points, those of its statistics don't belong beside its count. */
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

/** All that a player's profile tells of his statistics, added to what is held. */
export const reducerPlayerDetailsResponse = (
  held: HeldStats,
  { leagueId = '', leaguePlayerDetailsResponse, playerDetailsResponse }: DetailsReplies,
) => {
  const players = playersOf(playerDetailsResponse)
  const league = getCurrentSeasonOrFirstGame(leaguePlayerDetailsResponse)
  const isCountedByLeague = FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_POINTS)

  const own = (member: Statistics) => (playerId: string) => recordAt(players, playerId, member)
  const withLeague = (member: Statistics) => (playerId: string) => {
    const inLeague = recordAt(league, 'leagues', leagueId, 'players', playerId)
    const statistics = recordAt(inLeague, member)
    const isCounted = isCountedByLeague && Boolean(inLeague.ownerTeamId)
    return mergeDeep(
      own(member)(playerId),
      isCounted ? withoutCountedPoints(statistics) : statistics,
    )
  }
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

/** The statistics that a page of players brings along. */
export const reduceLeaguePlayersResponse = (held: HeldStats, playersResponse: unknown) => {
  const players = playersOf(playersResponse)
  const own = (member: Statistics) => (playerId: string) => recordAt(players, playerId, member)
  return {
    projectedStats: mergeStatistics(held.projectedStats, players, own('projectedStats')),
    stats: mergeStatistics(held.stats, players, own('stats')),
  }
}

/** Lays points that the league counted over the lines of their weeks. */
export const takePoints = (
  held: StatsByPlayer | null | undefined,
  points: readonly ReplyRecord[],
  {
    globalEntityIds = {},
    season,
  }: {
    readonly globalEntityIds: PlayerStatsState['globalEntityIds']
    readonly season: string
  },
): StatsByPlayer => {
  // Of several counts for one player the last one holds.
  const counted = new Map(points.map((point) => [globalEntityIds[String(point.playerId)], point]))
  const merged: Record<string, SeasonWeekStats> = { ...held }
  for (const [playerId, { points: pts, week: sentWeek }] of counted) {
    if (!playerId) continue
    const week = String(sentWeek)
    const player = held?.[playerId]
    merged[playerId] = withLine(player, { season, week }, { ...player?.[season]?.[week], pts })
  }
  return keepUnchanged(held ?? {}, merged)
}

/** League-wide person id → player id, with those whom the reply names. */
export const reduceGlobalEntityIds = (
  held: PlayerStatsState['globalEntityIds'] = {},
  reply: unknown,
): Readonly<Record<string, string>> => {
  const named = recordsOf(playersOf(reply)).flatMap(([playerId, { qorGlobalEntityId }]) =>
    typeof qorGlobalEntityId === 'string' && qorGlobalEntityId !== ''
      ? [[qorGlobalEntityId, playerId] as const]
      : [],
  )
  return mergeDeep(held, Object.fromEntries(named))
}
