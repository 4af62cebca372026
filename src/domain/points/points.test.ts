/*
 * Tests how statistics become fantasy points, how points are displayed and how a projection
 * changes during a game, along with the checks for bye weeks, possession and players on the field.
 * The feature flags are mocked and off by default, so points are computed from the scoring rules
 * unless a test turns the flags on.
 */
import { FeatureService } from '@/config/features/FeatureService'
import type { QorGame } from '@/domain/qor/types'
import { hasPossession, isPlayerOnField, isPlayerTeamInBrivio } from './onTheField'
import {
  calculatePlayerPoints,
  calculatePoints,
  formatPoints,
  getPlayerPoints,
  isBye,
} from './points'

const isKeyEnabled = jest.spyOn(FeatureService.shared, 'isKeyEnabled')
// Set again before each test, so flags that one test turns on don't carry over to the next.
beforeEach(() => isKeyEnabled.mockReturnValue(false))

/**
 * One point for every 10 yards, so 57 yards give 5.7 points.
 */
const yards = { points: 0, scoringType: 'yards_per_point', yardsPerPoint: 10 }
const units = (points: number) => ({ points, scoringType: 'points', yardsPerPoint: 0 })
const scoring = {
  fractionalPts: true,
  negativePts: true,
  stats: { 7: units(-2), 14: yards, 15: units(6) },
}

// The expected values follow the order of `rules` below: both settings on, only negative points,
// only fractions, neither. Without fractions the points are cut towards zero, so -1.3 becomes -1
// and not -2.
test.each<[string, number | string, readonly number[]]>([
  ['57 yards', '57', [5.7, 5, 5.7, 5]],
  ['13 yards lost', -13, [-1.3, -1, 0, 0]],
])('points for %s, with and without fractions and negative points', (_, gained, worth) => {
  const rules = [
    [true, true],
    [false, true],
    [true, false],
    [false, false],
  ]
  expect(
    rules.map(([fractionalPts = false, negativePts = false]) =>
      calculatePoints({
        scoringConfig: { ...scoring, fractionalPts, negativePts },
        stats: { 14: gained },
      }),
    ),
  ).toEqual(worth.map((points) => expect.closeTo(points, 10)))
})

test('negative points per unit always count; unscored or unreadable figures give no points', () => {
  const scoringConfig = { ...scoring, negativePts: false }
  const stats = { 7: 2, 15: '1', 99: 50, 14: 'unknown' }
  // Two units at -2 and one at 6 add up to 2. The -4 counts although negative points are off,
  // since that setting only limits losses in yards here. Figure 99 has no rule and 14 isn't a
  // number, so neither adds anything.
  expect(calculatePoints({ scoringConfig, stats })).toBe(2)
  expect(calculatePoints({ scoringConfig: undefined, stats })).toBe(0)
})

// 2.675 is stored as slightly less than that, so it rounds down, while 0.125 is exact and rounds
// up. The long sum is zero on paper but leaves a tiny negative remainder in floating point, which
// must not be shown as "-0.00".
test.each([
  [0.125, '0.13'],
  [2.675, '2.67'],
  [12.345, '12.35'],
  [-1.5, '-1.50'],
  [0, '0.00'],
  [5 / 25 - 2 + 38 / 10 - 2, '0.00'],
  [null, '-'],
])('%s points are shown as "%s"', (points, text) => expect(formatPoints(points)).toBe(text))

/**
 * The server's `pts` differ from what the rules give, so a result reveals which of the two was
 * used.
 */
const line = (touchdowns: number, gained: number, pts?: number) => ({
  2026: { 5: { 7: { 14: gained, 15: touchdowns, ...(pts && { pts }) } } },
})

/**
 * One touchdown and 24 yards give 6 + 2.4 = 8.4 points; two touchdowns and 52.56 yards give 12 +
 * 5.256 = 17.256.
 */
const pointsOf = (playerQorGame: QorGame | null) =>
  getPlayerPoints({
    playerId: '7',
    playerQorGame,
    // 8.4 points so far, 17.256 projected.
    playerStatsState: {
      stats: line(1, 24, 9.5),
      projectedStats: line(2, 52.56, 18),
      projectedLiveStats: line(2, 70, 19.25),
    },
    scoringConfig: scoring,
    season: '2026',
    week: 5,
  })

// During a game, the projection is the actual points plus the share of the projected ones for the
// time left, rounded to two decimals. With 10:00 left in the third quarter, 25 of 60 minutes
// remain: 8.4 + 17.256 × 25 / 60 = 15.59. At halftime it is 8.4 + 8.628, shown as 17.03.
test.each<[string, QorGame | null, number]>([
  ['without a game', null, 17.256],
  ['before kickoff', { gameStatus: 'pre_game' }, 17.256],
  ['at the first snap', { gameStatus: 'active_game', gameClock: 'Q1 15:00' }, 25.66],
  ['in the third quarter', { gameStatus: 'active_game', gameClock: 'Q3 10:00' }, 15.59],
  ['at halftime', { gameStatus: 'active_game', gameClock: 'Halftime' }, 17.03],
  ['after the game', { gameStatus: 'post_game' }, 8.4],
  ['in a game of an unknown status', { gameStatus: 'delayed' }, 8.4],
])('live projection %s', (_, game, expected) => {
  const { actual, liveProjected, projected } = pointsOf(game)
  expect(actual).toBeCloseTo(8.4, 10)
  expect(projected).toBeCloseTo(17.256, 10)
  expect(liveProjected).toBeCloseTo(expected, 10)
})

test('with the feature flags on, the server’s points and live projections are used', () => {
  // Only the server's points are on here, so the live projection after the game is still the
  // actual 9.5.
  isKeyEnabled.mockImplementation((key) => key === 'player.points')
  expect(pointsOf({ gameStatus: 'post_game' })).toEqual({
    actual: 9.5,
    projected: 18,
    liveProjected: 9.5,
  })
  // With all flags on, the live projection comes from `projectedLiveStats`, even after the game.
  isKeyEnabled.mockReturnValue(true)
  expect(pointsOf({ gameStatus: 'post_game' }).liveProjected).toBe(19.25)
})

test('without a week a player has no points, not the season’s total', () => {
  // Totals lie under the key "season", then the year. These 40 units would be worth 240 points if
  // the lookup fell back to them.
  const stats = { season: { 2026: { 7: { 15: 40 } } } }
  const player = { playerId: '7', scoringConfig: scoring, season: '2026', week: 0 }
  expect(calculatePlayerPoints({ ...player, stats })).toBe(0)
})

test('the bye week can be a number or a text', () => {
  expect(isBye({ player: { byeWeek: '7' }, week: 7 })).toBe(true)
  expect(isBye({ player: { byeWeek: 7 }, week: 8 })).toBe(false)
  // A missing bye week must not match week 0.
  expect(isBye({ player: {}, week: 0 })).toBe(false)
})

test('a game tells who is on the field, and which club has the ball near the goal line', () => {
  const player = { playerId: '7', position: 'RB', qorTeamId: '1' }
  const game = {
    awayTeam: { hasPossession: true, qorTeamId: '1' },
    gameClock: 'Q2 3:12',
    gameStatus: 'active_game',
    homeTeam: { hasPossession: false, qorTeamId: '2' },
    isOffenseInBrivio: true,
    onTheFieldPlayers: ['7'],
  }
  const defence = { ...player, position: 'DEF' }
  // The game still has the status of an active one at halftime, so the clock alone has to rule out
  // possession.
  const halftime = { ...game, gameClock: 'Halftime' }
  expect(hasPossession({ player, qorGame: game })).toBe(true)
  expect(hasPossession({ player, qorGame: halftime })).toBe(false)
  expect(hasPossession({ player: { ...player, qorTeamId: '2' }, qorGame: game })).toBe(false)
  expect(isPlayerTeamInBrivio({ player, qorGame: game })).toBe(true)
  expect(isPlayerTeamInBrivio({ player: defence, qorGame: game })).toBe(false)
  expect(isPlayerOnField({ player, qorGame: game })).toBe(true)
  // A player without an id is never on the field, whatever the game's list contains.
  expect(isPlayerOnField({ player: {}, qorGame: game })).toBe(false)
})
