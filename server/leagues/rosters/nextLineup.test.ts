/*
 * Checks who starts in the weeks after a change of lineup, roster or lineup mode. `open` builds a
 * new season with its own clock and leagues for each test, so one test's changes don't reach the
 * next. The tests pick players by place, position and availability, make their changes, and
 * compare the weeks that `startsIn` finds. The order matters: `at` reads the team's rosters as
 * they are at that moment, so players must be picked before the change that moves them.
 */
import { DAY, WEEK } from '@/util/durations'
import { range } from '@/util/values'
import { createSeason } from '../../season/season'
import type { Player } from '../../season/types'
import { createLeagues } from '../leagues'
import { MAIN_USER } from '../owners'
import { countPoints } from '../scoring'
import { replaceRosters } from './lineupsAhead'
import { BENCH, isStarterSlot, RESERVE } from './slots'

const NOW = 8
const [QUARTERBACK, RUNNING_BACK, RECEIVER, TIGHT_END, KICKER, FLEX] = [
  '1',
  '2',
  '3',
  '4',
  '7',
  '10',
]

/** A team with a running back in the lineup who is out for the season, and another on a bye. */
const open = (day: 'Tuesday' | 'Friday', leagueName = 'Sunday Couch Coaches', now = NOW) => {
  // The time sits in an object so that `wait` can move it on while the season reads it through its
  // callback.
  const clock = { now: Date.UTC(2026, 9, 25, 22) }
  const start = { week: now, day, time: '12:00' } as const
  const season = createSeason({ clock: () => clock.now, start })
  const leagues = createLeagues(season)
  const league = leagues.all.find(({ name }) => name === leagueName)
  const team = league && leagues.teamOf(league.id, MAIN_USER.userId)
  if (!team) throw new Error('No team')
  const act = { leagueId: league.id, teamId: team.id, userId: MAIN_USER.userId }
  // Looks the roster up again on each call, so it also shows changes made after `open` has
  // returned.
  const lineupIn = (week: number) => team.rosters[week] ?? {}
  /** Ids of the players at this place. */
  const at = (place: string, week = now) =>
    Object.keys(lineupIn(week)).filter((id) => lineupIn(week)[id] === place)
  // `range` includes both ends, so from week 8 this looks at weeks 8 to 11. A player who isn't on
  // the roster counts as benched, which gives a dropped player an empty list.
  const startsIn = (playerId: string) =>
    range(now, now + 3).filter((week) => isStarterSlot(lineupIn(week)[playerId] ?? BENCH))
  // Always uses the points of week `now`, even when a test compares players for a later week.
  const projected = (id: string) => countPoints(season.projectedStats(id, now), league.scoring)
  // The wanted player with the most projected points among those whose waivers are over. Players
  // without a waiver time count as 0 and are free at once.
  const freeAgent = (isWanted: (player: Player) => boolean) =>
    leagues
      .freeAgents(league.id, now)
      .filter((id) => (league.waivers[id] ?? 0) <= season.now())
      .sort((one, other) => projected(other) - projected(one))
      .find((id) => isWanted(season.player(id) as Player)) ?? ''
  const isPlaying = (id: string, ...weeks: readonly number[]) =>
    weeks.every((week) => season.isActive(id, week))
  // The clock must move before `settle` is called, so that the leagues settle at the new time.
  const wait = (time: number) => {
    clock.now += time
    leagues.settle()
  }
  return {
    act,
    at,
    freeAgent,
    isPlaying,
    league,
    leagues,
    lineupIn,
    projected,
    season,
    startsIn,
    team,
    wait,
  }
}

test('a newcomer takes the place that a starter has left for the reserve', () => {
  const { act, at, freeAgent, isPlaying, leagues, startsIn } = open('Tuesday')
  // Two running backs may miss week 8, but the one on a bye plays again in week 9. Looking at week
  // 9 finds the one who is out for longer.
  const lost = at(RUNNING_BACK).find((id) => !isPlaying(id, NOW + 1)) ?? ''
  // Empties the reserve so that the injured player fits in. `at` returns a new array, so the drops
  // don't change the list that the loop goes through.
  for (const dropPlayerId of at(RESERVE)) leagues.dropPlayer({ ...act, dropPlayerId })
  leagues.movePlayers({ ...act, moves: { [lost]: RESERVE }, week: NOW })
  // One of the running backs has left the lineup and nobody has moved up, so there is an empty
  // place for the newcomer to take.
  expect(at(RUNNING_BACK)).toHaveLength(1)
  const newcomer = freeAgent(({ id, position }) => position === 'RB' && isPlaying(id, NOW))
  leagues.addPlayer({ ...act, addPlayerId: newcomer, dropPlayerIds: [] })
  expect(startsIn(newcomer)).toEqual(range(NOW, NOW + 3))
})

test.each(['auto_swap_inactives', 'auto_optimize_lineup'] as const)(
  'with %s, the better one of two stand-ins stays after a bye',
  (mode) => {
    const { act, at, freeAgent, isPlaying, leagues, season, startsIn, wait } = open('Tuesday')
    const resting = at(RUNNING_BACK).find((id) => isPlaying(id, NOW + 1)) ?? ''
    const weaker = at(BENCH).find((id) => season.player(id)?.position === 'RB') ?? ''
    // Dropping a receiver makes room and leaves all the running backs on the team to compete for
    // the places.
    const [dropped = ''] = at(BENCH).filter((id) => season.player(id)?.position === 'WR')
    const better = freeAgent(({ id, position }) => position === 'RB' && isPlaying(id, NOW, NOW + 1))
    leagues.addPlayer({ ...act, addPlayerId: better, dropPlayerIds: [dropped] })
    leagues.chooseLineupMode({ ...act, mode })
    wait(WEEK)
    const later = range(NOW + 1, NOW + 3)
    expect([better, weaker, resting].map(startsIn)).toEqual([[NOW, ...later], [NOW], later])
  },
)

test.each([
  ['stand-in', false, 9],
  ['newcomer', true, 8],
])(
  'if an injured starter is dropped for a free agent, the %s starts next week if he is better',
  (_name, isNewcomerBetter, now) => {
    const { act, at, freeAgent, isPlaying, leagues, projected, startsIn } = open(
      'Tuesday',
      'Sunday Couch Coaches',
      now,
    )
    const before = at(RUNNING_BACK)
    const injured = before.find((id) => !isPlaying(id, now + 1)) ?? ''
    leagues.optimizeLineup({ ...act, week: now })
    const [standIn = ''] = at(RUNNING_BACK).filter((id) => !before.includes(id))
    const newcomer = freeAgent(
      ({ id, position }) =>
        position === 'RB' &&
        isPlaying(id, now, now + 1) &&
        projected(id) > projected(standIn) === isNewcomerBetter,
    )
    leagues.addPlayer({ ...act, addPlayerId: newcomer, dropPlayerIds: [injured] })
    const later = range(now + 1, now + 3)
    expect([standIn, newcomer].map(startsIn)).toEqual(
      isNewcomerBetter ? [[now], later] : [[now, ...later], []],
    )
  },
)

test('a stand-in stays while another starter has a bye, and both starters are back after theirs', () => {
  const now = 9
  const { act, at, isPlaying, leagues, startsIn } = open('Tuesday', 'The Overtime Society', now)
  const before = at(RECEIVER)
  const resting = before.find((id) => !isPlaying(id, now)) ?? ''
  const next = at(FLEX).find((id) => !isPlaying(id, now + 1)) ?? ''
  leagues.optimizeLineup({ ...act, week: now })
  const [standIn = ''] = at(RECEIVER).filter((id) => !before.includes(id))
  expect([resting, next, standIn].map(startsIn)).toEqual([
    [now + 1, now + 2, now + 3],
    [now, now + 2, now + 3],
    [now, now + 1],
  ])
})

test('when a starter is back, his stand-in leaves, not a weaker player whom the manager has chosen', () => {
  const now = 9
  const { act, at, isPlaying, leagues, season, startsIn } = open(
    'Tuesday',
    'The Overtime Society',
    now,
  )
  const before = at(RECEIVER)
  const resting = before.find((id) => !isPlaying(id, now)) ?? ''
  leagues.optimizeLineup({ ...act, week: now })
  const [standIn = ''] = at(RECEIVER).filter((id) => !before.includes(id))
  const chosen = at(BENCH).find((id) => season.player(id)?.position === 'TE') ?? ''
  const [benched = ''] = at(FLEX)
  leagues.movePlayers({ ...act, moves: { [benched]: BENCH, [chosen]: FLEX }, week: now })
  const later = range(now + 1, now + 3)
  expect([resting, chosen, standIn].map(startsIn)).toEqual([later, [now, ...later], [now]])
})

test('a player chosen instead of one of the best starters of a planned week stays after it', () => {
  const { act, at, isPlaying, leagues, projected, season, startsIn } = open(
    'Tuesday',
    'Sunday Couch Coaches',
    9,
  )
  const planned = 10
  leagues.optimizeLineup({ ...act, week: planned })
  // Takes the weakest receiver on the bench and, below, the strongest in the lineup, so projected
  // points alone would never lead to this swap.
  const [chosen = ''] = at(BENCH, planned)
    .filter((id) => season.player(id)?.position === 'WR' && isPlaying(id, planned))
    .sort((one, other) => projected(one) - projected(other))
  const [benched = ''] = at(RECEIVER, planned).sort(
    (one, other) => projected(other) - projected(one),
  )
  leagues.movePlayers({ ...act, moves: { [benched]: BENCH, [chosen]: RECEIVER }, week: planned })
  // The benched star starts only in week 9, before the planned week. The chosen player misses week
  // 11 but starts again in week 12, so a week away doesn't end his right.
  expect([benched, chosen].map(startsIn)).toEqual([[9], [10, 12]])
})

test('a starter benched without a substitute is back next week, even if the league has replaced others', () => {
  const { act, at, leagues, startsIn, wait } = open('Tuesday')
  leagues.chooseLineupMode({ ...act, mode: 'auto_swap_inactives' })
  const [benched = ''] = at(RECEIVER)
  leagues.movePlayers({ ...act, moves: { [benched]: BENCH }, week: NOW })
  wait(WEEK)
  // Week 8 isn't among the expected weeks: the place that the manager has emptied must not go back
  // to the same player in that week, even with automatic swaps.
  expect(startsIn(benched)).toEqual(range(NOW + 1, NOW + 3))
})

test('a starter benched without a substitute is back next week, even if others are better', () => {
  const { act, at, freeAgent, isPlaying, leagues, startsIn } = open('Tuesday')
  const weaker = freeAgent(({ id, position }) => position === 'WR' && isPlaying(id, NOW, NOW + 1))
  leagues.addPlayer({ ...act, addPlayerId: weaker, dropPlayerIds: at(RECEIVER).slice(0, 1) })
  leagues.movePlayers({ ...act, moves: { [weaker]: BENCH }, week: NOW })
  expect(startsIn(weaker)).toEqual(range(NOW + 1, NOW + 3))
  const kicker = freeAgent(({ position }) => position === 'K')
  leagues.addPlayer({ ...act, addPlayerId: kicker, dropPlayerIds: at(KICKER) })
  // Changing kickers updates the rosters a second time, and the benched receiver must not lose his
  // return through that.
  expect(startsIn(weaker)).toEqual(range(NOW + 1, NOW + 3))
})

test('an empty place goes to a player on a bye rather than to one who is out for the season', () => {
  const { act, at, isPlaying, leagues, startsIn } = open('Tuesday')
  const [[resting = ''], [lost = '']] = [at(TIGHT_END), at(RESERVE)]
  // Makes sure that neither can play in week 10, so the choice between them can't depend on who is
  // active.
  expect([resting, lost].map((id) => isPlaying(id, NOW + 2))).toEqual([false, false])
  leagues.movePlayers({ ...act, moves: { [lost]: BENCH }, week: NOW })
  leagues.movePlayers({ ...act, moves: { [resting]: BENCH }, week: NOW + 1 })
  // The tight end starts in week 8, sits out week 9 as the manager wants, and has his place again
  // from week 10, although he misses that week himself.
  expect([resting, lost].map(startsIn)).toEqual([[NOW, NOW + 2, NOW + 3], []])
})

test('a newcomer whose bye is in a planned week keeps his place after it', () => {
  const { act, at, freeAgent, isPlaying, leagues, season, startsIn } = open('Tuesday')
  const planned = NOW + 1
  const [passer = ''] = at(QUARTERBACK)
  const other = at(BENCH).find((id) => season.player(id)?.position === 'QB') ?? ''
  // Swapping the quarterbacks makes week 9 one that the manager has planned, without touching the
  // receivers' places.
  leagues.movePlayers({
    ...act,
    moves: { [passer]: BENCH, [other]: QUARTERBACK },
    week: planned,
  })
  const newcomer = freeAgent(
    ({ id, position }) =>
      position === 'WR' && isPlaying(id, NOW, NOW + 2) && !isPlaying(id, planned),
  )
  leagues.addPlayer({ ...act, addPlayerId: newcomer, dropPlayerIds: at(RECEIVER).slice(0, 1) })
  // His place in week 9 is part of the expectation, although he can't play then.
  expect(startsIn(newcomer)).toEqual(range(NOW, NOW + 3))
  expect(startsIn(other)).toEqual(range(planned, NOW + 3))
})

test('a newcomer for next week has the leaver’s place, even if the leaver has been replaced since', () => {
  const { act, at, freeAgent, isPlaying, league, leagues, lineupIn, season, startsIn, team, wait } =
    open('Friday')
  const leaver = at(RECEIVER).find((id) => isPlaying(id, NOW)) ?? ''
  const newcomer = freeAgent(({ id, position }) => position === 'WR' && isPlaying(id, NOW + 1))
  // Takes the leaver out from week 9 on and puts the newcomer on the bench. Week 8 isn't in the
  // list, so the leaver is still on that roster.
  const after = range(NOW + 1, league.calendar.endWeek).map((week) => {
    const { [leaver]: _, ...others } = lineupIn(week)
    return [week, { ...others, [newcomer]: BENCH }] as const
  })
  replaceRosters(season, league, team, after)
  leagues.chooseLineupMode({ ...act, mode: 'auto_swap_inactives' })
  // Ruling him out after the roster change makes the league replace him in week 8, when his
  // successor for week 9 is already on the team.
  season.ruleOut(leaver)
  wait(4 * DAY)
  expect([leaver, newcomer].map(startsIn)).toEqual([[], range(NOW + 1, NOW + 3)])
  // Week 8 has as many receivers as week 9, so the leaver's place there has been filled and not
  // just emptied.
  expect(at(RECEIVER)).toHaveLength(at(RECEIVER, NOW + 1).length)
})
