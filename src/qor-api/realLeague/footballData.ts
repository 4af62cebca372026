/*
 * Reads the real league's current week and its clubs from the football data gateway and reduces
 * each reply to the fields named in a shape table. Both exported readers go through read, which
 * checks the configuration, the status and the expected list in that order and throws at the first
 * failure. A caller therefore gets shaped data or a rejected promise.
 */
import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { httpRequest } from '@/platform/http'
import { integer, orElse, text } from '@/util/conversions'
import { formatDate } from '@/util/dates'
import { always, recordAt, recordsOf, shapeRecord, valueAt } from '@/util/shapeRecord'

/** Reads a record of the football data gateway; one without its list is refused by name. */
const read = async (record: string, list: string, path: string, token: AuthToken | undefined) => {
  if (!QORAPIConfig.baseUrl) throw new Error('Not Configured')
  const reply = await httpRequest(`${QORAPIConfig.baseUrl}/football/v2/${path}`, {
    headers: { Authorization: `Bearer ${token?.accessToken ?? ''}` },
  })
  if (reply.status < 200 || reply.status > 299) {
    throw new Error(`${record}: the server answered with status ${reply.status}`)
  }
  const data = await reply.json()
  // Checked here so that readClubs can hand reply.teams on as a list; an empty list passes.
  if (!Array.isArray(valueAt(data, list))) throw new Error(`${record} lacks its list ${list}`)
  return recordAt(data)
}

const WEEK = { season: always(integer), seasonType: always(text), week: always(integer) }

/** The real league's week that a day falls in; 0 is a week too. */
export const readWeek = async (date: Date, token: AuthToken | undefined) => {
  const day = formatDate(date, 'yyyy-MM-dd')
  const reply = await read('Week', 'byeTeams', `weeks/date/${day}`, token)
  const { season, seasonType, week } = shapeRecord(WEEK, reply)
  // Zero is falsy, so a week of 0 needs a season beside it: week 0 of season 2025 passes, while
  // week 0 without a season throws. A missing week or season type throws too.
  if (seasonType && week !== undefined && (week || season)) return { season, seasonType, week }
  throw new Error('Invalid current season data')
}

const textOrEmpty = orElse(text, '')

const CLUB = {
  abbreviation: always(textOrEmpty),
  cityStateRegion: always(textOrEmpty, 'location'),
  currentLogo: always(textOrEmpty),
  franchise: always((id) => ({ id: textOrEmpty(id) }), 'id'),
  fullName: always(textOrEmpty),
  id: always(textOrEmpty),
  nickName: always(textOrEmpty),
}

/** The clubs of a season. */
export const readClubs = async (season: number, token: AuthToken | undefined) => {
  const path = `teams/history?season=${season}&limit=100`
  const reply = await read('TeamHistory', 'teams', path, token)
  return recordsOf(reply.teams).map(([, club]) => shapeRecord(CLUB, club))
}
