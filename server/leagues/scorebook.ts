/*
 * Turns stat lines into points under a league's scoring rules, for single players, for teams and
 * for the whole season. Everything goes through one counter, which keeps the points of each line,
 * and sums are kept only where they can't change: the weeks before the current one. Points of the
 * current week are added up again at each call.
 */
import { range } from '@/util/values'
import { LAST_WEEK } from '../season/calendar'
import { remember, rememberLast } from '../season/collections'
import type { Player, Season, StatLine } from '../season/types'
import { BENCH, isStarterSlot } from './rosters/slots'
import { countPoints } from './scoring'
import type { League, LeagueTeam, Roster, ScoringRules } from './types'

const total = (points: readonly number[]) => points.reduce((sum, some) => sum + some, 0)

/**
 * One shared object for all missing rosters, so that `finalPoints` gets the same argument each
 * time; a new `{}` would be a different object.
 */
const NOBODY: Roster = {}

const playersIn = (roster: Roster, isWanted: (slotId: string) => boolean) =>
  Object.keys(roster).filter((playerId) => isWanted(roster[playerId] ?? ''))

const startersOf = (roster: Roster) => playersIn(roster, isStarterSlot)
/**
 * Players in reserve are in neither list, so their points count for no team total.
 */
const benchOf = (roster: Roster) => playersIn(roster, (slotId) => slotId === BENCH)

/** Computes the points of a stat line only once for each set of scoring rules. */
const createCounter = () => {
  // Keyed by the line object itself, without keeping it alive. New stats must therefore come as a
  // new object, since a line changed in place would keep its old points.
  const countedBy = remember((_: ScoringRules) => new WeakMap<StatLine, number>())
  return (line: StatLine, rules: ScoringRules): number => {
    const counted = countedBy(rules)
    const held = counted.get(line)
    // Compared with undefined because 0 is a valid result.
    if (held !== undefined) return held
    const points = countPoints(line, rules)
    counted.set(line, points)
    return points
  }
}

/** Points of players and teams under each league's scoring. */
export const createScorebook = (season: Season) => {
  const worthOf = createCounter()
  const player = ({ scoring }: Pick<League, 'scoring'>, playerId: string, week: number) =>
    worthOf(season.stats(playerId, week), scoring)
  const projectedPlayer = ({ scoring }: Pick<League, 'scoring'>, playerId: string, week: number) =>
    worthOf(season.projectedStats(playerId, week), scoring)

  /** Player id → total points in these weeks. */
  const totals = (weeks: readonly number[], pointsOf: (playerId: string, week: number) => number) =>
    new Map(season.players.map(({ id }) => [id, total(weeks.map((week) => pointsOf(id, week)))]))
  // Stops at the week before the given one: for week 8 it covers weeks 1 to 7. `season` adds the
  // points of week 8 itself.
  const before = remember((scoring: ScoringRules) =>
    rememberLast((week: number) =>
      totals(range(1, week - 1), (id, played) => player({ scoring }, id, played)),
    ),
  )
  const projectedSeason = remember((scoring: ScoringRules) =>
    totals(range(1, LAST_WEEK), (id, week) => projectedPlayer({ scoring }, id, week)),
  )

  const starters = (scoring: ScoringRules, week: number, roster: Roster) =>
    total(startersOf(roster).map((playerId) => player({ scoring }, playerId, week)))
  /** The points of a week that is over don't change any more. */
  const finalPoints = remember((scoring: ScoringRules) =>
    remember((week: number) => remember((roster: Roster) => starters(scoring, week, roster))),
  )

  return {
    player,
    projectedPlayer,
    season: (league: League): ReadonlyMap<string, number> => {
      const week = season.currentWeek()
      // Finished weeks come from the stored sums, and the current week is counted on top for each
      // player.
      const soFar = before(league.scoring)(week)
      return totals([week], (id) => (soFar.get(id) ?? 0) + player(league, id, week))
    },
    projectedSeason: ({ scoring }: Pick<League, 'scoring'>): ReadonlyMap<string, number> =>
      projectedSeason(scoring),
    team: ({ scoring }: League, { rosters }: LeagueTeam, week: number) => {
      const roster = rosters[week] ?? NOBODY
      // The current week isn't over, so its sum must not be stored.
      const isOver = week < season.currentWeek()
      return isOver ? finalPoints(scoring)(week)(roster) : starters(scoring, week, roster)
    },
    bench: (league: League, { rosters }: LeagueTeam, week: number) =>
      total(benchOf(rosters[week] ?? NOBODY).map((id) => player(league, id, week))),
    projectedTeam: (league: League, { rosters }: LeagueTeam, week: number) =>
      total(startersOf(rosters[week] ?? NOBODY).map((id) => projectedPlayer(league, id, week))),
    /** Projected points for comparing players. Computed once for each player. */
    worth: (league: League, week: number) => {
      // Lives as long as the returned function. Keep that function for a whole comparison, as each
      // call of `worth` starts with an empty map.
      const known = new Map<Player, number>()
      return (someone: Player) => {
        const held = known.get(someone)
        if (held !== undefined) return held
        const points = projectedPlayer(league, someone.id, week)
        known.set(someone, points)
        return points
      }
    },
  }
}

export type Scorebook = ReturnType<typeof createScorebook>
