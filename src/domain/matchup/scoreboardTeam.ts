import { getTeamManagerNames } from '@/domain/league/names'
import { getLeague, getTeam, type HeldLeagues } from '@/domain/league/selectors'
import { getTeamRank } from '@/domain/league/teamRank'

interface TeamOfSeason {
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  readonly season: string
  /** Missing for the empty side of a matchup that has only one team. */
  readonly teamId: string | undefined
  readonly userId?: string | undefined
}

/** One side of a matchup card: the team, its managers and its record. */
export const getScoreboardTeamProps = ({
  leagueId,
  leagueState,
  season,
  teamId,
  userId,
}: TeamOfSeason) => {
  const league = getLeague({ leagueId, leagueState })
  const team = getTeam({ league, teamId })
  const ofSeason = team?.stats?.season?.[season]
  const { losses = 0, playoffSeed, streak, ties = 0, wins = 0 } = ofSeason ?? {}
  const { managerNames } = getTeamManagerNames({
    loginUserId: userId,
    team,
    users: leagueState.users,
  })
  return {
    imageUrl: team?.imageUrlLarge || team?.imageUrl || '',
    playoffSeed,
    rank: ofSeason ? getTeamRank(league, ofSeason) : null,
    streak: streak ?? null,
    teamId,
    teamName: team?.name ?? '',
    userName: managerNames,
    userRecord: [wins, losses, ...(ties ? [ties] : [])].join('-'),
  }
}

export type ScoreboardTeamProps = ReturnType<typeof getScoreboardTeamProps>
