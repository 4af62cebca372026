import { valueAt } from '@/util/shapeRecord'
import { range } from '@/util/values'
import type { League } from '../leagues/types'
import { LAST_WEEK } from '../season/calendar'
import { remember } from '../season/collections'
import { STAT_IDS } from '../season/statIds'
import { addLines, advancedOf } from '../season/statistics'
import type { StatLine } from '../season/types'
import type { GameCall } from './call'
import { createDemand } from './demand'
import { rounded } from './rounded'

type Kind = 'stats' | 'projectedStats'

/** The last weeks together, under the names that a player's record and a search have for them. */
export const WEEKS_BACK = new Map([
  ['twoWeekStats', 2],
  ['fourWeekStats', 4],
])

export const weeksBefore = (week: number, count: number) =>
  range(Math.max(1, week - count), week - 1)

const total = (numbers: readonly number[]) => numbers.reduce((sum, some) => sum + some, 0)

/** What players have done and should do; with a league, what that is worth there as `pts`. */
export const createFigures = (call: GameCall, league?: League) => {
  const { leagues, season } = call
  const current = season.currentWeek()
  const demand = createDemand(call)
  const KINDS = {
    stats: {
      lineOf: season.stats,
      weeks: range(1, current),
      pointsOf: leagues.playerPoints,
      seasonPoints: leagues.seasonPoints,
    },
    projectedStats: {
      lineOf: season.projectedStats,
      weeks: range(1, LAST_WEEK),
      pointsOf: leagues.projectedPlayerPoints,
      seasonPoints: leagues.projectedSeasonPoints,
    },
  } satisfies Record<Kind, unknown>

  const seasonPoints = remember(
    (kind: Kind): ReadonlyMap<string, number> =>
      league ? KINDS[kind].seasonPoints(league.id) : new Map(),
  )
  /** Those of the season when no weeks are named. */
  const points = (kind: Kind, playerId: string, weeks?: readonly number[]) => {
    if (!league) return 0
    return weeks
      ? total(weeks.map((week) => KINDS[kind].pointsOf(league.id, playerId, week)))
      : (seasonPoints(kind).get(playerId) ?? 0)
  }

  const statistics = (kind: Kind, playerId: string, weeks: readonly number[] = KINDS[kind].weeks) =>
    addLines(weeks.map((week) => KINDS[kind].lineOf(playerId, week)))
  const line = (kind: Kind, playerId: string, weeks?: readonly number[]): StatLine => ({
    ...statistics(kind, playerId, weeks),
    ...(league && { pts: rounded(points(kind, playerId, weeks)) }),
  })
  const seasonLine = (kind: Kind, playerId: string): StatLine => {
    const whole = line(kind, playerId)
    const games = whole[STAT_IDS.gamesPlayed] ?? 0
    return league && games > 0 ? { ...whole, averagePts: rounded((whole.pts ?? 0) / games) } : whole
  }

  /** Player id → his place among everybody in the game. */
  const places = remember((kind: Kind) => {
    const scores = season.players.map(({ id }) => ({ id, score: points(kind, id) }))
    const sorted = scores.sort((one, other) => other.score - one.score)
    return new Map(sorted.map(({ id }, index) => [id, index + 1]))
  })

  /** "rank" goes by what was played, "projectedRank" by what is expected. */
  const place = (name: string, playerId: string) =>
    places(name === 'rank' ? 'stats' : 'projectedStats').get(playerId) ?? season.players.length

  const advanced = (playerId: string, weeks: readonly number[] = KINDS.stats.weeks) =>
    advancedOf(
      addLines(
        weeks.flatMap((week) => [
          season.stats(playerId, week),
          season.advancedStats(playerId, week),
        ]),
      ),
    )

  /** How hard the player's opponent of the week is for his position. */
  const opponentOf = (playerId: string, week: number) => {
    const player = season.player(playerId)
    const { clubFigures } = leagues
    const opponent = player && clubFigures.opponentOf(player.clubAbbreviation, week)
    const figures = opponent ? clubFigures.ofSeason(opponent, week) : null
    const against = player && figures?.positions[player.position]
    return { ...against, rankAgainstPosition: against?.vuzazadRankAgainst ?? null }
  }

  const ofSeason = <Of>(of: Of) => ({ [season.year]: of })
  const byWeek = <Of>(weeks: readonly number[], of: (week: number) => Of) =>
    ofSeason(Object.fromEntries(weeks.map((week) => [week, of(week)])))

  const advancedRecord = (playerId: string, weeks: readonly number[]) => ({
    season: ofSeason(advanced(playerId)),
    week: byWeek(weeks, (week) => ({
      ...season.advancedStats(playerId, week),
      opponent: opponentOf(playerId, week),
    })),
  })

  return {
    advancedRecord,
    line,
    place,
    opponentOf,
    /** How much of one statistic there is; `pts` are the league's points. */
    amount: (kind: Kind, stat: string, playerId: string, weeks?: readonly number[]) => {
      if (stat === 'pts') return points(kind, playerId, weeks)
      const lines = (weeks ?? KINDS[kind].weeks).map((week) => KINDS[kind].lineOf(playerId, week))
      return total(lines.map((one) => Number(valueAt(one, stat) ?? 0)))
    },
    advanced,
    demand: (playerId: string, week?: number) =>
      week ? demand.ofWeek(playerId, week) : demand.ofSeason(playerId),
    /** Everything there is to tell of these weeks, as a reply's player carries it. */
    record: (playerId: string, weeks: readonly number[]) => {
      const club = season.player(playerId)?.clubAbbreviation ?? ''
      const played = weeks.flatMap((week) => season.gameOfClub(club, week) ?? [])
      const games = played.map(({ awayAbbreviation, homeAbbreviation, qorGameId, week }) => {
        const isAway = club === awayAbbreviation
        return [
          week,
          { qorGameId, opponentAbbr: isAway ? `@${homeAbbreviation}` : awayAbbreviation },
        ]
      })
      const period = (kind: Kind) => ({
        season: ofSeason(seasonLine(kind, playerId)),
        week: byWeek(weeks, (week) => line(kind, playerId, [week])),
      })
      return {
        stats: period('stats'),
        projectedStats: period('projectedStats'),
        ...Object.fromEntries(
          [...WEEKS_BACK].map(([name, count]) => [
            name,
            { season: ofSeason(line('stats', playerId, weeksBefore(current, count))) },
          ]),
        ),
        projectedLiveStats: {
          week: byWeek([current], (week) => season.liveProjectedStats(playerId, week)),
        },
        advanced: advancedRecord(playerId, weeks),
        researchStats: {
          season: ofSeason(demand.ofSeason(playerId)),
          week: byWeek(weeks, (week) => demand.ofWeek(playerId, week)),
        },
        qorGames: { week: ofSeason(Object.fromEntries(games)) },
      }
    },
    ranks: (playerId: string) => ({
      season: ofSeason({
        rank: place('rank', playerId),
        projectedRank: place('projectedRank', playerId),
      }),
    }),
  }
}

export type Figures = ReturnType<typeof createFigures>
