/*
 * Checks the points, projections and marks that two teams' week stats lead to. A builder makes
 * full stats from one actual score, and each case overrides only what matters to it. The first
 * table covers the stages of a week, the second the split of points over a two-week matchup.
 */
import type { TeamWeekStats } from '@/domain/roster/teamStats'
import { getMatchupPoints, getPlayoffWeeks } from './scoreboardPoints'

/**
 * An actual score of 30 gives a live projection of 50 and an earlier projection of 70; a score of
 * 40 gives 60 for both. `isMatchupOver` follows `isWeekOver` from the overrides. The spread comes
 * last, so a case can replace each field.
 */
const statsOf = (actual: number, more: Partial<TeamWeekStats> = {}): TeamWeekStats => {
  const points = { actual, liveProjected: actual + 20, projected: 100 - actual }
  return {
    activeGames: true,
    isMatchupOver: Boolean(more.isWeekOver),
    isWeekOver: false,
    matchupPoints: points,
    minutesRemaining: 60,
    minutesTotal: 480,
    otherWeek: null,
    otherWeekPoints: null,
    points,
    pregame: false,
    week: 15,
    ...more,
  }
}

const toCome = { activeGames: false }
/**
 * No minutes left on both sides turns the projected marks off. With this on one side only, they
 * still show.
 */
const over = { isWeekOver: true, minutesRemaining: 0 }

// The away side has 30 points. Its projection is 50 during the games, otherwise 70. The home side
// has 40 points, and a projection of 60.
test.each<[string, Partial<TeamWeekStats>, Partial<TeamWeekStats>, boolean, object]>([
  ['before kickoff', toCome, toCome, true, { actual: 30, projected: 70, mark: 'win' }],
  ['while both play', {}, {}, true, { actual: 30, projected: 50, mark: 'loss' }],
  ['while the other side plays', over, {}, true, { actual: 30, projected: 50, mark: 'loss' }],
  ['after the week', over, over, true, { actual: 30, projected: 70, mark: 'lost' }],
  ['on a card without projections', {}, {}, false, { actual: 30, projected: null, mark: '' }],
])('the points and projection of the away side %s', (_name, away, home, projected, shown) => {
  const { lost, points, projectedLoss, projectedWin } = getMatchupPoints({
    awayTeamStats: statsOf(30, away),
    homeTeamStats: statsOf(40, home),
    projected,
  }).away
  // At most one mark is expected in each case. If two were set at once, `mark` would hold both
  // words and the comparison would fail.
  const marks = [lost && 'lost', projectedLoss && 'loss', projectedWin && 'win']
  const mark = marks.filter(Boolean).join(' ')
  expect({ actual: points.actual, mark, projected: points.projected }).toEqual(shown)
})

// The shown week scores 30 and the other 5, and the lower week number must come first whichever is
// shown. The totals are the same in both cases: 30 + 5 = 35, and 50 + 90 = 140 from the live
// projections, leaving the 80 unused.
test.each([
  ['first', { otherWeek: 16, week: 15 }, { week1: 30, week2: 5 }],
  ['second', { otherWeek: 15, week: 16 }, { week1: 5, week2: 30 }],
])('each week has its own points while the %s week is shown', (_name, weeks, points) => {
  const otherWeekPoints = { actual: 5, liveProjected: 90, projected: 80 }
  const awayTeamStats = statsOf(30, { ...weeks, otherWeekPoints })
  // With no home stats, the week numbers have to come from the away side.
  const sides = { awayTeamStats, homeTeamStats: null }
  expect(getPlayoffWeeks(sides)).toEqual({ first: 15, second: 16 })
  expect(getMatchupPoints({ ...sides, projected: true }).away.points).toMatchObject({
    ...points,
    total: 35,
    totalProjected: 140,
  })
})
