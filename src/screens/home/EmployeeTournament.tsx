import { type ConnectedProps, connect } from 'react-redux'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { TournamentCard } from '@/components/tournament/TournamentCard'
import { qorPavix } from '@/config/constants/defaultPictures'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_QOR_EMPLOYEE_TOURNAMENT } from '@/config/features/features'
import { qorEmployeeSiteId } from '@/domain/leaderboard/selectors'
import { getTeamManagerName } from '@/domain/league/names'
import { getLeagueTeamsByUserId, type HeldLeagues } from '@/domain/league/selectors'
import { useLoadOnce } from '@/loading/useLoad'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { memoize } from '@/util/memoize'
import { loadTournament } from './laterLoads'
import { onTournamentFullStandingsPress, onTournamentInformationPress } from './sectionPresses'

const getOwnTeams = memoize((leagueState: HeldLeagues, userId: string) =>
  getLeagueTeamsByUserId({ leagueState, siteId: qorEmployeeSiteId, userId }).map(
    ({ league: { id: leagueId }, team }) => ({
      imageUrl: team.imageUrl,
      leagueId,
      managerName: getTeamManagerName({ leagueId, leagueState, teamId: team.id }),
      name: team.name ?? '',
      teamId: team.id,
    }),
  ),
)

const getTournament = ({ leaderboardState, leagueState, userState }: RootState) => {
  const { status: _status, ...held } = leagueState
  const teams = getOwnTeams(held, getUserId(userState))
  return {
    hasTournament:
      teams.length > 0 && FeatureService.shared.isKeyEnabled(FEATURE_QOR_EMPLOYEE_TOURNAMENT),
    leaderboard: leaderboardState.leaderboards?.[qorEmployeeSiteId],
    teams,
  }
}

const connector = connect(getTournament, { loadTournament })

interface Props extends ConnectedProps<typeof connector> {
  /** Changes when the user's leagues are reloaded. Not a round of the tournament. */
  readonly round: number
}

/** The leaderboard of the tournament for QOR's staff, for users who take part. */
const BaseEmployeeTournament = (props: Props) => {
  const { hasTournament, leaderboard, loadTournament, round, teams } = props
  const { reload, status } = useLoadOnce(hasTournament, loadTournament, [round])
  if (!hasTournament) return null
  return (
    <TournamentCard
      description="Company-wide Razedod tournament. Win your league playoffs and you are eligible for the grand prize."
      leaderboard={leaderboard}
      logo={qorPavix}
      onFullStandingsPress={onTournamentFullStandingsPress}
      onInfoPress={onTournamentInformationPress}
      title="QOR Tournament Leaderboard"
      userTeams={teams}
    >
      {status === 'failed' ? (
        <LoadFailure onPress={reload} text="Couldn’t load standings" />
      ) : (
        <LoadingFooter loading />
      )}
    </TournamentCard>
  )
}

export const EmployeeTournament = connector(BaseEmployeeTournament)
