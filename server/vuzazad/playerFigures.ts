import { range } from '@/util/values'
import { LAST_WEEK } from '../season/calendar'
import { remember } from '../season/collections'
import { addLines } from '../season/statistics'
import type { League, StatLine } from '../season/types'
import type { GameCall } from './call'

type Kind = 'stats' | 'projectedStats'

export const rounded = (points: number) => Math.round(points * 100) / 100

const total = (numbers: readonly number[]) => numbers.reduce((sum, some) => sum + some, 0)

/** What players have done and should do; with a league, what that is worth there as `pts`. */
export const createFigures = ({ leagues, season }: GameCall, league?: League) => {
  const lineOf = {
    stats: season.stats,
    projectedStats: season.projectedStats,
  } satisfies Record<Kind, unknown>
  const weeksOf = {
    stats: range(1, season.currentWeek()),
    projectedStats: range(1, LAST_WEEK),
  } satisfies Record<Kind, unknown>
  const pointsOf = (kind: Kind, leagueId: string, playerId: string, week: number) =>
    kind === 'stats'
      ? leagues.playerPoints(leagueId, playerId, week)
      : leagues.projectedPlayerPoints(leagueId, playerId, week)

  const points = (kind: Kind, playerId: string, weeks = weeksOf[kind]) =>
    league ? total(weeks.map((week) => pointsOf(kind, league.id, playerId, week))) : 0

  /** The weeks' statistics together; those of the season so far when none are named. */
  const line = (kind: Kind, playerId: string, weeks = weeksOf[kind]): StatLine => ({
    ...addLines(weeks.map((week) => lineOf[kind](playerId, week))),
    ...(league && { pts: rounded(points(kind, playerId, weeks)) }),
  })

  const period = (kind: Kind, playerId: string, weeks: readonly number[]) => ({
    season: { [season.year]: line(kind, playerId) },
    week: {
      [season.year]: Object.fromEntries(weeks.map((week) => [week, line(kind, playerId, [week])])),
    },
  })

  /** Player id → his place among everybody in the game. */
  const places = remember((kind: Kind) => {
    const scores = season.players.map(({ id }) => ({ id, score: points(kind, id) }))
    const sorted = scores.sort((one, other) => other.score - one.score)
    return new Map(sorted.map(({ id }, index) => [id, index + 1]))
  })

  /** "rank" goes by what was played, "projectedRank" by what is expected. */
  const place = (name: string, playerId: string) =>
    places(name === 'rank' ? 'stats' : 'projectedStats').get(playerId) ?? season.players.length

  /** How much the managers of all leagues want him. */
  const demand = (playerId: string): Readonly<Record<string, number>> => {
    const drafted = leagues.all.filter(({ isDrafted }) => isDrafted)
    const owned = drafted.filter(({ id }) => leagues.ownerOf(id, playerId))
    const moves = drafted.flatMap(({ feed }) => feed)
    return {
      percentRostered: rounded((100 * owned.length) / Math.max(1, drafted.length)),
      transactionNumAdds: moves.filter((move) => move.addPlayerId === playerId).length,
      transactionNumDrops: moves.filter((move) => move.dropPlayerId === playerId).length,
    }
  }

  /** How hard the player's opponent of the week is for his position. */
  const opponentOf = (playerId: string, week: number) => {
    const player = season.player(playerId)
    const { clubFigures } = leagues
    const opponent = player && clubFigures.opponentOf(player.clubAbbreviation, week)
    const against = opponent && clubFigures.ofSeason(opponent)?.positions[player.position]
    return { rankAgainstPosition: against ? against.vuzazadRankAgainst : null }
  }

  return {
    line,
    place,
    demand,
    /** Everything there is to tell of these weeks, as a reply's player carries it. */
    record: (playerId: string, weeks: readonly number[]) => {
      const club = season.player(playerId)?.clubAbbreviation ?? ''
      const games = weeks.flatMap((week) => {
        const game = season.gameOfClub(club, week)
        return game ? [[week, { qorGameId: game.qorGameId }]] : []
      })
      const advanced = weeks.map((week) => [
        week,
        { ...season.advancedStats(playerId, week), opponent: opponentOf(playerId, week) },
      ])
      const trends = weeks.map((week) => [week, demand(playerId)])
      return {
        stats: period('stats', playerId, weeks),
        projectedStats: period('projectedStats', playerId, weeks),
        advanced: { week: { [season.year]: Object.fromEntries(advanced) } },
        researchStats: { week: { [season.year]: Object.fromEntries(trends) } },
        qorGames: { week: { [season.year]: Object.fromEntries(games) } },
      }
    },
    ranks: (playerId: string) => ({
      season: {
        [season.year]: {
          rank: place('rank', playerId),
          projectedRank: place('projectedRank', playerId),
        },
      },
    }),
  }
}

export type Figures = ReturnType<typeof createFigures>
