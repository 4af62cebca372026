import { createLeagues } from '../leagues/leagues'
import { DRAFTER } from '../leagues/owners'
import { outcome } from '../leagues/testOutcome'
import { createSeason } from '../season/season'
import { turnsIn } from './order'
import type { Frame } from './seats'

const SUNDAY_EVENING = Date.UTC(2026, 9, 25, 22)
const { userId } = DRAFTER

/** The user sits in the draft room of one of his leagues. */
const enter = (name: string) => {
  const clock = { now: SUNDAY_EVENING }
  const season = createSeason({ clock: () => clock.now })
  const leagues = createLeagues(season)
  leagues.drafts.setPace(1)
  const league = leagues.all.find((one) => one.name === name)
  const teamId = league && leagues.teamOf(league.id, userId)?.id
  if (!league || !teamId) throw new Error(`No team in ${name}`)
  const { room } = leagues.drafts.admit(league, teamId, userId)
  const heard: Frame[] = []
  const visitor = { send: (frame: Frame) => heard.push(frame) }
  room.enter(teamId, visitor)

  const pass = (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      clock.now += 1000
      leagues.settle()
    }
  }
  const isHisTurn = () =>
    heard.findLast(({ op }) => op === 'time_for_pick')?.current_team === teamId &&
    room.phase() === 'running'
  return {
    ...{ clock, heard, league, leagues, pass, room, season, teamId, visitor },
    available: (position: string) =>
      room.plan.pool
        .filter(({ player }) => player.position === position)
        .map(({ player }) => player.id)
        .filter((id) => !room.picks().some(({ playerId }) => playerId === id)),
    own: () => room.picks().filter(({ pickedTeamId }) => pickedTeamId === teamId),
    waitForTurn: () => {
      while (!isHisTurn()) pass(1)
    },
  }
}

test.each([
  ['snake', 'abc cba abc'],
  ['linear', 'abc abc abc'],
])('in a %s draft the teams pick %s', (type, rounds) => {
  const random = { shuffle: (list: readonly string[]) => list } as never
  const turns = turnsIn(type, ['a', 'b', 'c'], 3, random)
  expect(turns.map(({ teamId }) => teamId).join('')).toBe(rounds.replaceAll(' ', ''))
  expect(turns.at(-1)).toMatchObject({ number: 9, round: 3 })
})

test('nobody picks out of turn, twice, without a place for the player or during a pause', () => {
  const { available, clock, league, own, pass, room, teamId, waitForTurn } =
    enter('Snake River League')
  const [first = '', ...passers] = available('QB')
  expect(outcome(() => room.pick(teamId, first))).toBe('notYourTurn')
  expect(outcome(() => room.undo())).toBe('nothingToUndo')
  clock.now = league.draftAt ?? 0
  waitForTurn()
  const [taken = ''] = room.picks().map(({ playerId }) => playerId)
  expect(outcome(() => room.pick(teamId, taken || 'nobody'))).toBe('playerTaken')
  expect(outcome(() => room.nominate(teamId, first))).toBe('noAuction')
  room.pause(true)
  expect(outcome(() => room.pick(teamId, first))).toBe('paused')
  pass(200)
  expect(own()).toEqual([])
  room.pause(false)

  // One starts and six sit on the bench.
  for (const playerId of passers.slice(0, 20)) {
    waitForTurn()
    if (own().length === 7) break
    if (available('QB').includes(playerId)) room.pick(teamId, playerId)
  }
  waitForTurn()
  expect(own().map(({ slotId }) => slotId)).toEqual(['1', '20', '20', '20', '20', '20', '20'])
  expect(outcome(() => room.pick(teamId, available('QB')[0] ?? ''))).toBe('noPlace')
})

test('whoever lets his time run out is on autopick until he comes back', () => {
  const { available, clock, heard, own, pass, room, teamId, visitor, waitForTurn } =
    enter('Snake River League')
  const [, , wanted = ''] = available('TE')
  room.changeQueue(teamId, wanted, 0)
  waitForTurn()
  const deadline = Number(heard.findLast(({ op }) => op === 'time_for_pick')?.pick_time)
  room.leave(teamId, visitor)
  pass((deadline - clock.now) / 1000 - 1)
  expect(own()).toEqual([])
  pass(2)
  // Out of his queue, though others would be worth more.
  expect(own()).toMatchObject([{ playerId: wanted }])
  expect(room.seats.of(teamId).autopick).toBe('missed')

  room.chat(teamId, 'Back in a minute')
  heard.length = 0
  room.enter(teamId, visitor)
  expect(heard[0]?.op).toBe('success')
  expect(heard).toContainEqual(expect.objectContaining({ message: 'Back in a minute' }))
  expect(heard).toContainEqual({ op: 'set_autopick', team: teamId, value: false })
  // A device that still shows him in the queue learns that he has left it.
  expect(heard).toContainEqual({ op: 'queue_changed', player_id: wanted, qrank: -1 })
})

test('whoever has lost his line at the last pick comes back to the whole board', () => {
  const { clock, heard, league, leagues, room, teamId, visitor } = enter('Snake River League')
  const wait = (minutes: number) => {
    clock.now += minutes * 60_000
    leagues.settle()
  }
  const { pass } = leagues.drafts.admit(league, teamId, userId)
  while (room.phase() !== 'over') wait(1)
  room.leave(teamId, visitor)
  leagues.drafts.tidy(room)
  wait(10)
  heard.length = 0
  leagues.drafts.enter(pass.token)?.room.enter(teamId, visitor)
  expect(heard.filter(({ op }) => op === 'player_picked')).toHaveLength(150)

  room.leave(teamId, visitor)
  wait(10)
  expect(leagues.drafts.enter(pass.token)).toBeUndefined()
})

test('offers rise, and leave a dollar for every other place', () => {
  const { available, heard, own, pass, room, teamId, waitForTurn } = enter('Deep Pockets Club')
  waitForTurn()
  expect(outcome(() => room.bid(teamId, 1))).toBe('nobodyNominated')
  room.nominate(teamId, available('RB')[0] ?? '')
  // Whoever nominates holds the first offer.
  expect(outcome(() => room.bid(teamId, 9))).toBe('offer')
  while (heard.findLast(({ op }) => op === 'bid_on_player')?.team_id === teamId) pass(1)
  // Fifteen places, of which fourteen have to be filled after this one.
  const offers = [1, 187, 186, 187]
  expect(offers.map((amount) => outcome(() => room.bid(teamId, amount)))).toEqual([
    'offer',
    'offer',
    'done',
    'offer',
  ])
  while (own().length === 0) pass(1)
  expect(own()).toMatchObject([{ price: 186 }])
})

test.each(['live', 'auto'])(
  'a league that can’t draft (%s) learns when it will, and what it lacks',
  (draftType) => {
    const { clock, leagues } = enter('Snake River League')
    const league = leagues.all.find(({ name }) => name === 'First Draft Friends')
    if (!league?.draftAt) throw new Error('No draft ahead')
    const planned = league.draftAt
    league.settings = { ...league.settings, draftType }
    league.teams.pop()
    clock.now = planned + 60_000
    leagues.settle()
    expect(league.draftAt).toBeGreaterThan(planned)
    expect(league.feed.at(-1)).toMatchObject({
      kind: 'notice',
      body: expect.stringMatching(/^Our draft has moved to .*4 at least, and we are 3\.$/),
    })
  },
)

test('a league drafts when its time has come, whoever is there', () => {
  const { clock, leagues, season } = enter('Snake River League')
  const named = (name: string) => {
    const league = leagues.all.find((one) => one.name === name)
    if (!league) throw new Error(`No league ${name}`)
    return league
  }
  const [full, open, half] = [
    named('Second Chance Draft Club'),
    named('Open House League'),
    named('First Draft Friends'),
  ]
  clock.now = (full.draftAt ?? 0) - 60_000
  leagues.settle()
  expect([full.phase, full.teams.length]).toEqual(['draft', 10])
  // The service fills its own leagues; others go without those who are missing.
  expect([open.teams.length, half.teams.length, half.maxTeams]).toEqual([12, 4, 4])

  clock.now += 3 * 3_600_000
  leagues.settle()
  for (const league of [full, open, half]) {
    const size = season.player(league.draftedPlayerIds[0] ?? '') && league.draftedPlayerIds.length
    expect(size).toBe(league.teams.length * 15)
    expect(league.matchups.length).toBeGreaterThan(0)
    expect(league.phase).toBe('inseason')
  }
})
