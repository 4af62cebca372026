/** @jest-environment node */
import { DAY, HOUR } from '@/util/durations'
import { MAIN_USER } from '../leagues/owners'
import { budgetLeft } from '../leagues/waivers/waiverBudgets'
import { game, openTestServer } from '../testing/testServer'

interface Claim {
  readonly addPlayerId: string
  readonly budget: number
  readonly otherWaiverRequestIds: readonly string[]
  readonly result: string
}

/** The main user's team, in a league with a waiver budget. */
const open = async () => {
  // Opens a new server for each test, so moving the clock or changing claims in one test doesn't
  // affect the other.
  const { ask, clock, leagues, season, signIn } = await openTestServer()
  const league = leagues
    .leaguesOf(MAIN_USER.userId)
    .find(({ settings }) => settings.waiverType === 'season budget')
  const team = league && leagues.teamOf(league.id, MAIN_USER.userId)
  if (!league || !team) throw new Error('No league with a waiver budget')
  const request = async (method: 'GET' | 'POST', endpoint: string, query = {}) => {
    // Signs in for every request, so the token is still new after a test has moved the clock by
    // days.
    const token = await signIn(MAIN_USER.email)
    const address = game(`v2/league/${endpoint}`, {
      leagueId: league.id,
      teamId: team.id,
      ...query,
    })
    const { data, status } = await ask(method, address, { token })
    // Error replies have no games, so inLeague is undefined for them, and the tests look at data
    // and status instead.
    return {
      data,
      status,
      inLeague: data.games?.[data.systemConfig.currentGameId].leagues[league.id],
    }
  }
  return { clock, league, leagues, request, season, team }
}

test('waiver claims can be reordered, changed and deleted, and each reply lists the remaining ones', async () => {
  const { clock, league, leagues, request, season, team } = await open()
  const endsAt = season.week(8).startsAt + 33 * HOUR
  for (const addPlayerId of leagues.freeAgents(league.id, 7).slice(0, 3)) {
    // Puts the free agent on waivers directly in the server's league, until 33 hours after the
    // start of week 8. Adding the player then creates a claim instead of a move.
    league.waivers[addPlayerId] = endsAt
    const claim = { addPlayerId, dropPlayerId: '', waiverBid: '3', waiverRequest: '1' }
    expect((await request('POST', 'team/addplayer', claim)).status).toBe(200)
  }
  const change = async (endpoint: string, query = {}) => {
    const { inLeague, status } = await request('GET', `team/${endpoint}`, query)
    expect(status).toBe(200)
    // Pending claims may appear only inside the team's record. A list at the level of the league
    // would show them to other teams' managers.
    expect(inLeague).not.toHaveProperty('waiverRequests')
    const { waiverRequestIds: ids, waiverRequests } = inLeague.teams[team.id]
    return { ids, budgets: ids.map((id: string) => waiverRequests[id].budget), waiverRequests }
  }
  const { ids, waiverRequests } = await change('waiverrequests', { status: 'pending' })
  const [first, second, third] = ids
  // The app shows the day after this date.
  const nextDay = Date.parse(waiverRequests[first].endDate) + DAY
  expect(nextDay).toBe(endsAt)

  const ordered = await change('reorderwaiverrequests', { waiverRequestIds: `${third},${first}` })
  // The request names only the third and the first claim; the second, which it leaves out, follows
  // after them.
  expect(ordered.ids).toEqual([third, first, second])
  const price = (waiverBudget: string) => ({ waiverBudget, waiverRequestId: first })
  // The first claim is now in the middle, so its new price shows up as [3, 15, 3]. An empty price
  // then sets it to 0, and 101 is refused because the whole season's budget is 100.
  expect((await change('editwaiverrequestbudget', price('15'))).budgets).toEqual([3, 15, 3])
  expect((await change('editwaiverrequestbudget', price(''))).budgets).toEqual([3, 0, 3])
  const refused = await request('GET', 'team/editwaiverrequestbudget', price('101'))
  expect([refused.status, refused.data.errors[0].id]).toEqual([400, 'waiverBudget'])
  expect((await change('deletewaiverrequest', { waiverRequestId: third })).ids).toEqual([
    first,
    second,
  ])

  // This passes the end of the waiver period. The next request settles the leagues before its
  // handler runs, so no claim is pending any more.
  clock.now += 3 * DAY
  expect((await change('waiverrequests', { status: 'pending' })).ids).toEqual([])
})

test('the main user starts with a report of a claim that was won and one that was lost', async () => {
  const { league, leagues, request, season, team } = await open()
  const { inLeague } = await request('GET', 'team/waiverrequests', { status: 'completed' })
  const { waiverRequests }: { waiverRequests: Record<string, Claim> } = inLeague
  const own: Claim[] = inLeague.teams[team.id].waiverRequestIds.map(
    (id: string) => waiverRequests[id],
  )
  const [won, lost] = own
  expect(own.map(({ result }) => result)).toEqual(['successful', 'denied'])
  // Without rivals, Math.max gets no arguments and returns -Infinity. A lost claim therefore
  // passes its check below only if a rival really offered more.
  const bestOfOthers = ({ otherWaiverRequestIds }: Claim) =>
    Math.max(...otherWaiverRequestIds.map((id) => waiverRequests[id]?.budget ?? 0))
  expect(won && won.budget > bestOfOthers(won)).toBe(true)
  expect(lost && lost.budget < bestOfOthers(lost)).toBe(true)

  const addPlayerId = won?.addPlayerId ?? ''
  expect(leagues.ownerOf(league.id, addPlayerId)).toBe(team.id)
  // Only the winning offer is taken from the budget of 100; the lost claim costs nothing.
  expect(budgetLeft(league, team, season.currentWeek())).toBe(100 - (won?.budget ?? 0))
  expect(league.feed).toContainEqual(expect.objectContaining({ kind: 'waiver', addPlayerId }))
})
