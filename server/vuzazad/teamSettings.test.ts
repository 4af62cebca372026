/** @jest-environment node */
import { MAIN_USER, NEWCOMER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

/**
 * All tests in this file share this one server, so what a test changes, including the clock, is
 * still there for the tests after it.
 */
const opened = openTestServer({ seasonStart: { week: 7, day: 'Wednesday', time: '12:00' } })

/**
 * Signs in with `email`, but the league and the team are the main user's in all cases. With
 * another email the requests therefore come from a stranger to the team.
 */
const open = async (email = MAIN_USER.email) => {
  const server = await opened
  const { ask, leagues, season, signIn } = server
  const token = await signIn(email)
  const league = leagues.leaguesOf(MAIN_USER.userId).find(({ phase }) => phase === 'inseason')
  const team = league && leagues.teamOf(league.id, MAIN_USER.userId)
  if (!team) throw new Error('No team')
  const ids = { leagueId: league.id, teamId: team.id }
  const path = `v3/leagues/${league.id}/teams/${team.id}`
  // Wraps `data` once more, as the v3 bodies expect, and sends no body at all without it.
  const askV3 = (method: 'GET' | 'PATCH' | 'PUT', of: string, data?: object) =>
    ask(method, game(`${path}/${of}`), { token, ...(data && { body: { data } }) })

  const backups = async (): Promise<string[]> =>
    (await askV3('GET', 'autoswapplayers')).data.data.map(({ id }: { id: string }) => id)
  // Gives the title of the first error, or the status if there is none, so that a test can compare
  // a single value.
  const sortBackups = async (personIds: readonly string[]) => {
    const { data, status } = await askV3(
      'PUT',
      'autoswapplayers',
      personIds.map((id) => ({ type: 'players', id })),
    )
    return data.errors?.[0].title ?? status
  }
  // Without an argument this only reads the settings. An empty string is a real edit, which
  // switches all notifications off, so the check is for undefined and not for a falsy value.
  const alerts = async (notificationIds?: string) => {
    const endpoint = notificationIds === undefined ? 'settings' : 'editalerts'
    const more = notificationIds === undefined ? {} : { notificationAppId: '1000', notificationIds }
    const reply = await ask('GET', game(`v2/league/team/${endpoint}`, { ...ids, ...more }), {
      token,
    })
    // A refused request gives the error's id, a string, where a successful one gives the list.
    if (reply.status !== 200) return reply.data.errors[0].id
    const now = reply.data.games[reply.data.systemConfig.currentGameId]
    return now.leagues[ids.leagueId].teams[ids.teamId].settings.notifications['1000']
  }
  const personOf = (id: string) => season.player(id)?.qorGlobalEntityId ?? ''
  return { ...server, alerts, askV3, backups, ids, league, personOf, sortBackups, team, token }
}

test('the backups are the players on the bench, in the manager’s order', async () => {
  const { backups, ids, leagues, personOf, season, sortBackups, team } = await open()
  const week = season.currentWeek()
  // Reads the roster at each call, in terms of the ids that the v3 routes use for players.
  const bench = () =>
    Object.entries(team.rosters[week] ?? {}).flatMap(([id, slotId]) =>
      slotId === '20' ? [personOf(id)] : [],
    )
  const first = await backups()
  // Both sides are sorted because the roster has its own order; only the members have to agree
  // here.
  expect(first.toSorted()).toEqual(bench().toSorted())

  // Splits the list into first, second, middle and last. The test needs at least three backups,
  // otherwise `last` is empty.
  const [a = '', b = '', ...rest] = first
  const last = rest.pop() ?? ''
  // Only two ids are sent. They go to the front, and those left out follow in their previous
  // order: a, b, rest, last becomes last, b, a, rest.
  expect(await sortBackups([last, b])).toBe(200)
  expect(await backups()).toEqual([last, b, a, ...rest])
  // A player in slot 1 is in the lineup, so a list that contains them is refused.
  const starter = Object.entries(team.rosters[week] ?? {}).find(([, slotId]) => slotId === '1')
  expect(await sortBackups([a, personOf(starter?.[0] ?? '')])).toBe('notOnTheBench')

  // `dropPlayer` takes the season's player id, so b has to be found again by its other id.
  const dropped = season.players.find(({ qorGlobalEntityId }) => qorGlobalEntityId === b)
  // Takes a free agent who was never on waivers or whose time there is over, so that they can be
  // added at once.
  const added = leagues
    .freeAgents(ids.leagueId, week)
    .find((id) => (leagues.league(ids.leagueId).waivers[id] ?? 0) < season.now())
  const act = { ...ids, userId: MAIN_USER.userId }
  leagues.dropPlayer({ ...act, dropPlayerId: dropped?.id ?? '' })
  leagues.addPlayer({ ...act, addPlayerId: added ?? '' })
  // The dropped player leaves the order and the new one joins at its end, without another sort
  // request.
  expect(await backups()).toEqual([last, a, ...rest, personOf(added ?? '')])
})

test('a team keeps its lineup mode; unknown modes and strangers are refused', async () => {
  const { askV3 } = await open()
  // Loads the settings again after each change, so a refused mode also has to leave the earlier
  // one in place.
  const choose = async (lynrix: unknown) => {
    const { status } = await askV3('PATCH', 'settings', {
      type: 'league-team-settings',
      attributes: { lynrix },
    })
    return [status, (await askV3('GET', 'settings')).data.data.attributes.lynrix]
  }
  expect(await choose('auto_swap_inactives')).toEqual([200, 'auto_swap_inactives'])
  expect(await choose('by_magic')).toEqual([400, 'auto_swap_inactives'])
  // Null is a valid choice: it takes the mode away.
  expect(await choose(null)).toEqual([200, null])
  const stranger = await open(NEWCOMER.email)
  expect((await stranger.askV3('GET', 'settings')).status).toBe(403)
})

test('a team keeps the last list of notifications, and only its managers can change it', async () => {
  const { alerts } = await open()
  expect(await alerts('4,13,4')).toEqual(['4', '13'])
  expect(await alerts('4,99')).toBe('notificationIds')
  // The refused list "4,99" saved nothing, not even the known 4.
  expect(await alerts()).toEqual(['4', '13'])
  expect(await alerts('')).toEqual([])
  const stranger = await open(NEWCOMER.email)
  expect(await stranger.alerts('1')).toBe('notYourTeam')
})

test('until kickoff, `/faults/injuries` can put a player on the injury report', async () => {
  const { ask, clock, season, token } = await open()
  // Finds a game that hasn't started, so that its players can still be ruled out.
  const next = season.games.find(({ kickoff }) => kickoff > clock.now)
  const player = season.players.find(
    ({ clubAbbreviation, position }) =>
      position === 'WR' && clubAbbreviation === next?.homeAbbreviation,
  )
  const ruleOut = (playerId = '') => ask('POST', '/faults/injuries', { body: { playerId } })
  expect((await ruleOut(player?.id)).data).toEqual({ playerId: player?.id, injury: 'O' })
  const report = await ask('GET', `/football/v2/injuries?season=${season.year}&limit=500`, {
    token,
  })
  expect(JSON.stringify(report.data)).toContain(player?.qorGlobalEntityId)
  // The clock moves to the exact moment of kickoff, which already counts as too late.
  clock.now = next?.kickoff ?? 0
  expect((await ruleOut(player?.id)).status).toBe(400)
})
