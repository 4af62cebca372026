/*
 * Turns the week stats of two teams into the display props for one of them. `getStanding` supplies
 * the points, the lead and the loss, and this code adds the projection flags and the fallbacks for
 * a missing team.
 */
import { defaultAvatarImageUrl } from '@/config/constants/defaultPictures'
import { getStanding } from '@/domain/matchup/outcome'
import type { ScoreboardTeamProps } from '@/domain/matchup/scoreboardTeam'
import type { TeamWeekStats } from '@/domain/roster/teamStats'

export type SideTeam = Pick<ScoreboardTeamProps, 'imageUrl' | 'teamId' | 'teamName'>
export type SideStats = Pick<
  TeamWeekStats,
  'activeGames' | 'isMatchupOver' | 'isWeekOver' | 'matchupPoints'
>

interface Sides {
  readonly team: SideTeam | null | undefined
  readonly stats: SideStats | null | undefined
  readonly otherStats: SideStats | null | undefined
}

/** The props of `MatchupSide` for one team of a matchup. */
export const getTeamProps = ({ otherStats, stats, team }: Sides) => {
  // Both teams have to be done. Without the opponent's stats this is false, so a projected win can
  // still show.
  const isWeekOver = Boolean(stats?.isWeekOver && otherStats?.isWeekOver)
  const { actual, lead, lost, projected } = getStanding(stats, otherStats)
  // A lead of 10 gives a projected win and -10 a projected loss, while 0 gives neither. Once the
  // week is over, both are off and only `lost` can mark the result.
  return {
    actualPoints: actual,
    imageUrl: team?.imageUrl || defaultAvatarImageUrl,
    lost,
    projectedLoss: !isWeekOver && lead < 0,
    projectedPoints: projected,
    projectedWin: !isWeekOver && lead > 0,
    teamName: team?.teamName ?? '',
  }
}

export type TeamSide = ReturnType<typeof getTeamProps>
