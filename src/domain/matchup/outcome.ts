import type { PlayerPoints } from '../points/types'
import type { TeamWeekStats } from '../roster/teamStats'

type Stats<Field extends keyof TeamWeekStats> = Pick<TeamWeekStats, Field> | null | undefined

/** Whether a matchup is over, and the other team has more in the end. */
export const hasLost = (own: Stats<'finalPoints'>, other: Stats<'finalPoints'>): boolean => {
  const [points, against] = [own?.finalPoints, other?.finalPoints]
  return typeof points === 'number' && typeof against === 'number' && points < against
}

/** What a team may have in the end, with the other week where a matchup takes two. */
export const getExpectedPoints = (
  stats: Stats<'otherWeekPoints' | 'points'>,
  projection: keyof PlayerPoints,
) => (stats?.points[projection] ?? 0) + (stats?.otherWeekPoints?.liveProjected ?? 0)
