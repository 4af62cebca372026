/*
 * Serves the weeks of the season as a list, one by its number, or the one that contains a given
 * date. Each way ends in `weekRecord`, which needs only the week's number.
 */
import { DAY } from '@/util/durations'
import { range } from '@/util/values'
import { RequestError } from '../../http/RequestError'
import { LAST_WEEK } from '../../season/calendar'
import { found } from '../found'
import {
  type Conditions,
  clubSummary,
  type FootballCall,
  type FootballReplies,
  matching,
  pageOf,
  REGULAR,
  THIS_SEASON,
} from './call'

/**
 * The day in UTC, whatever the server's time zone.
 */
const dayOf = (moment: number) => new Date(moment).toISOString().slice(0, 10)

const weekRecord = (call: FootballCall, week: number) => {
  const { season } = call
  // The last day is 6 days after the first, as both belong to the week: one that begins on the 8th
  // ends on the 14th.
  const { startsAt, byeClubs } = season.week(week)
  return {
    season: Number(season.year),
    seasonType: REGULAR,
    week,
    weekType: REGULAR,
    dateBegin: dayOf(startsAt),
    dateEnd: dayOf(startsAt + 6 * DAY),
    byeTeams: byeClubs.map((code) => ({ byeTeam: clubSummary(call, season.club(code)) })),
  }
}

const weekOfDay = (call: FootballCall) => {
  // Without a zone the text is read in the server's own time. Noon is in the middle of the day, so
  // today's noon is about 12 hours away at most.
  const moment = Date.parse(`${call.fields.text('date')}T12:00:00`)
  // Has to come before the comparison below, which is false for NaN and would pass it on to
  // `weekAt`.
  if (Number.isNaN(moment)) {
    throw new RequestError(400, 'date', 'Write the date as year, month and day: 2026-10-25.')
  }
  // The app may be in another time zone, where today is the server's yesterday or tomorrow.
  const isToday = Math.abs(moment - call.season.now()) < DAY
  return weekRecord(call, isToday ? call.season.currentWeek() : call.season.weekAt(moment))
}

const CONDITIONS: Conditions<number> = {
  ...THIS_SEASON,
  week: (week, asked) => week === Number(asked),
}

const weeksAsked = (call: FootballCall) => {
  const weeks = matching(call, range(1, LAST_WEEK), CONDITIONS)
  // Only exactly 'DESC' turns the order around; any other value leaves it ascending.
  return call.fields.maybe('sortOrder') === 'DESC' ? weeks.reverse() : weeks
}

const weeks = (call: FootballCall) => pageOf(call, 'weeks', weeksAsked(call), weekRecord)

export const WEEKS: FootballReplies = {
  '/weeks/date/{date}': weekOfDay,
  '/weeks/season/{season}': weeks,
  '/weeks/season/{season}/seasonType/{seasonType}': weeks,
  '/weeks/season/{season}/seasonType/{seasonType}/week/{week}': (call) =>
    weekRecord(call, found(weeksAsked(call))),
}
