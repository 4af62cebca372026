import { range } from '@/util/values'
import type { Season } from '../season/types'
import { type Playoffs, playBracket } from './matchups'
import type { Scorebook } from './scorebook'
import type { AgreedTrade, League, Matchup, Standing } from './types'

export type TeamPoints = (teamId: string, week: number) => number

type Result = 'W' | 'L' | 'T'

type TeamResults = Pick<
  Standing,
  'teamId' | 'wins' | 'losses' | 'ties' | 'points' | 'pointsAgainst' | 'streak'
>

const streakOf = (results: readonly Result[]) => {
  const last = results.at(-1)
  if (!last) return ''
  const before = results.findLastIndex((result) => result !== last)
  return `${last}${results.length - 1 - before}`
}

/** The regular season up to a week, the leader first; more points break a tie. */
const rankTeams = (league: League, lastWeek: number, points: TeamPoints): TeamResults[] => {
  const share = ({ wins, losses, ties }: TeamResults) =>
    (wins + ties / 2) / Math.max(1, wins + losses + ties)

  return league.teams
    .map(({ id }): TeamResults => {
      const games = league.matchups
        .filter(({ week }) => week <= lastWeek)
        .filter(({ homeTeamId, awayTeamId }) => homeTeamId === id || awayTeamId === id)
        .map(({ week, homeTeamId, awayTeamId }) => ({
          own: points(id, week),
          against: points(homeTeamId === id ? awayTeamId : homeTeamId, week),
        }))
      const results = games.map(({ own, against }): Result => {
        // A difference below a hundredth is none that a manager could see.
        const margin = Math.round((own - against) * 100)
        return margin > 0 ? 'W' : margin < 0 ? 'L' : 'T'
      })
      const count = (wanted: Result) => results.filter((result) => result === wanted).length
      return {
        teamId: id,
        wins: count('W'),
        losses: count('L'),
        ties: count('T'),
        points: games.reduce((sum, { own }) => sum + own, 0),
        pointsAgainst: games.reduce((sum, { against }) => sum + against, 0),
        streak: streakOf(results),
      }
    })
    .sort((a, b) => share(b) - share(a) || b.points - a.points)
}

/** The teams' order after a week, the leader first. */
export const rankedTeamIds = (league: League, week: number, scorebook: Pick<Scorebook, 'team'>) => {
  const ofTeam = new Map(league.teams.map((team) => [team.id, team]))
  const points = (teamId: string, played: number) => {
    const team = ofTeam.get(teamId)
    return team ? scorebook.team(league, team, played) : 0
  }
  return rankTeams(league, week, points).map(({ teamId }) => teamId)
}

const isTradeOf = ({ isVetoed, tradee, trader }: AgreedTrade, teamId: string) =>
  !isVetoed && [trader.teamId, tradee.teamId].includes(teamId)

/** Undefined until the regular season is over. */
export const playoffsOf = (
  season: Season,
  league: League,
  points: TeamPoints,
): (Playoffs & { seeds: readonly string[] }) | undefined => {
  const { regularSeasonEndWeek, endWeek } = league.calendar
  const isWeekOver = (week: number) => season.week(week).isCompleted
  if (!league.isDrafted || !isWeekOver(regularSeasonEndWeek)) return undefined
  const seeds = rankTeams(league, regularSeasonEndWeek, points).map(({ teamId }) => teamId)
  return endWeek > regularSeasonEndWeek
    ? { ...playBracket(league, seeds, points, isWeekOver), seeds }
    : { matchups: [], finalOrder: seeds, seeds }
}

const weeksOver = (season: Season, { calendar, isDrafted }: League) =>
  range(calendar.startWeek, Math.min(season.currentWeek(), calendar.regularSeasonEndWeek)).filter(
    (week) => isDrafted && season.week(week).isCompleted,
  )

/** The playoffs if the regular season ended today and the better seeds won. */
export const projectPlayoffs = (
  season: Season,
  league: League,
  points: TeamPoints,
): readonly Matchup[] => {
  if (!league.isDrafted) return []
  const lastWeek = weeksOver(season, league).at(-1) ?? 0
  const seeds = rankTeams(league, lastWeek, points).map(({ teamId }) => teamId)
  const nobodyScores = () => 0
  return playBracket(league, seeds, nobodyScores, () => true).matchups
}

/** Counted anew from the statistics of the weeks that are over. */
export const standingsOf = (season: Season, league: League, points: TeamPoints): Standing[] => {
  const { playoffTeams } = league.calendar
  const weeks = weeksOver(season, league)
  const lastWeek = weeks.at(-1) ?? 0
  const placesBefore = rankTeams(league, lastWeek - 1, points).map(({ teamId }) => teamId)
  const playoffs = playoffsOf(season, league, points)

  return rankTeams(league, lastWeek, points).map((results, index) => {
    const { teamId } = results
    const playoffSeed = playoffs ? playoffs.seeds.indexOf(teamId) + 1 : null
    const bracket = (playoffSeed ?? 0) <= playoffTeams ? 'championship' : 'consolation'
    return {
      ...results,
      rank: weeks.length ? index + 1 : 0,
      rankChange: weeks.length > 1 ? placesBefore.indexOf(teamId) - index : 0,
      place: playoffs ? playoffs.finalOrder.indexOf(teamId) + 1 : 0,
      playoffSeed,
      playoffBracketType: playoffSeed === null ? null : bracket,
      addCount: league.feed.filter((item) => item.addPlayerId && item.teamId === teamId).length,
      tradeCount: league.feed.filter(({ trade }) => trade && isTradeOf(trade, teamId)).length,
    }
  })
}
