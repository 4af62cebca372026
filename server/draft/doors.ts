import { DAY } from '@/util/durations'
import type { Crowd } from '../leagues/directory/crowd'
import { nextDraftTime, nextHour } from '../leagues/draftTimes'
import { drawFixtures } from '../leagues/matchups'
import { addTeam } from '../leagues/membership'
import { lateCalendar, TEAM_NAMES } from '../leagues/plans'
import type { League } from '../leagues/types'
import { createRandom } from '../season/random'
import type { Season } from '../season/types'

const FEWEST_TEAMS = 4

const fillUp = (league: League, crowd: Crowd, seed: number) => {
  const random = createRandom(seed, 'late arrivals', league.id)
  const names = random.shuffle(TEAM_NAMES)
  const members = new Set(league.teams.map(({ ownerUserId }) => ownerUserId))
  for (const userId of crowd.some(random, 2 * league.maxTeams)) {
    const person = crowd.person(userId)
    if (league.teams.length === league.maxTeams) return
    if (person && !members.has(userId)) addTeam(league, person, names[league.teams.length])
  }
}

/**
 * Nobody joins once a league's draft room is open. The service fills its own leagues; others draft
 * with those who are there, or on another day when they can't be paired.
 */
export const closeLeague = (season: Season, league: League, crowd: Crowd, seed: number) => {
  const { calendar, draftAt, teams } = league
  if (league.ownerUserId === null) {
    fillUp(league, crowd, seed)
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
