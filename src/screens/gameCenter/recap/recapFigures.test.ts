/*
 * Checks the arithmetic behind the recap's charts: the lines and bars of a scale, the relative
 * widths of bars, and the shares by acquisition. Teams are built by `shapeRecap` from the reply's
 * field names, so the shaping is exercised as well.
 */
import { type RecapTeam, shapeRecap } from './matchupRecap'
import { breakDownPoints, scaleOfPoints, sharesOfAcquisitions } from './recapFigures'

const teamWith = (team: object): RecapTeam => {
  const [shaped] = shapeRecap({ teams: [team] }).teams
  if (!shaped) throw new Error('No team')
  return shaped
}

// For -3.5 to 6.5 the span is 10 and the step ceil(25 × 10 / 125) = 2, so the lines start at
// ceil(-3.5) = -3; a sixth line at 7 is left out, being above 6.5.
test.each([
  ['start at 0', [0, 30], [0, 6, 12, 18, 24, 30]],
  ['start above 0', [12.5, 40], [13, 19, 25, 31, 37]],
  ['are all 0', [0, 0], [-1, 0]],
  ['start below 0', [-3.5, 6.5], [-3, -1, 1, 3, 5]],
])('a chart whose points %s has lines at whole points', (_name, values, rules) => {
  expect(scaleOfPoints(values).rules.map(({ value }) => value)).toEqual(rules)
})

// The span of 25 points fills 125, so a point is 5 high and 0 lies at 25.
test('a bar reaches from 0 to its points, and has a minimum height', () => {
  const { barOf } = scaleOfPoints([-5, 20])
  expect([20, -5, 0].map(barOf)).toEqual([
    { bottom: 25, height: 100 },
    { bottom: 0, height: 25 },
    { bottom: 25, height: 4 },
  ])
})

// The first team's optimal lineup, 80 − (−20) = 100, is the longest bar, so its projected 50
// becomes 0.5.
test('the longest bar fills the width, and teams without points have no bars', () => {
  const away = teamWith({ coach_points: -20, points: 80, projected_points: 50 })
  const sharesIn = (home: RecapTeam, other: RecapTeam) =>
    breakDownPoints([home, other]).map(({ bars }) => bars.map(({ share }) => share))
  expect(sharesIn(away, teamWith({ points: 40 }))).toEqual([
    [0.5, 0],
    [0.8, 0.4],
    [1, 0.4],
  ])
  expect(sharesIn(teamWith({}), teamWith({}))).toEqual([
    [0, 0],
    [0, 0],
    [0, 0],
  ])
})

test('points are grouped by how players were acquired, with percentages unless all are 0', () => {
  const player = (acquisition_method: string, points: number) => ({ acquisition_method, points })
  const players = [player('draft_pick', 60), player('draft_pick', 10.5), player('trade', 23.5)]
  expect(sharesOfAcquisitions(teamWith({ players }))).toEqual([
    { label: 'DRAFTED', percent: 75, points: 70.5 },
    { label: 'PICKED UP', percent: 0, points: 0 },
    { label: 'TRADED FOR', percent: 25, points: 23.5 },
  ])
  const [drafted] = sharesOfAcquisitions(teamWith({ players: [player('draft_pick', 0)] }))
  expect(drafted?.percent).toBeNull()
})
