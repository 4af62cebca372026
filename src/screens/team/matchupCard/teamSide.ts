import { defaultAvatarImageUrl } from '@/config/constants/defaultPictures'
import { getExpectedPoints, hasLost } from '@/domain/matchup/outcome'
import type { ScoreboardTeamProps } from '@/domain/matchup/scoreboardTeam'
import type { TeamWeekStats } from '@/domain/roster/teamStats'

export type SideTeam = Pick<ScoreboardTeamProps, 'imageUrl' | 'teamId' | 'teamName'>
export type SideStats = Pick<
  TeamWeekStats,
  'activeGames' | 'finalPoints' | 'isWeekOver' | 'otherWeekPoints' | 'points' | 'pregame'
>

interface Sides {
  readonly team: SideTeam | null | undefined
  readonly stats: SideStats | null | undefined
  readonly otherStats: SideStats | null | undefined
}

const isPlaying = (stats: Sides['stats']) => Boolean(stats?.activeGames && !stats.isWeekOver)

/** One side of the week's matchup, and how it stands against the other. */
export const getTeamProps = ({ otherStats, stats, team }: Sides) => {
  const isWeekOver = Boolean(stats?.isWeekOver && otherStats?.isWeekOver)
  const projection = isPlaying(stats) || isPlaying(otherStats) ? 'liveProjected' : 'projected'
  const projectedPoints = stats?.points[projection]
  const lead = getExpectedPoints(stats, projection) - getExpectedPoints(otherStats, projection)
  return {
    actualPoints: stats?.pregame ? 0 : (stats?.finalPoints ?? stats?.points.actual),
    imageUrl: team?.imageUrl || defaultAvatarImageUrl,
    lost: hasLost(stats, otherStats),
    projectedLoss: !isWeekOver && lead < 0,
    projectedPoints,
    projectedWin: !isWeekOver && lead > 0,
    teamName: team?.teamName ?? '',
  }
}

export type TeamSide = ReturnType<typeof getTeamProps>
