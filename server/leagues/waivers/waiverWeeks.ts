/*
 * Offers one event per week, due at the week's start, which turns the ranking after the week
 * before into waiver priorities. Leagues that aren't drafted, or are outside their calendar, keep
 * their numbers. The counter moves on when an event happens, so asking `next` twice gives the same
 * week.
 */
import { LAST_WEEK } from '../../season/calendar'
import type { Season } from '../../season/types'
import type { Due } from '../due'
import { pointsIn, rankTeams } from '../ranking'
import type { Scorebook } from '../scorebook'
import type { League } from '../types'

/** Sets each week's waiver order. */
export const createWaiverWeeks = (
  season: Season,
  scorebook: Scorebook,
  leagues: readonly League[],
) => {
  let nextWeek = 1

  const begin = (league: League, week: number) => {
    const { calendar, isDrafted, settings, teams } = league
    if (!isDrafted || week < calendar.startWeek || week > calendar.endWeek) return
    // A rolling order changes only when a team wins a claim.
    if (settings.waiverType === 'rolling' && week > calendar.startWeek) return
    const ranking = rankTeams(league, week - 1, pointsIn(scorebook, league))
    // Reversed: of ten teams, the first in the ranking gets 10 and the last gets 1, which comes
    // first on waivers.
    for (const [index, { team }] of ranking.entries()) team.waiverPriority = teams.length - index
  }

  return {
    next: (): Due | undefined => {
      const week = nextWeek
      if (week > LAST_WEEK) return undefined
      const happen = () => {
        nextWeek++
        for (const league of leagues) begin(league, week)
      }
      return { at: season.week(week).startsAt, happen }
    },
  }
}
