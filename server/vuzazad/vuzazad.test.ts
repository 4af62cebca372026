/** @jest-environment node */
import { formattedFullDate } from '@/util/dates'
import { HOUR } from '@/util/durations'
import { MAIN_USER, NEWCOMER } from '../leagues/owners'
import { CLUBS } from '../season/clubs'
import { game, openTestServer, writeForm } from '../testing/testServer'

/**
 * The tests that call open share this one server, so their changes to leagues, names and the clock
 * carry over to later tests. A test that needs another start of the season opens its own server.
 */
const league = openTestServer()

/**
 * Signs in anew on each call and binds the helpers to that token. A get returns only the body and
 * doesn't check the status, while post returns the whole response, so that refusals can be
 * examined.
 */
const open = async (email = MAIN_USER.email) => {
  const { ask, signIn, ...rest } = await league
  const token = await signIn(email)
  const get = async (endpoint: string, query = {}) =>
    (await ask('GET', game(endpoint, query), { token })).data
  const post = (endpoint: string, query = {}) => ask('POST', game(endpoint, query), { token })
  // Asks for last season too, so the reply can hold several games; the current one is found
  // through systemConfig. The order comes from the user's leagueIds, not from the keys of the
  // leagues object.
  const ownLeagues = async () => {
    const reply = await get('v2/user/leagues', { previousGame: '1' })
    const now = reply.games[reply.systemConfig.currentGameId]
    return { reply, now, order: reply.users[MAIN_USER.userId]?.games[now.gameId].leagueIds }
  }
  return { ...rest, ask, token, get, post, ownLeagues }
}

interface Team {
  readonly teamId: string
  readonly ownerUserId: string
  readonly name: string
}

/**
 * Throws instead of returning undefined, so a missing team stops a test here and not in a later,
 * less clear comparison.
 */
const ownTeamIn = (teams: Record<string, Team>) => {
  const team = Object.values(teams).find(({ ownerUserId }) => ownerUserId === MAIN_USER.userId)
  if (!team) throw new Error('The user has no team in this league')
  return team
}

test('requests at start-up agree on the season, the week, the leagues and the clubs', async () => {
  const { ask, get, ownLeagues, season, token } = await open()
  const { now, order } = await ownLeagues()
  const state = await get('v2/game/state')
  const current = state.games[state.systemConfig.currentGameId]
  // The day comes from the server's simulated clock, in UTC, and not from the real date of the
  // test run.
  const day = new Date(season.now()).toISOString().slice(0, 10)
  const { data: week } = await ask('GET', `/football/v2/weeks/date/${day}`, { token })

  expect([week.season, week.week]).toEqual([Number(current.season), Number(current.state.week)])
  expect(now).toMatchObject({ gameId: current.gameId, season: current.season })
  // The order list follows the user's wishes, so a sorted copy is compared: only membership
  // matters here.
  expect([...order].sort()).toEqual(Object.keys(now.leagues))
  for (const leagueId of order) {
    const { games, users } = await get('v2/league/settings', { leagueId })
    const { settings, teams } = games[current.gameId].leagues[leagueId]
    const { teamId } = ownTeamIn(teams)
    expect(Number(settings.endWeek)).toBeGreaterThanOrEqual(Number(settings.startWeek))
    expect(users[MAIN_USER.userId].name).toBe(MAIN_USER.name)
    const team = await get('v2/league/team/settings', { leagueId, teamId })
    expect(team.games[current.gameId].leagues[leagueId].teams[teamId].teamId).toBe(teamId)
  }

  const { qorGames, qorSchedule, qorTeams } = await get('v2/qor/schedule')
  const { data: history } = await ask('GET', '/football/v2/teams/history', { token })
  // Collects one field of each club in the order of the object, so the comparison below also
  // requires both endpoints to list the clubs in the same order.
  const codes = (clubs: object, name: string) => Object.values(clubs).map((club) => club[name])
  expect(codes(qorTeams, 'abbr')).toEqual(codes(history.teams, 'abbreviation'))
  for (const id of qorSchedule[current.season][current.state.week]) {
    const { homeTeam, awayTeam } = qorGames[id]
    // The away side's opponent is the home club, written with an @ in front.
    expect(awayTeam.opponentAbbr).toBe(`@${qorTeams[homeTeam.qorTeamId].abbr}`)
  }
})

test('a device that is still on yesterday’s date gets the current week', async () => {
  const seasonStart = { week: 6, day: 'Monday', time: '22:00' } as const
  const { ask, clock, signIn } = await openTestServer({ seasonStart })
  const yesterday = formattedFullDate(new Date(clock.now))
  // Monday 22:00 plus 11 hours is Tuesday 09:00. The date was taken before the jump and is now one
  // day old, and the answer must be week 7 although the season was started in week 6. Signing in
  // follows the jump, so the token is new at that time.
  clock.now += 11 * HOUR
  const token = await signIn(MAIN_USER.email)
  const { data } = await ask('GET', `/football/v2/weeks/date/${yesterday}`, { token })
  expect(data.week).toBe(7)
})

// The last column is the id of the first error that is expected, or 'done' if the change is
// accepted. Each refused row has exactly one bad name, which shows that the good one isn't saved
// by itself.
test.each([
  ['valid names', 'Vale Storm 12', 'Jean-Luc O’Vale', 'done'],
  ['an empty team name', ' ', 'Robin', 'teamName'],
  ['a team name of 21 characters', 'A'.repeat(21), 'Robin', 'teamName'],
  ['a team name with a symbol', 'Vale $torm', 'Robin', 'teamName'],
  ['no display name', 'Vale Wind', '', 'userDisplayName'],
  ['a display name with a symbol', 'Vale Wind', '<Robin>', 'userDisplayName'],
])('%s: both names are saved or neither is', async (_name, teamName, userDisplayName, result) => {
  const { ownLeagues, post } = await open()
  const [leagueId] = (await ownLeagues()).order
  // Loads both names from the server again at each call, so the comparison covers what was stored
  // and not what the reply to the change claims.
  const names = async () => {
    const { now, reply } = await ownLeagues()
    return [ownTeamIn(now.leagues[leagueId].teams).name, reply.users[MAIN_USER.userId].name]
  }
  const before = await names()
  const { teamId } = ownTeamIn((await ownLeagues()).now.leagues[leagueId].teams)
  const change = { leagueId, teamId, teamName, userDisplayName }
  const { data } = await post('v2/league/team/editsettings', change)
  // A successful reply has no errors, so the missing id turns into 'done'.
  expect(data.errors?.[0].id ?? 'done').toBe(result)
  expect(await names()).toEqual(result === 'done' ? [teamName, userDisplayName] : before)
})

test('a team can only choose an existing logo', async () => {
  const { ownLeagues, post } = await open()
  const { now, order } = await ownLeagues()
  const team = { leagueId: order[0], teamId: ownTeamIn(now.leagues[order[0]].teams).teamId }
  // Returns only the status. The two calls below are awaited one after the other: a path is
  // refused with 400, then the abbreviation of an existing club is accepted with 200.
  const choose = async (teamLogoId: string) =>
    (await post('v2/league/team/editsettings', { ...team, teamLogoId })).status
  expect([await choose('../../accounts'), await choose(CLUBS[3]?.abbreviation ?? '')]).toEqual([
    400, 200,
  ])
})

test('only a team’s manager can change it, and only members can see a private league', async () => {
  const { ownLeagues } = await open()
  const { now, order } = await ownLeagues()
  const [leagueId] = order
  const { teamId } = ownTeamIn(now.leagues[leagueId].teams)
  // The stranger is properly signed in on the same server, so the refusals below are about rights
  // and not about a missing user.
  const stranger = await open(NEWCOMER.email)
  const reply = await stranger.post('v2/league/team/editsettings', {
    leagueId,
    teamId,
    teamName: 'Mine now',
  })
  expect([reply.status, reply.data.errors[0].id]).toEqual([403, 'notYourTeam'])
  // The ids of the league and the team are real ones, so the error can't come from an unknown
  // league.
  for (const endpoint of ['feed', 'matchups', 'team/waiverrequests']) {
    const { errors } = await stranger.get(`v2/league/${endpoint}`, { leagueId, teamId })
    expect(errors[0].id).toBe('notAMember')
  }
})

test('the leagues keep the order that the user gives them', async () => {
  const { ask, ownLeagues, token } = await open()
  // toReversed returns a copy. With the leagues [a, b], wanted is [b, a], and the form sends b
  // with place 1 and a with place 2.
  const wanted = (await ownLeagues()).order.toReversed()
  const order = wanted.map((leagueId: string, index: number) => ({ leagueId, order: index + 1 }))
  const { headers, payload: body } = writeForm({ leaguesOrder: JSON.stringify(order) })
  await ask('POST', game('v2/user/editleaguesorder'), { token, headers, body })
  expect((await ownLeagues()).order).toEqual(wanted)
})

test('a message has its replies, in the feed and on its own page', async () => {
  const { get, ownLeagues, post } = await open()
  const [leagueId] = (await ownLeagues()).order
  const write = async (messageBody: string, parent = {}) =>
    (await post('v2/league/postmessage', { leagueId, messageBody, ...parent })).data.results.data
  const { feedItemId } = await write('Who starts tonight?')
  // A reply can name its parent as parentFeedItemId or as parentMessageId. Both forms are used for
  // the same message, and both must count as its comments.
  await write('My kicker does.', { parentFeedItemId: feedItemId })
  await write('Bold.', { parentMessageId: feedItemId })

  const { games, systemConfig } = await get('v2/league/feed', { leagueId, feedType: 'messages' })
  const { feedItems, comments, searchResults } = games[systemConfig.currentGameId].leagues[leagueId]
  // The question is still the first item although two replies were written after it, so the
  // replies aren't listed above it as messages of their own.
  expect(searchResults.leagueFeed.feedItemIds[0]).toBe(feedItemId)
  // The request names neither a count nor an offset, so these are the defaults.
  expect(searchResults.leagueFeed.params).toEqual({ count: 15, offset: 0 })
  const { commentIds, totalCommentCount } = feedItems[feedItemId]
  expect(totalCommentCount).toBe(2)
  expect(commentIds.map((id: string) => comments[id].body)).toEqual(['My kicker does.', 'Bold.'])
  const thread = await get('v2/league/messagecomments', { leagueId, parentMessageId: feedItemId })
  // This endpoint replies with a plain list of comments, without the games and systemConfig around
  // it.
  expect(thread.map(({ body }: { body: string }) => body)).toEqual(['My kicker does.', 'Bold.'])
})

interface LeagueRecord {
  readonly name: string
  readonly logoImageUrl: string
  readonly teams: Readonly<Record<string, { readonly imageUrl: string }>>
}

interface LastGame {
  readonly gameId: string
  readonly leagues: Readonly<Record<string, LeagueRecord>>
}

test('a league can be renewed once, by its commissioner, and can then keep players', async () => {
  const { leagues, ownLeagues, post } = await open()
  // The reply puts last season's game in ahead of the current one, so the first value is the old
  // game.
  const [lastGame] = Object.values<LastGame>((await ownLeagues()).reply.games)
  if (!lastGame) throw new Error('No game of last season')
  const activate = (leagueId: string) =>
    post('v2/registration/activateleague', { gameId: lastGame.gameId, leagueId })
  const statuses = []
  for (const leagueId of Object.keys(lastGame.leagues)) {
    // Both attempts are made one after the other for each league. The user can renew the first
    // league, which gives 200 and then 404 for the repetition; the second league is refused with
    // 403 both times.
    statuses.push((await activate(leagueId)).status, (await activate(leagueId)).status)
  }
  expect(statuses).toEqual([200, 404, 403, 403])
  const { now, order } = await ownLeagues()
  // The renewed league is expected at the end of the user's order.
  const league = leagues.league(order.at(-1))
  const renewed = now.leagues[league.id]
  const old = Object.values(lastGame.leagues).find(({ name }) => name === 'Porch Light Football')
  // The league's logo and the picture of team 1 stand for all the pictures that have to survive
  // the renewal.
  const pictures = ({ logoImageUrl, teams }: LeagueRecord) => [logoImageUrl, teams['1']?.imageUrl]
  expect(renewed.name).toBe(old?.name)
  expect(old && pictures(renewed)).toEqual(old && pictures(old))
  // Set directly on the server's league object, without a request, and before the draft room is
  // entered. With two keepers, the room must hold two picks before anybody has chosen a player.
  league.settings.numKeeperPlayers = '2'
  const { room } = leagues.drafts.admit(league, '1', MAIN_USER.userId)
  expect(room.picks()).toHaveLength(2)
})

interface RosterEntry {
  readonly playerId: string
  readonly rosterSlotId: string
  readonly isEditable: boolean
}

test('a changed lineup is kept, and a player whose game has begun can’t be moved', async () => {
  const { get, leagues, ownLeagues, post, season } = await open()
  const { now, order } = await ownLeagues()
  // In the week after the current one no game has begun yet, so the swap can't fail because of a
  // locked player.
  const week = String(season.currentWeek() + 1)
  // The reply groups the entries of a roster, and flat turns the groups into one list. Without a
  // third argument it loads next week.
  const rosterOf = async (leagueId: string, teamId: string, ofWeek = week) => {
    const { games, systemConfig } = await get('v2/league/team/gamecenter', {
      leagueId,
      teamId,
      week: ofWeek,
    })
    const { teams } = games[systemConfig.currentGameId].leagues[leagueId]
    return Object.values<RosterEntry[]>(teams[teamId].rosters[ofWeek]).flat()
  }
  const leagueId = order.find((id: string) => leagues.league(id).phase === 'inseason')
  const { teamId } = ownTeamIn(now.leagues[leagueId].teams)
  const team = { leagueId, teamId }

  const before = await rosterOf(leagueId, teamId)
  const positionOf = ({ playerId }: RosterEntry) => season.player(playerId)?.position
  const bench = before.filter(({ rosterSlotId }) => rosterSlotId === '20')
  // A starter is usable only if somebody on the bench, slot 20, has the same position; otherwise
  // the swap would put a player into a slot that may not fit. Slot 21 is left out as well.
  const starter = before.find(
    (entry) =>
      !['20', '21'].includes(entry.rosterSlotId) &&
      bench.some((other) => positionOf(other) === positionOf(entry)),
  )
  const substitute = bench.find((entry) => starter && positionOf(entry) === positionOf(starter))
  if (!starter || !substitute) throw new Error('Nobody on the bench can play for a starter')
  const slotId = starter.rosterSlotId
  // The request has one field for each moved player, with the new slot as its value. Both moves go
  // in one request, so the starter's slot is vacated and filled together.
  const swap = { [starter.playerId]: '20', [substitute.playerId]: slotId }
  expect((await post('v2/league/team/editroster', { ...team, week, ...swap })).status).toBe(200)
  // Loaded again instead of read from the reply to the change, to show that the lineup was stored.
  const after = new Map(
    (await rosterOf(leagueId, teamId)).map((entry) => [entry.playerId, entry.rosterSlotId]),
  )
  expect([after.get(starter.playerId), after.get(substitute.playerId)]).toEqual(['20', slotId])

  const thisWeek = String(season.currentWeek())
  // In the current week, an entry outside the bench that can't be edited belongs to a player whose
  // game has begun. Moving that player to the bench must be refused.
  const locked = (await rosterOf(leagueId, teamId, thisWeek)).find(
    ({ isEditable, rosterSlotId }) => !isEditable && rosterSlotId !== '20',
  )
  const late = { ...team, week: thisWeek, [locked?.playerId ?? '']: '20' }
  const { status, data } = await post('v2/league/team/editroster', late)
  expect([status, data.errors[0].id]).toEqual([400, 'playerLocked'])
})

test('a player isn’t dropped if the request names a week that doesn’t exist', async () => {
  const { leagues, post, season } = await open()
  const week = season.currentWeek()
  // Leaves out leagues with an undroppable list and players who can't be edited, so that neither
  // can be the reason for a refusal below.
  const [player] = leagues
    .leaguesOf(MAIN_USER.userId)
    .filter(({ phase, settings }) => phase === 'inseason' && settings.undroppableList !== '1')
    .flatMap(({ id: leagueId }) => {
      const teamId = leagues.teamOf(leagueId, MAIN_USER.userId)?.id ?? ''
      return leagues
        .roster(leagueId, teamId, week)
        .filter(({ isEditable }) => isEditable)
        .map(({ playerId }) => ({ dropPlayerId: playerId, leagueId, teamId }))
    })
  if (!player) throw new Error('No player can be dropped')
  // Returns the error id or else the status, together with the team that owns the player
  // afterwards.
  const drop = async (returnWeek: string) => {
    const { data, status } = await post('v2/league/team/dropplayer', { ...player, returnWeek })
    const owner = leagues.ownerOf(player.leagueId, player.dropPlayerId)
    return [data.errors?.[0].id ?? status, owner]
  }
  // Week 99 is refused and the player still belongs to the team, so the week is checked before
  // anything is dropped. The same request with the current week then succeeds and leaves the
  // player without an owner, which shows that only the week was wrong.
  expect(await drop('99')).toEqual(['returnWeek', player.teamId])
  expect(await drop(String(week))).toEqual([200, null])
})

test('the week’s statistics have an update id, which changes with time', async () => {
  const { clock, get, season } = await open()
  const week = season.currentWeek()
  const load = async () => {
    const reply = await get('v2/players/weekstats', {
      season: season.year,
      week: String(week),
      positionCategories: 'K',
    })
    return reply.games[reply.systemConfig.currentGameId]
  }
  const { players, state } = await load()
  // The request asks for kickers only, so whichever player comes first must have position K.
  const [kicker = ''] = Object.keys(players)
  expect(season.player(kicker)?.position).toBe('K')
  expect(players[kicker].stats.week[season.year][week]).toEqual(season.stats(kicker, week))
  // One minute on the simulated clock is enough for a new update id.
  clock.now += 60_000
  expect((await load()).state.statUpdateId).not.toBe(state.statUpdateId)
})
