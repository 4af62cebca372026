/** @jest-environment node */
import type { Method } from '../http/routes'
import { openPlaces } from '../leagues/divisions'
import { draftTimes } from '../leagues/drafts/draftTimes'
import { FOUNDER, MAIN_USER, NEWCOMER, TRADER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

/**
 * One server for the whole file, so changes made by one test are still there in the next. Tests
 * that share a league depend on what earlier ones leave behind.
 */
const server = openTestServer()

/** The commissioner's tools of a league, for any user. */
const toolsOf = async (email: string, leagueName: string) => {
  const { ask, leagues, signIn } = await server
  const token = await signIn(email)
  const league = leagues.all.find(({ name }) => name === leagueName)
  if (!league) throw new Error(`There is no league "${leagueName}"`)
  // Wraps the data in `{ data }`, and sends no body at all if there is none. The reply's own
  // `data` and `errors` end up beside `status`.
  const send = async (method: Method, endpoint: string, data?: unknown, query = {}) => {
    const url = game(`v3/leagues/${league.id}/${endpoint}`, query)
    const reply = await ask(method, url, { token, ...(data !== undefined && { body: { data } }) })
    return { status: reply.status, ...reply.data }
  }
  return {
    league,
    send,
    edit: (attributes: object) =>
      send('PATCH', 'settings', { type: 'league-settings', attributes }),
    // Reads through version 2 what the other tools write through version 3, so both have to agree
    // on the stored values.
    settings: async () => {
      const url = game('v2/league/settings', { leagueId: league.id })
      const { games, systemConfig } = (await ask('GET', url, { token })).data
      return games[systemConfig.currentGameId].leagues[league.id].settings
    },
    // The order of the keys becomes the order of the array, which the indexes in error pointers
    // such as `/data/1/attributes/name` refer to.
    setDivisions: (divisions: Readonly<Record<string, readonly string[]>>) =>
      send(
        'PUT',
        'divisions',
        Object.entries(divisions).map(([name, ids]) => ({
          type: 'league-divisions',
          attributes: { name },
          relationships: { teams: { data: ids.map((id) => ({ type: 'league-teams', id })) } },
        })),
      ),
  }
}

const founderTools = () => toolsOf(FOUNDER.email, 'First Draft Friends')

test.each<readonly [Method, string]>([
  ['PATCH', 'settings'],
  ['PUT', 'settings/scoring'],
  ['PUT', 'divisions'],
  ['DELETE', 'teams'],
  ['GET', 'password'],
  ['GET', 'teams/2/invitemanager'],
  ['POST', 'teams/2/invitemanager'],
  ['POST', 'teams/2/removemanager'],
])('members who don’t run the league can’t use %s %s', async (method, endpoint) => {
  const { send } = await toolsOf(TRADER.email, 'The Ballot Box')
  // An empty body would be refused with 400 by several of these handlers. Getting 403 shows that
  // the commissioner check comes before the body is examined.
  const data = method === 'GET' ? undefined : {}
  const { errors, status } = await send(method, endpoint, data, { userId: '1010' })
  expect([status, errors]).toEqual([
    403,
    [{ title: 'notCommissioner', detail: expect.any(String) }],
  ])
})

test('each group of settings is saved, and version 2 returns them under its own names', async () => {
  const { edit, league, settings } = await founderTools()
  // Draft times are taken from the server's own clock, so the chosen ones suit the season's
  // current moment.
  const { auto, live } = draftTimes((await server).season.now())
  // Each pair has the attributes to send and the part of version 2's settings they must lead to.
  // The cases run in order on one league and build on each other: the switch to a live draft
  // empties the draft time that the automatic draft had, and the next case sets a new one. Weeks
  // 14 to 17 with 4 teams in two-week rounds become `14-17-4`, while 0 playoff teams give `--`
  // whatever weeks are sent.
  const cases: readonly (readonly [object, object])[] = [
    [
      {
        basicSettings: { isAutoActivate: true, isViewable: true, maxTeams: '8' },
        scheduleSettings: { startWeek: '9' },
      },
      { isAutoActivate: true, viewable: '1', maxTeams: '8', startWeek: '9' },
    ],
    [
      { draftSettings: { draftType: 'auto', draftDate: auto[3], numKeeperPlayers: 2 } },
      { draftType: 'auto', draftDate: auto[3], numKeeperPlayers: '2' },
    ],
    [
      { draftSettings: { draftType: 'live', keeperLmNote: 'Two\nkeepers' } },
      { draftType: 'live', draftTime: '', keeperLmNote: 'Two\nkeepers' },
    ],
    [{ draftSettings: { draftDateTime: live[9] } }, { draftTime: live[9] }],
    [
      {
        scheduleSettings: {
          playoffSegmentSize: 'two',
          playoffStartWeek: '14',
          playoffEndWeek: '17',
          numPlayoffTeams: '4',
        },
        scoringSettings: { isWeeklyTiesAllowed: false },
      },
      { playoffs: '--', playoffsTwo: '14-17-4', numPlayoffTeams: '4', weeklyTiesAllowed: '0' },
    ],
    [
      {
        scheduleSettings: {
          playoffSegmentSize: 'one',
          playoffStartWeek: '15',
          playoffEndWeek: '16',
          numPlayoffTeams: '0',
        },
      },
      { playoffs: '--', playoffsTwo: '--', playoffsStartWeek: '' },
    ],
    [
      {
        rosterSettings: { usePostDraftWaivers: false, waiverBudget: '150', maxPlayerAddsWeek: '3' },
        tradeSettings: { tradeReviewType: null },
      },
      { postDraftWaivers: '0', waiverBudget: '150', maxPlayerAddsWeek: '3', tradeReviewType: '' },
    ],
    [{ rosterSettings: { maxPlayerAddsWeek: null } }, { maxPlayerAddsWeek: '' }],
    [{ draftSettings: {}, rosterSettings: {} }, {}],
  ]
  for (const [attributes, shown] of cases) {
    // The attributes are on both sides of the comparison only so that a failure shows which case
    // it was.
    expect([attributes, await edit(attributes)]).toMatchObject([attributes, { status: 200 }])
    // Only the listed settings are compared, so the last case, with empty groups, just has to be
    // accepted.
    expect(await settings()).toMatchObject(shown)
  }
  await edit({ basicSettings: { name: 'Second Draft', password: 'Kickoff7' } })
  // `league` is the server's own object, not a copy from a reply, so it shows the edit at once.
  expect([league.name, league.password]).toEqual(['Second Draft', 'Kickoff7'])
  // Everyone's view of the league's changes comes from its feed, so a new password must not be
  // quoted there.
  expect(JSON.stringify(league.feed)).not.toContain('Kickoff7')
  // `founderTools` finds the league by this name, so later tests would throw if it weren't
  // restored.
  league.name = 'First Draft Friends'
})

test('a refusal changes nothing, and points to the setting’s text field, if any', async () => {
  const { edit, settings } = await founderTools()
  const before = await settings()
  // Mixes wrong values from several groups with a pick time that draws no refusal. The three
  // playoff values are judged together and give one refusal: week 2 is before week 3.
  const { errors, status } = await edit({
    basicSettings: { name: 'A name that is much too long' },
    draftSettings: { auctionBidInitialTime: 'plenty', auctionBudget: '0', draftPickTime: '60' },
    scheduleSettings: { playoffStartWeek: '3', playoffEndWeek: '2', numPlayoffTeams: '5' },
    tradeSettings: { tradeReviewType: 'referee' },
  })
  const draft = '/data/attributes/draftSettings'
  const name = '/data/attributes/basicSettings/name'
  expect(status).toBe(400)
  // The order is part of the test and differs from the order sent: `auctionBudget` precedes
  // `auctionBidInitialTime`, and the trade setting precedes the playoffs. The exact comparison
  // also fails if a `source` turns up where none is expected.
  expect(errors).toEqual([
    { title: 'leagueName', detail: expect.any(String), source: { pointer: name } },
    {
      title: 'auctionBudget',
      detail: 'Each team needs at least $15: $1 for every roster spot.',
      source: { pointer: `${draft}/auctionBudget` },
    },
    {
      title: 'auctionBidInitialTime',
      detail: expect.any(String),
      source: { pointer: `${draft}/auctionBidInitialTime` },
    },
    // Without `source` the app shows these in a dialog, because their editor has no text field.
    { title: 'tradeReviewType', detail: expect.stringMatching(/^Trade Review Type: /) },
    { title: 'playoffWeeksAndNumTeams', detail: expect.stringMatching(/^Playoffs: /) },
  ])
  // The acceptable pick time must not have been saved either, because an edit is saved whole or
  // not at all.
  expect(await settings()).toEqual(before)
})

test('new scoring changes past points, and statistics that aren’t sent count nothing', async () => {
  const { league, send, settings } = await toolsOf(MAIN_USER.email, 'Sunday Couch Coaches')
  const { leagues } = await server
  // Sums the points of all teams, computed anew at each call, so any effect of the scoring on past
  // games shows up in one number.
  const points = () => leagues.standings(league.id).reduce((sum, { points }) => sum + points, 0)
  const before = points()
  // Keeps the original scoring, both to send it with one wrong value and to put it back at the
  // end.
  const { fractionalPts, negativePts, stats } = (await settings()).scoring
  const put = (values: object) =>
    send('PUT', 'settings/scoring', {
      fractionalPts,
      negativePts,
      stats: Object.entries(values).map(([statId, modifier]) => ({ statId, modifier })),
    })
  // Only statistic 6 differs from the held scoring, so it is the only one that can be refused.
  const wrong = await put({ ...stats, 6: 1000 })
  expect(wrong.errors).toMatchObject([{ title: 'stat_6' }])
  expect(points()).toBe(before)
  // Sending a single statistic sets the others to 0, and the settings then list just this one.
  await put({ 6: 1 })
  expect((await settings()).scoring.stats).toEqual({ 6: 1 })
  expect(points()).toBeGreaterThan(0)
  // A tenth is a loose limit: it fails if the statistics that were left out still count.
  expect(points()).toBeLessThan(before / 10)
  await put(stats)
  // Compared with a small tolerance, since sums of fractions needn't be exactly equal.
  expect(points()).toBeCloseTo(before, 6)
})

test('new divisions have standings of their own; invalid ones are refused', async () => {
  const { league, setDivisions } = await toolsOf(MAIN_USER.email, 'Sunday Couch Coaches')
  const { leagues } = await server
  const ids = league.teams.map(({ id }) => id)
  // Each division has a different fault, the first in its name and the second in its empty team
  // list. Both must be reported in one reply, each with its own index.
  const refused = await setDivisions({ 'E@st': ids, West: [] })
  expect(refused.errors).toMatchObject([
    {
      detail: expect.stringMatching(/^Does not match the regex pattern/),
      source: { pointer: '/data/0/attributes/name' },
    },
    {
      detail: expect.stringMatching(/^There must be a minimum of 1 items/),
      source: { pointer: '/data/1/relationships/teams/data' },
    },
  ])
  // The names are the same once case and outer spaces are ignored. The fault points to the second
  // division, as the first one may keep its name.
  const alike = await setDivisions({ East: ids.slice(0, 4), 'east ': ids.slice(4) })
  expect(alike.errors).toMatchObject([
    {
      detail: 'Another division already has this name.',
      source: { pointer: '/data/1/attributes/name' },
    },
  ])
  // Names and list sizes are fine here, so the refusals come from the leagues' own rules: one team
  // is in two divisions, then one team is in none.
  const twice = await setDivisions({ East: ids, West: ids.slice(0, 1) })
  expect([twice.status, (await setDivisions({ East: ids.slice(1) })).status]).toEqual([400, 400])
  // None of the refused requests has touched the league, which still has its single division.
  expect(league.divisions).toHaveLength(1)

  await setDivisions({ East: ids.slice(0, 4), West: ids.slice(4) })
  // With ranks per division there are two leaders, one on each side. A single ranking of the whole
  // league would give only one.
  const leaders = leagues.standings(league.id).filter(({ divisionRank }) => divisionRank === 1)
  const sideOf = (teamId: string) => (ids.indexOf(teamId) < 4 ? 'East' : 'West')
  expect(leaders.map(({ teamId }) => sideOf(teamId)).sort()).toEqual(['East', 'West'])
})

test('before the draft, teams are removed in pairs; a removed manager’s team stays', async () => {
  const { league, send } = await founderTools()
  const { ask, leagues, signIn } = await server
  const remove = async (...ids: readonly string[]) => {
    const { status } = await send(
      'DELETE',
      'teams',
      ids.map((id) => ({ type: 'league-teams', id })),
    )
    return status
  }
  // The founder's own team is left out below, because the commissioner's team can't be removed.
  const own = leagues.teamOf(league.id, FOUNDER.userId)?.id ?? ''
  const [left, other] = league.teams.filter(({ id }) => id !== own)
  // An open place has an id like a team but no manager yet, and can be half of a pair.
  const [free = { id: '' }] = openPlaces(league)
  if (!left || !other) throw new Error('The founder’s league has no other teams')
  const size = league.maxTeams
  // A single team and a pair with the commissioner's own team give 400; ids that don't exist give
  // 404.
  expect([await remove(left.id), await remove(own, left.id), await remove('77', '78')]).toEqual([
    400, 400, 404,
  ])
  expect(await remove(left.id, free.id)).toBe(200)
  const places = [...league.teams, ...openPlaces(league)].map(({ id }) => id)
  // The league shrinks by two places, and the set shows that the remaining ids are still distinct.
  expect([league.maxTeams, new Set(places).size]).toEqual([size - 2, size - 2])
  expect(places).not.toContain(left.id)
  const drafted = await toolsOf(MAIN_USER.email, 'Sunday Couch Coaches')
  expect((await drafted.send('DELETE', 'teams', [{ id: '1' }, { id: '2' }])).errors[0].detail).toBe(
    'You can only remove teams before the draft.',
  )

  // Copied before the removal, because `other` is the server's own object and changes with it.
  const { name, ownerUserId } = other
  const invite = async (email: string) =>
    (
      await send('POST', `teams/${other.id}/invitemanager`, {
        attributes: { email, managerType: 'manager' },
      })
    ).status
  // Refused while the team still has a manager. The same address is accepted below, once the place
  // is free.
  expect(await invite(NEWCOMER.email)).toBe(400)
  await send('POST', `teams/${other.id}/removemanager`, undefined, { userId: ownerUserId })
  expect([leagues.teamOf(league.id, ownerUserId), other.name]).toEqual([undefined, name])
  // The malformed address goes first, so its refusal can't be due to an invitation that is already
  // open.
  expect([await invite('sam at home'), await invite(NEWCOMER.email)]).toEqual([400, 200])

  const { data: sent } = await send('GET', `teams/${other.id}/invitemanager`)
  expect(sent).toMatchObject([{ attributes: { email: NEWCOMER.email, managerType: 'manager' } }])
  // The code is read from the server's store, because the reply above has only the address and the
  // role.
  const [invitation] = leagues.invitations.of(league.id)
  const query = { leagueId: league.id, inviteCode: invitation?.code ?? '', teamId: other.id }
  await ask('POST', game('v2/registration/joinleague', query), {
    token: await signIn(NEWCOMER.email),
  })
  // The newcomer takes over the existing team, name included, instead of getting a new one.
  expect(leagues.teamOf(league.id, NEWCOMER.userId)?.name).toBe(name)
})
