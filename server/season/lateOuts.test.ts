/*
 * Tests late outs through the whole season object, with a clock that the tests move by hand. The
 * season reads `clock.now` on every call, so the same player can be examined before, at and after
 * an announcement, and each expectation depends on the last time that was set.
 */
import { MINUTE } from '@/util/durations'
import { clubsIn } from './games'
import { createSeason } from './season'
import type { Player } from './types'

const WEEK = 8

/** The clock starts in the week before `WEEK`. */
const openSeason = () => {
  const clock = { now: Date.UTC(2026, 9, 25, 22) }
  return { clock, season: createSeason({ clock: () => clock.now }) }
}

test('a player ruled out on the day of the game misses it and returns the week after', () => {
  const { clock, season } = openSeason()
  clock.now = season.week(WEEK).startsAt
  // Both maps are filled at the start of the week, before any announcement, as `injury` and the
  // projections change with the clock.
  const reported = new Map(season.players.map((player) => [player, player.injury]))
  const expected = new Map(season.players.map(({ id }) => [id, season.projectedStats(id, WEEK)]))

  clock.now = season.week(WEEK + 1).startsAt - 1
  const out = season.players.filter((player) => player.injury !== reported.get(player))
  // Also keeps the loop below from passing without a single player.
  expect(out.length).toBeGreaterThan(2)
  for (const player of out) {
    const { clubAbbreviation, id } = player
    const kickoff = season.gameOfClub(clubAbbreviation, WEEK)?.kickoff ?? 0
    // The previous round left the clock in the following week.
    clock.now = season.week(WEEK + 1).startsAt - 1
    expect(season.stats(id, WEEK)).toEqual({})
    const toldAt = season.ruledOutAt(player) ?? 0
    expect((kickoff - toldAt) / MINUTE).toBeGreaterThanOrEqual(90)

    // One millisecond before the announcement nothing may show yet.
    clock.now = toldAt - 1
    expect([player.injury, season.isActive(id, WEEK)]).toEqual([reported.get(player), true])
    expect(season.projectedStats(id, WEEK)).toEqual(expected.get(id))
    clock.now = toldAt
    expect([player.injury, season.isActive(id, WEEK)]).toEqual(['O', false])
    expect(season.projectedStats(id, WEEK)).toEqual({})
    clock.now = season.week(WEEK + 1).startsAt
    expect(player.injury).toBe(reported.get(player))
  }
})

test('a club can rule out a player until the game begins if it has a replacement', () => {
  const { clock, season } = openSeason()
  clock.now = season.week(WEEK).startsAt
  const [game] = season.gamesOfWeek(WEEK)
  if (!game) throw new Error('No game')
  // Defaults to the home club. An empty id stands for no match, which `ruleOut` must refuse.
  const find = (position: Player['position'], club = clubsIn(game)[0]) =>
    season.players.find(
      (player) => player.position === position && player.clubAbbreviation === club,
    )?.id ?? ''
  const resting = season.week(WEEK).byeClubs[0]
  expect([find('WR'), find('K'), find('WR', resting), 'nobody'].map(season.ruleOut)).toEqual([
    true,
    false,
    false,
    false,
  ])
  // The last healthy quarterback can't be ruled out.
  const passers = season.players.filter(
    ({ clubAbbreviation, position }) => position === 'QB' && clubAbbreviation === clubsIn(game)[0],
  )
  // Each success takes away a possible replacement, so one of these calls has to fail.
  expect(passers.map(({ id }) => season.ruleOut(id))).toContain(false)
  clock.now = game.kickoff
  expect(season.ruleOut(find('TE'))).toBe(false)
  expect(season.gameState(game).phase).toBe('INGAME')
  // The wide receiver ruled out before kickoff stays out during the game.
  expect(season.player(find('WR'))?.injury).toBe('O')
})
