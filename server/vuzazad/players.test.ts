/** @jest-environment node */
import { formatPoints } from '@/domain/points/points'
import { DAY } from '@/util/durations'
import { valueAt } from '@/util/shapeRecord'
import { MAIN_USER } from '../leagues/owners'
import { BENCH, isStarterSlot } from '../leagues/rosters/slots'
import type { LeagueTeam } from '../leagues/types'
import { budgetLeft } from '../leagues/waivers/waiverBudgets'
import type { Player } from '../season/types'
import { game, openTestServer } from '../testing/testServer'
import { rounded } from './rounded'

/** Endpoints that need no token. */
const PUBLIC = ['v2/league/topplayers', 'v2/league/playerdetails', 'v2/player/details']

/** A league of the main user, in the middle of its season. */
const open = async () => {
  const { ask, clock, leagues, season, signIn } = await openTestServer()
  const league = leagues.leaguesOf(MAIN_USER.userId).find(({ phase }) => phase === 'inseason')
  const team = league && leagues.teamOf(league.id, MAIN_USER.userId)
  // Without a `team` this would match the first team of the league, but the check below throws in
  // that case.
  const rival = league?.teams.find(({ id }) => id !== team?.id)
  if (!league || !team || !rival) throw new Error('No running league')

  /** Sends requests as the team's manager. The token expires after an hour. */
  const requestsOf = async ({ id: teamId, ownerUserId }: LeagueTeam) => {
    // The token is fetched once and kept by the returned function. A test that moves the clock by
    // more than an hour has to call `requestsOf` again afterwards.
    const token = await signIn(leagues.person(ownerUserId)?.email ?? '')
    return async (method: 'GET' | 'POST', endpoint: string, query = {}) => {
      const address = game(endpoint, { leagueId: league.id, teamId, ...query })
      const isPublic = PUBLIC.includes(endpoint)
      const { data, status } = await ask(method, address, isPublic ? {} : { token })
      // `now` is the block of the current game. For replies without `games` it is undefined, and
      // `systemConfig` isn't read at all then.
      return { data, status, now: data.games?.[data.systemConfig.currentGameId] }
    }
  }
  const request = await requestsOf(team)
  return { clock, league, leagues, request, requestsOf, rival, season, team }
}

/**
 * One server for the tests that leave the league as they found it. Tests that change rosters,
 * settings or the clock call `open()` themselves, so that the others don't depend on the order in
 * which they run.
 */
const opened = open()

test('a search finds every available quarterback once, page by page, the best first', async () => {
  const { leagues, league, request, season } = await opened
  const week = season.currentWeek()
  const sort = JSON.stringify({ type: 'projectedStats', statId: 'pts', week: String(week) })
  const search = async (offset: number) => {
    const query = { count: '40', offset: String(offset), playerStatus: 'available', position: '1' }
    const { now } = await request('GET', 'v2/league/players', { ...query, sort })
    const block = now.leagues[league.id]
    const { params, playerIds, totalPlayerCount } = block.searchResults.leaguePlayers
    expect(params.offset).toBe(offset)
    // The reply must describe exactly the players of this page, no more and no fewer. Both lists
    // are sorted because object keys don't keep the order of the search.
    expect(Object.keys(block.players).sort()).toEqual([...playerIds].sort())
    return { ids: playerIds as string[], total: Number(totalPlayerCount) }
  }
  const { ids, total } = await search(0)
  // Pages are appended, so `ids.length` is the offset of the next one, and an empty page ends the
  // loop. With 90 quarterbacks the offsets would be 0, 40, 80 and 90.
  for (let page = await search(40); page.ids.length; page = await search(ids.length)) {
    ids.push(...page.ids)
  }
  // A player who came up on two pages would make the set smaller than the total.
  expect(new Set(ids).size).toBe(total)
  const passers = leagues
    .freeAgents(league.id, week)
    .filter((id) => season.player(id)?.position === 'QB')
  // `ids` is copied before sorting because its own order is what the last check is about.
  expect([...ids].sort()).toEqual(passers.sort())
  const points = ids.map((id) => leagues.projectedPlayerPoints(league.id, id, week))
  // `toSorted` returns a new array and leaves equal values in place, so ties can't fail this
  // check.
  expect(points).toEqual(points.toSorted((one, other) => other - one))
})

test('kickers with equal projections are listed in the order of their ranks', async () => {
  const { league, request, season } = await opened
  const sort = JSON.stringify({ type: 'projectedStats', statId: 'pts' })
  const { now } = await request('GET', 'v2/league/players', { count: '5', position: '7', sort })
  const ids: string[] = now.leagues[league.id].searchResults.leaguePlayers.playerIds
  const ranks = ids.map((id) => now.players[id].ranks.season[season.year].projectedRank)
  // The sequence only comes out without gaps or swaps if the search and the ranking settle a tie
  // in the same way.
  expect(ranks).toEqual([1, 2, 3, 4, 5])
})

test('names that every object has, such as "constructor", find nothing', async () => {
  const { league, request, season } = await opened
  // A bare lookup such as `table[name]` finds inherited members under `__proto__` and
  // `constructor` where an unknown name would give undefined. Both requests must end in an empty
  // list, not in an error or a strange match.
  const { now } = await request('GET', 'v2/league/players', { playerStatus: '__proto__' })
  expect(now.leagues[league.id].searchResults.leaguePlayers.playerIds).toEqual([])
  const include = `constructor.${season.year}`
  const { data } = await request('GET', `v3/leagues/${league.id}/players`, { include })
  expect(data.included).toEqual([])
})

test('the watchlist can be searched by name', async () => {
  const { league, request, season, team } = await opened
  const star = season.players.find(({ position }) => position === 'WR')
  if (!star) throw new Error('No receiver')
  // The reply to an edit holds the whole new watchlist, so every change can be checked without a
  // second request.
  const watch = async (change: object) => {
    const { now } = await request('GET', 'v2/league/team/editwatchlist', change)
    return now.leagues[league.id].teams[team.id].watchlist
  }
  expect(await watch({ addPlayerId: star.id })).toEqual([star.id])
  // Two ways of writing the name have to match: the last name in capitals, and the initial with a
  // full stop before the last name.
  for (const query of [star.lastName.toUpperCase(), `${star.firstName[0]}. ${star.lastName}`]) {
    const { now } = await request('GET', 'v2/league/players', { playerStatus: 'watchlist', query })
    expect(Object.keys(now.players)).toEqual([star.id])
  }
  // Also empties the list again, because the server is shared with other tests.
  expect(await watch({ dropPlayerId: star.id })).toEqual([])
})

// Such decimals have no exact binary form: 2.675 is stored as 2.67499…, so one way of rounding
// gives 2.67 and another 2.68. `rounded` and `formatPoints` have to agree on them.
test.each([8.815, 2.675, 12.345])('%d points are rounded as in the app', (points) => {
  expect(String(rounded(points))).toBe(formatPoints(points))
})

test('a player has the same figures in the profile, among the top players and in the league’s list', async () => {
  const { league, leagues, request, season } = await opened
  // Last week is used because its games are over; the check for `post_game` below relies on that.
  const week = season.currentWeek() - 1
  const stats = JSON.stringify({ type: 'weekPts', season: season.year, week })
  const tops = await request('GET', 'v2/league/topplayers', { count: '3', stats })
  const { playerIds, players } = tops.now.leagues[league.id].positions.RB
  const points = players[playerIds[0]].stats.week[season.year][week].pts
  // Allows a difference of less than 0.005 from the league's own figure. The comparison with the
  // profile further down is exact, since both values come from replies.
  expect(points).toBeCloseTo(leagues.playerPoints(league.id, playerIds[0], week), 2)

  const query = { playerId: playerIds[0], season: season.year }
  const inLeague = await request('GET', 'v2/league/playerdetails', query)
  const details = inLeague.now.leagues[league.id].players[playerIds[0]]
  expect(details.stats.week[season.year][week].pts).toBe(points)
  const { data, now } = await request('GET', 'v2/player/details', query)
  const { qorGames, qorTeamId } = now.players[playerIds[0]]
  const { opponentAbbr, qorGameId } = qorGames.week[season.year][week]
  const { awayTeam, gameStatus, homeTeam } = data.qorGames[qorGameId]
  expect(gameStatus).toBe('post_game')
  // The player's club may have played at home or away. One of the two teams must carry the same
  // club id and the same opponent as the player's entry for that week.
  expect([awayTeam, homeTeam]).toContainEqual(expect.objectContaining({ opponentAbbr, qorTeamId }))

  // The v3 endpoint filters by `qorGlobalEntityId`, not by the player id that the v2 endpoints
  // take.
  const person = season.player(playerIds[0])?.qorGlobalEntityId
  const document = await request('GET', `v3/leagues/${league.id}/players`, {
    'filter[playerIds]': person,
    include: `seasonRanks.${season.year},weekProjectedPoints.${season.year}.${week}`,
  })
  expect(document.data.data).toHaveLength(1)
  // The included entries are read by index, in the order in which `include` names them: first the
  // rank, then the projected points.
  expect(document.data.included[0].attributes.rank).toBe(details.ranks.season[season.year].rank)
  expect(document.data.included[1].attributes.points).toBe(
    details.projectedStats.week[season.year][week].pts,
  )
})

test('the best lineup starts the players with the highest projections and doesn’t move locked ones', async () => {
  const { league, leagues, request, season, team } = await open()
  const optimize = async (week: number) => {
    // A copy, because a roster that is changed in place would change `before` along with it.
    const before = { ...team.rosters[week] }
    const reply = await request('POST', 'v2/league/team/optimizelineup', { week: String(week) })
    expect(reply.status).toBe(200)
    return { before, after: team.rosters[week] ?? {} }
  }
  const nextWeek = season.currentWeek() + 1
  const everybody = Object.keys(team.rosters[nextWeek] ?? {})
  // Everybody starts on the bench, so each starter found afterwards was put there by the request.
  team.rosters[nextWeek] = Object.fromEntries(everybody.map((id) => [id, BENCH]))
  const { after } = await optimize(nextWeek)
  const places = Object.entries(league.slots).filter(([slotId]) => isStarterSlot(slotId))
  const starters = everybody.filter((id) => isStarterSlot(after[id] ?? BENCH))
  // Every starting place has to be filled: slots with counts of 1, 2 and 2 call for 5 starters.
  expect(starters).toHaveLength(places.reduce((sum, [, count]) => sum + count, 0))
  const worth = (id: string) => leagues.projectedPlayerPoints(league.id, id, nextWeek)
  const playersAt = (position: Player['position'], isStarting: boolean) =>
    everybody.filter(
      (id) => season.player(id)?.position === position && starters.includes(id) === isStarting,
    )
  // The weakest running back in the lineup must be projected for at least as much as the best one
  // on the bench. The extra 0 covers an empty bench, for which `Math.max` would return -Infinity.
  expect(Math.min(...playersAt('RB', true).map(worth))).toBeGreaterThanOrEqual(
    Math.max(0, ...playersAt('RB', false).map(worth)),
  )

  const week = season.currentWeek()
  // The locked players are noted before the request, so that the check doesn't depend on what the
  // request changes.
  const locked = leagues.roster(league.id, team.id, week).filter(({ isEditable }) => !isEditable)
  const present = await optimize(week)
  // Without a locked player the loop below would check nothing and the test would pass for no
  // reason.
  expect(locked.length).toBeGreaterThan(0)
  for (const { playerId } of locked) {
    expect(present.after[playerId]).toBe(present.before[playerId])
  }
})

test('a player on waivers goes to the highest offer, even if nobody loads the league until after the next game', async () => {
  const { clock, league, leagues, requestsOf, rival, season, team } = await open()
  // Two days later no player is locked, so all three teams can drop somebody. The tokens are
  // fetched after this step because older ones would have expired.
  clock.now += 2 * DAY
  Object.assign(league.settings, { numWaiverDays: '1', waiverType: 'season budget' })
  const week = season.currentWeek()
  // The player is dropped by a team that makes no offer, so both bidders start from the same
  // position.
  const third = league.teams.find((one) => one !== team && one !== rival)
  // Players named on either side of a trade; `spareOf` passes over them.
  const traded = leagues
    .trades(league.id)
    .flatMap(({ tradee, trader }) => [...tradee.playerIds, ...trader.playerIds])
  /** A player whom the team can drop. */
  const spareOf = (own: LeagueTeam | undefined) =>
    Object.keys(own?.rosters[week] ?? {}).find((id) => !traded.includes(id)) ?? ''
  const dropped = spareOf(third)
  const act = { leagueId: league.id, teamId: third?.id ?? '', userId: third?.ownerUserId ?? '' }
  leagues.dropPlayer({ ...act, dropPlayerId: dropped })

  const [request, asRival] = await Promise.all([requestsOf(team), requestsOf(rival)])
  const claim = { addPlayerId: dropped, waiverRequest: '1' }
  const offer = (own: LeagueTeam, waiverBid: string) => ({
    ...claim,
    dropPlayerId: spareOf(own),
    waiverBid,
  })
  // An offer has to fit the budget: 101 is refused, while 7 and 9 are accepted. The budget is 100,
  // as the 91 left at the end shows.
  expect((await request('POST', 'v2/league/team/addplayer', offer(team, '101'))).status).toBe(400)
  expect((await request('POST', 'v2/league/team/addplayer', offer(team, '7'))).status).toBe(200)
  expect((await asRival('POST', 'v2/league/team/addplayer', offer(rival, '9'))).status).toBe(200)
  // Accepted offers only wait at first; the player still belongs to nobody.
  expect(leagues.ownerOf(league.id, dropped)).toBeNull()

  const claims = async (status: string) => {
    // Signs in anew on each call, because the second one comes six days after the first.
    const request = await requestsOf(team)
    const { now } = await request('GET', 'v2/league/team/waiverrequests', { status })
    const { teams, waiverRequests } = now.leagues[league.id]
    return { own: teams[team.id].waiverRequestIds, waiverRequests }
  }
  // The id is taken while the claim is pending, to prove later that the completed claim is the
  // same one.
  const [claimId] = (await claims('pending')).own
  // No request is sent during these six days, and the next one has to show the claims as already
  // decided.
  clock.now += 6 * DAY
  const { own, waiverRequests } = await claims('completed')
  expect(own).toEqual([claimId])
  expect(waiverRequests[claimId]).toMatchObject({ result: 'denied' })
  // A claim lists the ones it competed with. Here the rival's is the only other one, so the first
  // entry is the winner.
  const [winner] = waiverRequests[claimId].otherWaiverRequestIds
  expect(waiverRequests[winner]).toMatchObject({ teamId: rival.id, result: 'successful' })
  expect(leagues.ownerOf(league.id, dropped)).toBe(rival.id)
  // The winning offer of 9 is taken off the budget of 100.
  expect(budgetLeft(league, rival, season.currentWeek())).toBe(91)
})

test('the top players of a slot for several positions come from all of them', async () => {
  const { league, request, season } = await opened
  const stats = JSON.stringify({ type: 'weekPts', season: season.year, week: '6' })
  const { now } = await request('GET', 'v2/league/topplayers', { count: '5', stats })
  const { positions } = now.leagues[league.id]
  const pointsIn = (name: string): number[] =>
    positions[name].playerIds.map(
      (id: string) => positions[name].players[id].stats.week[season.year][6].pts,
    )
  // The five best of both positions together are sure to be among the five best of each, so these
  // ten values are enough. Points are compared instead of ids, which keeps ties from mattering.
  const both = [...pointsIn('RB'), ...pointsIn('WR')].sort((one, other) => other - one)
  expect(pointsIn('W/R')).toEqual(both.slice(0, 5))
})

test('a team’s players have the statistics that the request asks for', async () => {
  const { request, season, team } = await opened
  const [playerId = ''] = Object.keys(team.rosters[season.currentWeek()] ?? {})
  const load = async (...types: string[]) => {
    // Without arguments this sends an empty list, and the reply must then come without ranks.
    const stats = JSON.stringify(types.map((type) => ({ type })))
    return (await request('GET', 'v2/league/team/gamecenter', { stats })).now.players[playerId]
  }
  expect(await load()).not.toHaveProperty('ranks')
  const { advanced, ranks } = await load('ranks', 'advanced', 'qorTeamOpponents')
  expect(ranks.season[season.year].rank).toBeGreaterThan(0)
  expect(advanced.week[season.year]).toHaveProperty(String(season.currentWeek()))
})

test('players have a rank once they have played, even those without points', async () => {
  const { request, season } = await opened
  const week = String(season.currentWeek() - 1)
  const sort = JSON.stringify({ type: 'stats', week })
  // Players with 0 points stand far down in this order, so a large count is needed to reach them.
  const { now } = await request('GET', 'v2/league/players', { count: '500', sort })
  const places = Object.values(now.players).map((player) => {
    // `Object()` turns a missing value into an empty object, so that taking it apart doesn't
    // throw. A rank that is missing altogether is then undefined and counts as ranked; only null
    // means unranked.
    const { pts, 1: games } = Object(valueAt(player, 'stats', 'week', season.year, week))
    const { rank } = Object(valueAt(player, 'ranks', 'week', season.year, week))
    return { hasPlayed: games === 1, isRanked: rank !== null, pts }
  })
  // Makes sure that the case in question occurs at all: somebody played, scored nothing and has a
  // rank.
  expect(places).toContainEqual({ hasPlayed: true, isRanked: true, pts: 0 })
  // Looks for errors in both directions: played without a rank, and ranked without having played.
  expect(places.filter(({ hasPlayed, isRanked }) => hasPlayed !== isRanked)).toEqual([])
})

test('a recap has notes on players of both teams, not just on the difference makers', async () => {
  const { request } = await opened
  for (const week of [3, 4, 5, 6]) {
    const { data } = await request('GET', 'v2/league/team/matchuprecap', { week: String(week) })
    for (const { players } of data.teams) {
      const noted = players.filter(
        (player: { difference_maker: boolean; notes?: object[] }) =>
          player.notes?.length && !player.difference_maker,
      )
      // Players without notes have no `notes` field and are filtered out above. The check runs for
      // each team in each of the four weeks.
      expect(noted.length).toBeGreaterThan(0)
    }
  }
})

const [NOW, BEFORE] = ['2026', '2025']

// A row holds a label, the parts of the sort (type, season, statistic, week and the type to show),
// the path of the value in a player's data and, for a rising list, the order. The path can differ
// from the sort: `advancedStat_targets` is shown as `targets`, and `researchStats` is read under
// `season` although a week is sent.
test.each([
  [
    'this week’s projections',
    ['projectedStats', NOW, 'pts', '7'],
    'projectedStats.week.2026.7.pts',
  ],
  ['yards of a past week', ['stats', NOW, '14', '5'], 'stats.week.2026.5.14'],
  ['last season’s points', ['stats', BEFORE, 'pts'], 'stats.season.2025.pts'],
  ['the last two weeks’ points', ['twoWeekStats', NOW, 'pts'], 'twoWeekStats.season.2026.pts'],
  ['targets', ['advanced', NOW, 'advancedStat_targets'], 'advanced.season.2026.targets'],
  [
    'projections for the rest of the season',
    ['projectedStats', NOW, 'pts', undefined, 'restOfSeasonProjectedStats'],
    'restOfSeasonProjectedStats.season.2026.pts',
  ],
  [
    'the number of adds',
    ['researchStats', NOW, 'transactionNumAdds', '7'],
    'researchStats.season.2026.transactionNumAdds',
  ],
  ['the fewest points allowed', ['stats', NOW, '54'], 'stats.season.2026.54', 'asc'],
])('players sorted by %s are in that order', async (...[, sort, path, sortOrder = '']) => {
  const { request } = await opened
  // `type` decides the order and `shown` the statistics in the reply; they differ just for the
  // rest of the season. An undefined `week` is dropped by `JSON.stringify`, so those rows send
  // none.
  const [type, season, statId, week, shown = type] = sort
  const { now } = await request('GET', 'v2/league/players', {
    sort: JSON.stringify({ type, season, statId, week }),
    stats: JSON.stringify([{ type: shown, season, week }]),
    sortOrder,
  })
  const [block] = Object.values<{ searchResults: { leaguePlayers: { playerIds: string[] } } }>(
    now.leagues,
  )
  // Figures can arrive as text with separators, so "1,234" is turned into 1234 before comparing.
  const amounts = block?.searchResults.leaguePlayers.playerIds.map((id) =>
    Number(String(valueAt(now.players[id], ...path.split('.'))).replaceAll(',', '')),
  )
  // Without a `sortOrder` the highest value comes first: for 30 and 20 the comparison gives -10,
  // which leaves 30 in front.
  const direction = sortOrder ? 1 : -1
  // No `count` is sent, so this is also the size of a page by default.
  expect(amounts).toHaveLength(25)
  expect(amounts).toEqual(amounts?.toSorted((one, other) => direction * (one - other)))
})

test.each(['stats', 'projectedStats'])(
  'the points that defences allow are an average per game in the season’s %s',
  async (type) => {
    const { request, season } = await opened
    const sort = JSON.stringify({ type, statId: '54' })
    const { now } = await request('GET', 'v2/league/players', { position: '8', sort })
    const averages = Object.values(now.players).map((player) =>
      Number(valueAt(player, type, 'season', season.year, '54')),
    )
    // The limits tell an average from a sum: at 20 points a game, six games would already add up
    // to 120. A missing figure becomes NaN and fails both checks.
    expect(Math.min(...averages)).toBeGreaterThan(0)
    expect(Math.max(...averages)).toBeLessThan(50)
  },
)

test('adding a player in a league raises the number of adds', async () => {
  const { clock, league, leagues, requestsOf, season, team } = await open()
  // On Tuesday no player is locked.
  clock.now += 2 * DAY
  const request = await requestsOf(team)
  // Players on waivers are left out, since asking for one of them makes a claim and doesn't add
  // him at once.
  const [addPlayerId = ''] = leagues
    .freeAgents(league.id, season.currentWeek())
    .filter((id) => !league.waivers[id])
  const addsOf = async () => {
    const { now } = await request('GET', 'v2/player/details', { playerId: addPlayerId })
    const { transactionNumAdds } = now.players[addPlayerId].researchStats.season[season.year]
    return Number(transactionNumAdds.replaceAll(',', ''))
  }
  const before = await addsOf()
  // Somebody has to leave the roster in the same move, and it must be a player who isn't locked.
  const dropped = leagues
    .roster(league.id, team.id, season.currentWeek())
    .find(({ isEditable, slotId }) => isEditable && slotId === BENCH)
  const moved = { addPlayerId, dropPlayerId: dropped?.playerId ?? '' }
  expect((await request('POST', 'v2/league/team/addplayer', moved)).status).toBe(200)
  expect(await addsOf()).toBe(before + 1)
})
