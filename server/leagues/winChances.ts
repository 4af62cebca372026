import { range } from '@/util/values'
import type { Season } from '../season/types'
import type { Weeks } from './outlook'
import { bestPossible } from './rosters/optimizing'
import { isStarterSlot } from './rosters/slots'
import type { Scorebook } from './scorebook'
import { countPoints } from './scoring'
import type { League, LeagueTeam, Matchup } from './types'

/** A team with a projected lead of this many points wins 73% of its matchups. */
const SPREAD = 15

const chanceOf = (margin: number) => 1 / (1 + Math.exp(-margin / SPREAD))

type MatchupsOf = (leagueId: string, week: number) => readonly Matchup[]

/** How many more matchups a team would win if it scored `gain` more points each week. */
export const createWinChances =
  (season: Season, scorebook: Scorebook, matchupsOf: MatchupsOf) =>
  (league: League, own: LeagueTeam, [first, last]: Weeks) => {
    /** Expected points of the best possible lineup, including those already scored. */
    const expected = ({ rosters }: LeagueTeam, week: number) => {
      const choice = { week, worth: scorebook.worth(league, week) }
      return Object.entries(bestPossible(season, league, rosters[week] ?? {}, choice))
        .filter(([, slotId]) => isStarterSlot(slotId))
        .map(([playerId]) => season.liveProjectedStats(playerId, week))
        .reduce((sum, line) => sum + countPoints(line, league.scoring), 0)
    }
    /** In weeks without a known opponent, all other teams count. */
    const opponentsIn = (week: number) => {
      const matchup = matchupsOf(league.id, week).find(({ awayTeamId, homeTeamId }) =>
        [awayTeamId, homeTeamId].includes(own.id),
      )
      const others = league.teams.filter((team) => team !== own)
      const known = others.filter(({ id }) =>
        [matchup?.awayTeamId, matchup?.homeTeamId].includes(id),
      )
      return known.length > 0 ? known : others
    }
    const margins = range(first, last).map((week) => {
      const points = expected(own, week)
      return opponentsIn(week).map((opponent) => points - expected(opponent, week))
    })

    return (gain: number) =>
      margins
        .flatMap((ofWeek) =>
          ofWeek.map((margin) => (chanceOf(margin + gain) - chanceOf(margin)) / ofWeek.length),
        )
        .reduce((sum, chance) => sum + chance, 0)
  }
