/** @jest-environment node */
import type { WebSocket } from 'ws'
import { DAY } from '@/util/durations'
import { DRAFTER, MAIN_USER, NEWCOMER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

/**
 * The data of a reply, derived from the test server's `ask`: the awaited server, its method, and
 * what that method's promise resolves to.
 */
type Reply = Awaited<ReturnType<Awaited<ReturnType<typeof openTestServer>>['ask']>>['data']

/**
 * Starts one server when the file loads, and all tests share it. The clock and the leagues carry
 * over from test to test, so a test must reckon from the current `clock.now` and not from a fixed
 * time.
 */
const opened = openTestServer().then(async (league) => {
  const tokens = {
    newcomer: await league.signIn(NEWCOMER.email),
    robin: await league.signIn(MAIN_USER.email),
  }
  const load = (who: keyof typeof tokens, endpoint: string, query = {}) =>
    league.ask('GET', game(endpoint, query), { token: tokens[who] })
  const lines: WebSocket[] = []
  /** Connects to the draft server and collects its messages. */
  const call = async (login: object) => {
    const socket = await league.server.injectWS('/')
    lines.push(socket)
    // Keeps the frames in the order of their arrival. The listener is attached before the login is
    // sent, so the answer to it can't be missed.
    const heard: { readonly op: string; readonly message?: string }[] = []
    socket.on('message', (text) => heard.push(JSON.parse(String(text))))
    socket.send(JSON.stringify({ op: 'login', ...login }))
    // Also finds a frame that arrived before the call, and returns the first one with this `op`.
    // Each setImmediate lets the event loop deliver more messages. If the frame never comes, the
    // test runs into its timeout.
    const until = async (op: string) => {
      while (!heard.some((frame) => frame.op === op)) await new Promise(setImmediate)
      return heard.find((frame) => frame.op === op)
    }
    return { heard, socket, until }
  }
  /** Connects a user to the draft of one of their leagues. */
  const enter = async (name: string, userId: string) => {
    const { drafts, ...leagues } = league.leagues
    const found = leagues.all.find((one) => one.name === name)
    const team = found && leagues.teamOf(found.id, userId)
    if (!found || !team) throw new Error(`No team in ${name}`)
    // Admits the user directly, without the web request. The pass serves for the login over the
    // socket, and `room` lets a test compare the server's state with what the user hears.
    const { pass, room } = drafts.admit(found, team.id, userId)
    const login = { authentication_token: pass.token, league_id: found.id, user_id: userId }
    const line = await call(login)
    await line.until('historyover')
    const say = (frame: object) => line.socket.send(JSON.stringify(frame))
    return { ...line, league: found, login, room, say, team }
  }
  const close = () => {
    // Cuts the sockets first, as open connections could keep the server from closing.
    for (const line of lines) line.terminate()
    return league.server.close()
  }
  return { ...league, call, close, enter, load }
})
afterAll(async () => (await opened).close())

const gameOf = ({ games, systemConfig }: Reply) => games[systemConfig.currentGameId]

test('a mock draft fills up and lets a user with a team into its room', async () => {
  const { call, clock, load } = await opened
  const list = async () => {
    const { data } = await load('robin', 'v2/game/mockdraftleagues')
    const { mockDraftLeagueIds, mockDraftLeagues } = gameOf(data)
    return mockDraftLeagueIds.map((id: string) => mockDraftLeagues[id])
  }
  const { mockLeagueId, numTeams, teams } = (await list()).at(-1)
  const place = teams.find(({ isOpen }: { isOpen: boolean }) => isOpen)
  // Both users ask for the same open place. The first gets it, so the second must read that it is
  // taken.
  const wanted = { mockLeagueId, teamId: place.teamId }
  expect((await load('robin', 'v2/game/joinmockdraftleague', wanted)).status).toBe(200)
  const late = await load('newcomer', 'v2/game/joinmockdraftleague', wanted)
  expect(late.data.errors).toMatchObject([{ id: 'placeTaken' }])
  clock.now += 4 * 60_000
  const mine = (await list()).find((one: Reply) => one.mockLeagueId === mockLeagueId)
  // The user's own entry accounts for one more team, so others must have joined in these four
  // minutes. If the list showed 3 teams before, 5 are needed now.
  expect(mine.numTeams).toBeGreaterThan(numTeams + 1)
  expect(mine.teams).toContainEqual(expect.objectContaining({ managerUserId: MAIN_USER.userId }))

  const info = await load('robin', 'v2/league/draftinfo', { leagueId: mockLeagueId })
  const { draftInfo, draftStatus } = gameOf(info.data).leagues[mockLeagueId]
  expect(draftStatus).toBe('draft')
  const login = { authentication_token: draftInfo.draftAuthToken, league_id: mockLeagueId }
  // The token is the valid one from Robin's draft info, combined with another user's id. The
  // refusal must therefore come from the user, not from the token.
  const stranger = await call({ ...login, user_id: NEWCOMER.userId })
  expect(await stranger.until('error')).toMatchObject({
    message: expect.stringContaining('don’t have a team'),
  })
  // In a mock draft the app sends the team's id as the user's.
  const { heard, until } = await call({ ...login, user_id: place.teamId })
  await until('historyover')
  expect(heard[0]?.op).toBe('success')
  // The user picks at the place that they have chosen.
  expect(draftInfo.nominationOrder[Number(place.teamId) - 1]).toBe(place.teamId)
})

test('managers who can’t enter a draft yet read when it is and what is missing', async () => {
  const { clock, leagues, load } = await opened
  const league = leagues.createLeague({ name: 'Early Birds', userId: NEWCOMER.userId })
  league.draftAt = clock.now + DAY
  const { data } = await load('newcomer', 'v2/league/draftinfo', { leagueId: league.id })
  // The newcomer is the only manager, hence the 1. The date stays open in the pattern because it
  // depends on the shared clock.
  expect(data.errors[0].message).toMatch(/^We draft on .+, and we have 1\.$/)
})

test('a manager who is removed during the draft can’t take part any more, but the successor can', async () => {
  const { call, enter, leagues } = await opened
  const name = 'Marlow and Friends'
  const friend = leagues.all.find((one) => one.name === name)?.teams[0]?.ownerUserId ?? ''
  const { league, login, room, say, socket, team } = await enter(name, friend)
  // Listens before the manager is removed. If the socket closed earlier than the listener was
  // attached, the wait below would never end.
  const closed = new Promise((resolve) => socket.on('close', resolve))
  const act = { leagueId: league.id, teamId: team.id, userId: DRAFTER.userId }
  // Puts a player into the queue, so that the empty queue after the removal proves something.
  room.changeQueue(team.id, room.plan.pool.at(-1)?.player.id ?? '', 0)
  leagues.removeManager({ ...act, managerUserId: friend })
  expect(room.seats.of(team.id).queue).toEqual([])
  team.ownerUserId = NEWCOMER.userId
  const successor = await enter(name, NEWCOMER.userId)

  // The removed manager still tries to chat over the old connection. Once it is closed, the room
  // must not contain the message.
  say({ op: 'chat', message: 'Still here' })
  await closed
  expect(room.seats.messages()).toEqual([])
  // The login that worked at the start of the test is refused now, although its token is the same.
  const again = await call(login)
  expect(await again.until('error')).toMatchObject({
    message: 'You don’t have a team in this draft.',
  })
  successor.say({ op: 'chat', message: 'Hello' })
  expect(await successor.until('chat')).toMatchObject({ message: 'Hello', team: team.id })
})

test.each([
  ['chat', { message: 'I’m here' }, 'chat'],
  ['change_queue', { player_id: 'nobody', qrank: -1 }, 'queue_changed'],
  // The pick comes too late, so it is refused.
  ['pick_player', { player_id: 'nobody' }, 'failure'],
])('"%s" ends the autopick that followed a missed turn', async (op, fields, reply) => {
  const { enter } = await opened
  const { room, say, team, until } = await enter('Snake River League', DRAFTER.userId)
  // Set after entering, because entering the room would itself end an autopick that followed a
  // missed turn.
  room.seats.setAutopick(team.id, 'missed')
  say({ op, ...fields })
  // The reply shows that the server has dealt with the frame. Without this wait, the check could
  // run before it arrives.
  await until(reply)
  expect(room.seats.of(team.id).autopick).toBe('off')
})

test('users who wait for an instant draft end up in the same league', async () => {
  const { clock, leagues, load } = await opened
  // Joins the queue and also reads its state, so the test can call it again and again, as a
  // waiting app would.
  const wait = async (who: 'newcomer' | 'robin') => {
    const { data } = await load(who, 'v2/game/joinlivedraftlobbyqueue', { draftFormat: 'auction' })
    return data.data.attributes
  }
  // An instant draft has 10 teams: the first user leaves 9 places open, the second 8.
  expect(await wait('robin')).toMatchObject({ numOpenSlotsRemaining: 9, status: 'waiting' })
  expect(await wait('newcomer')).toMatchObject({ numOpenSlotsRemaining: 8 })
  // Both users keep asking while the clock moves 10 seconds per round, until the lobby is ready.
  while ((await wait('robin')).status !== 'ready') {
    await wait('newcomer')
    clock.now += 10_000
  }
  const { leagueId } = await wait('newcomer')
  // The app also sends this when the draft begins.
  await load('newcomer', 'v2/game/leavelivedraftlobbyqueue')
  const league = leagues.league(leagueId)
  expect(league.teams).toHaveLength(10)
  expect([league.phase, league.settings.draftFormat]).toEqual(['draft', 'auction'])
  const members = league.teams.map(({ ownerUserId }) => ownerUserId)
  // Both must be among the owners, in any order. The other eight aren't checked.
  expect(members).toEqual(expect.arrayContaining([MAIN_USER.userId, NEWCOMER.userId]))

  // Robin's app never left the first lobby, but a new request waits for another draft.
  leagues.drafts.setPace(100)
  // At the faster pace, ten minutes are enough to finish the draft, which the last expectation
  // confirms.
  clock.now += 10 * 60_000
  expect(await wait('robin')).toMatchObject({ leagueId: null, status: 'waiting' })
  expect(league.isDrafted).toBe(true)
})
