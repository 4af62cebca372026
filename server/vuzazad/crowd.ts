import { groupBy, range } from '@/util/values'
import { countPoints, SCORINGS } from '../leagues/scoring'
import { LAST_WEEK } from '../season/calendar'
import { remember } from '../season/collections'
import type { Player, Position, Season, StatLine } from '../season/types'

/** Number of other leagues in the country, whose rosters are only estimated. */
export const OTHER_LEAGUES = 184_000

/**
 * Position → players on all rosters of a league, starters among them, and the share of leagues that
 * use the position.
 */
const WANTED: Readonly<
  Record<Position, { readonly rostered: number; readonly started: number; readonly share: number }>
> = {
  QB: { rostered: 16, started: 10, share: 1 },
  RB: { rostered: 46, started: 25, share: 1 },
  WR: { rostered: 50, started: 28, share: 1 },
  TE: { rostered: 14, started: 11, share: 1 },
  K: { rostered: 12, started: 10, share: 0.96 },
  DEF: { rostered: 13, started: 10, share: 0.98 },
  DL: { rostered: 14, started: 10, share: 0.11 },
  LB: { rostered: 20, started: 14, share: 0.11 },
  DB: { rostered: 14, started: 10, share: 0.11 },
}

/**
 * Scales the adds and drops that happen every week even if demand stays the same. Players on half
 * of the rosters have the most of them.
 */
const RANDOM_CHANGES = 0.09
const RECENT_WEEKS = 3
/** Share of a change in demand that takes effect within a week. */
const WEEKLY_ADJUSTMENT = 0.3

/**
 * Share of leagues that want the player at this `place` of a ranking: almost 1 at the top, 0.5 at
 * place `wanted`, almost 0 far below it.
 */
const appeal = (place: number, wanted: number) =>
  1 / (1 + Math.exp((place - wanted) / (wanted / 7)))

const mean = (numbers: readonly number[]) =>
  numbers.reduce((sum, some) => sum + some, 0) / Math.max(1, numbers.length)

/** How many managers in the country want each player, computed from the statistics. */
export const createCrowd = (season: Season) => {
  const positions = [...groupBy(season.players, ({ position }) => position)]
  const worth = (line: StatLine) => countPoints(line, SCORINGS.defenders)

  /**
   * Player id → share of leagues that want the player. Of a position's players, those with the
   * highest `promiseOf` are wanted most.
   */
  const appeals = (
    wanted: 'rostered' | 'started',
    promiseOf: (player: Player) => number,
  ): ReadonlyMap<string, number> =>
    new Map(
      positions.flatMap(([position, players]) => {
        const promising = players
          .map((player) => ({ id: player.id, promise: promiseOf(player) }))
          .filter(({ promise }) => promise > 0)
          .sort((one, other) => other.promise - one.promise)
        return promising.map(({ id }, index) => [
          id,
          appeal(index + 1, WANTED[position][wanted]) * WANTED[position].share,
        ])
      }),
    )

  /** Demand depends on the last games and on the next ones. */
  const wantedIn = remember((week: number) => {
    const past = range(Math.max(1, week - RECENT_WEEKS), week - 1)
    const next = range(week, Math.min(LAST_WEEK, week + RECENT_WEEKS - 1))
    return appeals('rostered', ({ id }) => {
      const promise = mean(next.map((one) => worth(season.projectedStats(id, one))))
      // Players who are injured for weeks have no projection; their past games don't count.
      if (past.length === 0 || promise <= 0) return promise
      return promise * 2 + mean(past.map((one) => worth(season.stats(id, one))))
    })
  })
  /** Managers react slowly, so a player's share changes over several weeks. */
  const rostered: (week: number) => ReadonlyMap<string, number> = remember((week: number) => {
    const wanted = wantedIn(week)
    if (week === 1) return wanted
    const before = rostered(week - 1)
    return new Map(
      season.players.map(({ id }) => {
        const [held, next] = [before.get(id) ?? 0, wanted.get(id) ?? 0]
        return [id, held + (next - held) * WEEKLY_ADJUSTMENT]
      }),
    )
  })
  /** Starters are chosen by several weeks' projections, not just by the next opponent. */
  const startable = remember((week: number) => {
    const weeks = range(Math.max(1, week - RECENT_WEEKS), Math.min(LAST_WEEK, week + RECENT_WEEKS))
    return appeals('started', ({ id }) => {
      const promiseIn = (one: number) => worth(season.projectedStats(id, one))
      const promise = promiseIn(week)
      return promise > 0 ? promise + 4 * mean(weeks.map(promiseIn)) : 0
    })
  })

  const shareRostered = (playerId: string, week: number) => rostered(week).get(playerId) ?? 0
  const shareStarted = (playerId: string, week: number) =>
    Math.min(shareRostered(playerId, week), startable(week).get(playerId) ?? 0)

  return {
    shareRostered,
    shareStarted,
    /** How often the player has been added and dropped this season, in all other leagues. */
    moves: (playerId: string) => {
      const weeks = range(1, season.currentWeek())
      const changes = weeks.map((week) => {
        const share = shareRostered(playerId, week)
        const change = week > 1 ? share - shareRostered(playerId, week - 1) : 0
        return { change, restless: share * (1 - share) * RANDOM_CHANGES }
      })
      const count = (direction: 1 | -1) =>
        changes.reduce(
          (sum, { change, restless }) => sum + Math.max(0, direction * change) + restless,
          0,
        )
      return {
        adds: Math.round(count(1) * OTHER_LEAGUES),
        drops: Math.round(count(-1) * OTHER_LEAGUES),
      }
    },
  }
}
