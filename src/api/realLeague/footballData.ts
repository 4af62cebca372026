import type { AuthToken } from '@/auth/authToken'
import { integer, text, textOrEmpty } from '@/util/conversions'
import { formattedFullDate } from '@/util/dates'
import { memoizeSuccess } from '@/util/memoize'
import { always, shapeRecord } from '@/util/shapeRecord'
import { doesExist } from '@/util/values'
import { RostersV2 } from '../gateway/football/apis/RostersApi'
import { WeeksV2 } from '../gateway/football/apis/WeeksApi'
import { currentDate } from './clock'

const WEEK = { season: always(integer), seasonType: always(text), week: always(integer) }

/**
 * Keeps only the access token, so that `memoizeSuccess` recognises an unchanged token. The token's
 * lists are new objects each time it is read from storage.
 */
export const accessOf = (token: AuthToken | undefined): AuthToken => {
  if (token?.accessToken) return { accessToken: token.accessToken }
  throw new Error('Invalid client token')
}

// The season and the clubs load at the same time and share this request for the week.
const fetchWeekByDate = memoizeSuccess(async (authToken: AuthToken, date: string) => {
  const reply = await WeeksV2({ authToken }).weeksDateDateGet({ date })
  const { season, seasonType, week } = shapeRecord(WEEK, reply ?? {})
  if (seasonType && week !== undefined && (week || season)) return { season, seasonType, week }
  throw new Error('Invalid current season data')
})

/** The real league's current week. 0 is a valid week. */
export const fetchCurrentWeek = (authToken: AuthToken) =>
  fetchWeekByDate(authToken, formattedFullDate(currentDate()))

const CLUB = {
  abbreviation: always(textOrEmpty),
  cityStateRegion: always(textOrEmpty, 'location'),
  currentLogo: always(textOrEmpty),
  franchise: always((id) => ({ id: textOrEmpty(id) }), 'id'),
  fullName: always(textOrEmpty),
  id: always(textOrEmpty),
  nickName: always(textOrEmpty),
}

export const loadSeasonTeams = async (authToken: AuthToken, season: number) => {
  const reply = await RostersV2({ authToken }).teamsHistoryGet({ season, limit: 100 })
  if (!reply) throw new Error('Invalid teams data')
  return reply.teams.filter(doesExist).map((club) => shapeRecord(CLUB, club))
}

export const fetchSeasonTeams = memoizeSuccess(loadSeasonTeams)

export const fetchCurrentTeams = async (authToken: AuthToken) => {
  const { season } = await fetchCurrentWeek(authToken)
  if (!season) throw new Error('Invalid current season data')
  return fetchSeasonTeams(authToken, season)
}
