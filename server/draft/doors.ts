import { DAY } from '@/util/durations'
import type { Crowd } from '../leagues/directory/crowd'
import { fillUp } from '../leagues/directory/strangers'
import { autoDraftTime, dayOf, momentInWords, nextDraftTime, nextHour } from '../leagues/draftTimes'
import { addNotice } from '../leagues/feed'
import { drawFixtures } from '../leagues/matchups'
import { lateCalendar } from '../leagues/plans'
import type { League } from '../leagues/types'
import { createRandom } from '../season/random'
import type { Season } from '../season/types'

const FEWEST_TEAMS = 4

/** The feed and a letter say why nobody drafts today, and what is missing. */
const tellOfDelay = (season: Season, league: League, fewest: number) => {
  const { draftAt, teams } = league
  const news = draftAt
    ? `Our draft has moved to ${momentInWords(draftAt)}.`
    : 'Our draft can’t be held before the first games, and has no day any more.'
  const lack = `It needs an even number of teams, ${fewest} at least, and we are ${teams.length}.`
  addNotice(season, league, `${news} ${lack}`)
}

/**
 * Nobody joins once a league's draft room is open, or it drafts by itself. The service fills its own leagues; others draft
 * with those who are there, or on another day when they can't be paired.
 */
export const closeLeague = (season: Season, league: League, crowd: Crowd, seed: number) => {
  const { calendar, draftAt, teams } = league
  if (league.ownerUserId === null) {
    fillUp(league, crowd, createRandom(seed, 'late arrivals', league.id))
    return
  }
  const fewest = Math.max(FEWEST_TEAMS, calendar.playoffTeams)
  if (teams.length >= fewest && teams.length % 2 === 0) {
    league.maxTeams = teams.length
    drawFixtures(league)
    return
  }
  const tomorrow = (draftAt ?? season.now()) + DAY
  const isLive = league.settings.draftType === 'live'
  const next = isLive ? nextDraftTime(tomorrow) : autoDraftTime(dayOf(tomorrow))
  league.draftAt = next < season.week(calendar.startWeek).firstKickoff ? next : null
  tellOfDelay(season, league, fewest)
}

/** A league that is always about to draft waits for somebody until the next full hour, and again. */
export const putOff = (season: Season, league: League) => {
  league.draftAt = nextHour(season.now())
  if (league.calendar.startWeek > season.currentWeek()) return
  league.calendar = lateCalendar(season.currentWeek())
  drawFixtures(league)
}
