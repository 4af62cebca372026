/*
 * Checks that the first columns of a narrow table leave room for one figure.
 */
import { getTeamWidths, WIDTHS } from './standingsColumns'

const look = { showBudget: true, showRankChange: true, showTies: false }

test.each([
  ['a small phone with large letters', 277, false],
  ['a small phone', 320, true],
  ['most phones', 360, true],
])('on %s, each team has its first figure in view', (_name, width, hasLogos) => {
  // The other columns take 176. A width of 277 leaves 101, less than the 140 for logo and short
  // name, so the logo goes; 320 leaves 144 and keeps it.
  const { logoWidth, teamWidth } = getTeamWidths(width, false, look)
  const { rank, rankChange, stat } = WIDTHS
  expect(rankChange + rank + logoWidth + teamWidth + stat).toBeLessThanOrEqual(width)
  expect(logoWidth > 0).toBe(hasLogos)
})
