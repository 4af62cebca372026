import { range } from '@/util/values'
import { LAST_WEEK } from '../season/calendar'
import { remember, rememberLast } from '../season/collections'
import type { Player, Season, StatLine } from '../season/types'
import { countPoints } from './scoring'
import { BENCH, isStarterSlot } from './slots'
import type { League, LeagueTeam, ScoringRules } from './types'

const total = (points: readonly number[]) => points.reduce((sum, some) => sum + some, 0)

const playersIn = (team: LeagueTeam, week: number, isWanted: (slotId: string) => boolean) =>
  Object.entries(team.rosters[week] ?? {})
    .filter(([, slotId]) => isWanted(slotId))
    .map(([playerId]) => playerId)

const startersOf = (team: LeagueTeam, week: number) => playersIn(team, week, isStarterSlot)
const benchOf = (team: LeagueTeam, week: number) =>
  playersIn(team, week, (slotId) => slotId === BENCH)

/** Computes the points of a stat line once per scoring. */
const createCounter = () => {
  const countedBy = remember((_: ScoringRules) => new WeakMap<StatLine, number>())
  return (line: StatLine, rules: ScoringRules): number => {
    const counted = countedBy(rules)
    const held = counted.get(line)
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
  const before = remember((scoring: ScoringRules) =>
    rememberLast((week: number) =>
      totals(range(1, week - 1), (id, played) => player({ scoring }, id, played)),
    ),
  )
  const projectedSeason = remember((scoring: ScoringRules) =>
    totals(range(1, LAST_WEEK), (id, week) => projectedPlayer({ scoring }, id, week)),
  )

  return {
    player,
    projectedPlayer,
    season: (league: League): ReadonlyMap<string, number> => {
      const week = season.currentWeek()
      const soFar = before(league.scoring)(week)
      return totals([week], (id) => (soFar.get(id) ?? 0) + player(league, id, week))
    },
    projectedSeason: ({ scoring }: Pick<League, 'scoring'>): ReadonlyMap<string, number> =>
      projectedSeason(scoring),
    team: (league: League, team: LeagueTeam, week: number) =>
      total(startersOf(team, week).map((playerId) => player(league, playerId, week))),
    bench: (league: League, team: LeagueTeam, week: number) =>
      total(benchOf(team, week).map((playerId) => player(league, playerId, week))),
    projectedTeam: (league: League, team: LeagueTeam, week: number) =>
      total(startersOf(team, week).map((playerId) => projectedPlayer(league, playerId, week))),
    /** Projected points for comparing players; each player is computed once. */
    worth: (league: League, week: number) => {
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
