/** @jest-environment node */
import type { WebSocket } from 'ws'
import { MAIN_USER, NEWCOMER } from '../leagues/owners'
import { game, openTestServer } from '../testing/testServer'

type Reply = Awaited<ReturnType<Awaited<ReturnType<typeof openTestServer>>['ask']>>['data']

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
    const heard: { readonly op: string; readonly message?: string }[] = []
    socket.on('message', (text) => heard.push(JSON.parse(String(text))))
    socket.send(JSON.stringify({ op: 'login', ...login }))
    const until = async (op: string) => {
      while (!heard.some((frame) => frame.op === op)) await new Promise(setImmediate)
      return heard.find((frame) => frame.op === op)
    }
    return { heard, socket, until }
  }
  const close = () => {
    for (const line of lines) line.terminate()
    return league.server.close()
  }
  return { ...league, call, close, load }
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
  const wanted = { mockLeagueId, teamId: place.teamId }
  expect((await load('robin', 'v2/game/joinmockdraftleague', wanted)).status).toBe(200)
  const late = await load('newcomer', 'v2/game/joinmockdraftleague', wanted)
  expect(late.data.errors).toMatchObject([{ id: 'placeTaken' }])
  clock.now += 4 * 60_000
  const mine = (await list()).find((one: Reply) => one.mockLeagueId === mockLeagueId)
  expect(mine.numTeams).toBeGreaterThan(numTeams + 1)
  expect(mine.teams).toContainEqual(expect.objectContaining({ managerUserId: MAIN_USER.userId }))

  const info = await load('robin', 'v2/league/draftinfo', { leagueId: mockLeagueId })
  const { draftInfo, draftStatus } = gameOf(info.data).leagues[mockLeagueId]
  expect(draftStatus).toBe('draft')
  const login = { authentication_token: draftInfo.draftAuthToken, league_id: mockLeagueId }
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

test('users who wait for an instant draft end up in the same league', async () => {
  const { clock, leagues, load } = await opened
  const wait = async (who: 'newcomer' | 'robin') => {
    const { data } = await load(who, 'v2/game/joinlivedraftlobbyqueue', { draftFormat: 'auction' })
    return data.data.attributes
  }
  expect(await wait('robin')).toMatchObject({ numOpenSlotsRemaining: 9, status: 'waiting' })
  expect(await wait('newcomer')).toMatchObject({ numOpenSlotsRemaining: 8 })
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
  expect(members).toEqual(expect.arrayContaining([MAIN_USER.userId, NEWCOMER.userId]))

  // Robin's app never left the first lobby, but a new request waits for another draft.
  leagues.drafts.setPace(100)
  clock.now += 10 * 60_000
  expect(await wait('robin')).toMatchObject({ leagueId: null, status: 'waiting' })
  expect(league.isDrafted).toBe(true)
})
