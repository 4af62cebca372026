/** @jest-environment node */
import { DAY } from '@/util/durations'
import { FOUNDER, MAIN_USER, NEWCOMER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

/**
 * All tests here share one server, and many of them change its leagues or its clock. Later tests
 * see what earlier ones left behind, so their order matters.
 */
const server = openTestServer()

/**
 * Signs in as the given person and returns helpers bound to the first league which that person
 * runs. The league id is in each query by default, so tests name only what differs.
 */
const openFor = async (email: string) => {
  const { ask, leagues, season, signIn } = await server
  const token = await signIn(email)
  const person = leagues.people.find((one) => one.email === email)
  const own = leagues.all.find(({ ownerUserId }) => ownerUserId === person?.userId)
  if (!own) throw new Error(`${email} runs no league`)
  const leagueId = own.id
  const get = async (endpoint: string, query = {}) =>
    (await ask('GET', game(endpoint, { leagueId, ...query }), { token })).data
  const post = async (endpoint: string, query = {}) =>
    (await ask('POST', game(endpoint, { leagueId, ...query }), { token })).data
  // Asks the server each time, so the result shows what was really saved and not what an edit
  // sent.
  const settings = async () => {
    const { games, systemConfig } = await get('v2/league/settings')
    return games[systemConfig.currentGameId].leagues[leagueId].settings
  }
  // Reduces the reply to one comparable value: the ids of the refused settings, or "saved" if
  // there were no errors.
  const edit = async (changes: object) => {
    const { errors } = await post('v2/league/editsettings', changes)
    return errors?.map(({ id }: { id: string }) => id) ?? 'saved'
  }
  return { ask, edit, get, league: own, leagueId, leagues, post, season, settings }
}

/**
 * The draft times come from the server, so the tests don't depend on fixed dates. `live` holds
 * times with a date, `auto` holds days.
 */
const times = async () => {
  const { data } = await (await server).ask('GET', game('v2/registration/drafttimes'))
  const { games, systemConfig } = data
  return games[systemConfig.currentGameId].draftTimes
}

test('settings are all saved or all refused, and the league’s feed lists the changes', async () => {
  const { edit, get, settings } = await openFor(FOUNDER.email)
  const { auto, live } = await times()
  // Each row has the changes, the expected outcome and settings that must hold afterwards. The
  // rows build on each other: after maxTeams "4" is saved, the refused "2" leaves it at "4" and
  // keeps the valid pick time sent with it from being saved. Likewise, the last draft time is
  // refused alone but accepted together with a later start week.
  const cases: readonly (readonly [object, unknown, object])[] = [
    [{ maxTeams: '4', leagueName: 'Four of Us' }, 'saved', { maxTeams: '4' }],
    [{ maxTeams: '2', draftPickTime: '60' }, ['maxTeams'], { maxTeams: '4', draftPickTime: '90' }],
    [{ maxTeams: '8', membersInvite: '0' }, 'saved', { maxTeams: '8', isMembersInvite: false }],
    [
      { draftDate: live[5].slice(0, 10), draftDateAndTime: live[5] },
      'saved',
      { draftTime: live[5], draftDate: live[5].slice(0, 10) },
    ],
    [{ draftDateAndTime: live.at(-1) }, ['draftDate'], { draftTime: live[5] }],
    [{ draftDateAndTime: live.at(-1), startWeek: '10' }, 'saved', { startWeek: '10' }],
    [
      { draftType: 'auto', draftDate: auto[2], draftTime: '' },
      'saved',
      { draftType: 'auto', draftDate: auto[2] },
    ],
    [{ draftDate: '2020-01-01' }, ['draftDate'], { draftDate: auto[2] }],
    [
      { playoffSegmentSize: 'two', playoffWeeksAndNumTeams: '14-17-4' },
      'saved',
      { playoffs: '--', playoffsTwo: '14-17-4', playoffsStartWeek: '14', numPlayoffTeams: '4' },
    ],
    [{ playoffSegmentSize: 'one' }, ['playoffWeeksAndNumTeams'], { playoffSegmentSize: 'two' }],
    [
      { playoffSegmentSize: 'one', playoffWeeksAndNumTeams: '' },
      'saved',
      { playoffs: '--', playoffsTwo: '--', playoffsStartWeek: '' },
    ],
    [{ tradeReviewType: '', waiverBudget: 'x' }, ['waiverBudget'], { tradeReviewType: 'commish' }],
    [{ keeperLockDate: '2020-13-01' }, ['keeperLockDate'], { keeperLockDate: '' }],
    [{ colour: 'red' }, ['colour'], {}],
  ]
  for (const [changes, outcome, shown] of cases) {
    // The changes are part of both sides only so that a failure shows which row it belongs to.
    expect([changes, await edit(changes)]).toEqual([changes, outcome])
    expect(await settings()).toMatchObject(shown)
  }
  const { games, systemConfig } = await get('v2/league/feed', { feedType: 'lmChanges' })
  const { feedItems } =
    games[systemConfig.currentGameId].leagues[(await openFor(FOUNDER.email)).leagueId]
  const texts = Object.values<{ data: object }>(feedItems).map(({ data }) => data)
  // Comes from the row that raised maxTeams from 4 to 8, and shows that the feed describes values
  // in words.
  expect(texts).toContainEqual(
    expect.objectContaining({
      description: 'Teams',
      fromValue: '4 teams',
      toValue: '8 teams',
    }),
  )
})

test('new scoring changes past points, and each refused setting is named', async () => {
  const { edit, league, leagues } = await openFor(MAIN_USER.email)
  // Adds up the points of all teams. It is a function because the standings must be read again
  // after each edit.
  const points = () => leagues.standings(league.id).reduce((sum, { points }) => sum + points, 0)
  const before = points()
  // Both values are refused, and the errors don't follow the order in which the settings were
  // sent.
  expect(await edit({ stat_6: '101', stat_5: 'x' })).toEqual(['stat_5', 'stat_6'])
  // Refused scoring must leave the points of past weeks untouched.
  expect(points()).toBe(before)
  expect(await edit({ stat_6: '60' })).toBe('saved')
  // Points of weeks already played are computed with the new scoring. The margin of one half rules
  // out a merely small change.
  expect(points()).toBeGreaterThan(before * 1.5)
  // This league has already drafted, so its type of draft is fixed.
  expect(await edit({ draftType: 'auto' })).toEqual(['draftType'])
})

test('each refusal names its setting, and a draft time sent under two names is refused only once', async () => {
  const { post } = await openFor(MAIN_USER.email)
  const [time] = (await times()).live
  // Sends four settings but expects three messages, because the two names for the draft time stand
  // for one setting. "constructor" must be refused as unknown although every plain object has a
  // property of that name.
  const { errors } = await post('v2/league/editsettings', {
    constructor: 'anything',
    draftDateAndTime: time,
    draftTime: time,
    playoffWeeksAndNumTeams: '3-2-5',
  })
  expect(errors.map(({ message }: { message: string }) => message)).toEqual([
    'There is no setting "constructor".',
    'Draft Time: This can only be changed before the draft.',
    'Playoffs: "3-2-5" isn’t an option.',
  ])
})

test('during the playoffs, trade rules can change, but not the playoff weeks', async () => {
  const { leagues } = await server
  const league = leagues.all.find(({ phase }) => phase === 'playoffs')
  if (!league) throw new Error('No league is in its playoffs')
  const act = { leagueId: league.id, userId: league.ownerUserId ?? '' }
  // Calls the leagues service directly, without a request, because the league in its playoffs is
  // found by phase and not by a signed-in person.
  leagues.editSettings({ ...act, edits: new Map([['tradeReviewType', 'league']]) })
  expect(leagues.settings(league.id).tradeReviewType).toBe('league')
  const edits = new Map([['playoffWeeksAndNumTeams', '']])
  // The call is wrapped in a function so that `toThrow` can catch the error. Called directly, it
  // would end the test.
  expect(() => leagues.editSettings({ ...act, edits })).toThrow('before the playoffs')
})

test('a season that gets longer has matchups and lineups for its new weeks', async () => {
  const { edit, league, leagues } = await openFor(MAIN_USER.email)
  // Taken before the edits, to show that a week already played keeps its matchups.
  const played = leagues.matchups(league.id, 5)
  expect(await edit({ playoffWeeksAndNumTeams: '15-16-4' })).toBe('saved')
  // The second edit moves the last week from 16 to 17 and turns week 15 from a playoff week into
  // one of the regular season.
  expect(await edit({ playoffWeeksAndNumTeams: '16-17-4' })).toBe('saved')
  expect(leagues.matchups(league.id, 5)).toEqual(played)
  // Every team plays in a regular week, so there are half as many matchups as teams.
  expect(leagues.matchups(league.id, 15)).toHaveLength(league.teams.length / 2)
  // The new last week starts with the lineup of the week before it.
  expect(leagues.roster(league.id, '1', 17)).toEqual(leagues.roster(league.id, '1', 16))
})

test('a published league can be found and joined; only the commissioner publishes or deletes it', async () => {
  const { ask, get, leagueId, post, settings } = await openFor(FOUNDER.email)
  const { signIn } = await server
  const token = await signIn(NEWCOMER.email)
  const asStranger = async (method: 'GET' | 'POST', endpoint: string, query = {}) =>
    (await ask(method, game(endpoint, { leagueId, ...query }), { token })).data
  // Gives the league's note in the directory of private leagues, or undefined if the league isn't
  // listed there.
  const listed = async () => {
    const reply = await get('v2/registration/leaguedirectory', { leagueType: 'private' })
    const { publishedLeagues } = reply.games[reply.systemConfig.currentGameId]
    return publishedLeagues[leagueId]?.note
  }

  expect(await listed()).toBeUndefined()
  // A password with a space is refused, and the error names the field. The next request sends a
  // valid one.
  const wrong = await post('v2/league/editpublishsettings', {
    publishType: 'private',
    leaguePassword: 'no spaces',
  })
  expect(wrong.errors[0].id).toBe('leaguePassword')
  await post('v2/league/editpublishsettings', {
    publishType: 'private',
    leaguePassword: 'Kickoff7',
    publishNote: 'Beginners welcome',
  })
  expect(await listed()).toBe('Beginners welcome')
  expect((await get(`v3/leagues/${leagueId}/password`)).data.attributes.password).toBe('Kickoff7')
  // The newcomer sends no password, so joining the private league fails. Once the league is open,
  // the same request succeeds.
  expect((await asStranger('POST', 'v2/registration/joinleague')).errors[0].id).toBe(
    'leaguePassword',
  )
  await post('v2/league/editpublishsettings', { publishType: 'open', publishNote: '' })
  expect(await settings()).toMatchObject({ publishType: 'open', publishNote: '' })
  expect((await asStranger('POST', 'v2/registration/joinleague')).results.status).toBe('success')
  await post('v2/league/editpublishsettings')
  expect(await listed()).toBeUndefined()

  // The newcomer has joined the league by now, so these refusals show that being a member isn't
  // enough. `as const` keeps the methods as literal types, which `asStranger` requires.
  for (const [method, endpoint] of [
    ['POST', 'v2/league/editsettings'],
    ['POST', 'v2/league/editpublishsettings'],
    ['GET', 'v2/league/deleteleague'],
  ] as const) {
    expect((await asStranger(method, endpoint)).errors[0].id).toBe('notCommissioner')
  }
  const played = await openFor(MAIN_USER.email)
  // A league that has drafted can't be deleted, even by its commissioner.
  expect((await played.get('v2/league/deleteleague')).errors[0].message).toMatch(/before its draft/)
  // This deletes the founder's league on the shared server, so tests that need it must come before
  // this point.
  expect((await get('v2/league/deleteleague')).errors).toBeUndefined()
  expect((await get('v2/league/settings')).errors[0].id).toBe('leagueId')
})

test('an automatic draft happens on its day, and the season begins', async () => {
  const { clock, leagues, season } = await server
  // Takes four people: the first founds the league and the other three fill its four places.
  const [owner, ...others] = leagues.people.slice(10, 14).map(({ userId }) => userId)
  if (!owner) throw new Error('The league has no people')
  const league = leagues.createLeague({ userId: owner, name: 'Sleepers', maxTeams: 4 })
  const { id: leagueId, password } = league
  // A new league needs its password for joining, which is read from the league itself.
  for (const userId of others) leagues.joinLeague({ leagueId, userId, password: password ?? '' })
  const [day = ''] = (await times()).auto
  const edits = new Map([
    ['draftType', 'auto'],
    ['draftDate', day],
  ])
  leagues.editSettings({ leagueId, userId: owner, edits })
  // Sets the clock to 10:00 UTC on the day before the draft, when the league must still be
  // waiting.
  clock.now = Date.parse(`${day}T10:00:00Z`) - DAY
  leagues.settle()
  expect(league.phase).toBe('predraft')
  // Two days on from the day before is the day after the draft. Moving the clock alone isn't
  // enough for the test: `settle` is called again before the phase is checked.
  clock.now += 2 * DAY
  leagues.settle()
  const week = league.calendar.startWeek
  // The league starts in the current week, although it was created in the middle of the season.
  expect([league.phase, week]).toEqual(['inseason', season.currentWeek()])
  // Four teams make two matchups, and the fourth team must have a full roster of 15 players.
  expect(leagues.matchups(leagueId, week)).toHaveLength(2)
  expect(leagues.roster(leagueId, '4', week)).toHaveLength(15)
  // By the league's rules, undrafted players are on waivers at first.
  const [best = ''] = leagues.freeAgents(leagueId, week)
  // A waiver time later than the clock means that the player can't be a free pickup yet.
  expect(league.waivers[best]).toBeGreaterThan(clock.now)
})
