import { range } from '@/util/values'
import { createSeason } from '../../season/season'
import type { Season } from '../../season/types'
import { LeagueRuleError } from '../LeagueRuleError'
import { createLeagues } from '../leagues'
import { MAIN_USER } from '../owners'
import type { Roster } from '../types'
import { roomIn, setLineup } from './rosterChanges'
import { BENCH, fits, isStarterSlot, mayBeReserved, RESERVE } from './slots'

const WEEK = 8

/** A full team with an open reserve slot, before this week's games. */
const open = () => {
  const season = createSeason({ start: { week: WEEK, day: 'Wednesday', time: '20:00' } })
  const leagues = createLeagues(season)
  const league = leagues
    .leaguesOf(MAIN_USER.userId)
    .find(({ isDrafted, slots }) => isDrafted && slots[RESERVE])
  const team = league && leagues.teamOf(league.id, MAIN_USER.userId)
  if (!team) throw new Error('No league has a reserve')
  league.settings.undroppableList = '0'
  const act = { leagueId: league.id, teamId: team.id, userId: MAIN_USER.userId }
  const freeAgents = leagues
    .freeAgents(league.id, WEEK)
    .filter((id) => (league.waivers[id] ?? 0) <= season.now())
  const add = (dropPlayerIds: readonly string[] = []) =>
    leagues.addPlayer({ ...act, addPlayerId: freeAgents.shift() ?? '', dropPlayerIds })
  for (const [dropPlayerId, slotId] of Object.entries(team.rosters[WEEK] ?? {})) {
    if (slotId === RESERVE) leagues.dropPlayer({ ...act, dropPlayerId })
  }
  while (roomIn(league, team.rosters[WEEK] ?? {}) > 0) add()
  const weeks = range(WEEK, league.calendar.endWeek)
  const roomsLeft = () => weeks.map((week) => roomIn(league, team.rosters[week] ?? {}))
  const hurt = freeAgents.find((id) => {
    const player = season.player(id)
    return player !== undefined && mayBeReserved(player)
  })
  return { act, add, hurt, league, leagues, roomsLeft, season, team, weeks }
}

/** A starter, a player on the bench who can replace him, and their place. */
const findSubstitute = (season: Season, lineup: Roster) => {
  for (const [starter, place] of Object.entries(lineup)) {
    const substitute = Object.keys(lineup).find((id) => {
      const player = season.player(id)
      return lineup[id] === BENCH && player && fits(player, place)
    })
    if (isStarterSlot(place) && substitute) return [starter, substitute, place]
  }
  return []
}

const reasonOf = (change: () => unknown) => {
  try {
    change()
    return 'done'
  } catch (error) {
    if (error instanceof LeagueRuleError) return error.message
    throw error
  }
}

test('a player in reserve takes up no room on the roster, this week or later', () => {
  const { act, add, hurt = '', leagues, roomsLeft, team } = open()
  const [out = ''] = Object.keys(team.rosters[WEEK] ?? {})
  leagues.dropPlayer({ ...act, dropPlayerId: out })
  leagues.addPlayer({ ...act, addPlayerId: hurt })
  const move = (slotId: string) =>
    leagues.movePlayers({ ...act, week: WEEK, moves: { [hurt]: slotId } })
  move(RESERVE)
  expect(new Set(roomsLeft())).toEqual(new Set([1]))
  add()
  expect(new Set(roomsLeft())).toEqual(new Set([0]))
  expect(reasonOf(() => move(BENCH))).toMatch(/no room on your team in Week 8/)
  expect(reasonOf(() => add([hurt]))).toMatch(/no room on your team in Week 8/)
})

test('adding a player needs room in every later week, and the refusal names the full week', () => {
  const { add, roomsLeft, team } = open()
  // The team has room this week but not next week, as with a trade that takes effect then.
  const roster = { ...team.rosters[WEEK] }
  const [leaving = '', other = ''] = Object.keys(roster)
  delete roster[leaving]
  team.rosters[WEEK] = roster
  expect(reasonOf(() => add())).toMatch(/no room on your team in Week 9/)
  expect(reasonOf(() => add([leaving]))).toMatch(/isn’t on your team/)
  expect(reasonOf(() => add([other]))).toBe('done')
  expect(Math.min(...roomsLeft())).toBe(0)
})

test('a team with too many players can still set its lineup', () => {
  const { act, leagues, season, team } = open()
  const surplus = leagues.freeAgents(act.leagueId, WEEK).at(-1) ?? ''
  const roster = { ...team.rosters[WEEK], [surplus]: BENCH }
  team.rosters[WEEK] = roster
  const [starter = ''] = Object.keys(roster).filter(
    (id) => ![BENCH, RESERVE].includes(roster[id] ?? ''),
  )
  expect(season.player(starter)).toBeDefined()
  expect(
    reasonOf(() => leagues.movePlayers({ ...act, week: WEEK, moves: { [starter]: BENCH } })),
  ).toBe('done')
})

test('a lineup also counts for later weeks, except those with a lineup of their own', () => {
  const { act, league, leagues, team } = open()
  leagues.optimizeLineup({ ...act, week: WEEK })
  expect(team.rosters[WEEK + 1]).toEqual(team.rosters[WEEK])

  const starting = (starter: string) => ({ ann: BENCH, bea: BENCH, eve: BENCH, [starter]: '1' })
  const rosters = { [WEEK]: starting('ann'), 9: starting('eve'), 10: starting('ann') }
  const small = { ...league, slots: { 1: 1, [BENCH]: 2 } }
  setLineup(small, { ...team, rosters }, WEEK, starting('bea'))
  expect(rosters).toMatchObject({ 8: starting('bea'), 9: starting('eve'), 10: starting('bea') })
})

test('a lineup set for next week stays until one of its starters leaves the team', () => {
  const { act, league, leagues, season, team } = open()
  leagues.optimizeLineup({ ...act, week: WEEK })
  const lineup = { ...team.rosters[WEEK] }
  const [starter = '', substitute = '', place = ''] = findSubstitute(season, lineup)
  const start = (playerId: string, week: number) => {
    const moves = { [starter]: BENCH, [substitute]: BENCH, [playerId]: place }
    leagues.movePlayers({ ...act, week, moves })
  }
  const startersIn = range(WEEK, league.calendar.endWeek)
  const placesOf = (playerId: string) =>
    startersIn.map((week) => team.rosters[week]?.[playerId] === place)

  start(substitute, WEEK + 1)
  start(substitute, WEEK)
  start(starter, WEEK)
  expect(placesOf(substitute)).toEqual(startersIn.map((week) => week > WEEK))

  leagues.dropPlayer({ ...act, dropPlayerId: substitute })
  expect(placesOf(starter)).toEqual(startersIn.map(() => true))
  leagues.movePlayers({ ...act, week: WEEK, moves: { [starter]: BENCH } })
  expect(placesOf(starter)).toEqual(startersIn.map(() => false))
})
