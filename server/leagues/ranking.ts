/*
 * Turns matchups and points into a ranking of the teams. Each team's games become a list of
 * results, from which its totals and streak follow. Teams are then grouped by their share of wins,
 * and a tiebreaker sorts within each group. Points come in through a function, so the ranking
 * doesn't depend on where they are from.
 */
import { groupBy } from '@/util/values'
import { remember } from '../season/collections'
import type { Scorebook } from './scorebook'
import type { League, LeagueTeam, Standing } from './types'

/** Points of the starters, or of the bench. */
export type TeamPoints = (teamId: string, week: number, from?: 'bench') => number

/** Finds a team's points in a week, and remembers those of the starters. */
export const pointsIn = (
  scorebook: Pick<Scorebook, 'bench' | 'team'>,
  league: League,
): TeamPoints => {
  // A team id that isn't in the league scores 0 instead of failing.
  const teamOf = (teamId: string) => league.teams.find(({ id }) => id === teamId)
  const ofTeam = remember((teamId: string) => {
    const team = teamOf(teamId)
    return remember((week: number) => (team ? scorebook.team(league, team, week) : 0))
  })
  // The remembered points last as long as this function does, so a caller needs a new one once
  // rosters or scores have changed.
  return (teamId, week, from) => {
    if (from !== 'bench') return ofTeam(teamId)(week)
    const team = teamOf(teamId)
    return team ? scorebook.bench(league, team, week) : 0
  }
}

type Result = 'L' | 'T' | 'W'

/**
 * One matchup from the view of one team, so each matchup between two known teams appears twice,
 * with `own` and `against` swapped.
 */
interface Played {
  readonly opponent: LeagueTeam
  readonly result: Result
  readonly own: number
  readonly against: number
}

/** A team's results so far. */
interface Results
  extends Pick<Standing, 'losses' | 'points' | 'pointsAgainst' | 'streak' | 'ties' | 'wins'> {
  readonly team: LeagueTeam
  readonly played: readonly Played[]
}

const VALUES: Readonly<Record<Result, number>> = { L: 0, T: 0.5, W: 1 }

/** Share of these matchups that the team has won; a tie counts half. */
const shareWon = (played: readonly Played[]) =>
  played.reduce((sum, { result }) => sum + VALUES[result], 0) / Math.max(1, played.length)

/**
 * Expects the results in order of time, which here is the order of the league's matchups. W, L, W,
 * W gives 'W2': the last other result is at index 1, and 4 - 1 - 1 = 2. Without another result the
 * index is -1, so all of them count.
 */
const streakOf = (results: readonly Result[]) => {
  const last = results.at(-1)
  if (!last) return ''
  const before = results.findLastIndex((result) => result !== last)
  return `${last}${results.length - 1 - before}`
}

const resultsOf = (team: LeagueTeam, played: readonly Played[]): Results => {
  const results = played.map(({ result }) => result)
  const count = (wanted: Result) => results.filter((result) => result === wanted).length
  return {
    team,
    played,
    wins: count('W'),
    losses: count('L'),
    ties: count('T'),
    points: played.reduce((sum, { own }) => sum + own, 0),
    pointsAgainst: played.reduce((sum, { against }) => sum + against, 0),
    streak: streakOf(results),
  }
}

/**
 * Gets the whole tied group, because a head-to-head share counts just the games within it.
 */
type Tiebreaker = (of: Results, tied: readonly Results[]) => number

/** Among teams with the same record, the higher value ranks first. After that, points decide. */
const TIEBREAKERS = new Map<unknown, Tiebreaker>([
  [
    'division_record',
    ({ played, team }) =>
      shareWon(played.filter(({ opponent }) => opponent.divisionId === team.divisionId)),
  ],
  [
    'head_to_head',
    ({ played }, tied) =>
      shareWon(played.filter(({ opponent }) => tied.some(({ team }) => team === opponent))),
  ],
  ['points_against', ({ pointsAgainst }) => -pointsAgainst],
])

/** Ranks the teams by the regular season up to `lastWeek`. */
export const rankTeams = (league: League, lastWeek: number, points: TeamPoints): Results[] => {
  // If the league has `rankedBy`, those settings count instead of the current ones, so later edits
  // of the settings don't change the order.
  const { matchups, rankedBy: settings = league.settings, teams } = league
  const teamById = new Map(teams.map((team) => [team.id, team]))
  const over = matchups.filter(({ week }) => week <= lastWeek)
  // Points are shown with two decimals, so smaller differences don't count.
  const hundredths = (difference: number) => Math.round(difference * 100)
  /** If the league allows no ties, the bench decides them. */
  const benchMargin = (id: string, opponentId: string, week: number) =>
    settings.weeklyTiesAllowed === '0'
      ? hundredths(points(id, week, 'bench') - points(opponentId, week, 'bench'))
      : 0

  const playedBy = ({ id }: LeagueTeam) =>
    over.flatMap(({ awayTeamId, homeTeamId, week }): Played[] => {
      // For a team that isn't in the matchup this finds the home team, so the next line also
      // checks that the team takes part. An unknown opponent drops the matchup.
      const opponent = teamById.get(homeTeamId === id ? awayTeamId : homeTeamId)
      if (!opponent || ![awayTeamId, homeTeamId].includes(id)) return []
      const [own, against] = [points(id, week), points(opponent.id, week)]
      const margin = hundredths(own - against) || benchMargin(id, opponent.id, week)
      return [{ opponent, own, against, result: margin > 0 ? 'W' : margin < 0 ? 'L' : 'T' }]
    })

  // 'points_for' has no entry of its own: each figure is 0, and the total points decide.
  const figureOf = TIEBREAKERS.get(settings.standingsTiebreaker) ?? (() => 0)
  const results = teams.map((team) => resultsOf(team, playedBy(team)))
  return [...groupBy(results, ({ played }) => shareWon(played))]
    .sort(([share], [other]) => other - share)
    .flatMap(([, tied]) => {
      // Figures are worked out once per team and group, before sorting.
      const figures = new Map(tied.map((one) => [one, figureOf(one, tied)]))
      const figure = (one: Results) => figures.get(one) ?? 0
      return tied.toSorted((one, other) => figure(other) - figure(one) || other.points - one.points)
    })
}
