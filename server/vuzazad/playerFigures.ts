import { range } from '@/util/values'
import { weeksToCome } from '../leagues/outlook'
import type { League } from '../leagues/types'
import { LAST_WEEK } from '../season/calendar'
import { remember } from '../season/collections'
import { STAT_IDS } from '../season/statIds'
import { addLines, advancedOf } from '../season/statistics'
import type { Season, StatLine } from '../season/types'
import type { GameCall } from './call'
import { createRanks, WHOLE_SEASON } from './playerRanks'
import { rounded } from './rounded'
import { qorGameRecords } from './scheduleRecords'
import { currentSeasonBook, type Kind } from './seasonBooks'

/** Weeks whose statistics are added up. `lastWeek` is the last one in which the league plays. */
interface Period {
  readonly kind: Kind
  readonly weeks: (season: Season, club: string, lastWeek: number) => readonly number[]
}

/** Periods by their names in players' records and in searches. */
export const PERIODS = new Map<string, Period>([
  ['twoWeekStats', { kind: 'stats', weeks: (season) => weeksBefore(season, 2) }],
  ['fourWeekStats', { kind: 'stats', weeks: (season) => weeksBefore(season, 4) }],
  [
    'restOfSeasonProjectedStats',
    {
      kind: 'projectedStats',
      weeks: (season, club, lastWeek) =>
        weeksToCome(season, club, [season.currentWeek(), lastWeek], season.now()),
    },
  ],
])

const weeksBefore = (season: Season, count: number) => {
  const week = season.currentWeek()
  return range(Math.max(1, week - count), week - 1)
}

const total = (numbers: readonly number[]) => numbers.reduce((sum, some) => sum + some, 0)

/** Statistics of a defence that are shown as an average per game. */
const PER_GAME: readonly string[] = [STAT_IDS.pointsAllowed, STAT_IDS.yardsAllowed]

const perGame = (stat: string, sum: number, games: number) =>
  PER_GAME.includes(stat) && games > 0 ? sum / games : sum

const sumOf = (lines: readonly StatLine[]): StatLine => {
  const sums = addLines(lines)
  // Projections have no number of games.
  const games = lines.filter((line) => Object.keys(line).length > 0).length
  return Object.fromEntries(
    Object.entries(sums).map(([stat, sum = 0]) => [stat, rounded(perGame(stat, sum, games))]),
  )
}

/**
 * Statistics and projections of players, for this season or the last one. With a league they
 * include its points, as `pts`.
 */
export const createFigures = (call: GameCall, league?: League, year = call.season.year) => {
  const { demand } = call
  const isNow = year === call.season.year
  const { clubFigures, points, season } = isNow ? currentSeasonBook(call) : call.seasonBefore()
  const current = season.currentWeek()
  const worth = league && points(league)
  const lineOf = { stats: season.stats, projectedStats: season.projectedStats }
  const weeksOf = { stats: range(1, current), projectedStats: range(1, LAST_WEEK) }

  const seasonPoints = remember(
    (kind: Kind): ReadonlyMap<string, number> => worth?.[kind].ofSeason() ?? new Map(),
  )
  /** Without `weeks`, the points of the whole season. */
  const pointsOf = (kind: Kind, playerId: string, weeks?: readonly number[]) => {
    if (!worth) return 0
    return weeks
      ? total(weeks.map((week) => worth[kind].ofWeek(playerId, week)))
      : (seasonPoints(kind).get(playerId) ?? 0)
  }
  /** Undefined if the player hasn't played in these weeks, or has no projection for them. */
  const scoreOf = (kind: Kind, playerId: string, weeks?: readonly number[]) => {
    const hasLine = (week: number) => Object.keys(lineOf[kind](playerId, week)).length > 0
    const isCounted = worth && (weeks ?? weeksOf[kind]).some(hasLine)
    return isCounted ? pointsOf(kind, playerId, weeks) : undefined
  }
  const line = (kind: Kind, playerId: string, weeks?: readonly number[]): StatLine => ({
    ...sumOf((weeks ?? weeksOf[kind]).map((week) => lineOf[kind](playerId, week))),
    ...(league && { pts: rounded(pointsOf(kind, playerId, weeks)) }),
  })
  const seasonLine = (kind: Kind, playerId: string): StatLine => {
    const whole = line(kind, playerId)
    const games = whole[STAT_IDS.gamesPlayed] ?? 0
    return league && games > 0 ? { ...whole, averagePts: rounded((whole.pts ?? 0) / games) } : whole
  }

  const ranks = createRanks(season, (name, { id, rating }, week) => {
    // In a finished season, all rankings go by real points instead of projections.
    const kind = name === 'rank' || !isNow ? 'stats' : 'projectedStats'
    const score = scoreOf(kind, id, week === WHOLE_SEASON ? undefined : [week])
    const opinion = name === 'editorRank' ? 0.8 + 0.4 * rating : 1
    return score === undefined ? undefined : score * opinion
  })

  const advanced = (playerId: string, weeks: readonly number[] = weeksOf.stats) =>
    advancedOf(
      addLines(
        weeks.flatMap((week) => [
          season.stats(playerId, week),
          season.advancedStats(playerId, week),
        ]),
      ),
    )

  const clubOf = (playerId: string) => season.player(playerId)?.clubAbbreviation ?? ''
  const weeksIn = ({ weeks }: Period, playerId: string) =>
    weeks(season, clubOf(playerId), league?.calendar.endWeek ?? LAST_WEEK)
  const figuresOfClub = {
    soFar: remember((week: number) => remember((code: string) => clubFigures.ofSeason(code, week))),
    ofWeek: remember((week: number) => remember((code: string) => clubFigures.ofWeek(code, week))),
  }
  /**
   * What the opponent in `week` allows the player's position: on average before that week, or in
   * that week alone.
   */
  const allowedBy = (
    playerId: string,
    week: number,
    kind: keyof typeof figuresOfClub = 'soFar',
  ) => {
    const opponent = clubFigures.opponentOf(clubOf(playerId), week)
    const figures = opponent && figuresOfClub[kind](week)(opponent)
    return figures ? figures.positions[season.player(playerId)?.position ?? ''] : undefined
  }
  /** How difficult the week's opponent is for the player's position. */
  const opponentOf = (playerId: string, week: number) => {
    const against = allowedBy(playerId, week)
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

  const gamesRecord = (playerId: string, weeks: readonly number[]) => {
    const club = clubOf(playerId)
    const played = weeks.flatMap((week) => season.gameOfClub(club, week) ?? [])
    const games = played.map(({ awayAbbreviation, homeAbbreviation, qorGameId, week }) => {
      const isAway = club === awayAbbreviation
      return [week, { qorGameId, opponentAbbr: isAway ? `@${homeAbbreviation}` : awayAbbreviation }]
    })
    return { week: ofSeason(Object.fromEntries(games)) }
  }

  const period = (kind: Kind, playerId: string, weeks: readonly number[]) => ({
    season: ofSeason(seasonLine(kind, playerId)),
    week: byWeek(weeks, (week) => line(kind, playerId, [week])),
  })
  /** Whether the player's game has begun, or the week itself if the player has a bye. */
  const hasBegun = (playerId: string) => (week: number) => {
    const game = season.gameOfClub(clubOf(playerId), week)
    return season.now() >= (game?.kickoff ?? season.week(week).startsAt)
  }

  const pointsRecord = (playerId: string, weeks: readonly number[]) => ({
    stats: period('stats', playerId, weeks.filter(hasBegun(playerId))),
    ...(isNow && { projectedStats: period('projectedStats', playerId, weeks) }),
  })

  const rankRecord = (playerId: string, weeks: readonly number[] = [current]) => ({
    season: ofSeason(ranks.all(playerId)),
    week: byWeek(weeks, (week) => ranks.all(playerId, week)),
  })

  const researchRecord = (playerId: string, weeks: readonly number[]) => {
    const moves = Object.entries(demand.ofSeason(playerId))
    return {
      season: ofSeason({
        ...Object.fromEntries(moves.map(([name, count]) => [name, count.toLocaleString('en')])),
        averageDraftPosition: demand.averageDraftPosition(playerId),
      }),
      week: byWeek(weeks, (week) => demand.ofWeek(playerId, week)),
    }
  }

  return {
    advanced,
    advancedRecord,
    allowedBy,
    line,
    opponentOf,
    place: ranks.place,
    ranks: rankRecord,
    /** A player's season rank, for lists that show no other statistics. */
    seasonRank: (playerId: string) => ({
      ranks: { season: ofSeason({ rank: ranks.place('rank', playerId) }) },
    }),
    researchRecord,
    /** One statistic of a player; "pts" stands for the league's points. */
    amount: (kind: Kind, stat: string, playerId: string, weeks?: readonly number[]) => {
      if (stat === 'pts') return scoreOf(kind, playerId, weeks)
      const lines = (weeks ?? weeksOf[kind]).map((week) => lineOf[kind](playerId, week))
      const amounts = lines.flatMap((one) => (Object.hasOwn(one, stat) ? (one[stat] ?? []) : []))
      if (amounts.length === 0) return undefined
      return perGame(stat, total(amounts), amounts.length)
    },
    weeksIn,
    /** Games of the player's club, by id. */
    gamesOf: (playerId: string) =>
      qorGameRecords(
        season,
        range(1, LAST_WEEK).flatMap((week) => season.gameOfClub(clubOf(playerId), week) ?? []),
      ),
    pointsRecord,
    /** All figures of the season and of `weeks` except ranks, as in a player's record. */
    record: (playerId: string, weeks: readonly number[]) => ({
      ...pointsRecord(playerId, weeks),
      advanced: advancedRecord(playerId, weeks),
      qorGames: gamesRecord(playerId, weeks),
      ...(isNow && {
        projectedLiveStats: {
          week: byWeek([current], (week) => season.liveProjectedStats(playerId, week)),
        },
        researchStats: researchRecord(playerId, weeks),
        ...Object.fromEntries(
          [...PERIODS].map(([name, period]) => [
            name,
            { season: ofSeason(line(period.kind, playerId, weeksIn(period, playerId))) },
          ]),
        ),
      }),
    }),
  }
}

export type Figures = ReturnType<typeof createFigures>
