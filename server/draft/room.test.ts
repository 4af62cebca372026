/*
 * Plays drafts in the room of a league and checks its picks, its refusals and the frames that it
 * sends. Each call of `enter` builds its own season, leagues and clock, so the tests don't affect
 * each other. Time stands still until a test moves the clock and calls `leagues.settle`, which
 * `pass` does second by second. The frames sent to the user collect in `heard`, and helpers such
 * as `waitForTurn` read the state from there. `outcome` turns a refused action into the id of its
 * refusal and a successful one into "done".
 */
import { DAY } from '@/util/durations'
import { draftTimes } from '../leagues/drafts/draftTimes'
import { createLeagues } from '../leagues/leagues'
import { DRAFTER } from '../leagues/owners'
import { createSeason } from '../season/season'
import { outcome } from '../testing/outcome'
import { turnsIn } from './order'
import type { Frame } from './seats'

/**
 * Months count from 0 in Date.UTC, so this is 25 October 2026, 22:00 UTC.
 */
const SUNDAY_EVENING = Date.UTC(2026, 9, 25, 22)
const { userId } = DRAFTER

/** Puts the user into the draft room of one of their leagues. */
const enter = (name: string) => {
  const clock = { now: SUNDAY_EVENING }
  // The season gets a function, not a number, so it sees each later change of `clock.now`.
  const season = createSeason({ clock: () => clock.now })
  const leagues = createLeagues(season)
  leagues.drafts.setPace(1)
  const league = leagues.all.find((one) => one.name === name)
  const teamId = league && leagues.teamOf(league.id, userId)?.id
  if (!league || !teamId) throw new Error(`No team in ${name}`)
  const { room } = leagues.drafts.admit(league, teamId, userId)
  const heard: Frame[] = []
  const visitor = { send: (frame: Frame) => heard.push(frame), userId }
  room.enter(teamId, visitor)

  const pass = (seconds: number) => {
    // Settles after each second instead of once after a jump, so that turns end and begin one
    // after the other. A fraction counts as a full second: pass(1.5) makes two steps.
    for (let second = 0; second < seconds; second++) {
      clock.now += 1000
      leagues.settle()
    }
  }
  // The last announced turn stays in `heard` after the draft has ended, so the phase must be
  // checked too.
  const isOwnTurn = () =>
    heard.findLast(({ op }) => op === 'time_for_pick')?.current_team === teamId &&
    room.phase() === 'running'
  return {
    ...{ clock, heard, league, leagues, pass, room, season, teamId, visitor },
    // In the order of the pool, the likely order of the draft: the first ids go early, the last
    // ones are likely to stay available.
    available: (position: string) =>
      room.plan.pool
        .filter(({ player }) => player.position === position)
        .map(({ player }) => player.id)
        .filter((id) => !room.picks().some(({ playerId }) => playerId === id)),
    own: () => room.picks().filter(({ pickedTeamId }) => pickedTeamId === teamId),
    // Returns at once if it is the team's turn already. It would loop forever if the team had no
    // turn left, or if the user had left the room and heard of no new one.
    waitForTurn: () => {
      while (!isOwnTurn()) pass(1)
    },
  }
}

test.each([
  ['snake', 'abc cba abc'],
  ['linear', 'abc abc abc'],
])('in a %s draft the teams a, b and c pick in the order %s', (type, rounds) => {
  // Neither order shuffles, so the stub only has to satisfy the type.
  const random = { shuffle: (list: readonly string[]) => list } as never
  const turns = turnsIn(type, ['a', 'b', 'c'], 3, random)
  expect(turns.map(({ teamId }) => teamId).join('')).toBe(rounds.replaceAll(' ', ''))
  // The last turn is at place 2, counted from 0, in round 3 of three teams: (3 - 1) * 3 + 2 + 1 =
  // 9.
  expect(turns.at(-1)).toMatchObject({ number: 9, round: 3 })
})

test('picks out of turn, of taken players, without a free slot or during a pause are refused', () => {
  const { available, clock, league, own, pass, room, teamId, waitForTurn } =
    enter('Snake River League')
  const [first = '', ...passers] = available('QB')
  expect(outcome(() => room.pick(teamId, first))).toBe('notYourTurn')
  expect(outcome(() => room.undo())).toBe('nothingToUndo')
  // Jumps to the start of the draft, so that waitForTurn needn't step through the time until then.
  clock.now = league.draftAt ?? 0
  waitForTurn()
  const [taken = ''] = room.picks().map(({ playerId }) => playerId)
  // If the team has the first turn, nobody is taken yet. An unknown id is refused in the same way
  // as a taken player.
  expect(outcome(() => room.pick(teamId, taken || 'nobody'))).toBe('playerTaken')
  expect(outcome(() => room.nominate(teamId, first))).toBe('noAuction')
  room.pause(true)
  // It is the team's turn, and the player is available, so only the pause can be the reason.
  expect(outcome(() => room.pick(teamId, first))).toBe('paused')
  // The turn must not run out during the pause, or a player would be picked for the team.
  pass(200)
  expect(own()).toEqual([])
  room.pause(false)

  // One quarterback starts and six sit on the bench.
  for (const playerId of passers.slice(0, 20)) {
    waitForTurn()
    if (own().length === 7) break
    // If another team has taken this quarterback, the turn goes on and the loop tries the next
    // one.
    if (available('QB').includes(playerId)) room.pick(teamId, playerId)
  }
  waitForTurn()
  expect(own().map(({ slotId }) => slotId)).toEqual(['1', '20', '20', '20', '20', '20', '20'])
  // The team still has free slots, but none for an eighth quarterback. Since other available
  // players fit them, placeFor doesn't fall back to the bench.
  expect(outcome(() => room.pick(teamId, available('QB')[0] ?? ''))).toBe('noPlace')
})

test('a pick that arrives twice counts once, and one that comes too late not at all', () => {
  const { available, own, room, teamId, waitForTurn } = enter('Snake River League')
  // The last two in the pool are the least likely to be taken by other teams before the user's
  // next turn.
  const [first = '', second = ''] = available('QB').slice(-2)
  waitForTurn()
  const turn = room.picks().length + 1
  room.pick(teamId, first, turn)
  // The repeated pick must pass silently, though the turn is over. It is recognized by the same
  // player and the same turn number.
  room.pick(teamId, first, turn)
  waitForTurn()
  // It is the team's turn again, but the number names the earlier one, so the pick is refused.
  expect(outcome(() => room.pick(teamId, second, turn))).toBe('notYourTurn')
  expect(own().map(({ playerId }) => playerId)).toEqual([first])
})

test('a paused draft goes on by itself only after the commissioner has been away for a while', () => {
  const { heard, pass, room, teamId, visitor, waitForTurn } = enter('Marlow and Friends')
  const isPaused = () => heard.findLast(({ op }) => op === 'pause')?.value
  const notices: unknown[] = []
  // The team's other manager isn't a commissioner.
  room.enter(teamId, { send: ({ message, op }) => op === 'failure' && notices.push(message) })
  waitForTurn()
  room.pause(true)
  // Longer than the 15 minutes allowed for an absence, but the commissioner is in the room, so no
  // notice appears.
  pass(20 * 60)
  expect(notices).toEqual([])
  room.leave(teamId, visitor)
  expect(notices).toEqual([
    'The commissioner has left. Unless they return, the draft goes on in 15 minutes.',
  ])
  // One minute before the announced time, the commissioner returns and the draft must still be
  // paused.
  pass(14 * 60)
  room.enter(teamId, visitor)
  expect(isPaused()).toBe(true)
  room.leave(teamId, visitor)
  pass(15 * 60)
  // Enters again before looking, because `isPaused` knows only what this visitor has heard.
  room.enter(teamId, visitor)
  expect(isPaused()).toBe(false)
})

test('until the first turn begins, the commissioner can change the draft, and its room follows', () => {
  const { clock, heard, league, leagues, room, season, teamId, visitor } =
    enter('Marlow and Friends')
  const edit = (...edits: [string, string][]) => {
    const act = { leagueId: league.id, userId }
    const result = outcome(() => leagues.editSettings({ ...act, edits: new Map(edits) }))
    leagues.settle()
    return result
  }
  room.chat(teamId, 'Let’s bid this year')
  expect(edit(['draftFormat', 'auction'])).toBe('done')
  // Asks for the room again, because the plan of a room is fixed and a new format needs another
  // plan. The chat message must have moved along.
  const opened = leagues.drafts.room(league.id)
  expect(opened?.plan.isAuction).toBe(true)
  heard.length = 0
  opened?.enter(teamId, visitor)
  expect(heard[0]).toMatchObject({ draft_format: 'auction', op: 'success' })
  expect(opened?.seats.messages()).toHaveLength(1)

  const { draftAt } = league
  // The first time on offer that is more than a day away. With it the league goes back to waiting,
  // and its room is gone.
  const inTwoDays = draftTimes(season.now()).live.find((time) => Date.parse(time) > clock.now + DAY)
  expect(edit(['draftDateAndTime', inTwoDays ?? ''])).toBe('done')
  expect([league.phase, leagues.drafts.room(league.id)]).toEqual(['predraft', undefined])

  // Restores the old time directly, so that the room can open again and the draft can begin.
  league.draftAt = draftAt
  leagues.drafts.admit(league, teamId, userId).room.enter(teamId, visitor)
  clock.now = league.draftAt ?? 0
  leagues.settle()
  expect(edit(['draftFormat', 'standard'])).toBe('draftFormat')
})

test('a user whose time runs out is on autopick until they return', () => {
  const { available, clock, heard, own, pass, room, teamId, visitor, waitForTurn } =
    enter('Snake River League')
  // Takes the third tight end, not the first, so that a pick by value alone would give another
  // result.
  const [, , wanted = ''] = available('TE')
  room.changeQueue(teamId, wanted, 0)
  waitForTurn()
  const deadline = Number(heard.findLast(({ op }) => op === 'time_for_pick')?.pick_time)
  room.leave(teamId, visitor)
  // Stops one second before the deadline. The two seconds after that cross it.
  pass((deadline - clock.now) / 1000 - 1)
  expect(own()).toEqual([])
  pass(2)
  // The queue counts, even if other players are worth more.
  expect(own()).toMatchObject([{ playerId: wanted }])
  expect(room.seats.of(teamId).autopick).toBe('missed')

  room.chat(teamId, 'Back in a minute')
  // Forgets the earlier frames, so what follows is what the returning user is told, including the
  // chat message sent before.
  heard.length = 0
  room.enter(teamId, visitor)
  expect(heard[0]?.op).toBe('success')
  expect(heard).toContainEqual(expect.objectContaining({ message: 'Back in a minute' }))
  expect(heard).toContainEqual({ op: 'set_autopick', team: teamId, value: false })
  // The device may still have the player in its queue, so it is told to remove him.
  expect(heard).toContainEqual({ op: 'queue_changed', player_id: wanted, qrank: -1 })
})

test('after a missed turn, a user who does anything has the next turn to themselves', () => {
  const { own, pass, room, teamId, waitForTurn } = enter('Snake River League')
  waitForTurn()
  // Lets the first turn run out, so that the player is picked automatically.
  while (own().length === 0) pass(1)
  waitForTurn()
  room.endAbsence(teamId)
  // Twenty seconds into the second turn, there must still be just the one pick from the missed
  // turn.
  pass(20)
  expect(own()).toHaveLength(1)
})

test('autopick that a user chooses in the last second of their turn stays on', () => {
  const { clock, heard, own, pass, room, teamId, visitor, waitForTurn } =
    enter('Snake River League')
  waitForTurn()
  const deadline = Number(heard.findLast(({ op }) => op === 'time_for_pick')?.pick_time)
  pass((deadline - clock.now) / 1000 - 0.5)
  room.setAutopick(teamId, true)
  pass(1)
  expect(own()).toHaveLength(1)
  // Leaving and returning ends an autopick after a missed turn, but must not end one that the user
  // chose.
  room.leave(teamId, visitor)
  room.enter(teamId, visitor)
  expect(room.seats.of(teamId).autopick).toBe('chosen')
})

test('an undone pick returns the player to all queues, at the same place', () => {
  const { available, heard, room, teamId, waitForTurn } = enter('Snake River League')
  waitForTurn()
  const [rival] = room.seats.all.filter((seat) => seat.teamId !== teamId)
  const wanted = available('WR').slice(0, 3)
  const [first = '', second = '', third = ''] = wanted
  for (const [rank, playerId] of wanted.entries()) {
    for (const seat of [teamId, rival?.teamId ?? '']) room.changeQueue(seat, playerId, rank)
  }
  // Picks the middle one of three. Had the undo put him at the front or the end of a queue, the
  // order would differ.
  room.pick(teamId, second)
  expect(rival?.queue).toEqual([first, third])
  heard.length = 0
  room.undo()
  expect(rival?.queue).toEqual(wanted)
  expect(room.seats.of(teamId).queue).toEqual(wanted)
  expect(heard).toContainEqual({ op: 'queue_changed', player_id: second, qrank: 1 })
})

test('a user who lost the connection at the last pick can return to the finished draft for a while', () => {
  const { clock, heard, league, leagues, room, teamId, visitor } = enter('Snake River League')
  const wait = (minutes: number) => {
    clock.now += minutes * 60_000
    leagues.settle()
  }
  // Gets the pass while the draft is still to come, as a device would have it before losing the
  // connection.
  const { pass } = leagues.drafts.admit(league, teamId, userId)
  while (room.phase() !== 'over') wait(1)
  room.leave(teamId, visitor)
  leagues.drafts.tidy(room)
  wait(10)
  heard.length = 0
  leagues.drafts.enter(pass.token)?.room.enter(teamId, visitor)
  // The finished draft is sent again in full, with all its 150 picks.
  expect(heard.filter(({ op }) => op === 'player_picked')).toHaveLength(150)

  room.leave(teamId, visitor)
  // About 20 minutes after the user first left, the same token no longer opens the room.
  wait(10)
  expect(leagues.drafts.enter(pass.token)).toBeUndefined()
})

test('offers must rise and leave a dollar for each other free slot', () => {
  const { available, heard, own, pass, room, teamId, waitForTurn } = enter('Deep Pockets Club')
  waitForTurn()
  expect(outcome(() => room.bid(teamId, 1))).toBe('nobodyNominated')
  room.nominate(teamId, available('RB')[0] ?? '')
  // The nomination counts as the first offer.
  expect(outcome(() => room.bid(teamId, 9))).toBe('offer')
  // Waits until another team leads, so that the offers below have one to beat.
  while (heard.findLast(({ op }) => op === 'bid_on_player')?.team_id === teamId) pass(1)
  // Of fifteen slots, fourteen stay open after this player.
  const offers = [1, 187, 186, 187]
  // An offer of 1 is too low. The 14 other slots need a dollar each, so from 200 dollars at most
  // 186 can be offered: 187 is refused, before and after.
  expect(offers.map((amount) => outcome(() => room.bid(teamId, amount)))).toEqual([
    'offer',
    'offer',
    'done',
    'offer',
  ])
  while (own().length === 0) pass(1)
  expect(own()).toMatchObject([{ price: 186 }])
})

test('an offer for a player who is already sold doesn’t count for the next one', () => {
  const { available, pass, room, teamId, waitForTurn } = enter('Deep Pockets Club')
  waitForTurn()
  const [sold = ''] = available('K')
  room.nominate(teamId, sold)
  while (room.nomination()) pass(1)
  // Nobody is nominated at this moment. The offer names its player, so the user reads that it came
  // too late and not that there is nobody to bid on.
  expect(outcome(() => room.bid(teamId, 40, sold))).toBe('offerTooLate')
  while (!room.nomination()) pass(1)
  expect(outcome(() => room.bid(teamId, 40, sold))).toBe('offerTooLate')
  expect(outcome(() => room.bid(teamId, 40, room.nomination()?.candidate.player.id))).toBe('done')
})

test('a removed manager neither enters the draft room nor goes on chatting there', () => {
  const { clock, heard, league, leagues, pass, room, teamId } = enter('Marlow and Friends')
  const remove = (team = league.teams[0]) => {
    const { id = '', ownerUserId: managerUserId = '' } = team ?? {}
    leagues.removeManager({ leagueId: league.id, managerUserId, teamId: id, userId })
  }
  // One manager is removed before the draft begins, the others who have come online during it.
  const [early, ...rivals] = league.teams.filter(({ id }) => id !== teamId)
  remove(early)
  clock.now = league.draftAt ?? 0
  leagues.settle()
  const isOnline = (id = '') =>
    heard.findLast(({ op, team }) => op === 'team_online' && team === id)
  const present = rivals.filter(({ id }) => isOnline(id)?.value)
  // Without anybody present, the checks after the removal would pass without proving anything.
  expect(present).not.toEqual([])
  expect(isOnline(early?.id)?.value).not.toBe(true)

  // The invented managers want to answer these messages.
  for (let count = 0; count < 20; count++) room.chat(teamId, 'Who’s next?')
  for (const team of present) remove(team)
  expect(present.filter(({ id }) => isOnline(id)?.value)).toEqual([])
  // Gives answers that were already planned five minutes to appear. The chat must contain the
  // user's own messages only, while the draft itself goes on.
  pass(300)
  expect(room.seats.messages().filter(({ team }) => team !== teamId)).toEqual([])
  expect(room.picks().length).toBeGreaterThan(0)
})

test('invented managers don’t enter the room for teams that users have taken over', () => {
  const { clock, heard, league, leagues, teamId } = enter('Snake River League')
  const rivals = league.teams.filter(({ id }) => id !== teamId)
  const [takenOver, invented] = [rivals.slice(0, 4), rivals.slice(4)]
  // Changes the owners before the draft starts, since the invented managers come online from then
  // on.
  for (const team of takenOver) team.ownerUserId = 'absent user'
  clock.now = league.draftAt ?? 0
  leagues.settle()
  const online = heard.flatMap(({ op, team, value }) => (op === 'team_online' && value ? team : []))
  expect(takenOver.filter(({ id }) => online.includes(id))).toEqual([])
  // Shows that invented managers do come online here, so the empty result above has a meaning.
  expect(invented.filter(({ id }) => online.includes(id))).not.toEqual([])
})
