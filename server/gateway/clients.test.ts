/** @jest-environment node */

import { content } from '@/api/gateway/content/models'
import { RostersV2 } from '@/api/gateway/football/apis/RostersApi'
import { WeeksV2 } from '@/api/gateway/football/apis/WeeksApi'
import { live } from '@/api/gateway/live/models'
import type { OperationRow } from '@/api/gateway/operationTypes'
import { apiFactory } from '@/api/gateway/runtime'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import * as contentApis from '@/forOtherApps/gateway/content/apis'
import * as footballApis from '@/forOtherApps/gateway/football/apis'
import { StatsV2 } from '@/forOtherApps/gateway/football/apis/StatsApi'
import { football } from '@/forOtherApps/gateway/football/models'
import * as liveApis from '@/forOtherApps/gateway/live/apis'
import { openTestServer } from '../testing/testServer'
import { COLUMNS } from './columns'

/**
 * All tests share this one server and its season, so a test that changed the season would affect
 * those after it.
 */
const opened = openTestServer()
const GATEWAY = 'http://gateway.test'
QORAPIConfig.register({ baseUrl: GATEWAY })

/**
 * Holds the parsed body of the latest reply only. A test must compare it before it sends another
 * request, and tests that ran concurrently would overwrite each other's value.
 */
let lastSent: unknown

// Passes the clients' requests straight to the server in this process, without a network. Only the
// address and the headers are handed on, so every request arrives as a GET without a body.
jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
  const { server } = await opened
  const url = String(address).replace(GATEWAY, '')
  const headers = Object.fromEntries(new Headers(init?.headers))
  const { statusCode: status, body } = await server.inject({ url, headers })
  lastSent = JSON.parse(body)
  return new Response(body, { status })
})

const access = opened.then(async ({ askForToken }) => {
  const { data } = await askForToken({})
  return { authToken: { accessToken: String(data.accessToken) } }
})

const FAMILIES = [
  { apis: Object.values(footballApis), codecs: football },
  { apis: Object.values(contentApis), codecs: content },
  { apis: Object.values(liveApis), codecs: live },
]

/**
 * Built while the file loads, because `test.each` needs its table before any test runs. Nothing
 * here can therefore wait for the server or a token.
 */
const operations = FAMILIES.flatMap(({ apis, codecs }) => {
  // The modules export API classes, which have `rows`, and functions that create clients, which
  // don't.
  const factories = apis.flatMap((one) =>
    typeof one === 'function' && !('rows' in one) ? [one] : [],
  )
  // Only serves to create clients for the `instanceof` check below. No request is sent with it.
  const nobody = { authToken: { accessToken: '' } }
  return apis.flatMap((Api) => {
    if (!('rows' in Api)) return []
    // Tries each factory until one produces an instance of this class. A class that no factory
    // produces gets one from `apiFactory`, so its operations are tested too.
    const open = factories.find((make) => make(nobody) instanceof Api) ?? apiFactory<object>(Api)
    return Object.entries<OperationRow>(Api.rows).map(([name, row]) => ({
      name,
      row,
      open,
      codecs,
    }))
  })
})

/**
 * Calls a method whose name is known only at run time, on a client or on a set of codecs. Passing
 * `owner` keeps `this` intact, and a missing method fails with its name.
 */
const call = (owner: object, name: string, value: unknown): unknown => {
  const method: unknown = Reflect.get(owner, name)
  if (typeof method === 'function') return method.call(owner, value)
  throw new Error(`There is no ${name}`)
}

/** Values for the parameters that operations require. */
const wanted = opened.then(({ season }) => {
  const [game] = season.gamesOfWeek(1)
  const [player] = season.players
  if (!game || !player) throw new Error('The season is empty')
  // Club and game belong together, so an operation that filters by both can still find something.
  const teamId = season.club(game.homeAbbreviation).id
  const [from, until] = [new Date(game.kickoff), new Date(season.now())]
  const played = { season: season.year, seasonType: 'REG', week: 1, date: '2026-10-25' }
  // A stadium has its club's id, so `teamId` also serves as `venueId`.
  const ids = { gameId: game.id, id: game.id, teamId, venueId: teamId }
  const named = { personId: player.qorGlobalEntityId, slug: COLUMNS[0]?.slug }
  return new Map<string, unknown>(Object.entries({ ...played, ...ids, ...named, from, until }))
})

test.each(operations)('the app reads every field of $name', async ({ name, row, open, codecs }) => {
  const [path, parameters, decode] = row
  // Collects names in braces from the path and names marked with an asterisk from the parameters.
  // For `/teams/{teamId}` with `season* week` that gives `teamId` and `season`; `week` is optional
  // and left out.
  const required = `${path} ${parameters}`.match(/(?<=\{)\w+|\w+(?=\*)/g) ?? []
  const values = await wanted
  // A required parameter that `wanted` doesn't know is sent as `any`, so a new operation may need
  // a new entry there.
  const request = Object.fromEntries(required.map((name) => [name, values.get(name) ?? 'any']))
  const reply = await call(open(await access), name, request)
  // Writing the reply back gives what the server sent, so nothing was lost or renamed.
  const [decoder = ''] = Object.entries(codecs).find(([, codec]) => codec === decode) ?? []
  // The decoder is found by identity and its name leads to the encoder: `WeekFromJSON` becomes
  // `WeekToJSON`. `toEqual` ignores properties that are undefined, so optional fields the server
  // left out do no harm.
  expect(call(codecs, decoder.replace('FromJSON', 'ToJSON'), reply)).toEqual(lastSent)
})

test('a roster has the players of the requested club, season and status', async () => {
  const { season } = await opened
  const [club] = season.clubs
  const squad = season.players.filter((one) => one.clubAbbreviation === club?.abbreviation)
  const rosters = RostersV2(await access)
  const read = async (year: string, status: readonly string[]) => {
    const reply = await rosters.rostersGet({ season: year, teamId: club?.id ?? '', status })
    return reply?.rosters.map((roster) => roster?.persons.length)
  }
  // Everybody except the club's defence, which isn't a person.
  expect(await read(season.year, ['ACT', 'RES'])).toEqual([squad.length - 1])
  // With no matching player there is no roster at all, rather than one with zero persons.
  expect(await read(season.year, ['RET'])).toEqual([])
  expect(await read(season.previousYear, ['ACT', 'RES'])).toEqual([])
})

test('a long list comes page by page', async () => {
  const rosters = RostersV2(await access)
  // Relies on a season with 32 clubs: the first page ends at 30 and returns the token `30`, and
  // the second finds the remaining two and returns no token.
  const first = await rosters.teamsHistoryGet({ limit: 30 })
  const pageToken = String(first?.pagination?.token)
  const rest = await rosters.teamsHistoryGet({ limit: 30, pageToken })
  expect([first?.teams.length, rest?.teams.length]).toEqual([30, 2])
  expect(rest?.pagination?.token).toBeUndefined()
})

test('a reply without data repeats the request’s parameters', async () => {
  const seasonType = 'POST'
  // Neither the year nor the season type has data here, so these values can only come from the
  // request.
  const request = { season: 2020, seasonType, teamId: 'a club' }
  const stats = StatsV2(await access)
  const reply = await stats.statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdGet(request)
  expect(reply).toMatchObject({ season: 2020, seasonType, team: { id: 'a club' } })
})

test.each([
  ['byeTeams', 'Week lacks its list byeTeams'],
  ['weeks', 'Weeks lacks its list weeks'],
])('a reply without the list %s is refused, and the error names the list', async (list, error) => {
  const { season } = await opened
  const weeks = WeeksV2(await access).withPostMiddleware(async ({ response }) => {
    // Renames the first occurrence of the key, so the list is missing under its expected name
    // while the body remains valid JSON.
    const spoiled = (await response.text()).replace(`"${list}":`, '"other":')
    // Spreading a `Response` doesn't carry over getters such as `status`, so later steps can rely
    // on `json` alone.
    return { ...response, json: async () => JSON.parse(spoiled) }
  })
  await expect(weeks.weeksSeasonSeasonGet({ season: season.year })).rejects.toThrow(error)
})
