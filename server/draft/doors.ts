import { DAY } from '@/util/durations'
import type { Crowd } from '../leagues/directory/crowd'
import { fillUp } from '../leagues/directory/strangers'
import { nextDraftTime, nextHour } from '../leagues/draftTimes'
import { drawFixtures } from '../leagues/matchups'
import { lateCalendar } from '../leagues/plans'
import type { League } from '../leagues/types'
import { createRandom } from '../season/random'
import type { Season } from '../season/types'

const FEWEST_TEAMS = 4

/**
 * Nobody joins once a league's draft room is open. The service fills its own leagues; others draft
 * with those who are there, or on another day when they can't be paired.
 */
export const closeLeague = (season: Season, league: League, crowd: Crowd, seed: number) => {
  const { calendar, draftAt, teams } = league
  if (league.ownerUserId === null) {
    fillUp(league, crowd, createRandom(seed, 'late arrivals', league.id))
    return
  }
  const isEnough = teams.length >= Math.max(FEWEST_TEAMS, calendar.playoffTeams)
  if (isEnough && teams.length % 2 === 0) {
    league.maxTeams = teams.length
    drawFixtures(league)
    return
  }
  const next = nextDraftTime((draftAt ?? season.now()) + DAY)
  league.draftAt = next < season.week(calendar.startWeek).firstKickoff ? next : null
}

/** A league that is always about to draft waits for somebody until the next full hour, and again. */
export const putOff = (season: Season, league: League) => {
  league.draftAt = nextHour(season.now())
  if (league.calendar.startWeek > season.currentWeek()) return
  league.calendar = lateCalendar(season.currentWeek())
  drawFixtures(league)
}
