import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import type { StatLine } from '@/domain/player/types'
import { mergeDeep } from '@/util/deepMerge'
import { type ReplyRecord, recordAt, recordsOf, shapeMap, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { mergeStats } from './mergeStats'
import type { PlayerStatsState, SeasonWeekStats, StatsByPlayer } from './types'

/** What a player's record calls its statistics. */
type Statistics = 'advanced' | 'projectedLiveStats' | 'projectedStats' | 'stats'

export interface SeasonAndWeek {
  readonly season: number | string
  readonly week: number | string
}

const playersOf = (reply: unknown) => recordAt(getCurrentSeasonOrFirstGame(reply), 'players')

const EMPTY_LINE: StatLine = {}

/** One week's line of each of the players; an empty one for who has none. */
export const getFilteredStats = ({
  getPlayerWeekStats,
  playerIds,
  weekAndSeason: { season, week },
}: {
  readonly getPlayerWeekStats: (playerId: string) => unknown
  readonly playerIds: readonly string[]
  readonly weekAndSeason: SeasonAndWeek
}): StatsByPlayer => {
  const [seasonKey, weekKey] = [String(season), String(week)]
  const filtered: Record<string, SeasonWeekStats> = {}
  for (const playerId of playerIds) {
    const line = valueAt(getPlayerWeekStats(playerId), 'week', seasonKey, weekKey)
    filtered[playerId] = { [seasonKey]: { [weekKey]: isRecord(line) ? line : EMPTY_LINE } }
  }
  return filtered
}

const hasMembers = (value: unknown) => isRecord(value) && Object.keys(value).length > 0

/** The lines of a week's live reply; who has none in it keeps what is held. */
export const reduceWeekStatsResponse = (statsResponse: unknown, weekAndSeason: SeasonAndWeek) => {
  const players = playersOf(statsResponse)
  const statsOf = (playerId: string) => valueAt(players[playerId], 'stats')
  return getFilteredStats({
    getPlayerWeekStats: statsOf,
    playerIds: Object.keys(players).filter((playerId) => hasMembers(statsOf(playerId))),
    weekAndSeason,
  })
}

/** The lines of a week's projection; whom it leaves out is expected to do nothing. */
export const reduceWeekProjections = ({
  held,
  member,
  reply,
  weekAndSeason,
}: {
  readonly held: StatsByPlayer | null | undefined
  readonly member: 'projectedLiveStats' | 'projectedStats'
  readonly reply: unknown
  readonly weekAndSeason: SeasonAndWeek
}) => {
  const players = playersOf(reply)
  const left = Object.keys(held ?? {}).filter((playerId) => !Object.hasOwn(players, playerId))
  return getFilteredStats({
    getPlayerWeekStats: (playerId) => valueAt(players[playerId], member),
    playerIds: [...Object.keys(players), ...left],
    weekAndSeason,
  })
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
  // A player's last resource counts alone.
  const counted: Record<string, SeasonWeekStats> = {}
  for (const { playerId: personId, points: pts, week } of points) {
    const playerId = globalEntityIds[String(personId)]
    if (!playerId) continue
    const line = held?.[playerId]?.[season]?.[String(week)]
    counted[playerId] = { [season]: { [String(week)]: { ...line, pts } } }
  }
  return mergeStats({ nextStats: counted, prevStats: held })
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
