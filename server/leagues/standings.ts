/*
 * Derives the league table and the playoffs from the points that callers pass in, without changing
 * the league. Each result starts from `rankTeams`, whose order also gives the playoff seeds. Weeks
 * count only once completed, and an undrafted league has neither weeks nor playoffs.
 */
import { range } from '@/util/values'
import type { Season } from '../season/types'
import { type Playoffs, playBracket } from './matchups'
import { rankTeams, type TeamPoints } from './ranking'
import { isTradeOf } from './trades/tradeRules'
import type { League, Matchup, Standing } from './types'

/** Undefined until the regular season is over. */
export const playoffsOf = (
  season: Season,
  league: League,
  points: TeamPoints,
): Playoffs | undefined => {
  const { regularSeasonEndWeek, endWeek } = league.calendar
  const isWeekOver = (week: number) => season.week(week).isCompleted
  if (!league.isDrafted || !isWeekOver(regularSeasonEndWeek)) return undefined
  const seeds = rankTeams(league, regularSeasonEndWeek, points).map(({ team }) => team.id)
  // Without playoff weeks, the order after the regular season is already final.
  return endWeek > regularSeasonEndWeek
    ? playBracket(league, seeds, points, isWeekOver)
    : { matchups: [], finalOrder: seeds }
}

/**
 * Completed weeks of the regular season, in order. During an unfinished week 5 of a league that
 * started in week 1, these are 1 to 4.
 */
const weeksOver = (season: Season, { calendar, isDrafted }: League) =>
  range(calendar.startWeek, Math.min(season.currentWeek(), calendar.regularSeasonEndWeek)).filter(
    (week) => isDrafted && season.week(week).isCompleted,
  )

/** Projected playoffs: as if the regular season were over and the better seeds always won. */
export const projectPlayoffs = (
  season: Season,
  league: League,
  points: TeamPoints,
): readonly Matchup[] => {
  if (!league.isDrafted) return []
  const lastWeek = weeksOver(season, league).at(-1) ?? 0
  const seeds = rankTeams(league, lastWeek, points).map(({ team }) => team.id)
  // Equal scores leave each matchup to the seeds.
  const nobodyScores = () => 0
  return playBracket(league, seeds, nobodyScores, () => true).matchups
}

export const standingsOf = (season: Season, league: League, points: TeamPoints): Standing[] => {
  const { playoffTeams } = league.calendar
  const weeks = weeksOver(season, league)
  const lastWeek = weeks.at(-1) ?? 0
  // With fewer than two completed weeks this order goes unused, since `rankChange` is then 0.
  const placesBefore = rankTeams(league, lastWeek - 1, points).map(({ team }) => team.id)
  const playoffs = playoffsOf(season, league, points)
  const ranking = rankTeams(league, lastWeek, points)
  const hasSeeds = weeks.length > 0 && playoffTeams > 0

  // `ranking` is in order of place, so `index` is the place minus one, and filtering it by
  // division keeps that order. A team that moves from index 4 to index 2 gets a `rankChange` of 2;
  // a fall is negative.
  return ranking.map(({ played: _, team, ...results }, index) => {
    const { divisionId, id: teamId } = team
    const rivals = ranking.filter((other) => other.team.divisionId === divisionId)
    return {
      ...results,
      teamId,
      rank: weeks.length ? index + 1 : 0,
      divisionRank: weeks.length ? rivals.findIndex((other) => other.team === team) + 1 : 0,
      rankChange: weeks.length > 1 ? placesBefore.indexOf(teamId) - index : 0,
      place: playoffs ? playoffs.finalOrder.indexOf(teamId) + 1 : 0,
      playoffSeed: hasSeeds ? index + 1 : null,
      playoffBracketType: hasSeeds ? (index < playoffTeams ? 'championship' : 'consolation') : null,
      addCount: league.feed.filter((item) => item.addPlayerId && item.teamId === teamId).length,
      tradeCount: league.feed.filter(({ trade }) => trade && isTradeOf(trade, teamId)).length,
    }
  })
}
