/*
 * Tests automatic lineups in a season whose clock the tests move by hand. `ruleOutStarter`
 * prepares a team: it makes one starter inactive, orders two backups, chooses the mode and returns
 * the expected results together with functions that read the current ones. `openReplaced` builds
 * on it and settles the leagues just before the next kickoff, so that the starter is already
 * replaced. The tests then compare this week's roster and coming ones with the state before.
 */
import { WEEK } from '@/util/durations'
import { range } from '@/util/values'
import { createSeason } from '../../season/season'
import { createLeagues } from '../leagues'
import { MAIN_USER, TRADER } from '../owners'
import type { TeamAct } from '../types'
import { BENCH, fits, isStarterSlot, RESERVE } from './slots'

const NOW = 7

const TEAMS = [
  { mode: null, name: 'Handshake Dynasty', person: TRADER },
  { mode: 'auto_swap_inactives', name: 'Sunday Couch Coaches', person: MAIN_USER },
  { mode: 'auto_optimize_lineup', name: 'The Ballot Box', person: TRADER },
] as const

const open = () => {
  // An object, because the season calls `clock` again for the time: assigning `now` moves the
  // whole world.
  const clock = { now: Date.UTC(2026, 9, 24, 16) }
  const season = createSeason({
    clock: () => clock.now,
    start: { week: NOW, day: 'Saturday', time: '12:00' },
  })
  return { clock, leagues: createLeagues(season), season }
}

type World = ReturnType<typeof open>

/** Sets the lineup mode, rules out a starter with two backups, and puts the second one first. */
const ruleOutStarter = (
  { leagues, season }: World,
  { mode, name, person }: (typeof TEAMS)[number],
) => {
  const league = leagues.all.find((one) => one.name === name)
  const team = league && leagues.teamOf(league.id, person.userId)
  if (!team) throw new Error('No team')
  const act = { leagueId: league.id, teamId: team.id, userId: person.userId }
  const isToCome = (id: string) => {
    const club = season.player(id)?.clubAbbreviation ?? ''
    // A club without a game gets kickoff 0, which isn't after now, so its players don't count as
    // still to play.
    const { kickoff = 0 } = season.gameOfClub(club, NOW) ?? {}
    return season.isActive(id, NOW) && kickoff > season.now()
  }
  // A copy, so that later changes to the roster don't reach the expected values.
  const before = { ...team.rosters[NOW] }
  for (const [starter, slotId] of Object.entries(before)) {
    const [first, second] = leagues.backups(league.id, team.id, NOW).filter((id) => {
      const player = season.player(id)
      return player && isToCome(id) && fits(player, slotId)
    })
    // Skipped before `ruleOut` is called, so that a starter who can't be replaced stays active.
    if (!isStarterSlot(slotId) || !isToCome(starter) || !first || !second) continue
    if (!season.ruleOut(starter)) continue
    // The reverse of the order that the backups had, so a swap that ignored the manager's order
    // would fail the test.
    leagues.orderBackups({ ...act, week: NOW, playerIds: [second, first] })
    leagues.chooseLineupMode({ ...act, mode })
    const points = () => leagues.projectedPoints(league.id, team.id, NOW)
    const promised = points() + (leagues.lineupGain(league.id, team.id, NOW) ?? 0)
    const swapped = { ...before, [second]: slotId, [starter]: BENCH }
    return {
      act,
      before,
      // Read anew at each call, since a changed lineup is a new object in `rosters`.
      lineup: () => team.rosters[NOW],
      points,
      promised,
      starter,
      swapped,
      team,
    }
  }
  throw new Error('Nobody to replace')
}

test.each([
  ['at the next kickoff', 0],
  ['even if the league isn’t loaded for a week', WEEK],
])('lineups are set in the way that their managers have chosen, %s', (_name, late) => {
  const world = open()
  const { clock, leagues, season } = world
  const [byHand, swaps, optimizes] = TEAMS.map((team) => ruleOutStarter(world, team))
  const kickoffs = season.gamesOfWeek(NOW).map(({ kickoff }) => kickoff)
  // The earliest kickoff still ahead; with `late` at `WEEK`, the lineups must come out the same
  // although they are settled a week after it.
  clock.now = Math.min(...kickoffs.filter((kickoff) => kickoff > clock.now)) + late
  leagues.settle()
  expect(byHand?.lineup()).toEqual(byHand?.before)
  expect(swaps?.lineup()).toEqual(swaps?.swapped)
  expect(optimizes?.points()).toBeCloseTo(optimizes?.promised ?? 0)
})

/** Passes the next kickoff, before which a starter of the team was replaced for this week. */
const openReplaced = () => {
  const world = open()
  const { clock, leagues, season } = world
  const replaced = ruleOutStarter(world, TEAMS[1])
  const { before, starter, team } = replaced
  const kickoffs = season.gamesOfWeek(NOW).map(({ kickoff }) => kickoff)
  // One millisecond before kickoff is exactly when the assistant's turn is due.
  clock.now = Math.min(...kickoffs.filter((kickoff) => kickoff > clock.now)) - 1
  leagues.settle()
  expect(team.rosters[NOW]?.[starter]).toBe(BENCH)
  expect(team.rosters[NOW + 1]?.[starter]).toBe(before[starter])
  return { ...replaced, world }
}

test('a replaced starter plays next week, even if the manager changes this week’s lineup', () => {
  const { act, before, lineup, starter, swapped, team, world } = openReplaced()
  const [other = ''] =
    Object.entries(lineup() ?? {}).find(
      ([id, slotId]) =>
        isStarterSlot(slotId) && before[id] === slotId && world.season.isActive(id, NOW),
    ) ?? []
  world.leagues.movePlayers({ ...act, week: NOW, moves: { [other]: BENCH } })
  expect(lineup()).toEqual({ ...swapped, [other]: BENCH })
  expect(team.rosters[NOW + 1]?.[starter]).toBe(before[starter])
})

test('a starter whom the automatic best lineup leaves out is back as soon as he can play', () => {
  const world = open()
  const { before, starter, team } = ruleOutStarter(world, TEAMS[2])
  const weeks = range(NOW, NOW + 4)
  const canPlay = weeks.map((week) => world.season.isActive(starter, week))
  expect(canPlay.slice(0, 3)).toEqual([false, false, true])
  // Out in weeks 7 and 8, back in week 9: the starter is on the bench for two weeks and then in
  // his old slot, without the clock having moved.
  expect(weeks.map((week) => team.rosters[week]?.[starter])).toEqual(
    canPlay.map((isBack) => (isBack ? before[starter] : BENCH)),
  )
})

test.each([
  [
    'goes to the reserve',
    ({ leagues }: World, act: TeamAct, starter: string) =>
      leagues.movePlayers({ ...act, week: NOW, moves: { [starter]: RESERVE } }),
  ],
  [
    'is dropped',
    ({ leagues }: World, act: TeamAct, dropPlayerId: string) =>
      leagues.dropPlayer({ ...act, dropPlayerId }),
  ],
])('if a replaced starter %s, his replacement also starts next week', (_name, leave) => {
  const { act, starter, team, world } = openReplaced()
  const league = world.leagues.league(act.leagueId)
  league.slots = { ...league.slots, [RESERVE]: 2 }
  leave(world, act, starter)
  // With the starter gone from the bench, nobody is waiting to take the slot back, so next week
  // equals this one.
  expect(team.rosters[NOW + 1]).toEqual(team.rosters[NOW])
})
