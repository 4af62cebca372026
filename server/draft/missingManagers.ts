import { DAY } from '@/util/durations'
import type { Crowd } from '../leagues/directory/crowd'
import { fillUp } from '../leagues/directory/strangers'
import {
  autoDraftTime,
  dayOf,
  momentInWords,
  nextDraftTime,
  nextHour,
} from '../leagues/drafts/draftTimes'
import { addNotice } from '../leagues/feed'
import { drawFixtures } from '../leagues/matchups'
import { lateCalendar } from '../leagues/plans'
import type { League } from '../leagues/types'
import { createRandom } from '../season/random'
import type { Season } from '../season/types'

const FEWEST_TEAMS = 4

const tellOfDelay = (season: Season, league: League, fewest: number) => {
  const { draftAt, teams } = league
  const news = draftAt
    ? `Our draft has moved to ${momentInWords(draftAt)}.`
    : 'Our draft is off for now: there’s no time left before the first games.'
  const lack = `We need an even number of teams, at least ${fewest}, and we have ${teams.length}.`
  addNotice(season, league, `${news} ${lack}`)
}

/**
 * Called if a league isn't full when its draft room opens or its automatic draft begins. Leagues
 * without a commissioner are filled with invented managers. Others close and draft with the teams
 * they have. If these are too few or an odd number, the draft is postponed or called off.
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

/** A demo league is always about to draft: if nobody is there, the draft moves to the next hour. */
export const postponeDemoDraft = (season: Season, league: League) => {
  league.draftAt = nextHour(season.now())
  if (league.calendar.startWeek > season.currentWeek()) return
  league.calendar = lateCalendar(season.currentWeek())
  drawFixtures(league)
}
