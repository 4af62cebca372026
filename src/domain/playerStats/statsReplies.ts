import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import { type ReplyRecord, recordAt, recordsOf, shapeMap } from '@/util/shapeRecord'
import { mergeWeek, type SeasonAndWeek, withLine } from './mergeWeek'
import type { PlayerStatsState, SeasonWeekStats, StatsByPlayer } from './types'

/** What a player's record calls its statistics. */
type Statistics = 'advanced' | 'projectedLiveStats' | 'projectedStats' | 'stats'

const playersOf = (reply: unknown) => recordAt(getCurrentSeasonOrFirstGame(reply), 'players')

/** The lines of a week's live reply; who isn't in it keeps what is held. */
export const reduceWeekStats = (
  held: StatsByPlayer | null | undefined,
  reply: unknown,
  { season, week }: SeasonAndWeek,
): StatsByPlayer => mergeWeek(held, { member: 'stats', players: playersOf(reply), season, week })

/** The lines of a week's projection; whom it leaves out is expected to do nothing. */
export const reduceWeekProjections = (
  held: StatsByPlayer | null | undefined,
  reply: unknown,
  { season, week }: SeasonAndWeek,
  member: 'projectedLiveStats' | 'projectedStats',
): StatsByPlayer => {
  const sent = playersOf(reply)
  const leftOut = Object.keys(held ?? {}).filter((playerId) => !Object.hasOwn(sent, playerId))
  const players = { ...sent, ...Object.fromEntries(leftOut.map((playerId) => [playerId, {}])) }
  return mergeWeek(held, { member, players, season, week })
}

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
export const reducePlayerDetailsResponse = (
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
    readonly season: number | string
  },
): StatsByPlayer => {
  const merged: Record<string, SeasonWeekStats> = {}
  for (const { playerId: personId, points: pts, week: sentWeek } of points) {
    const playerId = globalEntityIds[String(personId)]
    if (!playerId) continue
    const week = String(sentWeek)
    const player = merged[playerId] ?? held?.[playerId]
    merged[playerId] = withLine(player, { season, week }, { ...player?.[season]?.[week], pts })
  }
  return keepUnchanged(held ?? {}, { ...held, ...merged })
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
