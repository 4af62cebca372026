/*
 * Checks the points, projections and outcome flags that `getTeamProps` gives for one team at
 * different stages of a matchup. Each row holds the team's stats, the opponent's stats and the
 * part of the result that matters.
 */
import { getTeamProps, type SideStats } from './teamSide'

/**
 * The matchup ends with the week unless `more` says otherwise, which suits matchups of one week.
 * For a longer one, a row passes `isMatchupOver: false` itself, because `more` is spread last.
 */
const stats = (
  actual: number,
  projected: number,
  liveProjected: number,
  more: Partial<SideStats> = {},
): SideStats => ({
  activeGames: false,
  isMatchupOver: Boolean(more.isWeekOver),
  isWeekOver: false,
  matchupPoints: { actual, liveProjected, projected },
  ...more,
})

const live = { activeGames: true }
const over = { activeGames: true, isWeekOver: true }

// In the second row the team has finished on 70 while the opponent is heading for 85, so 70 is its
// projection and it is behind, although it led 90 to 80 before the games.
test.each<[string, SideStats | undefined, SideStats | undefined, object]>([
  [
    'before the games',
    stats(0, 90, 10),
    stats(0, 80, 20),
    { actualPoints: 0, projectedPoints: 90, projectedWin: true },
  ],
  [
    'while only the opponent has running games',
    stats(70, 90, 70, over),
    stats(60, 80, 85, live),
    { actualPoints: 70, projectedLoss: true, projectedPoints: 70 },
  ],
  ['after both teams’ games', stats(70, 90, 70, over), stats(80, 80, 80, over), { lost: true }],
  ['after a tie', stats(80, 90, 70, over), stats(80, 80, 80, over), { actualPoints: 80 }],
  [
    'after the first week of a two-week matchup',
    stats(70, 70, 70, { ...over, isMatchupOver: false }),
    stats(80, 80, 80, { ...over, isMatchupOver: false }),
    { actualPoints: 70 },
  ],
  ['with equal projections', stats(70, 90, 0), stats(80, 90, 0), { projectedPoints: 90 }],
  ['without an opponent', stats(70, 90, 0), undefined, { projectedWin: true }],
  ['without points', undefined, undefined, { actualPoints: undefined }],
])('the right points and projection are shown %s', (_name, own, other, expected) => {
  // All flags are expected to be false unless a row names them, so a flag that turns true by
  // mistake fails the test.
  const flags = { lost: false, projectedLoss: false, projectedWin: false }
  const side = getTeamProps({ otherStats: other, stats: own, team: undefined })
  expect(side).toMatchObject({ ...flags, ...expected })
})
