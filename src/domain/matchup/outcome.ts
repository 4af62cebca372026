import type { TeamWeekStats } from '../roster/teamStats'

type Stats =
  | Pick<TeamWeekStats, 'activeGames' | 'isMatchupOver' | 'isWeekOver' | 'matchupPoints'>
  | null
  | undefined

const isPlaying = (stats: Stats) => Boolean(stats?.activeGames && !stats.isWeekOver)

/** A team's points and projection in its matchup, and its projected lead over the other team. */
export const getStanding = (own: Stats, other: Stats) => {
  // While either team is playing, both show live projections.
  const projection = isPlaying(own) || isPlaying(other) ? 'liveProjected' : 'projected'
  const [points, against] = [own?.matchupPoints, other?.matchupPoints]
  return {
    actual: points?.actual,
    lead: (points?.[projection] ?? 0) - (against?.[projection] ?? 0),
    /** False until the matchup is over. */
    lost: Boolean(
      own?.isMatchupOver &&
        other?.isMatchupOver &&
        own.matchupPoints.actual < other.matchupPoints.actual,
    ),
    projected: points?.[projection],
  }
}
