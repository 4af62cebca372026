import { qorPavix } from '@/config/constants/defaultPictures'
import type { LeaderboardEntry } from '@/domain/leaderboard/leaderboardSlice'

/** One of the user's teams in the tournament. */
export interface TournamentUserTeam {
  readonly leagueId: string
  readonly teamId: string
  readonly name: string
  readonly imageUrl?: string | null | undefined
  readonly managerName?: string | null | undefined
}

/** Number of best teams that are always listed. */
export const TOP = 10

type TeamKey = Pick<TournamentUserTeam, 'leagueId' | 'teamId'>

const rowOfEntry = (entry: LeaderboardEntry) => ({
  avatarUrl: entry.team_logo_url,
  leagueId: entry.league_id,
  managerName: entry.user_name,
  name: entry.team_name,
  points: entry.pts,
  rank: entry.rank,
  record: entry.record,
  selected: false,
  teamId: entry.team_id,
})

type TournamentRow = Partial<ReturnType<typeof rowOfEntry>> & TeamKey

const isSameTeam = (one: TeamKey) => (other: TeamKey) =>
  one.leagueId === other.leagueId && one.teamId === other.teamId

/** The best teams, followed by the user's other teams. */
export const getTournamentRows = (
  leaderboard: readonly LeaderboardEntry[],
  userTeams: readonly TournamentUserTeam[],
): readonly TournamentRow[] => {
  const all = leaderboard.map(rowOfEntry)
  const top = all.slice(0, TOP)
  const others = userTeams
    .filter((team) => !top.some(isSameTeam(team)))
    .map((team) => {
      const entry = all.find(isSameTeam(team))
      return {
        avatarUrl: team.imageUrl || qorPavix,
        leagueId: team.leagueId,
        managerName: team.managerName ?? '',
        name: team.name,
        points: entry?.points,
        // A team that the ranking leaves out is below all those in it.
        rank: entry?.rank || `${leaderboard.length}+`,
        record: entry?.record ?? '',
        selected: true,
        teamId: team.teamId,
      }
    })
  return [...top.map((row) => ({ ...row, selected: userTeams.some(isSameTeam(row)) })), ...others]
}
