/** @jest-environment node */
import { DAY, MINUTE, WEEK } from '@/util/durations'
import { CHAMPION, COLLECTOR, FOUNDER, MAIN_USER, NEWCOMER, TRADER } from '../leagues/owners'
import { LAST_WEEK_TO_START } from '../leagues/settings/rules/options'
import { game, openTestServer } from '../testing/testServer'

/**
 * Query values are text, as in a URL, so numbers and flags are written '100' and '1'.
 */
type Query = Readonly<Record<string, string>>

/**
 * The tests share this server and its clock, except the last one, so joined leagues and elapsed
 * time carry over from test to test. Tokens last a week (604800 seconds), longer than the day and
 * few minutes by which the tests move the clock.
 */
const server = openTestServer({ accessTokenSeconds: WEEK / 1000 })

/**
 * Signs the user in once and returns helpers that all go through `send` with that user's token, so
 * several users can act side by side in one test.
 */
const openFor = async (email: string) => {
  const { ask, signIn } = await server
  const token = await signIn(email)
  const send = async (method: 'GET' | 'POST', endpoint: string, query: Query = {}) => {
    const { data } = await ask(method, game(`v2/${endpoint}`, query), { token })
    // `now` is the current season's part of the reply. A refusal without `games` leaves it
    // undefined, and the optional chaining then skips reading `systemConfig` too.
    return { ...data, now: data.games?.[data.systemConfig.currentGameId] }
  }
  const directory = async (query: Query = {}) => {
    // The query is spread last, so a test can replace any default. A count of 100 is the most that
    // the directory route accepts.
    const asked = { count: '100', leagueType: 'private', offset: '0', ...query }
    const { now } = await send('GET', 'registration/leaguedirectory', asked)
    return now.searchResults.registrationLeagueDirectory
  }
  // Takes the first match of the search. Without a match the value is undefined despite the
  // declared type, so callers that depend on the league check for it.
  const idOf = async (searchQuery: string): Promise<string> =>
    (await directory({ searchQuery })).publishedLeagueIds[0]
  const join = async (leagueId: string, query: Query = {}) => {
    const reply = await send('POST', 'registration/joinleague', { leagueId, ...query })
    // Gives one word for either outcome: the id of the first error, or else the status, so that
    // tests can compare both in the same way.
    return reply.errors?.[0].id ?? reply.results.status
  }
  const ownLeagues = async () => (await send('GET', 'user/leagues')).now.leagues
  return { directory, idOf, join, ownLeagues, send }
}

const pass = async (time: number) => {
  const { clock, leagues } = await server
  // The clock has to move before `settle`, which then handles what has come due by the new time.
  clock.now += time
  leagues.settle()
}

test('the directory lists no league twice, and each filter selects the right leagues', async () => {
  const { leagues } = await server
  const { directory } = await openFor(NEWCOMER.email)
  // Collects all pages of a search. The offset is the number of ids so far, so 230 matches are
  // read at offsets 0, 100 and 200. The loop ends only if each page brings at least one new id.
  const everything = async (query: Query) => {
    const { totalPublishLeagueCount: total, publishedLeagueIds: first } = await directory(query)
    const ids: string[] = [...first]
    while (ids.length < total) {
      const { params, publishedLeagueIds } = await directory({
        ...query,
        offset: String(ids.length),
      })
      // The reply repeats the search: the offset returns as a number though it was sent as text,
      // and a winners filter that wasn't sent returns as an empty text.
      expect(params).toMatchObject({ filterWinnersLeague: '', ...query, offset: ids.length })
      ids.push(...publishedLeagueIds)
    }
    return ids
  }
  const all = await everything({})
  // With pages of 100, more than 200 leagues take at least three requests, so the check for
  // duplicates below covers the borders between pages.
  expect(all.length).toBeGreaterThan(200)
  expect(new Set(all).size).toBe(all.length)

  const settingsOf = (id: string) => leagues.settings(id)
  // Takes the first draft date that isn't empty from the leagues themselves, so the date filter
  // has something to find.
  const day = all.map((id) => String(settingsOf(id).draftDate)).find(Boolean) ?? ''
  // Each filter is paired with a test on the stored league, not on the directory's reply, so the
  // two sides are worked out independently.
  const cases: [Query, (id: string) => boolean][] = [
    [{ filterDraftDate: day }, (id) => settingsOf(id).draftDate === day],
    [{ filterDraftType: 'offline' }, (id) => leagues.league(id).draftAt === null],
    [{ filterDraftFormat: 'auction' }, (id) => settingsOf(id).draftFormat === 'auction'],
    [{ filterPpr: '1' }, (id) => leagues.league(id).scoring.values[20] === 1],
    [{ filterIdp: '1' }, (id) => String(settingsOf(id).positionCategories).includes('DP')],
    [{ filterKeeper: '1' }, (id) => settingsOf(id).numKeeperPlayers !== '0'],
    [{ filterWaiverBudget: '1' }, (id) => settingsOf(id).waiverType === 'season budget'],
    [{ filterWinnersLeague: '1' }, (id) => settingsOf(id).winnersLeague === '1'],
    [{ filterWinnersLeague: '0' }, (id) => settingsOf(id).winnersLeague === '0'],
    [{ publishType: 'open' }, (id) => settingsOf(id).publishType === 'open'],
    [
      { filterMinTeams: '14', filterMaxTeams: '16' },
      (id) => [14, 16].includes(leagues.league(id).maxTeams),
    ],
  ]
  for (const [query, fits] of cases) {
    const found = await everything(query)
    // The query stands on both sides only so that a failure shows which filter it was. The lists
    // are compared in order, so a filter must also keep the order of the full directory.
    expect([query, found]).toEqual([query, all.filter(fits)])
    // Without this, a filter that matches nothing would pass by comparing two empty lists.
    expect(found.length).toBeGreaterThan(0)
  }
})

test('each draft date on offer has leagues with the chosen draft format, whose draft times begin with it', async () => {
  const { send } = await openFor(NEWCOMER.email)
  for (const draftFormat of ['standard', 'auction']) {
    const query = { leagueType: 'public', draftFormat }
    const { now } = await send('GET', 'registration/leaguedirectorydraftdates', query)
    const days: string[] = now.publishedLeaguesDraftDates
    expect(days.length).toBeGreaterThan(5)
    for (const filterDraftDate of days) {
      // The list of dates takes the format as `draftFormat`, while the directory takes it as
      // `filterDraftFormat`.
      const wanted = { leagueType: 'public', filterDraftDate, filterDraftFormat: draftFormat }
      const found = await send('GET', 'registration/leaguedirectory', wanted)
      const leagues = Object.values<{ draftDateTime: string }>(found.now.publishedLeagues)
      const dates = leagues.map(({ draftDateTime }) => draftDateTime.slice(0, 10))
      // Comparing the distinct days with a list of one fails both when a league has another day
      // and when no league was found.
      expect([...new Set(dates)]).toEqual([filterDraftDate])
    }
  }
})

test('a user who joins a league has a team at once; every refusal gives its reason', async () => {
  const { leagues } = await server
  const newcomer = await openFor(NEWCOMER.email)
  const [open, closed, full, last, winners] = await Promise.all(
    ['Open Road', 'Hard Cases', 'Standing Room', 'One Seat', 'Champions'].map(newcomer.idOf),
  )
  // A search without a match gives undefined. Stopping here names the cause, and lets the compiler
  // treat the five ids as present.
  if (!open || !closed || !full || !last || !winners) throw new Error('A league is missing')

  // The refused name must leave no trace: the next line joins the same league, which would
  // otherwise answer `alreadyJoined`.
  expect(await newcomer.join(open, { teamName: 'No $igns' })).toBe('teamName')
  expect(await newcomer.join(open, { teamName: 'Late Arrivals' })).toBe('success')
  const teams = Object.values<{ name: string }>((await newcomer.ownLeagues())[open].teams)
  expect(teams.map(({ name }) => name)).toContain('Late Arrivals')
  expect(await newcomer.join(open)).toBe('alreadyJoined')

  expect(await newcomer.join('1')).toBe('leagueId')
  expect(await newcomer.join(closed, { leaguePassword: 'guess' })).toBe('leaguePassword')
  const leaguePassword = leagues.league(closed).password ?? ''
  expect(await newcomer.join(closed, { leaguePassword })).toBe('success')
  expect(await newcomer.join(full)).toBe('LEAGUE_FULL')
  // The same league refuses this user and accepts the champion on the next line, so the refusal
  // depends on who asks.
  expect(await newcomer.join(winners)).toBe('winnersOnly')
  expect(await (await openFor(CHAMPION.email)).join(winners)).toBe('success')
  // Nobody in this test takes the last seat; it has to fill up while the clock moves 11 minutes.
  await pass(11 * MINUTE)
  expect(await newcomer.join(last)).toBe('LEAGUE_FULL')

  const collector = await openFor(COLLECTOR.email)
  expect(await collector.join(winners)).toBe('USER_OVER_MAX_TEAMS')
  // Both fields break a rule, the name with 21 letters and the password with a space, and one
  // reply has to report both.
  const wrong = { leagueName: 'A'.repeat(21), leaguePassword: 'no spaces' }
  const { errors } = await newcomer.send('GET', 'registration/createleague', wrong)
  expect(errors.map(({ id }: { id: string }) => id)).toEqual(['leagueName', 'leaguePassword'])
})

test('a commissioner answers applications within a minute', async () => {
  const { leagues } = await server
  const { idOf, ownLeagues, send } = await openFor(TRADER.email)
  const [friendly, picky] = [await idOf('Knock First'), await idOf('Hard Cases')]
  const apply = (leagueId: string) =>
    send('POST', 'registration/applyjoinleague', { applyNote: 'Hello', leagueId })
  for (const leagueId of [friendly, picky]) {
    // Success means only that the application was received; the user has no team in the league
    // yet.
    expect((await apply(leagueId)).results.status).toBe('success')
  }
  expect((await apply(picky)).errors[0].id).toBe('alreadyApplied')
  // The id is given as a path of one step, so it is looked up as a whole key.
  expect(await ownLeagues()).not.toHaveProperty([friendly])
  const news = async () => {
    const { systemConfig, users } = await send('GET', 'user/leagues')
    const { applications } = users[TRADER.userId].games[systemConfig.currentGameId]
    return applications.map((one: Query) => [one.leagueId, one.answer])
  }
  expect(await news()).toEqual([
    [friendly, null],
    [picky, null],
  ])
  await pass(MINUTE)
  // An accepted application leaves the list and the league appears among the user's own, while a
  // refused one stays with its answer.
  expect(await news()).toEqual([[picky, 'refused']])
  expect(await ownLeagues()).toHaveProperty([friendly])
  expect(await ownLeagues()).not.toHaveProperty([picky])
  expect(leagues.league(friendly).feed.at(-1)?.body).toMatch(/Jules/)
})

test('an invitation works once and adds the user to the team', async () => {
  const { ask, leagues } = await server
  const league = leagues.all.find(({ ownerUserId }) => ownerUserId === FOUNDER.userId)
  const own = leagues.teamOf(league?.id ?? '', FOUNDER.userId)
  if (!league || !own) throw new Error('The founder has no team')
  const guest = { email: CHAMPION.email, role: 'comanager', teamId: own.id } as const
  const { code } = leagues.invitations.invite(league, guest)
  const letter = await ask('GET', `/league-site/mail/invitation-${code}`)
  expect(letter.status).toBe(200)

  const champion = await openFor(CHAMPION.email)
  // The invitation is for an existing team, so the guest becomes its co-manager and the founder
  // remains its owner.
  const invited = { inviteCode: code, teamId: own.id, teamName: 'Not Mine' }
  expect(await champion.join(league.id, invited)).toBe('success')
  // `own` was fetched before the guest joined, so this also relies on the join changing that same
  // team object.
  expect(own).toMatchObject({ ownerUserId: FOUNDER.userId, coManagerUserIds: [CHAMPION.userId] })
  const trader = await openFor(TRADER.email)
  // The code has been used up, so it no longer replaces the password.
  expect(await trader.join(league.id, invited)).toBe('leaguePassword')
})

test('a member’s reminder to renew last season’s league is sent as an e-mail', async () => {
  const { ask } = await server
  const member = await openFor(MAIN_USER.email)
  const reminder = { leagueId: '6002', reminderNote: 'I miss our trades.' }
  await member.send('POST', 'registration/reminderactivateleague', reminder)
  expect((await ask('GET', '/league-site/mail/reminder-1')).status).toBe(200)
})

test('a user who asks for an automatic draft gets a team overnight, unless they aren’t ready', async () => {
  const { leagues } = await server
  const { ownLeagues, send } = await openFor(CHAMPION.email)
  const ask = async () => {
    const draft = { draftFormat: 'standard' }
    const { results } = await send('POST', 'registration/createautopick', draft)
    return results.data.autopickId
  }
  const [wanted, later] = [await ask(), await ask()]
  // Only the second request is marked as not ready, which makes the two differ when the day has
  // passed.
  await send('GET', 'autopick/editdraftstatus', { autopickId: later, isReady: '0' })
  await pass(DAY)
  const own = await ownLeagues()
  expect([wanted in own, later in own]).toEqual([true, false])
  const team = leagues.teamOf(wanted, CHAMPION.userId)
  // Week numbers as keys come in ascending order, so the last value is the latest week's roster. A
  // missing team gives undefined and fails the check.
  expect(Object.values(team?.rosters ?? {}).at(-1)).toBeDefined()
})

test('a user who is ready on the last evening of registration still gets a league', async () => {
  const seasonStart = { week: LAST_WEEK_TO_START, day: 'Monday', time: '23:00' } as const
  // The season has to start at another time here, so this test opens its own server and leaves the
  // shared clock alone.
  const { ask, clock, leagues, signIn } = await openTestServer({ seasonStart })
  const token = await signIn(MAIN_USER.email)
  const autopickId = '8001'
  // The user has to be marked as ready before the clock moves, because `settle` decides who gets a
  // team.
  await ask('GET', game('v2/autopick/editdraftstatus', { autopickId, isReady: '1' }), { token })
  clock.now += DAY
  leagues.settle()
  expect(leagues.teamOf(autopickId, MAIN_USER.userId)).toBeDefined()
})
