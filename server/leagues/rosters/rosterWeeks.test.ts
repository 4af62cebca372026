/*
 * Checks how a change to a fantasy team in one week carries over to the weeks after it. `open`
 * builds a season, picks a league and fills the main user's team; `plan` goes on from there with
 * an optimized lineup and helpers that list the weeks in which something holds. The tests act
 * through `leagues`, or call `setLineup` and `replaceRosters` directly, and then read
 * `team.rosters`, which has one roster per week number. Those helpers read the rosters at each
 * call, so they show the state after the latest change. The tests build a new season each time and
 * share no state.
 */
import { range } from '@/util/values'
import { createSeason } from '../../season/season'
import type { Season } from '../../season/types'
import { LeagueRuleError } from '../LeagueRuleError'
import { createLeagues } from '../leagues'
import { MAIN_USER } from '../owners'
import type { Roster } from '../types'
import { emptyPlaces } from './lineups'
import { replaceRosters, setLineup } from './lineupsAhead'
import { roomIn } from './room'
import { BENCH, fits, isStarterSlot, mayBeReserved, RESERVE } from './slots'

/**
 * The expected messages and the rosters further down spell out weeks 8, 9 and 10, so another
 * number here means changing them as well.
 */
const WEEK = 8
/**
 * Slot id as in `ROWS`; only players of position 'K' fit there.
 */
const KICKER = '7'

/** A full team with an open reserve slot, before this week's games. */
const open = () => {
  const season = createSeason({ start: { week: WEEK, day: 'Wednesday', time: '20:00' } })
  const leagues = createLeagues(season)
  const league = leagues
    .leaguesOf(MAIN_USER.userId)
    .find(({ isDrafted, slots }) => isDrafted && slots[RESERVE])
  const team = league && leagues.teamOf(league.id, MAIN_USER.userId)
  if (!team) throw new Error('No league has a reserve')
  // With any value but '1', `isKeptIn` is false and the tests can drop stars, too.
  league.settings.undroppableList = '0'
  const act = { leagueId: league.id, teamId: team.id, userId: MAIN_USER.userId }
  // Players still on waivers are left out. The list is taken once, and `add` then uses it up from
  // the front.
  const freeAgents = leagues
    .freeAgents(league.id, WEEK)
    .filter((id) => (league.waivers[id] ?? 0) <= season.now())
  // Each call takes the next free agent off the list, even if the league then refuses the add, so
  // a second try is about another player.
  const add = (dropPlayerIds: readonly string[] = []) =>
    leagues.addPlayer({ ...act, addPlayerId: freeAgents.shift() ?? '', dropPlayerIds })
  for (const [dropPlayerId, slotId] of Object.entries(team.rosters[WEEK] ?? {})) {
    if (slotId === RESERVE) leagues.dropPlayer({ ...act, dropPlayerId })
  }
  // The roster is looked up anew in each round, because the loop ends only when the adds show up
  // in it.
  while (roomIn(league, team.rosters[WEEK] ?? {}) > 0) add()
  const weeks = range(WEEK, league.calendar.endWeek)
  const roomsLeft = () => weeks.map((week) => roomIn(league, team.rosters[week] ?? {}))
  // Looked for after the adds above, which have taken their players off the list, so he isn't on
  // the team yet.
  const hurt = freeAgents.find((id) => {
    const player = season.player(id)
    return player !== undefined && mayBeReserved(player)
  })
  return { act, add, hurt, league, leagues, roomsLeft, season, team, weeks }
}

/** A starter, a player on the bench who can replace him, and their place. */
const findSubstitute = (season: Season, lineup: Roster) => {
  for (const [starter, place] of Object.entries(lineup)) {
    // Bench places pass this search as well, since everybody fits there; the check for a starter
    // slot below sorts them out.
    const substitute = Object.keys(lineup).find((id) => {
      const player = season.player(id)
      return lineup[id] === BENCH && player && fits(player, place)
    })
    if (isStarterSlot(place) && substitute) return [starter, substitute, place]
  }
  // Callers then get their default values instead of ids.
  return []
}

const reasonOf = (change: () => unknown) => {
  try {
    change()
    return 'done'
  } catch (error) {
    // Only a refusal by the league's rules becomes text. Other errors go on and fail the test, so
    // that a crash can't pass for a refusal.
    if (error instanceof LeagueRuleError) return error.message
    throw error
  }
}

test('a player in reserve takes up no room on the roster, this week or later', () => {
  const { act, add, hurt = '', leagues, roomsLeft, team } = open()
  const [out = ''] = Object.keys(team.rosters[WEEK] ?? {})
  // One player leaves and the hurt one comes, so the team is full again before he moves to the
  // reserve.
  leagues.dropPlayer({ ...act, dropPlayerId: out })
  leagues.addPlayer({ ...act, addPlayerId: hurt })
  const move = (slotId: string) =>
    leagues.movePlayers({ ...act, week: WEEK, moves: { [hurt]: slotId } })
  move(RESERVE)
  // The set folds all weeks into one value: exactly one free place in each of them.
  expect(new Set(roomsLeft())).toEqual(new Set([1]))
  add()
  expect(new Set(roomsLeft())).toEqual(new Set([0]))
  // The add has used the place that he freed, so he can't come back to the bench.
  expect(reasonOf(() => move(BENCH))).toMatch(/no room on your team in Week 8/)
  // Dropping him doesn't help either: he takes up no room in reserve, so his leaving frees none
  // for the newcomer.
  expect(reasonOf(() => add([hurt]))).toMatch(/no room on your team in Week 8/)
})

test('adding a player needs room in every later week, and the refusal names the full week', () => {
  const { add, roomsLeft, team } = open()
  // The team has room this week but not next week, as with a trade that takes effect then.
  const roster = { ...team.rosters[WEEK] }
  const [leaving = '', other = ''] = Object.keys(roster)
  // Deleted from a copy of this week's roster, so the later weeks still have him: week 8 has one
  // place free, week 9 none.
  delete roster[leaving]
  team.rosters[WEEK] = roster
  expect(reasonOf(() => add())).toMatch(/no room on your team in Week 9/)
  // He is gone from this week's roster, so he can't be the one to drop, although week 9 still
  // lists him.
  expect(reasonOf(() => add([leaving]))).toMatch(/isn’t on your team/)
  // This player is in both weeks. His leaving makes room in week 9, and the team ends with no week
  // over the limit.
  expect(reasonOf(() => add([other]))).toBe('done')
  expect(Math.min(...roomsLeft())).toBe(0)
})

test('a team with too many players can still set its lineup', () => {
  const { act, leagues, season, team } = open()
  // Taken from the end of the list and written straight into the roster, because a regular add
  // would be refused on a full team.
  const surplus = leagues.freeAgents(act.leagueId, WEEK).at(-1) ?? ''
  const roster = { ...team.rosters[WEEK], [surplus]: BENCH }
  team.rosters[WEEK] = roster
  const [starter = ''] = Object.keys(roster).filter(
    (id) => ![BENCH, RESERVE].includes(roster[id] ?? ''),
  )
  // Makes sure that a starter was found; otherwise the move below would prove nothing.
  expect(season.player(starter)).toBeDefined()
  expect(
    reasonOf(() => leagues.movePlayers({ ...act, week: WEEK, moves: { [starter]: BENCH } })),
  ).toBe('done')
})

test('a lineup also counts for later weeks, up to the next one that the manager has set', () => {
  const { act, league, leagues, season, team } = open()
  leagues.optimizeLineup({ ...act, week: WEEK })
  expect(team.rosters[WEEK + 1]).toEqual(team.rosters[WEEK])

  const [ann = '', bea = '', eve = ''] = season.players.flatMap(({ id, position }) =>
    position === 'QB' && season.isActive(id, WEEK) ? id : [],
  )
  // The computed key comes last and overrides the bench entry of the same player: `starting(bea)`
  // has bea in slot '1' and the other two on the bench.
  const starting = (starter: string) => ({
    [ann]: BENCH,
    [bea]: BENCH,
    [eve]: BENCH,
    [starter]: '1',
  })
  const rosters = { 8: starting(ann), 9: starting(ann), 10: starting(ann) }
  // A copy of the league with a single quarterback place and three weeks, which keeps the expected
  // rosters short.
  const small = { ...league, calendar: { ...league.calendar, endWeek: 10 }, slots: { 1: 1 } }
  const planned = { ...team, rosters }
  // Week 10 must be set first. The lineup for week 8 then reaches week 9, which nobody has set,
  // and stops before week 10.
  setLineup(season, small, planned, { lineup: starting(eve), week: 10 })
  setLineup(season, small, planned, { lineup: starting(bea), week: WEEK })
  expect(rosters).toEqual({ 8: starting(bea), 9: starting(bea), 10: starting(eve) })
})

/** A team with a lineup for this week, and a player on the bench who could replace a starter. */
const plan = () => {
  const opened = open()
  const { act, league, leagues, season, team, weeks } = opened
  leagues.optimizeLineup({ ...act, week: WEEK })
  const lineupIn = (week: number) => team.rosters[week] ?? {}
  const [starter = '', substitute = '', place = ''] = findSubstitute(season, lineupIn(WEEK))
  const move = (week: number, moves: Roster) => leagues.movePlayers({ ...act, week, moves })
  // A week in which the player isn't on the team counts as one on the bench.
  const startsIn = (playerId: string) =>
    weeks.filter((week) => isStarterSlot(lineupIn(week)[playerId] ?? BENCH))
  const emptyIn = () =>
    weeks.filter((week) => emptyPlaces(league, Object.values(lineupIn(week))).length > 0)
  return { ...opened, emptyIn, lineupIn, move, place, starter, startsIn, substitute }
}

test('a planned lineup stays; if one of its starters leaves the team, only his place is filled', () => {
  const { act, emptyIn, leagues, move, place, starter, startsIn, substitute, weeks } = plan()
  const later = weeks.slice(1)
  const swap = { [starter]: BENCH, [substitute]: place }
  // Week 9 gets its own lineup first. The swap in week 8 is then made and taken back, which must
  // leave the later weeks alone.
  move(WEEK + 1, swap)
  move(WEEK, swap)
  move(WEEK, { [starter]: place, [substitute]: BENCH })
  expect(startsIn(substitute)).toEqual(later)

  leagues.dropPlayer({ ...act, dropPlayerId: substitute })
  // With the substitute gone, the starter is back in his old place in the later weeks, too.
  expect(startsIn(starter)).toEqual(weeks)
  expect(emptyIn()).toEqual([])
})

test('a starter benched without a substitute is missing in that week only', () => {
  const { add, emptyIn, move, starter, startsIn, substitute, weeks } = plan()
  move(WEEK, { [starter]: BENCH })
  // The gap stays in week 8 alone; from week 9 on the starter plays as before.
  expect([emptyIn(), startsIn(starter)]).toEqual([[WEEK], weeks.slice(1)])
  // Nobody takes the place that the manager has left empty.
  add([substitute])
  expect([emptyIn(), startsIn(starter)]).toEqual([[WEEK], weeks.slice(1)])
})

test('a new kicker has the old one’s place, also where the manager has left it empty', () => {
  const { act, emptyIn, league, leagues, lineupIn, move, season, startsIn, weeks } = plan()
  const [old = ''] = Object.entries(lineupIn(WEEK)).find(([, place]) => place === KICKER) ?? []
  // Weeks 8 and 10 lose their kicker while week 9 keeps him, so the add below meets both cases.
  for (const week of [WEEK, WEEK + 2]) move(week, { [old]: BENCH })
  expect(emptyIn()).toEqual([WEEK, WEEK + 2])
  const kicker = leagues
    .freeAgents(league.id, WEEK)
    .find((id) => season.player(id)?.position === 'K' && !league.waivers[id])
  leagues.addPlayer({ ...act, addPlayerId: kicker ?? '', dropPlayerIds: [old] })
  expect([emptyIn(), startsIn(kicker ?? '')]).toEqual([[], weeks])
})

test('a player benched after an add for another starter is on the bench next week, too', () => {
  const { act, league, leagues, lineupIn, move, season, startsIn, team, weeks } = plan()
  const [leaver = '', place = ''] =
    Object.entries(lineupIn(WEEK)).find(([id]) => season.player(id)?.position === 'QB') ?? []
  const newcomer = leagues
    .freeAgents(league.id, WEEK)
    .find((id) => season.player(id)?.position === 'QB' && season.isActive(id, WEEK))
  leagues.addPlayer({ ...act, addPlayerId: newcomer ?? '', dropPlayerIds: [leaver] })
  // The newcomer takes over the exact slot of the player who left, not just some place that fits.
  expect(lineupIn(WEEK)[newcomer ?? '']).toBe(place)

  const [starter = '', substitute = '', other = ''] = findSubstitute(season, lineupIn(WEEK))
  move(WEEK, { [starter]: BENCH, [substitute]: other })
  expect([startsIn(starter), startsIn(substitute)]).toEqual([[], weeks])
  // No week may keep a lineup of its own here: all of them equal this week's.
  expect(weeks.map(lineupIn)).toEqual(weeks.map(() => team.rosters[WEEK]))
})

test('a new starter who misses his first week keeps his place in later ones, whoever is moved', () => {
  const { league, leagues, lineupIn, move, season, startsIn, team, weeks } = plan()
  const isReceiver = (id: string) => season.player(id)?.position === 'WR'
  // A receiver who doesn't play in week 9, the first week in which he is on the team.
  const newcomer = leagues
    .freeAgents(league.id, WEEK)
    .find((id) => isReceiver(id) && !season.isActive(id, WEEK + 1))
  const [traded = ''] =
    Object.entries(lineupIn(WEEK)).find(([id, place]) => isReceiver(id) && isStarterSlot(place)) ??
    []
  const comingWeeks = weeks.slice(1)
  // Rosters from week 9 on, as after a trade: the old receiver is taken out and the newcomer put
  // on the bench.
  const after = comingWeeks.map((week) => {
    const { [traded]: _, ...others } = lineupIn(week)
    return [week, { ...others, [newcomer ?? '']: BENCH }] as const
  })
  replaceRosters(season, league, team, after)
  // Week 9 goes to somebody else, and he starts from week 10 on.
  expect(startsIn(newcomer ?? '')).toEqual(weeks.slice(2))

  // A shallow copy: it keeps the roster objects themselves, so the last comparison relies on moves
  // putting new objects into `team.rosters`.
  const before = { ...team.rosters }
  // Without receivers, the swap can't touch the newcomer or his rivals for the place.
  const others = Object.entries(lineupIn(WEEK + 1)).filter(([id]) => !isReceiver(id))
  const [starter = '', substitute = '', place = ''] = findSubstitute(
    season,
    Object.fromEntries(others),
  )
  move(WEEK + 1, { [starter]: BENCH, [substitute]: place })
  expect([startsIn(newcomer ?? ''), startsIn(substitute)]).toEqual([weeks.slice(2), comingWeeks])
  move(WEEK + 1, { [starter]: place, [substitute]: BENCH })
  expect(team.rosters).toEqual(before)
})

test('a player who comes back from the reserve gets his place again, also in planned lineups', () => {
  const {
    act,
    emptyIn,
    hurt = '',
    leagues,
    lineupIn,
    move,
    season,
    startsIn,
    substitute,
    weeks,
  } = plan()
  leagues.addPlayer({ ...act, addPlayerId: hurt, dropPlayerIds: [substitute] })
  const player = season.player(hurt)
  const [other = '', place = ''] =
    Object.entries(lineupIn(WEEK)).find(
      ([, slotId]) => isStarterSlot(slotId) && player && fits(player, slotId),
    ) ?? []
  move(WEEK, { [other]: BENCH, [hurt]: place })
  // Moves nobody, but makes week 11 a lineup that the manager has set.
  move(WEEK + 3, {})
  move(WEEK, { [hurt]: RESERVE, [other]: place })
  expect([emptyIn(), startsIn(hurt)]).toEqual([[], []])
  move(WEEK, { [hurt]: place, [other]: BENCH })
  // He starts again in all weeks, week 11 included, although only week 8 was changed.
  expect([emptyIn(), startsIn(hurt)]).toEqual([[], weeks])
})

test('a planned week follows the reserve again once its own reserve moves are taken back', () => {
  const { act, hurt = '', leagues, lineupIn, move, place, starter, substitute, weeks } = plan()
  // The substitute must stay for the swap below, so another bench player makes way.
  const [benched = ''] = Object.entries(lineupIn(WEEK)).flatMap(([id, slotId]) =>
    slotId === BENCH && id !== substitute ? id : [],
  )
  leagues.addPlayer({ ...act, addPlayerId: hurt, dropPlayerIds: [benched] })
  move(WEEK + 1, { [starter]: BENCH, [substitute]: place })
  // Into the reserve and back, which leaves week 9 with a lineup of its own but no reserve move
  // that still counts.
  move(WEEK + 1, { [hurt]: RESERVE })
  move(WEEK + 1, { [hurt]: BENCH })
  move(WEEK, { [hurt]: RESERVE })
  expect(weeks.map((week) => lineupIn(week)[hurt])).toEqual(weeks.map(() => RESERVE))
})

test('adds before the league’s first week count for the week in which they are made', () => {
  const { act, add, league, lineupIn } = plan()
  // The league now starts in week 10, while the season is still in week 8.
  league.calendar = { ...league.calendar, startWeek: WEEK + 2 }
  const bench = Object.entries(lineupIn(WEEK + 2)).flatMap(([id, slotId]) =>
    slotId === BENCH ? id : [],
  )
  const made = league.feed.filter(
    ({ addPlayerId, teamId, week }) => addPlayerId && teamId === act.teamId && week === WEEK,
  )
  // Leaves exactly one add: if filling the team took two, the limit is '3'. The first drop and add
  // passes and the second is refused.
  league.settings.maxPlayerAddsWeek = String(made.length + 1)
  // `splice` takes the player off the list, so each call drops a different one.
  const drop = () => reasonOf(() => add(bench.splice(0, 1)))
  expect([drop(), drop()]).toEqual(['done', expect.stringMatching(/add limit for this week/)])
})
