import type { BothTeams, RecapPlayer, RecapTeam } from './matchupRecap'

const pointsOf = (players: readonly RecapPlayer[]) =>
  players.reduce((sum, { points }) => sum + points, 0)

/** The points of the best possible lineup. */
export const optimalPoints = ({ coachPoints, points }: RecapTeam) => points - coachPoints

const MEASURES = [
  { label: 'Projected Points', read: ({ projectedPoints }: RecapTeam) => projectedPoints },
  { label: 'Actual Points', read: ({ points }: RecapTeam) => points },
  { label: 'Optimal Lineup', read: optimalPoints },
]

/** Each measure of both teams, with the width of its bar from 0 to 1. */
export const breakDownPoints = (teams: BothTeams) => {
  const longest = Math.max(...MEASURES.flatMap(({ read }) => teams.map(read)))
  return MEASURES.map(({ label, read }) => ({
    bars: teams.map((team) => {
      const value = read(team)
      return { share: longest > 0 ? Math.max(0, value / longest) : 0, value }
    }),
    label,
  }))
}

const ACQUISITIONS = [
  { label: 'DRAFTED', method: 'draft_pick' },
  { label: 'PICKED UP', method: 'add_drop' },
  { label: 'TRADED FOR', method: 'trade' },
]

/** A team's points, grouped by how its players were acquired. */
export const sharesOfAcquisitions = ({ players }: RecapTeam) => {
  const sums = ACQUISITIONS.map(({ method }) =>
    pointsOf(players.filter(({ acquisition }) => acquisition === method)),
  )
  const total = sums.reduce((sum, points) => sum + points, 0)
  return ACQUISITIONS.map(({ label }, index) => {
    const points = sums[index] ?? 0
    return { label, percent: total ? Math.round((points / total) * 100) : null, points }
  })
}

/** The points of both teams' starters in each position. */
export const pointsByPosition = (teams: BothTeams, positions: readonly string[]) =>
  positions.map((position) => ({
    points: teams.map(({ players }) =>
      pointsOf(players.filter((player) => player.isStarter && player.position === position)),
    ),
    position,
  }))

const CHART_HEIGHT = 125
const LEAST_GAP = 25
const SHORTEST_BAR = 4

/** The scale of a chart of points, with lines at whole points. */
export const scaleOfPoints = (values: readonly number[]) => {
  const top = Math.max(0, ...values)
  const bottom = Math.min(top - 1, ...values)
  const span = top - bottom
  const heightOf = (value: number) => ((value - bottom) / span) * CHART_HEIGHT
  const step = Math.ceil((LEAST_GAP * span) / CHART_HEIGHT)
  const count = Math.floor(span / step) + 1
  return {
    rules: Array.from({ length: count }, (_, index) => Math.ceil(bottom) + index * step)
      .filter((value) => value <= top)
      .map((value) => ({ height: heightOf(value), value })),
    /**
     * The bar from 0 to a value, up or down. In a chart that starts above 0, it begins at the lower
     * edge. It has a minimum height.
     */
    barOf: (value: number) => {
      const [foot, end] = [heightOf(Math.max(0, bottom)), heightOf(value)]
      const height = Math.max(SHORTEST_BAR, Math.abs(end - foot))
      return { bottom: Math.min(foot, end, CHART_HEIGHT - height), height }
    },
  }
}
