/** @jest-environment node */
import { MAIN_USER } from '../leagues/owners'
import { BENCH } from '../leagues/rosters/slots'
import { game, openTestServer } from '../testing/testServer'

interface Suggestion {
  readonly id: string
  readonly attributes: Readonly<Record<string, number | string>>
}

/**
 * Prepares what the tests share: a league of the main user that uses waiver budgets, and a
 * function that requests suggestions and adds facts from the server's own data to each row.
 */
const open = async () => {
  // The start is fixed because the tests need both free agents and players on waivers, and which
  // players are on waivers depends on the time.
  const seasonStart = { week: 7, day: 'Tuesday', time: '12:00' } as const
  const { ask, leagues, season, signIn } = await openTestServer({ seasonStart })
  const token = await signIn(MAIN_USER.email)
  const league = leagues
    .leaguesOf(MAIN_USER.userId)
    .find(({ settings }) => settings.waiverType === 'season budget')
  if (!league) throw new Error('The main user has no league with waiver budgets')

  const suggestions = async (endpoint: string, query = {}, teamId?: string) => {
    const ownId = leagues.teamOf(league.id, MAIN_USER.userId)?.id
    // Uses the main user's own team unless a test names another one, as the test for refused
    // requests does.
    const path = `v3/leagues/${league.id}/teams/${teamId ?? ownId}/${endpoint}`
    const { data, status } = await ask('GET', game(path, query), { token })
    // A refused request has no list, so `rows` is then empty and the test can look at `status` and
    // `errors`.
    const found: readonly Suggestion[] = data.data ?? []
    return {
      status,
      errors: data.errors,
      rows: found.map(({ attributes, id }) => {
        const player = season.players.find(({ qorGlobalEntityId }) => qorGlobalEntityId === id)
        // `waivers` maps a player's id to the time when the waivers end. A player without an
        // entry, or whose time has passed, is free.
        const isOnWaivers = (league.waivers[player?.id ?? ''] ?? 0) > season.now()
        return { ...attributes, isOnWaivers, position: player?.position }
      }),
    }
  }
  return { league, leagues, suggestions }
}

/**
 * The tests only read, so one server serves them all.
 */
const opened = open()

test.each([
  ['free agents', { 'filter[playerStatus]': 'free' }, { isOnWaivers: false }],
  ['players on waivers', { 'filter[playerStatus]': 'waivers' }, { isOnWaivers: true }],
  ['receivers', { 'filter[positionId]': '3' }, { position: 'WR' }],
])('the list has only %s when they are asked for', async (_, filter, expected) => {
  const { suggestions } = await opened
  // The case's filter is spread over this query, so each case changes one thing only.
  const query = { 'filter[interval]': 'restOfSeason', sort: 'benchPointsPercentChange' }
  const { rows } = await suggestions('claimixplayers', { ...query, ...filter })
  // Without this check, an empty list would pass the loop below unnoticed.
  expect(rows.length).toBeGreaterThan(0)
  for (const row of rows) expect(row).toMatchObject(expected)
})

test.each([
  ['starterPointsPercentChange', 'deltaStarterPts'],
  ['benchPointsPercentChange', 'deltaBenchPts'],
  ['teamWinsChange', 'deltaWins'],
])('sorted by %s, the list has only players who help, the best first', async (sort, figure) => {
  const { suggestions } = await opened
  const { rows } = await suggestions('claimixplayersperposition', { sort })
  // Finds the figure by name in each row. A missing one becomes NaN, which makes the comparison
  // with 0 fail.
  const gains = rows.map((row) =>
    Number(Object.entries(row).find(([name]) => name === figure)?.[1]),
  )
  expect(gains.length).toBeGreaterThan(1)
  expect(Math.min(...gains)).toBeGreaterThan(0)
  // `toSorted` returns a copy, so the order received is compared with the sorted one and not with
  // itself.
  expect(gains).toEqual(gains.toSorted((one, other) => other - one))
})

test('players suggested for the lineup have a slot in it', async () => {
  const { league, suggestions } = await opened
  const { rows } = await suggestions('claimixlineup', { 'filter[interval]': 'week' })
  const places = rows.map((row) => Object(row).positionId)
  expect(places.length).toBeGreaterThan(0)
  // Each suggested place must be a slot that this league really has, and the check below rules out
  // the bench.
  for (const place of places) expect(league.slots).toHaveProperty(place)
  expect(places).not.toContain(BENCH)
})

test('unknown sort orders and other managers’ teams are refused', async () => {
  const { league, leagues, suggestions } = await opened
  // "constructor" exists on every plain object, so a lookup in one would find something. The
  // request must be refused like any other unknown order.
  const unknown = await suggestions('claimixplayers', { sort: 'constructor' })
  expect(unknown).toMatchObject({ status: 400, errors: [{ title: 'sort' }] })
  const own = leagues.teamOf(league.id, MAIN_USER.userId)
  // Compares the team objects themselves, so the first team that isn't the main user's is taken.
  const other = league.teams.find((team) => team !== own)
  expect((await suggestions('claimixplayers', {}, other?.id)).status).toBe(403)
})
