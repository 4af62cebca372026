/*
 * Replies with the schedule of the current season, for one week or for all of them, and refuses
 * other seasons.
 */
import { range } from '@/util/values'
import { RequestError } from '../http/RequestError'
import { LAST_WEEK } from '../season/calendar'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { clubRecords, scheduleRecords } from './scheduleRecords'

const schedule = ({ fields, leagues, season }: GameCall) => {
  const year = fields.maybe('season') ?? season.year
  if (year !== season.year) {
    throw new RequestError(404, 'season', `There is no schedule of the season ${year}.`)
  }
  // Without a week the list stays empty: the schedule then covers all weeks, but the clubs get
  // statistics for the season only.
  const asked = fields.maybe('week') ? [fields.integer('week', 1, [1, LAST_WEEK])] : []
  const records = scheduleRecords(season, asked.length ? asked : range(1, LAST_WEEK))
  const qorTeams = clubRecords(season, leagues.clubFigures, asked)
  return envelope(season, {}, { ...records, qorTeams })
}

export const SCHEDULE_ROUTES: readonly GameRoute[] = [['GET', '/qor/schedule', schedule]]
