import { getStanding } from '@/domain/matchup/outcome'
import type { TeamWeekStats } from '@/domain/roster/teamStats'

type Stats = TeamWeekStats | null | undefined

interface Sides {
  readonly awayTeamStats: Stats
  readonly homeTeamStats: Stats
}

interface Options extends Sides {
  /** Whether the card shows projected points. */
  readonly projected: boolean
}

/** The weeks of a two-week matchup; null for others, and if the week not shown is yet to come. */
export const getPlayoffWeeks = ({ awayTeamStats, homeTeamStats }: Sides) => {
  const { otherWeek, week } = homeTeamStats ?? awayTeamStats ?? {}
  if (!week || !otherWeek) return null
  return { first: Math.min(week, otherWeek), second: Math.max(week, otherWeek) }
}

export type PlayoffWeeks = NonNullable<ReturnType<typeof getPlayoffWeeks>>

const getTeamPoints = (stats: Stats, projected: number | null) => {
  const { matchupPoints, otherWeek, otherWeekPoints, points, week } = stats ?? {}
  const isFirstWeek = !otherWeek || !week || week < otherWeek
  const [first, second] = isFirstWeek ? [points, otherWeekPoints] : [otherWeekPoints, points]
  const week1 = first?.actual ?? 0
  const week2 = second?.actual ?? 0
  return {
    actual: matchupPoints?.actual ?? 0,
    projected,
    week1,
    week2,
    total: week1 + week2,
    totalProjected: (first?.liveProjected ?? 0) + (second?.liveProjected ?? 0),
  }
}

/** The shown points of one team. */
export type ScoreboardTeamPoints = ReturnType<typeof getTeamPoints>

const isPlayedOut = ({ awayTeamStats, homeTeamStats }: Sides) =>
  awayTeamStats?.minutesRemaining === 0 && homeTeamStats?.minutesRemaining === 0

/** The points of both teams, with marks for the loser and for who is projected to win or lose. */
export const getMatchupPoints = ({ projected, ...sides }: Options) => {
  const canMark = projected && !isPlayedOut(sides)
  const sideOf = (own: Stats, other: Stats) => {
    const standing = getStanding(own, other)
    return {
      lost: standing.lost,
      points: getTeamPoints(own, projected ? (standing.projected ?? 0) : null),
      projectedLoss: canMark && standing.lead < 0,
      projectedWin: canMark && standing.lead > 0,
    }
  }
  const { awayTeamStats, homeTeamStats } = sides
  return {
    away: sideOf(awayTeamStats, homeTeamStats),
    home: sideOf(homeTeamStats, awayTeamStats),
  }
}
